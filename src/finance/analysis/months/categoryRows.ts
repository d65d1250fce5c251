import type { SnapshotOut } from 'mobx-state-tree';
import { amountOf, listRupees } from '../../core/amounts';
import type { MerchantSummaryModel, SummaryCategoryModel } from '../../core/stores/accountSummary';
import { sideBySide } from '../../core/texts';

/** A part of a month's money, as the lists show it. */
export interface CategoryRow {
  /** Sets it apart from others in the list, which may have the same name. */
  id?: number;
  name: string;
  iconUrl?: string;
  /** The ground of its picture; a merchant's picture brings its own. */
  color?: string;
  about: string;
  amount: string;
  /** Which transactions it leads to. */
  tnxCategory: string;
  offer?: SnapshotOut<typeof SummaryCategoryModel>['offer'];
}

export function categoryRow(category: SnapshotOut<typeof SummaryCategoryModel>): CategoryRow {
  const { id, catName: name = '', iconUrl, graphColor, percentage = '', offer } = category;
  const share = percentage && `${Math.floor(amountOf(percentage))}%`;
  const color = graphColor || '#ff7e45';
  return { ...figures(category, share), id, name, iconUrl, color, tnxCategory: name, offer };
}

export function merchantRow(merchant: SnapshotOut<typeof MerchantSummaryModel>): CategoryRow {
  const { id, merchantName: name = '', iconUrl, category = '' } = merchant;
  return { ...figures(merchant, category), id, name, iconUrl, tnxCategory: category };
}

interface Figures {
  numOfTxn?: number;
  amountText?: string;
  amount?: number;
}

function figures({ numOfTxn, amountText, amount }: Figures, place: string) {
  const count = numOfTxn === undefined ? '' : `${numOfTxn} transaction${numOfTxn > 1 ? 's' : ''}`;
  return { about: sideBySide([place, count]), amount: listRupees(amountText, amount) };
}
