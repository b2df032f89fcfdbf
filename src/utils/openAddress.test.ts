import { Linking } from 'react-native';
import { openAddress, openApp } from './openAddress';

test.each([
  ['https://quorvel.example/a?b=1', true],
  ['  HTTPS://quorvel.example ', true],
  ['mailto:a@b.example', true],
  ['tel:+33123456789', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>1</script>', false],
  ['file:///etc/passwd', false],
  ['intent://scan', false],
  ['not an address', false],
  ['ours@quorvel.example', false],
  ['voltane://stock', false],
  [null, false],
])('%j opens: %s', async (address, opens) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  expect(await openAddress(address)).toBe(opens);
  expect(openURL).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test.each([
  ['quorvel.example', 'https://quorvel.example'],
  [' www.quorvel.example/form?id=1 ', 'https://www.quorvel.example/form?id=1'],
  ['quorvel.example:8080/form', 'https://quorvel.example:8080/form'],
  ['bücher.example', 'https://bücher.example'],
])('%j opens as a web page', async (address, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  await openAddress(address);
  expect(openURL).toHaveBeenCalledWith(opened);
});

test.each([
  ['voltane://stock?shop=1', true],
  ['com.voltane.stock:open', true],
  ['stock.voltane.example', true],
  ['JavaScript:alert(1)', false],
  ['javascript://voltane.example/%0aalert(1)', false],
  ['data:text/html,<script>1</script>', false],
  ['file:///etc/passwd', false],
  ['', false],
])("a company's app at %j opens: %s", async (address, opens) => {
  jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  expect(await openApp(address)).toBe(opens);
});

test('an extra scheme is allowed, and false means that no app opens it', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  expect(await openAddress('quorvel://battle/1', ['quorvel'])).toBe(false);
  expect(Linking.openURL).toHaveBeenCalledWith('quorvel://battle/1');
});
