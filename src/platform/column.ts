export {}; // A phone's window is the app's.
