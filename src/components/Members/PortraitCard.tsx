import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/components/common/Card';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import type { Level } from '@/records/level';
import { colors, fonts } from '@/theme/theme';
import { BattleTally } from './BattleTally';

/** A disc with a figure, and what it counts. */
type Figure = {
  key: string;
  value: string | number;
  label?: string;
  /** Draws the figure larger, on a bright disc. */
  isProud?: boolean;
};

type PortraitCardProps = {
  /** Picture that hangs over the card's upper edge. */
  picture?: ReactNode;
  name: string;
  nameColor: string;
  /** A member's shop, or a shop's city. */
  place?: string | null | undefined;
  city?: string | null | undefined;
  level?: Level | null | undefined;
  levelColor: string;
  onLevelDetails?: (() => void) | undefined;
  /** A further line, under the level. */
  note?: string | undefined;
  figures: Figure[];
  battles: ComponentProps<typeof BattleTally>;
  style?: StyleProp<ViewStyle>;
};

const onWhite = (color: string) => legible(color, colors.white);

/** A member or a shop in full: who they are, and what they have achieved. */
export function PortraitCard({ picture, name, level, battles, ...props }: PortraitCardProps) {
  const { place, city, note, figures, onLevelDetails } = props;
  const levelColor = onWhite(props.levelColor);
  const fontSize = Math.max(fittingFontSize(name, 25, NAME_ROOM, BOLD_LETTER), 16);
  return (
    <View style={[picture !== undefined && styles.below, props.style]}>
      <Card backgroundColor={colors.white} style={styles.card}>
        {picture && <View style={styles.picture}>{picture}</View>}
        {name && (
          <Text
            role="heading"
            aria-level={2}
            style={[styles.name, { color: onWhite(props.nameColor), fontSize }]}
          >
            {name}
          </Text>
        )}
        {place && <Text style={styles.place}>{place}</Text>}
        {city && <Text style={styles.note}>{city}</Text>}
        {level?.name &&
          (onLevelDetails ? (
            <Pressable label={level.name} onPress={onLevelDetails} style={styles.level}>
              <Title
                level={0}
                fontSize={25}
                room={NAME_ROOM - 24}
                color={levelColor}
                label={level.name}
                style={styles.levelName}
              />
              <Icon name="chevron-right" size={20} stroke={3} color={levelColor} />
            </Pressable>
          ) : (
            <Title level={0} fontSize={25} room={NAME_ROOM} color={levelColor} label={level.name} />
          ))}
        {note && <Text style={styles.note}>{note}</Text>}
        <View style={styles.row}>
          {figures.map(({ key, value, label, isProud = false }) => (
            <View key={key} style={[styles.figure, isProud && styles.proud]}>
              <Text oneLine style={[styles.value, isProud && styles.proudValue]}>
                {String(value)}
              </Text>
              {label && <Text style={styles.label}>{label}</Text>}
            </View>
          ))}
        </View>
        <BattleTally {...battles} />
      </Card>
    </View>
  );
}

/** How wide a name can be on the smallest phone. */
const NAME_ROOM = 228;

/** How far the picture stands out of the card. */
const OVERHANG = 60;

const styles = StyleSheet.create({
  below: { marginTop: OVERHANG },
  card: { alignItems: 'center', gap: 4, paddingBottom: 12, paddingHorizontal: 16, paddingTop: 20 },
  picture: { marginBottom: 4, marginTop: -OVERHANG - 20 },
  // Limit the width, so that very long words break.
  name: { fontFamily: fonts.gilroy.bold, maxWidth: '100%', textAlign: 'center' },
  place: {
    color: colors.grey,
    fontFamily: fonts.gilroy.bold,
    fontSize: 20,
    maxWidth: '100%',
    textAlign: 'center',
  },
  note: { color: colors.grey, fontSize: 15, maxWidth: '100%', textAlign: 'center' },
  level: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    justifyContent: 'center',
    marginVertical: -4,
    maxWidth: '100%',
    minHeight: 44,
  },
  levelName: { flexShrink: 1 },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    justifyContent: 'center',
    marginTop: 8,
  },
  figure: {
    alignItems: 'center',
    backgroundColor: colors.profil,
    borderRadius: 30,
    height: 60,
    justifyContent: 'center',
    // Three fit into a row, however long the numbers.
    maxWidth: 80,
    minWidth: 60,
    paddingHorizontal: 7,
  },
  proud: { backgroundColor: colors.defi },
  value: { color: colors.white, fontFamily: fonts.montserrat, fontSize: 18, lineHeight: 21 },
  proudValue: { color: colors.profil, fontSize: 25, lineHeight: 30 },
  label: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 11,
    lineHeight: 13,
    textTransform: 'uppercase',
  },
});
