import coffee from '@lobehub/fluent-emoji-3d/assets/2615.webp';
import flashDark from '@/assets/pictures/flash_dark.webp';
import flashLight from '@/assets/pictures/flash_light.webp';
import logo from '@/assets/pictures/logo.webp';

/** What the sign-in and loading pages show, apart from `pictures` so that they load without it. */
export { logo };

/** Stands where something could not be loaded. Browsers fetch it before that happens. */
export const failure = coffee;

/** Lies over a coloured page: light over a company's colour, dark over our own battle green. */
export const flashes = { light: flashLight, dark: flashDark };
