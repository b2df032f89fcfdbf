import { chatReply, parseChatEventStream } from './chat';

const session = (id: string) => `event: idsession\ndata: {"idsession":"${id}"}\n\n`;
const final = (data: string) => `event: final_response\ndata: ${data}\n\n`;
const END = 'event: end\ndata: {}\n\n';

/** What the member reads, and the session that the next question names. */
function read(text: string) {
  const { idsession, final_response } = parseChatEventStream(text);
  return [chatReply(final_response), idsession];
}

it.each([
  ['text', session('s1') + final('"Hello,\\nyou"') + END, 'Hello,\nyou', 's1'],
  ['plain words', final('Hello "you"') + END, 'Hello "you"', null],
  ['a number', final('2.0') + END, '2.0', null],
  ['several lines', 'event:final_response\r\ndata: One\r\ndata:two\r\n\r\n', 'One\ntwo', null],
  ['an object with a response', final('{"response":"Hello"}') + END, 'Hello', null],
  ['a nested final response', final('"{\\"final_response\\":\\"Hello\\"}"') + END, 'Hello', null],
  ['one of many events', `event: step\ndata: 1\n\n${final('"A"')}${final('"B"')}`, 'B', null],
  ['two sessions', session('s1') + session('s2') + final('"A"'), 'A', 's2'],
  [
    'a broken session',
    `${session('s1')}event: idsession\ndata: {"ids\n\n${final('"A"')}`,
    'A',
    's1',
  ],
  ['text after the end', session('s1') + END + final('"Late"'), '', 's1'],
  ['nothing', '', '', null],
  ['no text', session('s1') + final('null') + END, '', 's1'],
  ['a stream that stops before the text', session('s1'), '', 's1'],
  ['an incomplete text', `${session('s1')}event: final_response\ndata: "Hel`, '', 's1'],
])('reads a chat answer: %s', (_what, text, words, idsession) => {
  expect(read(text)).toEqual([words, idsession]);
});
