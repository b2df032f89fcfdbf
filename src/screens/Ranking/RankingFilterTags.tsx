import { StyleSheet, View } from 'react-native';
import { ButtonTag } from '@/components/common/ButtonTag';
import { useBackground } from '@/components/common/background';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type RankingFilterTagsProps<Key> = {
  title: string;
  tags: readonly { key: Key; name: string }[];
  chosen: Key | null;
  onChoose: (key: Key | null) => void;
};

/** A group of filters for the ranking. A second press on a tag clears it. */
export function RankingFilterTags<Key extends string | number>({
  title,
  tags,
  chosen,
  onChoose,
}: RankingFilterTagsProps<Key>) {
  const brand = useBrand();
  const background = useBackground();
  if (!tags.length) return null;
  const own = brand((s) => s.ranking.filter.tags.inactive.backgroundColor, null);
  return (
    <View style={styles.section}>
      <Text
        role="heading"
        aria-level={2}
        style={[styles.title, { color: legible(colors.white, background, 4.5) }]}
      >
        {title}
      </Text>
      <View style={styles.tags}>
        {tags.map(({ key, name }) => (
          <ButtonTag
            key={key}
            label={name}
            useExternalStatus
            externalStatus={key === chosen}
            onPress={() => onChoose(key === chosen ? null : key)}
            activeColor={{
              backgroundColor: brand(
                (s) => s.ranking.filter.tags.active.backgroundColor,
                colors.white,
              ),
              color: brand((s) => s.ranking.filter.tags.active.color, colors.black),
            }}
            inactiveColor={{
              backgroundColor: own ?? colors.challenge_opacity,
              color: brand((s) => s.ranking.filter.tags.inactive.color, colors.white),
            }}
            style={[styles.tag, !own && styles.edged]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  title: { fontFamily: fonts.gilroy.bold, fontSize: 20 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { minWidth: 0 },
  // Our own tag colour looks like the page's: add an outline.
  edged: { boxShadow: `inset 0 0 0 1px ${shades.milk}` },
});
