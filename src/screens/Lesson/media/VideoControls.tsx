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
  /** Element after the text. */
  children?: ReactNode;
};

/** An icon button on the picture, with an optional text. */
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
  /** Average quiz score out of 10; null if nobody has done the quiz. */
  score?: number | null | undefined;
  onStatistics?: (() => void) | undefined;
};

/** Opens the statistics and shows the average score, if the company wants it. */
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
  /** Whether the scrolled page covers the controls. */
  isCovered: boolean;
  onReached: () => void;
  /** Undefined if the company hides views, or if there is no video. */
  views?: number | undefined;
  onFullScreen?: (() => void) | undefined;
  /** Further `Action`s. */
  children?: ReactNode;
};

/** Views, average score and full-screen button, beside the picture. */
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
    // Keeps the white icons readable on white videos.
    backgroundColor: shades.veil,
    borderRadius: 22,
    bottom: 6,
    gap: 4,
    paddingHorizontal: 4,
    paddingTop: 8,
    position: 'absolute',
    right: 8,
  },
  // On small phones, a long column must not reach the buttons at the top.
  long: { gap: 0 },
  action: { alignItems: 'center', gap: 2, justifyContent: 'center', minHeight: 44, minWidth: 44 },
  line: { flexDirection: 'row', gap: 5 },
  // Room for the sentence that replaces a missing score.
  words: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 11,
    lineHeight: 14,
    maxWidth: 84,
    textAlign: 'center',
  },
});
