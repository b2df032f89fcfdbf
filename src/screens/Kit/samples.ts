import type { Language } from '@/localization/languages';
import type { RawSettings } from '@/records/settings/raw';

/** Companies to try the kit with. The last two have illegible colours. */
export const companies = {
  none: {},
  calm: { bt_1: '0B6E4F', bt_1_txt_color: 'FFFFFF', bt_2: 'FAF3DD', bt_2_txt_color: '0B6E4F' },
  white: { bt_1: 'FFFFFF', bt_1_txt_color: 'FFFFFF', bt_2: 'F7F7F7', bt_2_txt_color: 'FFFFFF' },
  shrill: { bt_1: 'FF00FF', bt_1_txt_color: 'FF0000', bt_2: '00FF00', bt_2_txt_color: 'FFFF00' },
} satisfies Record<string, RawSettings>;

export interface Samples {
  /** Language of the components' own texts. */
  language: Language;
  label: string;
  title: string;
  name: string;
  sentence: string;
}

/** Texts to try the kit with: short ones, long ones, and other scripts. */
export const texts = {
  short: {
    language: 'en',
    label: 'Continue',
    title: 'My lessons',
    name: 'Zoé Martin',
    sentence: 'Your answer was saved.',
  },
  long: {
    language: 'en',
    label: 'Confirm my registration and continue to the next step',
    title: 'Rechtsschutzversicherungsgesellschaften and other long words',
    name: 'Maximiliano-Alexander Wolfeschlegelsteinhausen',
    sentence:
      'We could not find an account with this address in the company that you chose. Please check both, or ask the person who gave you the code.',
  },
  greek: {
    language: 'el',
    label: 'Συνέχεια στο επόμενο',
    title: 'Τα μαθήματά μου',
    name: 'Αλέξανδρος Παπαδόπουλος',
    sentence: 'Η απάντησή σας αποθηκεύτηκε με επιτυχία.',
  },
  russian: {
    language: 'ru',
    label: 'Продолжить обучение',
    title: 'Мои непройденные уроки',
    name: 'Екатерина Преображенская',
    sentence: 'Ваш ответ успешно сохранён на сервере.',
  },
  japanese: {
    language: 'ja',
    label: '次のステップへ進む',
    title: '今週のレッスン一覧',
    name: '佐藤 さくら',
    sentence: '回答が保存されました。次の問題に進んでください。',
  },
} satisfies Record<string, Samples>;

export type Company = keyof typeof companies;
export type TextSet = keyof typeof texts;
