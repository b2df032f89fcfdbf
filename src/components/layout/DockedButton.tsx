import { StyleSheet, View } from 'react-native';
import { Rising } from '@/components/common/Rising';
import { SemiButton } from '@/components/common/SemiButton';

export interface DockedButtonConfig {
  label: string;
  action?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** For a button that comes and goes: its room is kept, and it rises into it. */
  isHidden?: boolean;
}

/** Its round corners lie over the content. */
export const CORNER = 25;

/** A screen's main action at its foot. */
export function DockedButton(props: DockedButtonConfig & { foot: number }) {
  const { label, action, disabled, loading, isHidden, foot } = props;
  const button = (
    <SemiButton
      label={label}
      onPress={action}
      disabled={disabled || isHidden}
      loading={loading}
      style={[styles.button, { paddingBottom: 20 + foot }]}
    />
  );
  if (isHidden === undefined) return <View style={styles.place}>{button}</View>;
  return (
    <View style={styles.place}>
      {isHidden ? (
        <View aria-hidden style={styles.hidden}>
          {button}
        </View>
      ) : (
        <Rising isVisible>{button}</Rising>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: -CORNER },
  button: { position: 'relative' },
  hidden: { opacity: 0 },
});
