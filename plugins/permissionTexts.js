/** The reasons that iOS shows when it asks for a permission. */
const texts = {
  NSCameraUsageDescription: {
    en: 'The camera reads the barcodes of products and takes your picture.',
    fr: "L'appareil photo lit les codes-barres des produits et prend votre photo.",
    nl: 'De camera leest de barcodes van producten en maakt je foto.',
    el: 'Η κάμερα διαβάζει τα barcode των προϊόντων και βγάζει τη φωτογραφία σου.',
    es: 'La cámara lee los códigos de barras de los productos y hace tu foto.',
    it: 'La fotocamera legge i codici a barre dei prodotti e scatta la tua foto.',
    ru: 'Камера считывает штрихкоды товаров и делает вашу фотографию.',
    de: 'Die Kamera liest die Barcodes der Produkte und macht dein Foto.',
    'zh-Hans': '相机用于扫描产品条形码和拍摄你的照片。',
    ja: 'カメラで商品のバーコードを読み取り、あなたの写真を撮ります。',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'You see your photos and choose the one to send.',
    fr: 'Vous voyez vos photos et choisissez celle à envoyer.',
    nl: "Je ziet je foto's en kiest welke je verstuurt.",
    el: 'Βλέπεις τις φωτογραφίες σου και διαλέγεις ποια θα στείλεις.',
    es: 'Ves tus fotos y eliges la que quieres enviar.',
    it: 'Vedi le tue foto e scegli quella da inviare.',
    ru: 'Вы увидите свои фотографии и выберете, какую отправить.',
    de: 'Du siehst deine Fotos und wählst aus, welches du sendest.',
    'zh-Hans': '你可以查看自己的照片，并选择要发送的一张。',
    ja: '写真の一覧から、送信する1枚を選びます。',
  },
  NSUserTrackingUsageDescription: {
    en: 'This lets us measure which pages of the app are used.',
    fr: "Cela nous permet de mesurer quelles pages de l'appli sont utilisées.",
    nl: "Zo meten we welke pagina's van de app worden gebruikt.",
    el: 'Έτσι μετράμε ποιες σελίδες της εφαρμογής χρησιμοποιούνται.',
    es: 'Así medimos qué páginas de la app se usan.',
    it: "Così misuriamo quali pagine dell'app vengono usate.",
    ru: 'Так мы узнаём, какими страницами приложения пользуются.',
    de: 'So messen wir, welche Seiten der App genutzt werden.',
    'zh-Hans': '这让我们了解应用的哪些页面被使用。',
    ja: 'アプリのどのページが使われているかを計測します。',
  },
};

const inLanguage = (language) =>
  Object.fromEntries(
    Object.entries(texts).map(([permission, text]) => [permission, text[language]]),
  );

module.exports = (config) => {
  const languages = Object.keys(texts.NSCameraUsageDescription);
  return {
    ...config,
    ios: { ...config.ios, infoPlist: { ...config.ios?.infoPlist, ...inLanguage('en') } },
    locales: Object.fromEntries(languages.map((code) => [code, { ios: inLanguage(code) }])),
  };
};
