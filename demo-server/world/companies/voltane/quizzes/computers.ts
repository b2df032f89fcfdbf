/*
 * Supplies the sales-training questions for laptops, the printer, keyboard, mouse, Wi-Fi boxes and
 * a cable, keyed by product name. The texts pass through the imported helpers, one for each kind
 * of question, and the results are stored in the order in which they are written. The export has
 * no type annotation, so TypeScript infers its keys from the literals: renaming a product changes
 * the type that importers see, and typed access by the old name no longer compiles. Some questions
 * compare two products, so the arrays depend on each other in content, though not in code.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * Keys are quoted because they contain spaces, and in one case a comma: 'USB-C cable, 2 m' has to
 * be matched character for character. The prices are worked out: 40 euros / 200 pages = 20 cents a
 * page, and 1,099 euros over 5 × 52 = 260 weeks is about 4.23, spoken of as four euros a week. A
 * new price needs both sums redone. The Studio 16 questions lean on the Air 14: its 8 cores, its
 * lower weight and its lack of a fan make those answers right. isTrue and isFalse take only the
 * statement, so reversing its meaning also means changing the helper.
 */
export const computers = {
  'Oktiv Air 14': [
    choice(
      'Which question opens the conversation about the Air 14 best?',
      'What do you carry with you all day?',
      [
        'How many gigabytes do you need?',
        'What is your budget?',
        'Do you know our offers of the week?',
      ],
    ),
    isTrue('The Air 14 weighs about as much as a litre of milk.'),
    chat(
      '“I need something for university.”',
      'Congratulations! Do you write in the lecture hall or at home? With eighteen hours of battery you can leave the charger there.',
      [
        'Then take the cheapest, it gets stolen anyway.',
        'We have sixteen models for students, from 400 to 2,400 euros. What is your budget, and how many inches do you want?',
      ],
    ),
    connect('What is which part for?', [
      ['Memory (RAM)', 'Many windows at once'],
      ['Storage (SSD)', 'All files, also when it is off'],
      ['Processor', 'How fast it calculates'],
      ['Graphics', 'Games and films'],
    ]),
    carousel(
      'For whom is another computer the better advice?',
      ['🎮 Who plays the newest games', '🎞️ Who cuts films all day'],
      ['✍️ Who writes on the train', '📊 Who gives lectures in three towns'],
    ),
    fill(
      'The Air 14 needs no #1 and is therefore #2 all day.',
      ['fan', 'silent'],
      ['battery', 'warm'],
    ),
    isFalse('A laptop with more gigabytes of storage opens programs faster.'),
    choice(
      'What belongs to a good handover? Take all.',
      ['Moving the old files', 'Setting up a backup', 'Explaining how to get help'],
      ['Removing the stickers from the keyboard'],
    ),
    choice('Somebody lifts the Air 14 and smiles. What do you do?', 'Say nothing for a moment', [
      'Name the weight in grams',
      'Show the heavier model',
      'Mention the price',
    ]),
    chat(
      '“1,099 euros is a lot.”',
      'It is. How long did you have your last one? Over five years that is four euros a week, for something you use every day.',
      [
        'Other brands are even more expensive.',
        'I can ask whether there is a discount.',
        'It has the newest processor and an aluminium body, and other brands ask 1,400 euros for the same thing.',
      ],
    ),
  ],
  'Oktiv Print Tank': [
    choice(
      'A set of cartridges costs 40 euros and lasts for 200 pages. What does a page cost?',
      '20 cents',
      ['2 cents', '5 cents', '40 cents'],
    ),
    fill(
      'The ink in the box lasts for #1 pages, and a set of cartridges for about #2.',
      ['6,000', '200'],
      ['100', '50,000'],
    ),
    isTrue('Two years of ink are in the box.'),
    carousel(
      'Who saves most with a tank instead of cartridges?',
      ['🎒 A family with school children', '🧾 A club that prints invitations'],
      ['✉️ Who prints one letter a year', '📱 Who shows tickets on the phone'],
    ),
    chat(
      '“219 euros? There is one for 59.”',
      'There is. How many pages do you print a month? Let us write down both prices after two years, ink included.',
      [
        'The cheap one breaks quickly.',
        'You will regret the cheap one.',
        'The cheap one is a loss leader. You will be back here in a year, and then you pay for the second one as well.',
      ],
    ),
    connect('What fits whom?', [
      ['Much text, always black', 'A laser printer'],
      ['Much of everything', 'A printer with tanks'],
      ['A few photos a year', 'The photo station in our shop'],
    ]),
    isFalse('A printer that is never used keeps its ink fresh.'),
    choice('What prevents clogged nozzles?', 'Printing one page in colour every two weeks', [
      'Switching it off at the socket',
      'Shaking the printer',
      'Keeping it in the sun',
    ]),
    choice('What do many forget to buy with a printer?', 'Paper', [
      'A monitor',
      'A stamp',
      'A second tray',
    ]),
    fill(
      'No cartridges means: no #1 streaks on Sunday evening, and no drive to the #2.',
      ['pale', 'shop'],
      ['bold', 'bin'],
    ),
  ],
  'Oktiv Type': [
    choice('How do you sell a keyboard?', 'Ask the customer to type a whole sentence', [
      'Count the keys',
      'Praise the colour',
      'Compare the length of the cables',
    ]),
    isFalse('All keyboards with the same letters feel the same after a day.'),
    connect('Who needs what?', [
      ['Who writes at night', 'Quiet keys'],
      ['Who works with figures', 'A number pad'],
      ['Who has little room', 'A short keyboard'],
    ]),
    chat(
      '“My wrists hurt in the evening.”',
      'Is your keyboard high at the back? Try this one, flat and with a rest in front. And how high is your chair?',
      [
        'That is normal at a computer.',
        'This one is made of aluminium and has mechanical switches with a short travel. It is our best-selling model.',
      ],
    ),
    fill(
      'Mechanical keys have a #1 under each letter; flat ones have a #2 of rubber.',
      ['spring', 'mat'],
      ['light', 'wire'],
    ),
  ],
  'Oktiv Glide': [
    choice(
      'What does the hand tell about the right mouse?',
      'Its size: the palm should lie on the mouse',
      ['Its temperature', 'Its age', 'Nothing, only the price matters'],
    ),
    isTrue('A mouse that is too small makes the fingers cramp.'),
    carousel(
      'Who should try the Glide for left hands?',
      ['✍️ Who writes with the left', '🤕 Who wants to rest a hurting right hand'],
      ['🎹 Who plays the piano', '⌚ Who wears the watch on the left'],
    ),
    chat(
      '“A mouse is a mouse.”',
      'Put your hand on these two and close your eyes. Which one would you like to hold for eight hours?',
      [
        'Then take the one for nine euros.',
        'This one has 4,000 dpi and a sensor that works on glass. You will notice the difference in precision at once.',
      ],
    ),
    fill(
      'The forearm should lie #1, and the mouse beside the #2.',
      ['flat', 'keyboard'],
      ['high', 'screen'],
    ),
  ],
  'Oktiv Mesh': [
    choice(
      'What is the best tool for advising on Wi-Fi?',
      'A sheet of paper on which the customer draws the flat',
      [
        'The table of transfer speeds',
        'The longest network cable',
        'The receipt of the old router',
      ],
    ),
    connect('What does which wall do to Wi-Fi?', [
      ['Wood', 'Hardly anything'],
      ['Brick', 'Weakens it'],
      ['Concrete with steel', 'Almost stops it'],
    ]),
    carousel(
      'Where should a Mesh box not stand?',
      ['🐠 Behind the aquarium', '🗄️ In a metal cupboard', '📦 On the floor behind boxes'],
      ['📚 On an open shelf'],
    ),
    isFalse('The second box belongs into the room where there is no reception at all.'),
    fill(
      'The second box stands #1 between the router and the #2 where the film stops.',
      ['halfway', 'room'],
      ['nowhere', 'street'],
    ),
    chat(
      '“The internet is slow upstairs. I think I need a faster contract.”',
      'Is it fast right beside the router? Then the contract is fine, and the way upstairs is the trouble. That is what the Mesh is for.',
      [
        'Upstairs it is always slower.',
        'Have you tried switching it off and on?',
        'Then I recommend the contract with a gigabit. That is four times as fast, and you will feel it upstairs as well.',
      ],
    ),
    isTrue(
      'With a mesh, the phone changes from box to box by itself while one walks through the house.',
    ),
    choice('How many boxes does a flat of 60 square metres with thin walls need?', 'Usually one', [
      'One in each room',
      'At least three',
      'None: a flat has no Wi-Fi',
    ]),
    choice(
      'Which two questions show how many boxes it takes?',
      ['How many floors are there?', 'What are the walls made of?'],
      ['Which phone do you have?', 'How old are the children?'],
    ),
    fill(
      'The slow band of Wi-Fi reaches #1, and the fast one is stopped by #2.',
      ['further', 'walls'],
      ['nowhere', 'windows'],
    ),
  ],

  'Oktiv Studio 16': [
    choice(
      'For whom is the Studio 16 better than the Air 14?',
      ['Who cuts films', 'Who draws plans of houses'],
      ['Who writes on the train', 'Who wants no fan at all'],
    ),
    connect('What does the task need most?', [
      ['Cutting 4K films', 'A fast processor'],
      ['Twenty programs at once', 'Memory'],
      ['Ten years of photos', 'Storage'],
    ]),
    isFalse('With 1.86 kilos, the Studio 16 is lighter than the Air 14.'),
    chat(
      '“My film takes the whole night.”',
      'How long is it, and on what do you work now? Bring it along on a stick: we let the Studio do the same and look at the clock.',
      [
        'This one has 14 cores, 32 gigabytes and a terabyte, which is the best you can get at the moment.',
        'Films take long, that is normal.',
        'You could film in a lower quality.',
      ],
    ),
    fill('The Studio has #1 cores and the Air #2.', ['14', '8'], ['2', '100']),
  ],
  'USB-C cable, 2 m': [
    isFalse('All USB-C cables can do the same.'),
    choice('Why two metres?', 'The socket is behind the bed, and the phone is in it', [
      'It charges faster',
      'It can’t get knotted',
      'A shorter one is forbidden',
    ]),
    connect('Which cable for what?', [
      ['Phone', 'Any with USB-C'],
      ['Laptop', 'One for 100 watts'],
      ['Screen', 'One that carries pictures'],
    ]),
    chat(
      '“I have a drawer full of cables.”',
      'And one of them charges quickly, doesn’t it? This one does, and it carries the picture to a screen as well. You can throw out the rest.',
      [
        'One can’t have too many of them. This one is made of nylon and was bent thirty thousand times.',
        'Then you need no other.',
      ],
    ),
    fill(
      'Not every cable carries #1, and few charge a laptop with #2 watts.',
      ['pictures', '100'],
      ['sound', '5'],
    ),
  ],
};
