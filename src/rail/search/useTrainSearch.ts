import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type Day, formatDay } from '../../common/kolkata';
import type { JsonRecord } from '../../common/reading';
import { cleverTapTrackEvent, gaTrackEvent } from '../core/analytics';
import { getInitialData, masterDataRules, setValues } from '../core/masterData';
import { titleCase } from '../core/names';
import { freshSearch, type SearchForm } from '../core/searchForm';
import { RailData } from '../core/session';
import { useRailDialogs } from '../kit/useRailDialogs';
import { swapStations, validateForm } from './searchRules';
import { searchTrains, type TrainsFound } from './trainSearch';

export type SearchPart = 'fromStation' | 'toStation' | 'quota' | 'day' | 'disclaimer';

/** A train search that the customer fills in: its values and what its taps do. */
export function useTrainSearch(onFound: (found: TrainsFound) => void) {
  const dialogs = useRailDialogs();
  const [form, setForm] = useState(RailData.searchForm);
  const [openPart, setOpenPart] = useState<SearchPart>();
  const [masterData, setMasterData] = useState<JsonRecord>();

  // Other screens replace the search record: a modified search, a past booking.
  const known = useRef(RailData.searchForm);
  useFocusEffect(
    useCallback(() => {
      if (known.current === RailData.searchForm) return;
      known.current = RailData.searchForm;
      setForm(RailData.searchForm);
    }, []),
  );

  function change(values: Partial<SearchForm>) {
    setForm(current => ({ ...current, ...values }));
    setOpenPart(undefined);
  }

  /** Tells whether the lists have come. */
  async function loadMasterData(): Promise<boolean> {
    const loaded = await dialogs.ask(getInitialData, masterDataRules);
    if (!loaded) return false;
    setValues(loaded);
    setMasterData(loaded);
    return true;
  }

  /** Without the lists there is nothing to choose from, so they are fetched first. */
  async function open(part: SearchPart) {
    const needsLists = part !== 'day' && part !== 'disclaimer';
    if (needsLists && RailData.stations.length === 0 && !(await loadMasterData())) return;
    setOpenPart(part);
  }

  function chooseStation(code: string, name: string) {
    const [stationCode, stationName] = [code.trim(), titleCase(name.trim())];
    if (openPart === 'toStation') change({ toStCode: stationCode, toStName: stationName });
    else change({ frmStCode: stationCode, frmStName: stationName });
  }

  async function goToTrainList() {
    const fault = validateForm(form);
    if (fault) return dialogs.showError(fault);
    const search = freshSearch(form);
    gaTrackEvent('SEARCH_TRAIN_BUTTON');
    cleverTapTrackEvent('Search Trains');
    const found = await searchTrains(dialogs, search, { tatkalWording: true });
    if (!found) return;
    RailData.searchForm = search;
    known.current = search;
    onFound(found);
  }

  return {
    form,
    openPart,
    open,
    close: () => setOpenPart(undefined),
    loadMasterData,
    /** What the last load brought. */
    masterData,
    goToTrainList,
    chooseStation,
    chooseQuota: (quota: string, qName: string) => change({ quota, qName }),
    chooseDay: (day: Day) => change({ jDate: formatDay(day, 'DD-MM-YYYY') }),
    swapStations: () => setForm(swapStations),
    toggleDisclaimer: () => setForm(now => ({ ...now, disclaimer: !now.disclaimer })),
  };
}

export type TrainSearch = ReturnType<typeof useTrainSearch>;
