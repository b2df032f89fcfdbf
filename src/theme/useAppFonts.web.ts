import { getCurrentLanguage } from '@/localization/currentLanguage';
import { fonts } from './theme';
import { addFace, manrope, montserrat } from './webFaces';

const { gilroy } = fonts;
addFace(document, gilroy.light, '300', manrope);
addFace(document, gilroy.regular, '400', manrope);
addFace(document, gilroy.bold, '700', manrope);
addFace(document, gilroy.black, '800', manrope);
// The headings' font has no Greek, and Latin words in it would look out of place.
addFace(document, fonts.montserrat, '800', getCurrentLanguage() === 'el' ? manrope : montserrat);

/** Browsers load fonts as needed, so nothing has to wait. */
export const useAppFonts = () => true;
