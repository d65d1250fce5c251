import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import type { LockerDocument, RecordId } from '../../core/records';
import { Table } from '../Table';

/** The documents in the locker. Each is taken out, or thrown away, by its id. */
export function LockerTable({
  data,
  getDocument,
  deleteDocument,
}: {
  data: LockerDocument[];
  getDocument: (documentId: RecordId) => void;
  deleteDocument: (documentId: RecordId) => void;
}) {
  return (
    <Card>
      <Table
        rows={data}
        keyOf={({ documentId }) => String(documentId)}
        columns={[
          { heading: 'Document Title', cell: ({ documentName }) => documentName },
          { heading: 'Update On', isWhole: true, cell: ({ updatedAt }) => updatedAt },
          {
            heading: '',
            icons: 2,
            cell: ({ documentId, documentName }) => (
              <View style={styles.actions}>
                <IconButton
                  icon="download"
                  name={`Download ${documentName}`}
                  onPress={() => getDocument(documentId)}
                />
                <IconButton
                  icon="delete"
                  name={`Delete ${documentName}`}
                  onPress={() => deleteDocument(documentId)}
                />
              </View>
            ),
          },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', marginVertical: -6 },
});
