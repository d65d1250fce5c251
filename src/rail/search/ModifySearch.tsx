import { Button } from '../../shell/kit/Button';
import { DialogHost } from '../../shell/kit/dialogs';
import { Sheet, SheetBody } from '../../shell/kit/Sheet';
import { TrainSearchForm } from './TrainSearchForm';
import type { TrainsFound } from './trainSearch';
import { useTrainSearch } from './useTrainSearch';

interface ModifySearchProps {
  visible: boolean;
  onDone: () => void;
  updateTrains: (found: TrainsFound) => void;
}

/** Another search in place of the one that the list shows. It stays open while it finds nothing. */
export function ModifySearch({ visible, onDone, updateTrains }: ModifySearchProps) {
  return (
    <Sheet ownBody title="MODIFY SEARCH" visible={visible} onClose={onDone}>
      <DialogHost>
        <SearchAgain updateTrains={updateTrains} />
      </DialogHost>
    </Sheet>
  );
}

function SearchAgain({ updateTrains }: Pick<ModifySearchProps, 'updateTrains'>) {
  const search = useTrainSearch(updateTrains);
  return (
    <SheetBody footer={<Button title="Modify " onPress={search.goToTrainList} />}>
      <TrainSearchForm search={search} />
    </SheetBody>
  );
}
