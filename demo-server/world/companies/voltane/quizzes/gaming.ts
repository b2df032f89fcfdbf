/*
 * Provides the sales-training questions for the console, the retro machine, the headset, the game
 * table and the storage drive. As data it is a plain lookup: a product name selects an array, and
 * its items are the values returned by the question helpers. The texts carry the right answers by
 * their place in each call, not by a mark, so moving an argument alters what counts as right
 * without a type error wherever both places accept a list. Much of the content concerns age,
 * playing time and dizziness, where a wrong answer in the right place would teach harmful advice.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * The Vault’s figures support one another: 2 terabytes are 2,000 gigabytes, so games of 100 give
 * 20, the “at least twenty” of the isTrue line, and games of 50 give 40, the pair in the fill. The
 * Arcade’s weaker reply says “199 others” because the customer’s own game is the first of its 200.
 * Lists may be uneven: the Arcade carousel has one right card and two wrong ones, and the right
 * one still sits in an array. In connect each inner pair is itself the solution, so both halves
 * must move together, and two equal right-hand texts would make the matching ambiguous.
 */
export const gaming = {
  'Joyra Station': [
    choice(
      'What do parents want to know most about a console?',
      [
        'What age the games are for',
        'How to limit the playing time',
        'What it costs after the purchase',
      ],
      ['How many teraflops it reaches'],
    ),
    chat(
      '“I am afraid he will only sit in front of it.”',
      'You set the hours on your own phone: when they are over, the Station says goodbye. And with four controllers it is often a family evening.',
      [
        'It is still better than television.',
        'You could hide the controller.',
        'You must see it as it is: all his friends have one, and it also trains his reactions and his English.',
      ],
    ),
    isTrue('Each game’s box tells from which age on it is suitable.'),
    connect('Which game for whom?', [
      ['Grandparents at Christmas', 'Bowling'],
      ['Two friends, ten years old', 'A racing game'],
      ['A patient teenager', 'An adventure'],
    ]),
    fill(
      'Up to #1 can play on one sofa, and three #2 are inside already.',
      ['four', 'games'],
      ['nine', 'films'],
    ),
    carousel(
      'What is missing when a Station is unpacked for four players?',
      ['🎮 More controllers', '🔋 A charging dock'],
      ['📺 A second television', '🖱️ A mouse'],
    ),
    isFalse('A child can buy extras in games only with the parents’ credit card in the hand.'),
    choice(
      'A child knows more about the console than you. What do you do?',
      'Let the child explain, and answer the parents’ questions',
      ['Correct the child', 'Speak to the parents alone', 'Fetch a colleague at once'],
    ),
    choice(
      'A grandmother buys a game for the Station. Which two things do you check?',
      ['That it is made for this console', 'The grandchild’s age'],
      ['That it is the newest one', 'That it is played alone'],
    ),
    fill(
      'On the back of each box stands from which #1 a game is fit, and in an app one sets the #2.',
      ['age', 'hours'],
      ['shop', 'colour'],
    ),
  ],
  'Joyra Arcade': [
    choice(
      'What sells the Arcade best?',
      'Two minutes of playing before anybody says a word about it',
      ['The list of its two hundred games', 'The number of its buttons', 'A poster in the window'],
    ),
    carousel(
      'Who stops first at the Arcade?',
      ['🧔 Who was a child in the eighties'],
      ['👶 A toddler', '🧑‍💻 Who plays online every night'],
    ),
    isTrue('The Arcade’s games need no internet.'),
    fill('The Arcade holds #1 games and needs no #2.', ['200', 'internet'], ['20', 'screen']),
    chat(
      '“I had that game as a child!”',
      'Then show me how far you got. Your record from back then: what was it?',
      [
        'Nice. Are you looking for anything?',
        'There are 199 others on it, in the original resolution, and it connects to any television with HDMI.',
      ],
    ),
  ],
  'Joyra Vision': [
    choice(
      'Before a customer puts the Vision on, you…',
      [
        'clear two metres around them',
        'say what they are going to see',
        'ask whether they get travel-sick',
      ],
      ['dim the light in the shop'],
    ),
    isTrue('The first demo should be one in which the ground doesn’t move.'),
    chat(
      '“I feel a little dizzy.”',
      'Then we take it off at once. Sit down for a moment; it passes. It is a matter of practice, and some games are much calmer.',
      [
        'Only very few people get that.',
        'Close your eyes until the level is over.',
        'That is quite normal and goes away by itself if you go on for a few minutes. Keep your head still meanwhile.',
      ],
    ),
    fill(
      'Stay within an #1 length, and begin with a demo in which the #2 stands still.',
      ['arm’s', 'ground'],
      ['aisle’s', 'price'],
    ),
    carousel(
      'What makes a good first experience?',
      ['🐋 Standing on the sea bed while a whale passes', '🎨 Painting in the air'],
      ['🎢 A roller coaster', '🧟 A horror game'],
    ),
    connect('What goes with what?', [
      ['Glasses', 'A spacer for the lenses'],
      ['Many visitors', 'Covers to change after each'],
      ['A small room', 'Games for sitting'],
    ]),
    isFalse('Children of five can play with the Vision for as long as they like.'),
    choice('How long should a first demo last?', 'About three minutes', [
      'Ten seconds',
      'Half an hour',
      'Until the battery is empty',
    ]),
    choice(
      'The others in the family are waiting and bored. What do you do?',
      'Show on a television what the customer sees',
      [
        'Send them to the coffee machines',
        'Shorten the demo to a minute',
        'Tell them what they are missing',
      ],
    ),
    fill(
      'The Vision is made for people from #1 years on, and its battery lasts for #2 hours.',
      ['12', 'three'],
      ['3', 'twelve'],
    ),
  ],
  'Joyra Table': [
    chat(
      '“We have a cupboard full of board games.”',
      'And how often do you take one out? With the Table nobody has to read the rules or look for the dice. It sets the game up itself.',
      [
        'Those are out of date.',
        'Then you need no more.',
        'This one has a 24-inch touch screen and 24 games for up to six players, and new ones are loaded online.',
      ],
    ),
    isTrue('The Table explains the rules while one plays.'),
    carousel(
      'Whom do you invite to the table in the shop?',
      ['👨‍👩‍👧 The family that waits for something', '👵 The grandmother with her grandson'],
      ['🏃 Who runs in one minute before closing time'],
    ),
    choice(
      'What is the Table’s advantage over a tablet?',
      'Everybody looks at the same board and at each other',
      ['It fits into a pocket', 'It has a better camera', 'It is only for one player'],
    ),
    fill('The Table has room for #1 players and weighs #2 kilos.', ['six', '11'], ['twelve', '2']),
  ],
  'Joyra Vault 2 TB': [
    choice(
      'Customers complain that the console is full. What does the Vault bring?',
      ['Room for more games', 'Shorter waiting times'],
      ['Better graphics', 'New games for free'],
    ),
    isTrue('An average big game takes 50 to 100 gigabytes: 2 terabytes hold at least twenty.'),
    chat(
      '“Can’t he just delete the old games?”',
      'He can. Then he loads 80 gigabytes again each time a friend wants to play one. How fast is your internet?',
      [
        'Children never delete anything.',
        'Deleting damages the console.',
        'Deleting takes time, and the memory suffers from it. Besides, he would lose everything he has reached in the games.',
      ],
    ),
    fill(
      'One large game takes about #1 gigabytes, so the Vault holds about #2.',
      ['50', '40'],
      ['5', '4'],
    ),
    connect('How much is that?', [
      ['1 terabyte', '1,000 gigabytes'],
      ['1 gigabyte', '1,000 megabytes'],
      ['1 megabyte', 'A small photo'],
    ]),
  ],
};
