export type Clip = {
  width: number;
  height: number;
  /** Index of the colours in `demo-server/pictures/tones.ts`. */
  tone: number;
  emoji: string;
  /** Words, broken into lines at "|", and the small emojis around them. */
  scenes: [words: string, more: string][];
};

const landscape = { width: 864, height: 486 };
const portrait = { width: 486, height: 864 };
/** Size of a 4:5 video, as on social networks. */
const card = { width: 640, height: 800 };

/** The videos of the demo companies' lessons, by file name. */
export const clips: Record<string, Clip> = {
  calm: {
    ...card,
    tone: 0,
    emoji: '🎧',
    scenes: [
      ['Noise|outside.', '📢🚧🚋'],
      ['Music|inside.', '🎵🎶✨'],
      ['Watch them|smile.', '😊🎶💛'],
    ],
  },
  screen: {
    ...landscape,
    tone: 0,
    emoji: '📺',
    scenes: [
      ['Dim the lights.', '💡🌙🍿'],
      ['Play a film|they know.', '🎬🦁🎶'],
      ['Say nothing.', '🤫😮✨'],
    ],
  },
  phone: {
    ...portrait,
    tone: 2,
    emoji: '📱',
    scenes: [
      ['One photo|of the customer.', '📸😊✨'],
      ['One zoom|to the door.', '🔎🚪👀'],
      ['One phone|to take home.', '🎁🛍️🎉'],
    ],
  },
  laptop: {
    ...landscape,
    tone: 4,
    emoji: '💻',
    scenes: [
      ['What do you|carry today?', '🎒📚😓'],
      ['Now lift this.', '🪶💪😮'],
      ['One kilo.|Eighteen hours.', '🔋🚆☀️'],
    ],
  },
  game: {
    ...portrait,
    tone: 3,
    emoji: '🎮',
    scenes: [
      ['Hand over|a controller.', '👋🕹️😃'],
      ['Lose the|first round.', '🏁🙈😂'],
      ['Ask who plays|at home.', '🏠👧👦'],
    ],
  },
  camera: {
    ...landscape,
    tone: 7,
    emoji: '📷',
    scenes: [
      ['Shake it.', '🏃🌊🚲'],
      ['Look: steady.', '👀✅✨'],
      ['Print one.|Give it away.', '🖼️💝😊'],
    ],
  },
  kitchen: {
    ...card,
    tone: 1,
    emoji: '🍳',
    scenes: [
      ['Pan on.', '💧🥚🧂'],
      ['Touch|beside it.', '👆😮❄️'],
      ['Cold hob,|hot pan.', '🔥✅👏'],
    ],
  },
  coffee: {
    ...portrait,
    tone: 7,
    emoji: '☕',
    scenes: [
      ['Grind.', '🫘🫘✨'],
      ['Breathe in.', '👃💨😌'],
      ['Sip first.|Talk later.', '🥐💬😊'],
    ],
  },
  robot: {
    ...landscape,
    tone: 4,
    emoji: '🤖',
    scenes: [
      ['Spill the oats.', '🥣🌾😱'],
      ['Press once.', '👆✨🧹'],
      ['Walk away.', '🛋️📖😌'],
    ],
  },
  home: {
    ...card,
    tone: 1,
    emoji: '💡',
    scenes: [
      ['One lamp.', '🏠🌙✨'],
      ['One word.', '💬🎨🌈'],
      ['Then the|whole house.', '🔔🔒🌡️'],
    ],
  },
  beauty: {
    ...portrait,
    tone: 3,
    emoji: '🪥',
    scenes: [
      ['“How long do|you brush?”', '⏱️🤔🦷'],
      ['Two minutes|feel longer.', '⏳😅🎵'],
      ['It counts|for them.', '✅😁✨'],
    ],
  },
  ride: {
    ...landscape,
    tone: 2,
    emoji: '🛴',
    scenes: [
      ['First the helmet.', '⛑️👍✨'],
      ['Then the brake.', '🛑✋👀'],
      ['Then the park.', '🌳☀️🐕'],
    ],
  },
  welcome: {
    ...portrait,
    tone: 4,
    emoji: '👋',
    scenes: [
      ['Look up.', '👀✨🚪'],
      ['Smile.', '😊💛🌞'],
      ['Breathe.|Then speak.', '😌💬⏱️'],
    ],
  },
  talk: {
    ...card,
    tone: 6,
    emoji: '🤝',
    scenes: [
      ['“Too|expensive!”', '💸😬🏷️'],
      ['“Compared|with what?”', '⚖️🤔💬'],
      ['Now you|are talking.', '💡😊🎉'],
    ],
  },
  plants: {
    ...card,
    tone: 4,
    emoji: '🪴',
    scenes: [
      ['Finger into|the soil.', '👆🌱🐛'],
      ['Dry?|Water.', '💧🚿✅'],
      ['Wet?|Wait.', '⏳☀️😌'],
    ],
  },
  mountain: {
    ...landscape,
    tone: 5,
    emoji: '🥾',
    scenes: [
      ['Thick socks.', '🧦🧦👍'],
      ['Walk downhill.', '⛰️🚶👣'],
      ['Toes free?|Perfect.', '👏✨🏔️'],
    ],
  },
};
