declare module 'expo/build/async-require';
