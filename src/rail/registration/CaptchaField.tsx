import { Image, StyleSheet, View } from 'react-native';
import { IconButton } from '../../shell/kit/Button';
import { Input, Labelled } from '../../shell/kit/Field';
import { colors } from '../../shell/kit/look';

interface CaptchaFieldProps {
  /** Where the picture is; empty before there is one. */
  uri: string;
  value: string;
  error?: string;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onRefresh: () => void;
}

/** Asks for the letters of a picture, which only a person can read. */
export function CaptchaField({ uri, error, onRefresh, ...input }: CaptchaFieldProps) {
  return (
    <Labelled mandatory label="Captcha" error={error}>
      {/* On narrow phones the picture is above the field: the keyboard lies below it. */}
      <View style={styles.row}>
        <View style={styles.side}>
          <View style={styles.frame}>
            {uri !== '' && (
              <Image
                accessibilityLabel="Captcha picture"
                source={{ uri }}
                resizeMode="contain"
                style={styles.picture}
              />
            )}
          </View>
          <IconButton icon="refresh" name="New captcha" onPress={onRefresh} />
        </View>
        <View style={styles.input}>
          <Input
            accessibilityLabel="Captcha"
            placeholder="Enter Captcha"
            autoCapitalize="none"
            maxLength={4}
            isWrong={Boolean(error)}
            {...input}
          />
        </View>
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  input: { flexGrow: 1, flexBasis: 124 },
  side: { flexDirection: 'row', alignItems: 'center' },
  frame: {
    width: 137,
    height: 47,
    borderWidth: 1,
    borderColor: colors.edge,
    backgroundColor: colors.shade,
  },
  picture: { width: 135, height: 45 },
});
