import { FontDisplay } from 'expo-font';
import { fonts } from './theme';

const { gilroy, montserrat } = fonts;

/** Text shows at once in the system's face and takes ours when it arrives (browsers only). */
const face = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/**
 * The faces by the family names that styles use. The names are those of the face that the design
 * was drawn with, which is sold; Manrope is close to it, free, and has Greek and Cyrillic.
 */
export const fontFiles = {
  [gilroy.light]: face(require('@expo-google-fonts/manrope/300Light/Manrope_300Light.ttf')),
  [gilroy.regular]: face(require('@expo-google-fonts/manrope/400Regular/Manrope_400Regular.ttf')),
  [gilroy.bold]: face(require('@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf')),
  [gilroy.black]: face(require('@expo-google-fonts/manrope/800ExtraBold/Manrope_800ExtraBold.ttf')),
  [montserrat]: face(
    require('@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf'),
  ),
};
