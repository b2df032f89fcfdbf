import { useContext, useRef } from 'react';
import { TOUCH_TARGET } from './Pressable';
import type { SliderProps } from './Slider';
import { SendingContext } from './sendingContext';

/** The native slider of browsers supports touch, mouse and keyboard. */
export function Slider({ label, value, from, to, onChange, color }: SliderProps) {
  const before = useRef(value);
  return (
    <input
      type="range"
      disabled={useContext(SendingContext)}
      aria-label={label}
      value={value}
      min={from}
      max={to}
      onChange={({ target }) => onChange(Number(target.value))}
      // The thumb jumps to the finger: restore the value if the touch scrolls the page.
      onPointerDown={() => {
        before.current = value;
      }}
      onPointerCancel={() => onChange(before.current)}
      style={{ accentColor: color, height: TOUCH_TARGET, margin: 0, width: '100%' }}
    />
  );
}
