/** Words that don't show what a question is about. */
const EMPTY = new Set(
  `a about all am an and any are as at be best better biggest by can cheap cheaper cheapest could customer difference do does easy
  find for from get give go good great has have help how i if in is it its know lightest like ll looking machine make
  me more most much my need new no not of on one or our please product recommend s sell should show smallest
  so some somebody someone something suggest take takes tell than that the their them there they thing this to
  us use very want was way we what when where which who why will with work would you your`.split(
    /\s+/,
  ),
);

/** Frequent small words of other languages, which also tell us the language of a question. */
const SMALL_WORDS = {
  de: 'hallo moin danke welche welcher welches wie sind ist gut gute fur der das und oder ein eine ich mir gibt habt ihr brauche',
  fr: 'bonjour salut merci quel quelle quels quelles est sont bon bons le les une pour et ou je moi avez vous comment',
  es: 'hola gracias cual cuales que son bueno buenos el los una para y hay tienes como quiero',
};
const FOREIGN = Object.entries(SMALL_WORDS).map(
  ([language, words]) => [language, new Set(words.split(' '))] as const,
);

export const languageOf = (question: string): string | undefined =>
  FOREIGN.find(([, words]) => wordsOf(question).some((word) => words.has(word)))?.[0];

/** What customers call something, and what the catalogue calls it. */
const SYNONYMS = [
  'headphone earphone earbud headset ear kopfhorer casque auricular',
  'travel trip commute train pocket holiday reise voyage voyager viaje',
  'tv television screen picture fernseher televisor',
  'laptop notebook core ordinateur portatil',
  'phone smartphone mobile iphone android telefon telephone',
  'hoover vacuum clean staubsauger aspirateur',
  'pet dog cat animal hair hund chien perro',
  'coffee espresso cappuccino cafe kaffee',
  'jog run runner sport',
  'movie film cinema kino',
  'wifi wi-fi wireless network internet',
  'earn win bring punkte',
  'kid child children family',
  'present gift geschenk cadeau regalo',
  'bike bicycle city fahrrad velo',
].map((line) => line.split(' ').map(stem));

/** The text in lower case and without accents. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[’']/g, "'")
    .toLowerCase();

/** The same stem for "headphones" and "headphone", "travelling" and "travel". */
function stem(word: string): string {
  return word.length < 5
    ? word.replace(/(?<=..)s$/, '')
    : word.replace(/(l?ing|ies|e?s|ed|e|y)$/, '');
}

const wordsOf = (text: string) => plain(text).match(/[a-z0-9]+(-[a-z0-9]+)*/g) ?? [];

export const stemsOf = (text: string) => wordsOf(text).map(stem);

/** The relevant words of a question, each with its synonyms. */
export function meaningOf(question: string): string[][] {
  const isEmpty = (word: string) =>
    [EMPTY, ...FOREIGN.map(([, set]) => set)].some((set) => set.has(word));
  const words = wordsOf(question).filter((word) => !isEmpty(word));
  const stems = [...new Set(words.map(stem))];
  return stems.map((word) => SYNONYMS.find((group) => group.includes(word)) ?? [word]);
}
