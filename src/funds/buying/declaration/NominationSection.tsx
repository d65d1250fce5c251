import { type ReactNode, useState } from 'react';
import { SvgXml } from 'react-native-svg';
import type { Nominee } from '../../core/records';
import { useScreenProps } from '../../core/screenProps';
import { setNomineeDetails } from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { AlertModal } from '../../kit/AlertModal';
import { AnswerChip } from '../../kit/AnswerChip';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { PencilIcon, SvgIcons } from '../../kit/icons';
import { useQuestions } from '../../kit/useQuestions';
import { AddNomineeForm } from './AddNomineeForm';
import {
  hasShareLeft,
  lacksNominee,
  type NewNominee,
  type NominationAnswer,
  withNominee,
} from './nominees';

interface NominationSectionProps {
  /** Whether the customer wants nominees; without the question, the registered ones inherit. */
  answer: NominationAnswer;
  isAsked: boolean;
  onAnswer: (answer: NominationAnswer) => void;
}

/** Who inherits what is bought. It shows whom the order would name at any moment. */
export function NominationSection({ answer, isAsked, onAnswer }: NominationSectionProps) {
  const dispatch = useMfDispatch();
  const { resetTimer } = useScreenProps();
  const { put, dialogs } = useQuestions();
  const chosen = useMfSelector(state => state.fatca.nominee);
  const { existingNomineeDetails, applyExistingNominee } = chosen;
  const [remindedOf, setRemindedOf] = useState<Nominee[]>();
  const wantsNominees = isAsked && answer === 'Yes';
  const nomineeDetails = wantsNominees || !isAsked ? chosen.nomineeDetails : [];

  function keep(nominees: Nominee[]) {
    dispatch(
      setNomineeDetails({
        nomineeDetails: nominees,
        existingNomineeDetails,
        wantNomination: true,
        applyExistingNominee: nominees === existingNomineeDetails && nominees.length > 0,
      }),
    );
    setRemindedOf(undefined);
    onAnswer('Yes');
  }

  async function add() {
    setRemindedOf(nomineeDetails);
    const nominee = await put<NewNominee | undefined>((answer, isOpen) => (
      <AddNomineeForm
        isVisible={isOpen}
        others={nomineeDetails}
        onSave={answer}
        onClose={() => answer(undefined)}
      />
    ));
    if (!nominee) return;
    resetTimer();
    keep(withNominee(nomineeDetails, nominee));
  }

  return (
    <>
      {isAsked && (
        <Question
          text="Do you want to make a Nomination ?"
          answer={answer}
          onAnswer={label => (label === 'Yes' ? keep(existingNomineeDetails) : onAnswer('No'))}
        />
      )}
      {wantsNominees && (
        <Question
          text="Apply existing nominee details ?"
          answer={applyExistingNominee ? 'Yes' : 'No'}
          onAnswer={label => keep(label === 'Yes' ? existingNomineeDetails : [])}
        />
      )}
      {nomineeDetails.map(nominee => (
        <Row key={nominee.NomineeSrno}>
          <Text variant="cardHeaderLarge" width="65%">
            {nominee.NomineeName}
          </Text>
          <Text variant="cardHeaderLarge">{`${nominee.NomineeShare ?? ''} %`}</Text>
          <SvgXml xml={SvgIcons.greenTick} />
        </Row>
      ))}
      {!isAsked && nomineeDetails.length === 0 && (
        <Text variant="cardHeaderLarge" padding="sm">
          {NO_NOMINEES}
        </Text>
      )}
      {wantsNominees && hasShareLeft(nomineeDetails) && (
        <Row>
          <Text variant="cardHeaderLarge">{`Add ${places[nomineeDetails.length]} Nominee`}</Text>
          <IconButton name="Add Nominee" onPress={add}>
            <PencilIcon />
          </IconButton>
        </Row>
      )}
      <NomineeShareAlert
        isVisible={lacksNominee(nomineeDetails) && remindedOf !== nomineeDetails}
        onClose={() => setRemindedOf(nomineeDetails)}
        onProceed={add}
      />
      {dialogs}
    </>
  );
}

const places = ['1st', '2nd', '3rd'];

const NO_NOMINEES =
  'There are no nominees updated in your Investment account and this transaction will be executed without any Nominee. If you wish to update nominee in your investment account then please contact your Relationship Manager..';

const Row = ({ children }: { children: ReactNode }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    minHeight={56}
    padding="s"
    borderBottomWidth={0.5}
    borderColor="border"
  >
    {children}
  </Box>
);

function Question({
  text,
  answer,
  onAnswer,
}: {
  text: string;
  answer: string;
  onAnswer: (label: string) => void;
}) {
  return (
    <Row>
      <Text variant="cardHeaderLarge" flex={1}>
        {text}
      </Text>
      {['No', 'Yes'].map(label => (
        <AnswerChip key={label} label={label} selected={label === answer} onPress={onAnswer} />
      ))}
    </Row>
  );
}

function NomineeShareAlert({
  isVisible,
  onClose,
  onProceed,
}: {
  isVisible: boolean;
  onClose: () => void;
  onProceed: () => void;
}) {
  return (
    <AlertModal
      isModalVisible={isVisible}
      title="Add Another Information"
      showDiscalimerIcon
      showCvlKycCancelIcon
      onPressCancel={onClose}
      width="80%"
      message={'Total share needs to be 100%\n\nYou need to add another nominee'}
      backButtonEnabled
      onCloseModal={onClose}
      btnLabel="Proceed"
      onBtnPress={onProceed}
    />
  );
}

/** The statement that the customer ticks who wants no nominee. */
export const NominationOptOutDeclaration = () => (
  <Text variant="smallLight">
    We, the holders, confirm that we do not wish to appoint any nominee for the units held in this
    folio. We understand the issues involved in not appointing a nominee, and we know that on the
    death of all holders our legal heirs must submit the documents issued by a court or another
    competent authority, based on the value of the assets in the folio.
  </Text>
);
