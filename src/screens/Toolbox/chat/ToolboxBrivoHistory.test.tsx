/*
 * Walks through the history screen against a faked answer with three sessions, one of them empty.
 * The same query for question lines runs before a press, after it and after Back, so the test
 * covers the way into a session and out again.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { renderScreen } from '@/testing/renderScreen';
import ToolboxBrivoHistory from './ToolboxBrivoHistory';

const exchange = (idprompt: number, request: string) => ({
  idprompt,
  create_date: '2027-01-01 10:00:00',
  request,
  response: `About ${request}`,
});

it('lists the first question of each session, and opens a whole session', async () => {
  await renderScreen(ROUTES.APP.TOOLBOX.BRIVOHISTORY, ToolboxBrivoHistory, {
    'Chatbot/getList': {
      response: {
        a: [exchange(1, 'lamps'), exchange(2, 'chairs')],
        b: [],
        c: [exchange(3, 'tea')],
      },
    },
  });
  // A function, so that each call reads the rows on screen at that moment; a stored result would
  // still hold those from before the press.
  const questions = () => screen.queryAllByText(/^Question:/).map(({ children }) => children[0]);
  expect(questions()).toEqual(['Question: lamps', 'Question: tea']);
  await userEvent.press(screen.getByText('Question: lamps'));
  expect(questions()).toEqual(['Question: lamps', 'Question: chairs']);
  expect(screen.getByText('Answer: About chairs')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(questions()).toEqual(['Question: lamps', 'Question: tea']);
});
