import flashDark from '@/assets/pictures/flash_dark.webp';
import flashLight from '@/assets/pictures/flash_light.webp';
import logo from '@/assets/pictures/logo.webp';

/** What the sign-in and loading pages show, apart from `pictures` so that they load without it. */
export { logo };

/** Lies over a coloured page: light over a company's colour, dark over our own battle green. */
export const flashes = { light: flashLight, dark: flashDark };
