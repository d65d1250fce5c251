import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Category } from '../../core/stores/CategoryList';
import { color, discLook, Icon, palette, RemotePicture, Text, typography } from '../../kit';

interface CategoryGridProps<Entry> {
  categories: readonly Entry[];
  isMarked: (category: Entry) => boolean;
  onPress: (category: Entry) => void;
  /** Where only one can be marked, each is a radio button. */
  role?: 'checkbox' | 'radio';
}

type Cell = Pick<Category, 'catName'> & Partial<Pick<Category, 'iconUrl' | 'budgetIconUrl'>>;

/** Categories to mark, three in a row; where the text is large, two. */
export function CategoryGrid<Entry extends Cell>(props: CategoryGridProps<Entry>) {
  const { categories, isMarked, onPress, role = 'checkbox' } = props;
  const { width, fontScale } = useWindowDimensions();
  const share = width / fontScale < 320 ? '50%' : '33.33%';
  return (
    <View style={styles.grid}>
      {categories.map(category => (
        <View key={category.catName} style={[styles.place, { width: share }]}>
          <GridCell
            category={category}
            role={role}
            isMarked={isMarked(category)}
            onPress={() => onPress(category)}
          />
        </View>
      ))}
    </View>
  );
}

interface GridCellProps {
  category: Cell;
  role: 'checkbox' | 'radio';
  isMarked: boolean;
  onPress: () => void;
}

function GridCell({ category, role, isMarked, onPress }: GridCellProps) {
  const { catName, budgetIconUrl, iconUrl } = category;
  const url = budgetIconUrl || iconUrl;
  const ink = isMarked ? palette.orange : palette.greyText;
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityLabel={catName}
      aria-checked={isMarked}
      style={[styles.cell, isMarked && styles.marked]}
      onPress={onPress}
    >
      {url ? (
        <RemotePicture url={url} style={[styles.picture, { tintColor: ink }]} />
      ) : (
        <View style={[styles.picture, styles.ring, { borderColor: ink }]}>
          <Text text={catName.slice(0, 2)} style={[styles.initials, { color: ink }]} />
        </View>
      )}
      <Text numberOfLines={2} text={catName} style={[styles.name, isMarked && styles.markedName]} />
      {isMarked && (
        <View style={styles.badge}>
          <Icon icon="tick" style={styles.tick} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -5 },
  place: { padding: 5 },
  cell: {
    flexGrow: 1,
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 4,
    paddingVertical: 12,
    borderRadius: 14,
    borderWidth: 1.5,
    borderColor: color.line,
    backgroundColor: palette.white,
  },
  marked: { borderColor: palette.orange, backgroundColor: palette.selectedRowBg },
  picture: { width: 30, height: 30 },
  ring: { alignItems: 'center', justifyContent: 'center', borderRadius: 15, borderWidth: 1.5 },
  initials: { fontFamily: typography.MulishBold, fontSize: 12, lineHeight: 16 },
  name: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
  },
  markedName: { fontFamily: typography.MulishBold, color: palette.darkRed },
  badge: {
    ...discLook(18),
    position: 'absolute',
    top: 6,
    right: 6,
    backgroundColor: palette.orange,
  },
  tick: { width: 12, height: 12, tintColor: palette.white },
});
