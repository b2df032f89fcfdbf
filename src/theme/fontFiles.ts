import { getCurrentLanguage } from '@/localization/currentLanguage';
import { fonts } from './theme';

const { gilroy, montserrat } = fonts;

const black = require('@expo-google-fonts/manrope/800ExtraBold/Manrope_800ExtraBold.ttf');

/**
 * The fonts by the family names that styles use. The names are those of the original design, whose
 * font is not free. Manrope is similar, free, and has Greek and Cyrillic.
 */
export const fontFiles = {
  [gilroy.light]: require('@expo-google-fonts/manrope/300Light/Manrope_300Light.ttf'),
  [gilroy.regular]: require('@expo-google-fonts/manrope/400Regular/Manrope_400Regular.ttf'),
  [gilroy.bold]: require('@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf'),
  [gilroy.black]: black,
  // The headings' font has no Greek, and Latin words in it would look out of place.
  [montserrat]:
    getCurrentLanguage() === 'el'
      ? black
      : require('@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf'),
};
