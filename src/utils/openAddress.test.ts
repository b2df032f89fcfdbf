import { Linking } from 'react-native';
import { openAddress } from './openAddress';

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
  [null, false],
])('%j opens: %s', async (address, opens) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  expect(await openAddress(address)).toBe(opens);
  expect(openURL).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('a feature may name a scheme of its own, and a phone may have no app for an address', async () => {
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app'));
  expect(await openAddress('quorvel://battle/1', ['quorvel'])).toBe(false);
  expect(Linking.openURL).toHaveBeenCalledWith('quorvel://battle/1');
});
