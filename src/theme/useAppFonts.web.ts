import { getCurrentLanguage } from '@/localization/currentLanguage';
import { fonts } from './theme';
import { addFace, manrope, montserrat } from './webFaces';

const { gilroy } = fonts;
addFace(document, gilroy.light, '300', manrope);
addFace(document, gilroy.regular, '400', manrope);
addFace(document, gilroy.bold, '700', manrope);
addFace(document, gilroy.black, '800', manrope);
// The headings' face has no Greek: there a Latin word would stand out.
addFace(document, fonts.montserrat, '800', getCurrentLanguage() === 'el' ? manrope : montserrat);

/** Nothing has to wait for them. */
export const useAppFonts = () => true;
