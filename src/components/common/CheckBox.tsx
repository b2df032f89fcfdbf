import { Tick, type TickProps } from './field/Tick';
import { Pressable } from './Pressable';

type CheckBoxProps = Omit<TickProps, 'style'> & {
  /** What is agreed to or chosen, for screen readers. */
  label: string;
  /** Disables the box while a request is pending. */
  isWaiting?: boolean;
  onPress?: (() => void) | undefined;
};

/** A bare checkbox. Use `CheckRow` for one with visible text. */
export function CheckBox({ label, isWaiting, onPress, ...look }: CheckBoxProps) {
  return (
    <Pressable
      label={label}
      role="checkbox"
      aria-checked={look.isChecked ?? false}
      disabled={isWaiting}
      onPress={onPress}
      size={look.size}
    >
      <Tick {...look} />
    </Pressable>
  );
}
