import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { SvgXml } from 'react-native-svg';
import type { Busy } from '../../core/useBank';
import { Button } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { ScreenContainer } from '../../kit/frames';
import { SvgIcons } from '../../kit/icons';
import type { RootNavigation } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { reportOpening, reportSuccess, reportTap } from './reportEvents';

/** The page of a report: what is asked for it and, once the file is on the phone, that it is there. */
export function ReportPage({
  label,
  isBusy,
  isDone,
  mayRequest,
  onRequest,
  dialogs,
  children,
}: {
  label: string;
  isBusy: boolean | Busy;
  isDone: boolean;
  mayRequest: boolean;
  onRequest: () => void;
  dialogs: ReactNode;
  children: ReactNode;
}) {
  const navigation = useNavigation<RootNavigation>();

  useEffect(() => reportOpening(label), [label]);

  function press() {
    reportTap(label, isDone ? 'done_CTA' : 'request_report_CTA');
    if (isDone) navigation.goBack();
    else onRequest();
  }

  return (
    <ScreenContainer
      isBusy={isBusy}
      header={<ScreenHeader navigation={navigation} name={label} leftIcon="back" />}
      footer={
        <Button
          label={isDone ? 'Done' : 'Request Report'}
          disabled={!isDone && !mayRequest}
          onPress={press}
        />
      }
    >
      {isDone ? <ReportSuccessView label={label} /> : children}
      {dialogs}
    </ScreenContainer>
  );
}

function ReportSuccessView({ label }: { label: string }) {
  useEffect(() => reportSuccess(label), [label]);
  return (
    <Box alignItems="center" gap="l" style={{ paddingVertical: 120 }}>
      <SvgXml xml={SvgIcons.txnSuccess} width={88} height={88} />
      <Text variant="text18" textAlign="center">
        Report Downloded Successfully!
      </Text>
    </Box>
  );
}
