import { useState } from 'react';
import { ActivityIndicator, Pressable } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useLock } from '../../../common/useLock';
import type { ReportStatusRecord } from '../../core/services/reports';
import { Button } from '../../kit/Button';
import { Box, Text, useMfTheme } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { EnabledDownloadArrow, SvgIcons } from '../../kit/icons';
import { isReady, requestedDay, statusOf } from './statements';

const STEP = 5;

type OnDownload = (row: ReportStatusRecord) => Promise<unknown>;

/** The statements that the client has asked for. */
export function StatementList({
  label,
  rows,
  onRefresh,
  onDownload,
}: {
  label: string;
  rows: ReportStatusRecord[];
  onRefresh: () => void;
  onDownload: OnDownload;
}) {
  const [allowed, setAllowed] = useState(STEP);
  const shown = rows.slice(0, allowed);
  const hidden = rows.length - shown.length;
  return (
    <Box marginBottom="m">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="text14Bold" color="title" flexShrink={1}>
          {label}
          <Text variant="smallLight">{`  (Showing ${shown.length} Results)`}</Text>
        </Text>
        <IconButton name="Refresh" onPress={onRefresh}>
          <SvgXml xml={SvgIcons.refreshIcon} />
        </IconButton>
      </Box>
      <Box borderWidth={0.5} borderColor="border" borderRadius="l" overflow="hidden">
        <Box {...line} backgroundColor="cardSubBg">
          <ColumnTitle text="Date & Ref. No." />
          <ColumnTitle text="Status" />
          <ColumnTitle text="Download" textAlign="center" />
        </Box>
        {shown.map(row => (
          <StatementRow key={row.FileReferenceNumber} row={row} onDownload={onDownload} />
        ))}
        {rows.length === 0 && (
          <Text variant="text14Light" padding="m">
            No Records Available
          </Text>
        )}
      </Box>
      {hidden > 0 && (
        <Box marginTop="s">
          <Button
            type="light"
            label={`Load More Reports (${hidden})`}
            onPress={() => setAllowed(allowed + STEP)}
          />
        </Box>
      )}
    </Box>
  );
}

const ColumnTitle = ({ text, textAlign }: { text: string; textAlign?: 'center' }) => (
  <Text variant="smallLight" color="title" flex={1} textAlign={textAlign}>
    {text}
  </Text>
);

function StatementRow({ row, onDownload }: { row: ReportStatusRecord; onDownload: OnDownload }) {
  const { colors } = useMfTheme();
  const { run, isBusy } = useLock();
  const { text, color } = statusOf(row);
  const mayDownload = isReady(row);
  return (
    <Box {...line} borderTopWidth={0.5} borderColor="border">
      <Box flex={1}>
        <Text variant="cardHeaderLarge" color="title">
          {requestedDay(row)}
        </Text>
        <Text variant="smallLight">{row.FileReferenceNumber}</Text>
      </Box>
      <Box flex={1} alignItems="flex-start">
        <Box
          paddingHorizontal="s"
          paddingVertical="xs"
          borderRadius={10}
          style={{ backgroundColor: color }}
        >
          <Text variant="cardHeader" color="title">
            {text}
          </Text>
        </Box>
      </Box>
      <Box flex={1} alignItems="center">
        <Pressable
          role="button"
          aria-label={`Download ${row.FileReferenceNumber}`}
          disabled={!mayDownload || isBusy}
          onPress={() => run(() => onDownload(row))}
          style={button}
        >
          {isBusy ? (
            <ActivityIndicator size={30} color={colors.primary} />
          ) : (
            <EnabledDownloadArrow color={mayDownload ? undefined : colors.border} />
          )}
        </Pressable>
      </Box>
    </Box>
  );
}

const line = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 's',
  paddingHorizontal: 's',
  paddingVertical: 's',
} as const;

const button = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;
