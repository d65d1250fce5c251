import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { colors, text } from '../../shell/kit/look';
import { gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import type { ReplyRules } from '../core/replies';
import { TabPage } from '../kit/TabPage';
import { useRailDialogs } from '../kit/useRailDialogs';
import { PnrResult } from './PnrResult';
import { type PnrStatus, readPnrStatus } from './pnrStatus';

const pnrRules: ReplyRules<PnrStatus> = { read: readPnrStatus };

/** The tab "Check PNR": how a ticket stands with the rail operator. */
export function CheckPnr() {
  const dialogs = useRailDialogs();
  const [pnrNo, setPnrNo] = useState('');
  const [isNanEntered, setIsNanEntered] = useState(false);
  const [pnrEnquiryRes, setPnrEnquiryRes] = useState<PnrStatus>();

  useEffect(() => gaTrackView('CHECK_PNR'), []);

  /** What is on show always belongs to the number in the field. */
  function onPNRChange(typed: string) {
    const isNumeric = /^\d*$/.test(typed);
    if (isNumeric) setPnrNo(typed);
    setIsNanEntered(!isNumeric);
    setPnrEnquiryRes(undefined);
  }

  async function getPNRStatus() {
    if (pnrNo.length !== 10) return dialogs.showError('Please Enter Valid PNR');
    Keyboard.dismiss();
    gaTrackEvent('PNR_GET_STATUS');
    const status = await dialogs.ask(() => RailApi.pnrEnquiry(pnrNo), pnrRules);
    if (status) setPnrEnquiryRes(status);
  }

  return (
    <TabPage keyboardShouldPersistTaps="always" keyboardDismissMode="on-drag">
      <Card>
        <TextField
          label="Enter the PNR to get Status"
          placeholder="Enter PNR"
          inputMode="numeric"
          autoCapitalize="none"
          textAlign="center"
          value={pnrNo}
          error={isNanEntered ? 'Only numeric value is allowed' : undefined}
          onChangeText={onPNRChange}
        />
        <Button title="Get Status" onPress={getPNRStatus} />
        <View style={styles.note}>
          <Icon name="ticket" size={20} color={colors.muted} />
          <Text style={[text.label, styles.words]}>
            As per IRCTC guildlines PNR status will be available only for tickets booked through
            Qorvi Bank.
          </Text>
        </View>
      </Card>
      {pnrEnquiryRes && <PnrResult pnrNo={pnrNo} status={pnrEnquiryRes} />}
    </TabPage>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, lineHeight: 18 },
});
