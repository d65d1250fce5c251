/*
 * Draws a tinted row with a headline, the text from fetchSubTitle, a start button and a plant, and
 * keeps one flag that tells whether the explaining sheet is open. The info icon reports its press
 * and raises the flag; the sheet's onClose lowers it. The button and the sheet's invest action
 * both run onClickStartNow, so the parent alone decides how a SIP begins.
 */
import { useState } from 'react';
import { SvgXml } from 'react-native-svg';
import { triggerCustomGTMEvent } from '../../core/analytics';
import { fetchSubTitle } from '../../core/clients';
import { CardButton } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { SvgIcons } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';
import { SipInfoSheet } from './SipInfoSheet';

/** Invites customers without holdings to their first SIP. */
export function StartSipBanner({ onClickStartNow }: { onClickStartNow: () => void }) {
  const [isExplaining, setIsExplaining] = useState(false);

  function explain() {
    triggerCustomGTMEvent('i_button_click', undefined, 'mutual_fund_sip');
    setIsExplaining(true);
  }

  // The sheet is rendered all the time and shown through isModalVisible. Its invest action does
  // not lower isExplaining here; only onClose does.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      padding="sm"
      borderRadius="lm"
      backgroundColor="primaryOpaque0_05"
    >
      <Box flex={1} gap="s">
        <Box flexDirection="row" alignItems="flex-start">
          <Text variant="text18" fontFamily="Helvetica-Bold" flexShrink={1}>
            This is where dreams begin
          </Text>
          <IconButton name="What a SIP can do" onPress={explain} style={{ marginVertical: -10 }}>
            <SvgXml xml={SvgIcons.sipInfoIcon} width={18} height={21} />
          </IconButton>
        </Box>
        <Text variant="valueText">{fetchSubTitle()}</Text>
        <CardButton label="Start Now" onPress={onClickStartNow} />
      </Box>
      <Picture name="plantVessel" width={92} height={92} />
      <SipInfoSheet
        isModalVisible={isExplaining}
        onClose={() => setIsExplaining(false)}
        onClickOfInvestNow={onClickStartNow}
      />
    </Box>
  );
}
