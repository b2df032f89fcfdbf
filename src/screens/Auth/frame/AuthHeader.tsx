import { StyleSheet, View } from 'react-native';
import { GoBackButton } from '@/components/common/GoBackButton';
import { Progress } from '@/components/common/Progress';
import { Spinner } from '@/components/common/Spinner';
import { colors } from '@/theme/theme';

export type AuthHeaderProps = {
  /** Undefined: no back button. */
  goBack?: (() => void) | undefined;
  /** Progress through the steps, from 0 to 1. */
  progress?: number;
  /** A request of this step is under way. */
  loading?: boolean;
};

/** Height that the page's content leaves free for the header. */
export const HEADER_HEIGHT = 52;

type Look = { top: number; background: string };

/** Back button, progress bar and spinner at the top of the page. */
export function AuthHeader({ top, background, ...props }: AuthHeaderProps & Look) {
  const { goBack, progress, loading } = props;
  return (
    <>
      {goBack && <GoBackButton onClick={goBack} size={60} top={top + 10} left={6} />}
      {progress !== undefined && (
        <View style={[styles.progress, { top: top + 28 }]}>
          <Progress
            progress={100 * progress}
            backgroundColor={colors.input}
            progressColor={colors.white}
            height={5}
            noTooltip
          />
        </View>
      )}
      {loading && (
        <Spinner size="large" on={background} style={[styles.spinner, { top: top + 12 }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  progress: { alignSelf: 'center', maxWidth: 360, position: 'absolute', width: '66%' },
  spinner: { position: 'absolute', right: 16, zIndex: 10 },
});
