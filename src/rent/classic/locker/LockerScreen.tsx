import { useState } from 'react';
import { type PickedDocument, readDocument } from '../../../common/documentPicker';
import { downloadFolder, saveFile } from '../../../common/files';
import { ThreeBounceSpinner } from '../../../shell/kit/ThreeBounceSpinner';
import { RentApi } from '../../core/api';
import { next } from '../../core/chain';
import { tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import type { DocumentFile, LockerDocument, RecordId } from '../../core/records';
import { rentStore, useRentState } from '../../core/store';
import { useChain } from '../../core/useChain';
import { CustomAlert } from '../../kit/CustomAlert';
import { EmptyList } from '../../kit/EmptyList';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { useLoaded } from '../../kit/useLoaded';
import { LockerTable } from './LockerTable';
import { LockerUploadDialog } from './LockerUploadDialog';
import { fileOf } from './lockerRules';

/** The customer's papers about his rent, which the bank keeps for him. */
export function LockerScreen() {
  const { back } = useRentNavigation();
  const chain = useChain();
  const lockerData = useRentState(state => state.lockerData);
  const { body, hasFailed, load } = useLoaded(loadDocuments);
  const [isAdding, setAdding] = useState(false);
  /** The document that is to be deleted once the customer has confirmed it. */
  const [unwanted, setUnwanted] = useState<RecordId>();

  /** The bank may have done it all the same: then the list shows it. */
  const failed = (text: string) => tell('Failure', text, load);

  function upload(documentName: string, document: PickedDocument) {
    const lost = () => failed('Document may not be uploaded. Please check the list');
    const uploading = next({
      async send() {
        const documentContent = await readDocument(document);
        return RentApi.uploadLokerData({ documentName, documentContent });
      },
      done: ({ documentDetaitlsList: all }) => (all?.length ? keep(all) : lost()),
      codes: { 200: lost },
      refused: () => failed('Document not uploaded. Please try after sometime'),
      unanswered: lost,
    });
    if (chain.start(uploading, () => lost().show())) setAdding(false);
  }

  function download(documentId: RecordId) {
    const downloading = next({
      send: () => RentApi.getDocumentById({ documentId }),
      done: ({ uploadFile }) => (uploadFile ? saving(uploadFile) : downloadFailed()),
      unanswered: downloadFailed,
    });
    chain.start(downloading, () => {});
  }

  const stay = () => setUnwanted(undefined);

  function deleteConfirmed() {
    if (unwanted === undefined) return;
    const lost = () => failed('Document may not be deleted. Please check the list');
    stay();
    chain.start({
      send: () => RentApi.deleteDocumentById({ documentId: unwanted }),
      done: ({ documentDetailsList: left }) => (left ? keep(left) : lost()),
      codes: { 200: lost },
      refused: () => failed('Document not deleted. Please try after sometime'),
      unanswered: lost,
    });
  }

  function documents() {
    if (hasFailed) {
      const line = 'Your documents could not be loaded.';
      return <EmptyList picture="locker" line={line} onRetry={load} />;
    }
    if (!body) return <ThreeBounceSpinner />;
    if (lockerData.length === 0) return <EmptyList picture="locker" line="No Locker Data" />;
    return <LockerTable data={lockerData} getDocument={download} deleteDocument={setUnwanted} />;
  }

  return (
    <ClassicPage
      title="Locker"
      view={false}
      onBackKey={back}
      footer={
        // Without the list, nobody knows whether the bank has a document already.
        <GradientButton title="ADD NEW DOCUMENT" disabled={!body} onPress={() => setAdding(true)} />
      }
    >
      {documents()}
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
          { text: 'Cancel', onPress: stay },
          { text: 'OK', onPress: deleteConfirmed },
        ]}
        onClose={stay}
      />
    </ClassicPage>
  );
}

async function loadDocuments() {
  const answer = await RentApi.getLockerData();
  if (answer.ended !== 'done' || !answer.body.documentDetaitlsList) {
    return { ended: 'unanswered' } as const;
  }
  keep(answer.body.documentDetaitlsList);
  return answer;
}

function keep(documents: LockerDocument[]) {
  rentStore.dispatch({ type: 'UPDATE_LOCKER_DATA', payload: documents });
  return undefined;
}

const downloadFailed = () => tell('Download Failed', 'Download Failed');

function saving(stored: DocumentFile) {
  const file = fileOf(stored);
  if (!file) return downloadFailed();
  return next({
    async send() {
      const { ok } = await saveFile(file, file.content);
      return ok ? { ended: 'done', body: {} } : { ended: 'unanswered' };
    },
    done: () => tell('Download Success', `file downloaded to ${downloadFolder()}/${file.name}`),
    unanswered: downloadFailed,
  });
}
