import { StyleSheet } from 'react-native';
import { rentColors, rentKitColors } from '../../core/theme';

/** What a field of a rent form looks like, whether it is typed into or opens something to choose from. */
export const fieldLook = StyleSheet.create({
  /** As much room below it as below a text, where its error stands. */
  picker: { marginBottom: 18 },
  label: { marginBottom: 6, ...rentKitColors.label },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 46,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: rentColors.edge,
    borderRadius: 8,
    backgroundColor: rentColors.surface,
  },
  locked: { backgroundColor: '#F1F4F7' },
  text: { flex: 1, paddingVertical: 4, fontSize: 15, color: '#1f262d' },
  placeholder: { color: rentColors.hint },
});
