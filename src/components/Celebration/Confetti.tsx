import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { colors } from '@/theme/theme';

const { defi, battle, live, white, bonus, gold } = colors;
const PAPERS = [defi, battle, live, white, bonus, gold];
const COUNT = 48;

/** A number from 0 to 1 that looks random, but is always the same for the same piece. */
function chance(piece: number, question: number): number {
  const figure = Math.sin(piece * 12.9898 + question * 78.233) * 43758.5453;
  return figure - Math.floor(figure);
}

interface Piece {
  color: string | undefined;
  isRound: boolean;
  size: number;
  /** Offsets in pixels: `up` at the highest point, `x` and `down` at the end. */
  x: number;
  up: number;
  down: number;
  turns: number;
  seconds: number;
}

const pieces = Array.from({ length: COUNT }, (_, piece): Piece => {
  const side = chance(piece, 1) * 2 - 1;
  return {
    color: PAPERS[piece % PAPERS.length],
    isRound: chance(piece, 2) > 0.7,
    size: 8 + 7 * chance(piece, 3),
    x: side * 230,
    up: -50 - 170 * chance(piece, 4) * (1 - 0.5 * Math.abs(side)),
    down: 330 + 160 * chance(piece, 5),
    turns: Math.round(360 * (1 + 3 * chance(piece, 6)) * Math.sign(side)),
    seconds: 2 + 1.4 * chance(piece, 7),
  };
});

function flight({ x, up, down, turns, seconds }: Piece, delay: number) {
  return {
    animationDelay: `${delay}ms`,
    animationDuration: `${seconds}s`,
    animationFillMode: 'both',
    animationName: {
      '0%': {
        animationTimingFunction: 'ease-out',
        opacity: 0,
        transform: [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }, { scale: 0.2 }],
      },
      '4%': { opacity: 1 },
      '20%': {
        animationTimingFunction: 'ease-in',
        transform: [
          { translateX: x * 0.75 },
          { translateY: up },
          { rotate: `${turns * 0.3}deg` },
          { scale: 1 },
        ],
      },
      '85%': { opacity: 1 },
      '100%': {
        opacity: 0,
        transform: [
          { translateX: x },
          { translateY: down },
          { rotate: `${turns}deg` },
          { scale: 1 },
        ],
      },
    },
  } as const;
}

type ConfettiProps = {
  /** Where the confetti starts, measured from the top. */
  top: number;
  /** Milliseconds before the throw. */
  delay: number;
  /** With reduced motion, the confetti hangs in the air. */
  isStill: boolean;
};

export function Confetti({ top, delay, isStill }: ConfettiProps) {
  const [flights] = useState(() =>
    pieces.map((piece) => keyframes({ piece: flight(piece, delay) }).piece),
  );
  return (
    <View style={[styles.middle, { top }]}>
      {pieces.map((piece, index) => {
        // Still confetti stays on the page: half of the pieces are enough.
        if (isStill && index % 4 > 1) return null;
        const { color, isRound, size, x, up, down, turns } = piece;
        const paper = {
          backgroundColor: color,
          borderRadius: isRound ? size : 2,
          height: isRound ? size : size * 1.7,
          width: size,
        };
        // Hang still pieces beside and above the text, which is almost as wide as a small phone.
        const aside = Math.sign(x) * (105 + Math.abs(x) * 0.4);
        const hanging = {
          transform: [
            { translateX: aside },
            { translateY: (up + down - 330) * 0.4 - 20 },
            { rotate: `${turns}deg` },
          ],
        };
        return (
          <AnimatedView
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place
            key={index}
            style={[styles.piece, paper, isStill ? hanging : flights[index]]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { left: '50%', pointerEvents: 'none', position: 'absolute' },
  piece: { position: 'absolute' },
});
