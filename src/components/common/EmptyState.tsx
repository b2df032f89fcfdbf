import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { Button } from './Button';
import { useBackground } from './background';
import { Image } from './Image';
import { LiveRegion } from './LiveRegion';
import { legible } from './legible';
import { Text } from './Text';
import { Title } from './Title';

export type EmptyStateProps = {
  picture?: number | string | null | undefined;
  title?: string | undefined;
  text: string;
  /** A button for what the member can do next. */
  action?: { label: string; onPress: () => void; loading?: boolean } | undefined;
  /** Background colour, if it isn't the page's. */
  on?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Replaces missing content: says why, and offers a next step. */
export function EmptyState({ picture, title, text, action, on, style }: EmptyStateProps) {
  const background = useBackground();
  const color = legible(colors.profil, on ?? background, 4.5);
  return (
    <LiveRegion text={title ? `${title} ${text}` : text} style={[styles.state, style]}>
      {picture && <Image source={picture} contentFit="contain" style={styles.picture} />}
      {title && <Title label={title} color={color} fontSize={20} style={styles.title} />}
      <Text style={[styles.text, { color }]}>{text}</Text>
      {action && <Button {...action} style={styles.action} />}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: 12, padding: 30 },
  picture: { height: 96, width: 96 },
  // A long word breaks instead of running off the screen.
  title: { maxWidth: '100%' },
  text: { lineHeight: 23, maxWidth: 340, textAlign: 'center' },
  action: { marginTop: 8 },
});
