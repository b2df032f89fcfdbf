import { Dimensions } from 'react-native';

/** On a wide screen the page is a column (`public/index.html`): that is the app's window. */
function hold({ window }: { window: { width: number } }) {
  window.width = document.body.clientWidth;
}

hold({ window: Dimensions.get('window') });
// It hears of a new size before anything that draws.
Dimensions.addEventListener('change', hold);
