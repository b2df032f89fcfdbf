import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import type { RowColors, RowState } from './rowColors';

type ItemCardProps = RowState & {
  look: RowColors;
  picture: ReactNode;
  /** The picture is a button of its own. */
  hasPictureButton?: boolean;
  /** Element over the card's upper right corner. */
  corner?: ReactNode;
  onPress?: (() => void) | undefined;
  /** The card's texts. */
  children: ReactNode;
};

/** The row that lists of members, shops and battles share: a card with a picture and texts. */
export function ItemCard({ look, picture, hasPictureButton = false, ...props }: ItemCardProps) {
  const { isSelected, isAvailable = true, corner, onPress, children } = props;
  const isDimmed = !isAvailable && !isSelected;
  const content = (
    <>
      {!hasPictureButton && picture}
      <View style={styles.texts}>{children}</View>
      {isSelected && <Icon name="check" stroke={3} color={look.title} />}
    </>
  );
  const isPicked = isSelected !== undefined && { role: 'checkbox' as const };
  return (
    <View style={[styles.card, { backgroundColor: look.background }]}>
      {hasPictureButton && <View style={styles.apart}>{picture}</View>}
      {onPress ? (
        <Pressable
          {...isPicked}
          aria-checked={isSelected}
          namedByContent
          disabled={!isAvailable}
          onPress={onPress}
          activeOpacity={0.7}
          style={[styles.content, isDimmed && styles.dimmed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={[styles.content, isDimmed && styles.dimmed]}>{content}</View>
      )}
      {corner && <View style={styles.corner}>{corner}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 15,
    boxShadow: shades.cardShadow,
    flexDirection: 'row',
    marginHorizontal: 20,
    marginVertical: 10,
    minHeight: 110,
  },
  apart: { justifyContent: 'center', paddingLeft: 15 },
  content: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 15, padding: 15 },
  texts: { flex: 1, gap: 2 },
  dimmed: { opacity: 0.75 },
  corner: { position: 'absolute', right: -10, top: -10, zIndex: 10 },
});
