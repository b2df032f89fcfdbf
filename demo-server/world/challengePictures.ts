import { newsPoster } from '../pictures/addresses.ts';

const EMOJIS = '🎯 🚀 🏆 ⚡ 🔥 🧠 🎧 📱 💻 🎮 📸 ☕ 🏠 🛴 🌱 🎉'.split(' ');

/** The pictures that managers choose from for a challenge. The app writes the title over them. */
export const CHALLENGE_PICTURES = EMOJIS.map((emoji, index) => ({
  idachievement_image: index + 1,
  picture: newsPoster(emoji, index, { kicker: '', title: '' }),
}));
