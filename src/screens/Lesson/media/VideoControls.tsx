import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Fade } from '@/components/common/Fade';
import { Icon } from '@/components/common/Icon';
import type { IconName } from '@/components/common/icons';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { ViewCount } from '@/components/Media/ViewCount';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

type ActionProps = {
  icon: IconName;
  label: string;
  words?: string | undefined;
  onPress: () => void;
  /** After the words. */
  children?: ReactNode;
};

/** An icon over the picture, with a few words where it has any. */
export function Action({ icon, label, words, onPress, children }: ActionProps) {
  return (
    <Pressable
      label={words && words !== label ? `${words}, ${label}` : label}
      onPress={onPress}
      style={styles.action}
    >
      <Icon name={icon} size={23} color={colors.white} />
      {(words || children) && (
        <View style={styles.line}>
          {words && <Text style={styles.words}>{words}</Text>}
          {children}
        </View>
      )}
    </Pressable>
  );
}

export type ScoreActionProps = {
  /** The average of the lesson's quiz out of 10; null while nobody has done it. */
  score?: number | null | undefined;
  onStatistics?: (() => void) | undefined;
};

/** How others did, where the company shows it. */
export function ScoreAction({ score, onStatistics }: ScoreActionProps) {
  const { t } = useTexts();
  if (score === undefined) return null;
  const link = t('learning_details_statistics_link');
  return (
    <Action
      icon="bar-chart"
      label={link}
      words={score ? `${Math.round(score)}/10` : link}
      onPress={() => onStatistics?.()}
    />
  );
}

type VideoControlsProps = ScoreActionProps & {
  isShown: boolean;
  /** The page has been scrolled over them. */
  isCovered: boolean;
  onReached: () => void;
  /** Left out where the company doesn't show them, or there are none. */
  views?: number | undefined;
  onFullScreen?: (() => void) | undefined;
  /** Further `Action`s. */
  children?: ReactNode;
};

/** Beside the picture: how often it was seen, how others did, and the way to the full screen. */
export function VideoControls({ isShown, isCovered, onReached, ...props }: VideoControlsProps) {
  const { t } = useTexts();
  const { views, score, onFullScreen, children } = props;
  if (views === undefined && score === undefined && !onFullScreen && !children) return null;
  return (
    <Fade
      isShown={isShown && !isCovered}
      isSlow={!isCovered}
      onReached={onReached}
      style={[styles.column, children ? styles.long : null]}
    >
      {views !== undefined && <ViewCount views={views} />}
      <ScoreAction score={score} onStatistics={props.onStatistics} />
      {children}
      {onFullScreen && (
        <Action icon="maximize" label={t('common_fullscreen')} onPress={onFullScreen} />
      )}
    </Fade>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    // Videos may be as white as the signs.
    backgroundColor: shades.veil,
    borderRadius: 22,
    bottom: 6,
    gap: 4,
    paddingHorizontal: 4,
    paddingTop: 8,
    position: 'absolute',
    right: 8,
  },
  // On a small phone it still ends below the page's own buttons.
  long: { gap: 0 },
  action: { alignItems: 'center', gap: 2, justifyContent: 'center', minHeight: 44, minWidth: 44 },
  line: { flexDirection: 'row', gap: 5 },
  // A lesson that nobody has done yet has a sentence in the place of its score.
  words: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 11,
    lineHeight: 14,
    maxWidth: 84,
    textAlign: 'center',
  },
});
