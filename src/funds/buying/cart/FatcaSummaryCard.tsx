import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { useKnown } from '../../../common/bankCopy';
import type { Nominee } from '../../core/records';
import { declaration, registeredNominees } from '../../core/services/fatca';
import { isBusinessHost } from '../../core/session';
import { useMfSelector } from '../../core/store/store';
import { useDeclaration } from '../../core/useDeclaration';
import { Box, Card, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import type { MfTheme } from '../../kit/theme';
import type { RootNavigation } from '../../navigation/routes';

/** How far the declarations are that belong to an order; each row leads to them. Only purchases name nominees. */
export function FatcaSummaryCard({ hasBuys }: { hasBuys: boolean }) {
  const navigation = useNavigation<RootNavigation>();
  const isValid = useDeclaration().isValid !== false;
  const isDeclared = useKnown(declaration).is === 'here' && isValid;
  const nominees = useMfSelector(state => state.fatca.nominee.nomineeDetails);
  const hasNominee = nominees.length > 0;
  const isKnown = useKnown(registeredNominees).is === 'here' || hasNominee;
  const nomineeState = hasNominee ? 'Added' : 'Not Added';
  const clientType = useMfSelector(state => state.user.clientCode?.MWIClientType);
  const open = () => navigation.navigate('FatcaNomination', { back: true });

  return (
    <Card variant="regular" style={{ paddingVertical: 5 }}>
      <Row
        title="FATCA Details"
        subtitle="Foreign Account Tax Compliance Act"
        state={isDeclared ? 'Updated' : ''}
        onPress={open}
      />
      {hasBuys && !isBusinessHost() && clientType !== 'On Behalf of Minor' && (
        <>
          <Box borderTopWidth={0.5} borderColor="border" />
          <Row
            title="Nominee Details"
            subtitle={isKnown ? namesOf(nominees) : ''}
            state={isKnown ? nomineeState : ''}
            color={hasNominee ? 'success' : 'error'}
            onPress={open}
          />
        </>
      )}
    </Card>
  );
}

/** "Rohan Verma +2" */
function namesOf([first, ...others]: Nominee[]): string {
  if (!first) return 'Add New';
  return others.length > 0 ? `${first.NomineeName} +${others.length}` : first.NomineeName;
}

function Row({
  title,
  subtitle,
  state,
  color = 'success',
  onPress,
}: {
  title: string;
  subtitle: string;
  state: string;
  color?: keyof MfTheme['colors'];
  onPress: () => void;
}) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-valuetext={[subtitle, state].filter(Boolean).join(', ')}
      onPress={onPress}
      style={row}
    >
      <Box flex={1}>
        <Text variant="cardHeaderLarge" color="title">
          {title}
        </Text>
        <Text variant="smallLight">{subtitle}</Text>
      </Box>
      <Text variant="cardHeader" color={color}>
        {state}
      </Text>
      <Picture name="arrowRight" width={16} height={16} />
    </Pressable>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56 } as const;
