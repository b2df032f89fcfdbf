import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { HtmlText } from './HtmlText';

async function shownWords(format: 'html' | 'markdown', text: string) {
  const { toJSON } = await render(<HtmlText format={format}>{text}</HtmlText>);
  // The renderer for anything but bold words loads later.
  await screen.findByText(/End/);
  const words: string[] = [];
  JSON.stringify(toJSON(), (key, value) => {
    if (key === 'children')
      words.push(...value.filter((child: unknown) => typeof child === 'string'));
    return value;
  });
  return words.join('');
}

test.each([
  ['markdown', 'You did **3 of 4** lessons. End', 'You did 3 of 4 lessons. End'],
  ['markdown', '## Bravo\nEnd &amp; done', 'Bravo\nEnd & done'],
  ['html', 'Caf&eacute; End', 'Café End'],
  [
    'html',
    '<p onclick="steal()">A<script>steal()</script></p><style>p{}</style><b>End</b>',
    'AEnd',
  ],
  ['html', '<iframe src="https://bad.example">frame</iframe><p>End</p>', 'End'],
] as const)('draws the words of %s %j', async (format, text, words) => {
  expect(await shownWords(format, text)).toBe(words);
});

test('opens only the harmless links of a text', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const text = '[shop](https://shop.example) [trap](javascript:steal())';
  await render(<HtmlText format="markdown">{text}</HtmlText>);
  await fireEvent.press(await screen.findByRole('link', { name: 'trap' }));
  expect(openURL).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('link', { name: 'shop' }));
  expect(openURL).toHaveBeenCalledWith('https://shop.example/');
});
