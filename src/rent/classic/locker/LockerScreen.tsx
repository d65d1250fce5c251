import { useEffect, useState } from 'react';
import { type PickedDocument, readDocument } from '../../../common/documentPicker';
import { downloadFolder, saveFile } from '../../../common/files';
import { RentApi } from '../../core/api';
import { next, type RentRequest } from '../../core/chain';
import { quiet, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import type { DocumentFile, LockerDocument } from '../../core/records';
import { rentStore, useRentState } from '../../core/store';
import { useChain } from '../../core/useChain';
import { CustomAlert } from '../../kit/CustomAlert';
import { EmptyList } from '../../kit/EmptyList';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { LockerTable } from './LockerTable';
import { LockerUploadDialog } from './LockerUploadDialog';
import { fileOf } from './lockerRules';

/** The customer's papers about his rent, which the bank keeps for him. */
export function LockerScreen() {
  const { back } = useRentNavigation();
  const chain = useChain();
  const lockerData = useRentState(state => state.lockerData);
  const [isAdding, setAdding] = useState(false);
  /** The document that is to be deleted once the customer has confirmed it. */
  const [unwanted, setUnwanted] = useState<string>();

  useEffect(() => chain.load(loading()), [chain]);

  function upload(documentName: string, document: PickedDocument) {
    // The bank may have it all the same: then the list shows it.
    const failed = (text: string) => tell('Failure', text, () => chain.load(loading()));
    const counts = chain.start({
      async send() {
        const documentContent = await readDocument(document);
        return RentApi.uploadLokerData({ documentName, documentContent });
      },
      done: ({ documentDetaitlsList }) => show(documentDetaitlsList),
      refused: () => failed('Document not uploaded. Please try after sometime'),
      unanswered: () => failed('Document may not be uploaded. Please check the list'),
    });
    if (counts) setAdding(false);
  }

  function download(documentId: string) {
    chain.start({
      send: () => RentApi.getDocumentById({ documentId }),
      done: ({ uploadFile }) => uploadFile && saving(uploadFile),
      unanswered: quiet,
    });
  }

  const keep = () => setUnwanted(undefined);

  function deleteConfirmed() {
    if (unwanted === undefined) return;
    keep();
    chain.start({
      send: () => RentApi.deleteDocumentById({ documentId: unwanted }),
      done: ({ documentDetailsList }) => show(documentDetailsList),
      unanswered: quiet,
    });
  }

  return (
    <ClassicPage
      title="Locker"
      view={false}
      onBackKey={back}
      footer={<GradientButton title="ADD NEW DOCUMENT" onPress={() => setAdding(true)} />}
    >
      {lockerData.length > 0 ? (
        <LockerTable data={lockerData} getDocument={download} deleteDocument={setUnwanted} />
      ) : (
        <EmptyList picture="locker" line="No Locker Data" />
      )}
      <LockerUploadDialog
        visible={isAdding}
        lockerData={lockerData}
        close={() => setAdding(false)}
        onSave={upload}
      />
      <CustomAlert
        visible={unwanted !== undefined}
        title="Delete Document ?"
        message="Do you want to delete this document. Once deleted you can't retrive"
        actions={[
          { text: 'Cancel', onPress: keep },
          { text: 'OK', onPress: deleteConfirmed },
        ]}
        onClose={keep}
      />
    </ClassicPage>
  );
}

function loading(): RentRequest<{ documentDetaitlsList: LockerDocument[] }> {
  return {
    send: RentApi.getLockerData,
    done: ({ documentDetaitlsList }) => show(documentDetaitlsList),
    unanswered: quiet,
  };
}

/** A reply without the list leaves the former one. */
function show(documents: LockerDocument[] | undefined) {
  if (documents) rentStore.dispatch({ type: 'UPDATE_LOCKER_DATA', payload: documents });
  return undefined;
}

function saving(stored: DocumentFile) {
  const failed = () => tell('Download Failed', 'Download Failed');
  const file = fileOf(stored);
  if (!file) return failed();
  return next({
    async send() {
      const { ok } = await saveFile(file, file.content);
      return ok ? { ended: 'done', body: {} } : { ended: 'unanswered' };
    },
    done: () => tell('Download Success', `file downloaded to ${downloadFolder()}/${file.name}`),
    unanswered: failed,
  });
}
