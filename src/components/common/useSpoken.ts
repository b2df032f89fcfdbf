import i18next from 'i18next';
import { useSyncExternalStore } from 'react';

/**
 * What a screen reader says of the kit's own signs, which show no text. It stands here and not in
 * the dictionaries, because a company's dictionary replaces those as a whole.
 */
const words = {
  en: {
    back: 'Back',
    clear: 'Clear the field',
    close: 'Close',
    hidePassword: 'Hide the password',
    less: 'Show less',
    loading: 'Loading',
    more: 'Show more',
    showPassword: 'Show the password',
    valid: 'Valid',
  },
  fr: {
    back: 'Retour',
    clear: 'Effacer le champ',
    close: 'Fermer',
    hidePassword: 'Masquer le mot de passe',
    less: 'Afficher moins',
    loading: 'Chargement',
    more: 'Afficher plus',
    showPassword: 'Afficher le mot de passe',
    valid: 'Valide',
  },
  es: {
    back: 'Volver',
    clear: 'Borrar el campo',
    close: 'Cerrar',
    hidePassword: 'Ocultar la contraseña',
    less: 'Mostrar menos',
    loading: 'Cargando',
    more: 'Mostrar más',
    showPassword: 'Mostrar la contraseña',
    valid: 'Válido',
  },
  el: {
    back: 'Πίσω',
    clear: 'Καθαρισμός πεδίου',
    close: 'Κλείσιμο',
    hidePassword: 'Απόκρυψη κωδικού',
    less: 'Εμφάνιση λιγότερων',
    loading: 'Φόρτωση',
    more: 'Εμφάνιση περισσότερων',
    showPassword: 'Εμφάνιση κωδικού',
    valid: 'Έγκυρο',
  },
  nl: {
    back: 'Terug',
    clear: 'Veld wissen',
    close: 'Sluiten',
    hidePassword: 'Wachtwoord verbergen',
    less: 'Minder tonen',
    loading: 'Laden',
    more: 'Meer tonen',
    showPassword: 'Wachtwoord tonen',
    valid: 'Geldig',
  },
  it: {
    back: 'Indietro',
    clear: 'Cancella il campo',
    close: 'Chiudi',
    hidePassword: 'Nascondi la password',
    less: 'Mostra meno',
    loading: 'Caricamento',
    more: 'Mostra di più',
    showPassword: 'Mostra la password',
    valid: 'Valido',
  },
  ru: {
    back: 'Назад',
    clear: 'Очистить поле',
    close: 'Закрыть',
    hidePassword: 'Скрыть пароль',
    less: 'Показать меньше',
    loading: 'Загрузка',
    more: 'Показать ещё',
    showPassword: 'Показать пароль',
    valid: 'Верно',
  },
  ja: {
    back: '戻る',
    clear: '入力を消去',
    close: '閉じる',
    hidePassword: 'パスワードを隠す',
    less: '表示を減らす',
    loading: '読み込み中',
    more: 'もっと見る',
    showPassword: 'パスワードを表示',
    valid: '有効',
  },
  de: {
    back: 'Zurück',
    clear: 'Feld leeren',
    close: 'Schließen',
    hidePassword: 'Passwort verbergen',
    less: 'Weniger anzeigen',
    loading: 'Wird geladen',
    more: 'Mehr anzeigen',
    showPassword: 'Passwort anzeigen',
    valid: 'Gültig',
  },
  zh: {
    back: '返回',
    clear: '清空输入',
    close: '关闭',
    hidePassword: '隐藏密码',
    less: '收起',
    loading: '正在加载',
    more: '显示更多',
    showPassword: '显示密码',
    valid: '有效',
  },
} satisfies Record<string, Record<string, string>>;

export type Spoken = (typeof words)['en'];

function subscribe(changed: () => void) {
  i18next.on('languageChanged', changed);
  return () => i18next.off('languageChanged', changed);
}

export function useSpoken(): Spoken {
  const language = useSyncExternalStore(subscribe, () => i18next.language);
  return words[language as keyof typeof words] ?? words.en;
}
