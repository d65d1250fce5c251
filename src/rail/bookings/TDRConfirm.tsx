import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { gaTrackView } from '../core/analytics';
import { SuccessBanner } from '../kit/SuccessBanner';
import { OutcomePage } from './StepPage';

export function TDRConfirm() {
  useEffect(() => gaTrackView('TDR_SUCCESS'), []);

  return (
    <OutcomePage>
      <SuccessBanner title="Your TDR Request is filled successfully." />
      <Text style={[text.body, styles.refund]}>
        If found appropriate the refunds will be processed as per Indian Railway Rules for TDR
        Cancellations
      </Text>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({ refund: { paddingHorizontal: 12, textAlign: 'center' } });
