/** Answers that need no catalogue, in the languages of the companies. */
const phrases = {
  en: {
    hello: 'Hello! The shop is open and so are my ears. What would you like to know?',
    thanks: 'With pleasure! Now go and make somebody’s day.',
    lost: 'I have looked on every shelf and found nothing about that. Try the name of a product, or ask me what tells two of them apart.',
  },
  fr: {
    hello: 'Bonjour ! Le magasin est ouvert et je suis tout ouïe. Que voulez-vous savoir ?',
    thanks: 'Avec plaisir ! Et maintenant, faites un heureux.',
    lost: 'J’ai regardé dans tous les rayons et je n’ai rien trouvé. Essayez le nom d’un produit, ou de deux à comparer.',
  },
  es: {
    hello: '¡Hola! La tienda está abierta y soy todo oídos. ¿Qué quieres saber?',
    thanks: '¡Un placer! Y ahora, a alegrarle el día a alguien.',
    lost: 'He mirado en todas las estanterías y no he encontrado nada. Prueba con el nombre de un producto, o de dos para comparar.',
  },
  de: {
    hello: 'Hallo! Der Laden ist offen, und ich bin ganz Ohr. Was möchtest du wissen?',
    thanks: 'Sehr gern! Und jetzt mach jemandem den Tag schöner.',
    lost: 'Ich habe in allen Regalen gesucht und dazu nichts gefunden. Versuch es mit dem Namen eines Produkts, oder mit zweien zum Vergleichen.',
  },
} as const;

/**
 * The leading \W* lets "¡Hola!" match although it opens with a sign, and ^ ties the greeting to
 * the start of the text.
 */
const HELLO =
  /^\W*(hi|hello|hey|good (morning|afternoon|evening)|bonjour|salut|hola|hallo|moin)\b/i;
const THANKS = /\b(thanks?|thank you|merci|gracias|danke)\b/i;
const JOKE = /\b(joke|laugh|funny|witz|blague|chiste)\b/i;
const WHO = /\b(who are you|your name|are you (a )?(robot|human|real))\b/i;

/**
 * The names come from the English set, so each other language needs the same keys for the lookup
 * in `phrase` to compile.
 */
type Phrase = keyof (typeof phrases)['en'];

export function phrase(name: Phrase, language: string): string {
  // A language without its own set, such as "it", gives undefined here and falls back to English.
  return (phrases[language as keyof typeof phrases] ?? phrases.en)[name];
}

/** Greetings only count on their own: "Hi, how do I earn points?" is a question. */
export function smallTalk(question: string, language: string): string | undefined {
  const isShort = question.trim().split(/\s+/).length < 5;
  // These two tests ignore the length and come first, so "Hi, who are you?" gets the answer about
  // the colleague, not the greeting. Both replies are in English whatever `language` says.
  if (JOKE.test(question))
    return 'A customer asks for something that does everything. I sold them a mirror. Shall we look at a real product now?';
  if (WHO.test(question))
    return 'I am the colleague who has read every data sheet and never needs a coffee. What may I look up for you?';
  if (isShort && HELLO.test(question)) return phrase('hello', language);
  if (isShort && THANKS.test(question)) return phrase('thanks', language);
  // Undefined tells the caller that the question is no small talk.
  return undefined;
}
