export {}; // On phones the app fills the window.
