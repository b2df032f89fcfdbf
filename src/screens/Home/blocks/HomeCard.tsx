import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/components/common/Card';
import { FeatherButton } from '@/components/common/FeatherButton';
import { legible } from '@/components/common/legible';
import type { MaybePressedTexts } from '@/components/common/PressableFrame';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type HomeCardProps = MaybePressedTexts & {
  children: ReactNode;
  /** Minimum height of the card. */
  height?: number;
  backgroundColor?: string;
  /** Undefined: the card can't be closed. */
  onClose?: (() => void) | undefined;
  /** Subject of the card: lets screen readers tell the close buttons apart. */
  about?: string | null | undefined;
  closeColor?: string;
  waits?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The frame of the feed's cards. */
export function HomeCard({ children, height = 216, onClose, about, ...props }: HomeCardProps) {
  const { t } = useTexts();
  const {
    backgroundColor = colors.white,
    closeColor = colors.challenge,
    style,
    ...pressed
  } = props;
  return (
    <View style={style}>
      <Card {...pressed} backgroundColor={backgroundColor} minHeight={height} style={styles.card}>
        {children}
      </Card>
      {onClose && (
        <FeatherButton
          label={about ? `${t('common_close')}: ${about}` : t('common_close')}
          iconName="x"
          size={35}
          iconSize={20}
          color={legible(closeColor, colors.white)}
          backgroundColor={colors.white}
          onPress={onClose}
          style={styles.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  close: { position: 'absolute', right: -10, top: -10 },
});
