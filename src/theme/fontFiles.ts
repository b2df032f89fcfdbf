import { getCurrentLanguage } from '@/localization/currentLanguage';
import { fonts } from './theme';

const { gilroy, montserrat } = fonts;

const black = require('@expo-google-fonts/manrope/800ExtraBold/Manrope_800ExtraBold.ttf');

/**
 * The faces by the family names that styles use. The names are those of the face that the design
 * was drawn with, which is sold; Manrope is close to it, free, and has Greek and Cyrillic.
 */
export const fontFiles = {
  [gilroy.light]: require('@expo-google-fonts/manrope/300Light/Manrope_300Light.ttf'),
  [gilroy.regular]: require('@expo-google-fonts/manrope/400Regular/Manrope_400Regular.ttf'),
  [gilroy.bold]: require('@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf'),
  [gilroy.black]: black,
  // The headings' face has no Greek: there a Latin word would stand out.
  [montserrat]:
    getCurrentLanguage() === 'el'
      ? black
      : require('@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf'),
};
