import { useEffect } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { needsKyc } from '../../core/clientKinds';
import type { FatcaHolder } from '../../core/records';
import { useScreenProps } from '../../core/screenProps';
import { declaration, keepDeclaration } from '../../core/services/fatca';
import { cvlCheck } from '../../core/services/kyc';
import { useMfSelector } from '../../core/store/store';
import { useDeclaration } from '../../core/useDeclaration';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { PencilIcon } from '../../kit/icons';
import { MissingPart } from '../../kit/status';
import { useQuestions } from '../../kit/useQuestions';
import { FatcaDetailsForm } from './FatcaDetailsForm';
import {
  answeredDeclaration,
  answersOf,
  askedOf,
  declaringHolders,
  type HolderAnswers,
  holderLabel,
  isUpToDate,
} from './holderAnswers';

/** The holders of the client's account, each with the form for its tax declaration. */
export function FatcaHolderList() {
  const { resetTimer } = useScreenProps();
  const { put, dialogs } = useQuestions();
  const client = useMfSelector(state => state.user.clientCode);
  const { isKyc } = useMfSelector(state => state.cvl.cvlStatus);
  const { is: declared } = useKnown(declaration);
  const viewFatca = useDeclaration();
  const holders = declaringHolders(viewFatca, client);

  useEffect(() => {
    if (needsKyc(client)) cvlCheck(client?.Pan_no);
  }, [client]);

  async function declare(holder: FatcaHolder) {
    const asked = askedOf(holder, client, needsKyc(client) && isKyc);
    const answers = await put<HolderAnswers | undefined>((answer, isOpen) => (
      <FatcaDetailsForm
        isVisible={isOpen}
        label={holderLabel(holder)}
        asked={asked}
        start={answersOf(holder, viewFatca)}
        onDone={answer}
        onClose={() => answer(undefined)}
      />
    ));
    if (!answers) return;
    keepDeclaration(answeredDeclaration(viewFatca, { holder, holders, asked, answers }));
    resetTimer();
  }

  return (
    <>
      {holders.map(holder => {
        const label = holderLabel(holder);
        return (
          <Box key={`${holder.HolderType} ${holder.Name}`} {...row}>
            <Text variant="cardHeaderLarge" width="55%">
              {label}
            </Text>
            <Text variant="smallText" color="success" flex={1} textAlign="right">
              {isUpToDate(holder, viewFatca, { client, isKyc }) && 'Updated'}
            </Text>
            <IconButton name={`Edit ${label}`} onPress={() => declare(holder)}>
              <PencilIcon />
            </IconButton>
          </Box>
        );
      })}
      {holders.length === 0 && declared !== 'here' && (
        <Box padding="sm">
          <MissingPart
            isAwaited={declared === 'awaited'}
            message={declaration.failure?.text ?? ''}
            onRetry={() => declaration.load()}
          />
        </Box>
      )}
      {dialogs}
    </>
  );
}

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 's',
  borderBottomWidth: 0.5,
  borderColor: 'border',
} as const;
