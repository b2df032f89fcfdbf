import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text, View } from 'react-native';

/** The smallest Expo app: what every start costs before a line of ours runs. */
const Blank = () =>
  createElement(View, null, createElement(Text, { role: 'heading' }, 'Open up index.js'));

registerRootComponent(Blank);
