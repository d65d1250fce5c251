import { Pressable, View } from 'react-native';
import { formatTwoDecimals } from '../core/amounts';
import { Text } from './base';

/** A figure of a holding over its label, with the change that goes with it. */
export function HoldingValueItem({
  label,
  value,
  lightValue,
  change,
  onMultipleFolioClick,
}: {
  label: string;
  value: string;
  /** For figures that matter less. */
  lightValue?: boolean;
  /** In per cent. */
  change?: string | number;
  /** The value stands for several, which a press shows. */
  onMultipleFolioClick?: () => void;
}) {
  const hasChange = Number(change ?? 0) !== 0;
  const figure = (
    <>
      <Text
        variant={lightValue ? 'valueText' : 'text14Bold'}
        color={onMultipleFolioClick ? 'primary' : 'title'}
        textAlign="center"
      >
        {value}
        {hasChange && (
          <Text variant="smallLight" color={Number(change) > 0 ? 'success' : 'error'}>
            {`${value.length > MOST_BESIDE ? '\n' : ' '}(${formatTwoDecimals(change)}%)`}
          </Text>
        )}
      </Text>
      <Text variant="smallLight" textAlign="center">
        {label}
      </Text>
    </>
  );
  // A button that is off would be read as such, with each figure.
  if (!onMultipleFolioClick) {
    return (
      <View accessible style={column}>
        {figure}
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={`${label}: ${value}`}
      onPress={onMultipleFolioClick}
      style={[column, { minHeight: 44 }]}
    >
      {figure}
    </Pressable>
  );
}

/** Beside a longer figure there is no room for its change on a small phone. */
const MOST_BESIDE = 9;

/** Figures side by side share the room as their texts need it. */
const column = { flexGrow: 1, flexShrink: 1, paddingHorizontal: 2, gap: 2 } as const;
