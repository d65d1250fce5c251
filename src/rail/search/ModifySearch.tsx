import { type ReactNode, useEffect } from 'react';
import { Button } from '../kit/Button';
import { DialogScope } from '../kit/dialogs';
import { Sheet } from '../kit/Sheet';
import { TrainSearchChoices } from './TrainSearchChoices';
import { TrainSearchForm } from './TrainSearchForm';
import type { TrainsFound } from './trainSearch';
import { useTrainSearch } from './useTrainSearch';

interface ModifySearchProps {
  visible: boolean;
  onDone: () => void;
  updateTrains: (found: TrainsFound) => void;
}

/** Another search in place of the one that the list shows. It stays open while it finds nothing. */
export function ModifySearch(props: ModifySearchProps) {
  return <DialogScope>{overlays => <SearchSheet {...props} overlays={overlays} />}</DialogScope>;
}

function SearchSheet(props: ModifySearchProps & { overlays: ReactNode }) {
  const { visible, onDone, updateTrains, overlays } = props;
  const search = useTrainSearch(updateTrains);
  const { refresh } = search;

  useEffect(() => {
    if (visible) refresh();
  }, [visible, refresh]);

  return (
    <Sheet
      title="MODIFY SEARCH"
      visible={visible}
      onClose={onDone}
      above={
        <>
          <TrainSearchChoices search={search} />
          {overlays}
        </>
      }
    >
      <TrainSearchForm search={search}>
        <Button title="Modify " onPress={search.goToTrainList} />
      </TrainSearchForm>
    </Sheet>
  );
}
