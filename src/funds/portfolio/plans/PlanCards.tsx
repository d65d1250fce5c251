/*
 * Draws the cards for systematic plans, each with a checkbox that reports its plan and new state
 * through onTick. The exported cards differ only in what they put into PlanFrame, which draws the
 * box, the checkbox and the rows of figures. runOf supplies the dates and instalment counts for
 * all of them; transfer and flexible plans regroup these into two rows with amount and frequency.
 * The ticks live with the parent, and memo spares a card only while its props, onTick included,
 * keep their identity.
 */
import { memo, type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import type { SystematicTransaction, SystematicType } from '../../core/records';
import { AlertModal } from '../../kit/AlertModal';
import { Box, Card, Text } from '../../kit/base';
import { CheckboxField } from '../../kit/forms';
import { FeaturedBadge } from '../../kit/frames';
import { Picture } from '../../kit/pictures/Picture';
import { Fact, type LineFact, SmallFacts } from '../../ordering/LineFacts';
import { isMarivelSip, MARIVEL_WARNING } from './stopPlans';

/**
 * The same props fit every card, so that a list can take any of them as its PlanCard.
 */
export interface PlanCardProps {
  plan: SystematicTransaction;
  kind: SystematicType;
  isTicked: boolean;
  onTick: (plan: SystematicTransaction, isTicked: boolean) => void;
}

/** A SIP or SWP. */
export const PlanCard = memo((props: PlanCardProps) => (
  <PlanFrame {...props} figures={[runOf(props.plan)]}>
    <Scheme name={props.plan.FromSchemeName} />
    <Amount plan={props.plan} label={`${props.kind === 'SWP' ? 'Withdrawal' : 'SIP'} Amount`} />
  </PlanFrame>
));

/** An STP. */
export const TransferPlanCard = memo((props: PlanCardProps) => (
  <PlanFrame {...props} figures={runWithAmount(props)}>
    <Scheme caption="From Fund" name={props.plan.FromSchemeName} />
    <Picture name="CardArrowRight" width={20} height={20} style={{ alignSelf: 'center' }} />
    <Scheme caption="To Fund" name={props.plan.ToSchemeName} />
  </PlanFrame>
));

/** An FIP. */
export const FlexiblePlanCard = memo((props: PlanCardProps) => (
  <PlanFrame {...props} figures={runWithAmount(props)}>
    <Scheme name={props.plan.FromSchemeName} />
  </PlanFrame>
));

/** A plan of any kind, where the scheme is known. */
export const StopPlanCard = memo((props: PlanCardProps) => (
  <PlanFrame {...props} figures={[runOf(props.plan)]}>
    <Amount plan={props.plan} label={`${props.kind} Amount`} />
    <Fact value={props.plan.FolioNo ?? ''} label="Folio No" />
  </PlanFrame>
));

/** What all cards share: the box, what is paid for or from, and how long the plan runs. */
function PlanFrame({
  plan,
  isTicked,
  onTick,
  figures,
  children,
}: PlanCardProps & { figures: LineFact[][]; children: ReactNode }) {
  // Names the checkbox for screen readers, as in "Some Fund, 500". A missing name or amount is
  // left out together with its comma.
  const name = [plan.FromSchemeName, plan.Amount].filter(Boolean).join(', ');
  return (
    <Card variant="regular">
      {isMarivelSip(plan) && <MarivelBadge />}
      <Box flexDirection="row" gap="sm">
        <CheckboxField name={name} value={isTicked} onValueChange={next => onTick(plan, next)} />
        <Box flex={1} flexDirection="row" gap="s" minHeight={36}>
          {children}
        </Box>
      </Box>
      <Box borderTopWidth={0.5} borderColor="border" marginTop="s" />
      {figures.map(row => (
        <SmallFacts key={row[0]?.label} facts={row} />
      ))}
    </Card>
  );
}

const Scheme = ({ caption, name }: { caption?: string; name?: string }) => (
  <Box flex={1}>
    {caption && <Text variant="smallLight">{caption}</Text>}
    <Text variant="text14Bold" color="title">
      {name}
    </Text>
  </Box>
);

const Amount = ({ plan, label }: { plan: SystematicTransaction; label: string }) => (
  <Box>
    <Text variant="text14Bold" color="primary">
      {plan.Amount}
    </Text>
    <Text variant="smallLight">{label}</Text>
  </Box>
);

/**
 * The order matters: runWithAmount takes these four facts apart by position. Missing dates become
 * empty text.
 */
function runOf(plan: SystematicTransaction): LineFact[] {
  return [
    { label: 'Start Date', value: plan.StartDate ?? '' },
    { label: 'End Date', value: plan.EndDate ?? '' },
    { label: 'Total Installments', value: plan.NoOfInstallment },
    { label: 'Pending Installments', value: plan.PendingInstallment },
  ];
}

/**
 * Lays the facts out in two rows of three, so that start stands above end, total above pending,
 * and amount above frequency. PlanFrame uses the first label of each row as its key, so the rows
 * must begin with different labels.
 */
function runWithAmount({ plan, kind }: PlanCardProps): LineFact[][] {
  // The cast tells TypeScript that there are exactly four facts; it has to change along with
  // runOf.
  const [start, end, total, pending] = runOf(plan) as [LineFact, LineFact, LineFact, LineFact];
  // Without the fallback, String would print a missing amount as "undefined".
  const amount = { label: `${kind} Amount`, value: String(plan.Amount ?? '') };
  const frequency = { label: 'Frequency', value: plan.Frequency ?? '' };
  return [
    [start, total, amount],
    [end, pending, frequency],
  ];
}

/** Says what stopping such a plan ends, too. */
function MarivelBadge() {
  // Each badge opens its own warning; the state is separate from the tick of the card.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label="About Marivel SIP"
        hitSlop={14}
        onPress={() => setIsOpen(true)}
        style={{ marginBottom: 10 }}
      >
        <FeaturedBadge label="MARIVEL SIP" />
      </Pressable>
      <AlertModal
        isModalVisible={isOpen}
        message={MARIVEL_WARNING}
        onBtnPress={() => setIsOpen(false)}
      />
    </>
  );
}
