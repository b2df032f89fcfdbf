import coffee from '@lobehub/fluent-emoji-3d/assets/2615.webp';
import flashDark from '@/assets/pictures/flash_dark.webp';
import flashLight from '@/assets/pictures/flash_light.webp';
import logo from '@/assets/pictures/logo.webp';

/** Pictures of the sign-in and loading pages, which load without the rest of `pictures`. */
export { logo };

/** Shown if something couldn't be loaded. Browsers fetch it in advance. */
export const failure = coffee;

/** Overlay of a coloured page: light on a company's colour, dark on our own battle green. */
export const flashes = { light: flashLight, dark: flashDark };
