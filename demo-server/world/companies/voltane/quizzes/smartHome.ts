/*
 * Teaches how to explain and sell smart lamps, a door camera, a door lock, heating control and an
 * alarm, with one list of questions under each product name. The helpers run while the object
 * literal is evaluated, so importing the module is enough to have all the lists ready. A list
 * mixes product facts, advice for the home and replies to worried customers, and the same fact can
 * return in another kind of question. Nothing in the code ties such repeated values together, so
 * whoever changes a figure has to read the rest of that product’s list as well.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * The saving per degree stands twice in the heating list, as “six per cent” in an isTrue statement
 * and as '6' in a fill, so the two must change together. The lock’s warning is also asked twice:
 * “weeks before” in isTrue, and four weeks before the end of 12 months in fill. Word order carries
 * meaning in a fill: ['8', '60'] reads as an LED of 8 watts shining like an old bulb of 60, and
 * reversed it would teach the opposite. isFalse receives the untrue sentence itself, so a
 * statement reworded until it is true belongs in isTrue.
 */
export const smartHome = {
  'Domivia Glow': [
    choice(
      'What does one need for the first smart lamp?',
      ['A phone', 'Wi-Fi'],
      ['An electrician', 'A new light switch'],
    ),
    chat(
      '“Sixteen million colours? I only want light.”',
      'Then you need two of them: bright white in the morning and warm white in the evening. It changes by itself, and you never have to think about it.',
      [
        'You don’t have to use them all.',
        'Then a normal bulb would do.',
        'You don’t have to use them all. But children love them, and with music they change in time with the beat.',
      ],
    ),
    isTrue('A smart lamp must stay switched on at the wall: otherwise the app can’t reach it.'),
    connect('Which light when?', [
      ['Cooking', 'Bright and neutral'],
      ['Reading in bed', 'Warm and dim'],
      ['A film', 'A glow behind the screen'],
    ]),
    carousel(
      'What do people like to automate first?',
      [
        '🌅 Light that wakes them slowly',
        '🧳 A lamp that is on while they are away',
        '🚪 Light in the corridor when they come home',
      ],
      ['🕯️ Candles on the cake'],
    ),
    fill('An LED of #1 watts shines like an old bulb of #2.', ['8', '60'], ['25', '100']),
    isFalse('A smart lamp uses a lot of electricity while it is off.'),
    choice(
      'What do you check about the lamp at home?',
      'Its socket: large, small or with two pins',
      ['Its age', 'Its colour', 'Its distance from the window'],
    ),
    choice(
      'Why two lamps rather than one?',
      'With two, one sees what “good evening” can do to a room',
      ['One is usually broken', 'The app demands it', 'Only two can be dimmed'],
    ),
    fill(
      'The colour of light is measured in #1 and its brightness in #2.',
      ['kelvin', 'lumens'],
      ['watts', 'volts'],
    ),
  ],
  'Domivia Ring-In': [
    chat(
      '“I don’t want my pictures on somebody’s computer.”',
      'A fair question. It films only when somebody rings, the pictures stay in Europe, and you delete them when you like. Here is the page for it.',
      [
        'You have nothing to hide, have you?',
        'Everybody has one today.',
        'Your neighbours surely have one, too. And who would be interested in the courier who brings your parcels?',
      ],
    ),
    isTrue('The camera may show your own door, but not the pavement or the neighbour’s window.'),
    choice(
      'What does the Ring-In do while its owner lies on the beach?',
      ['It shows who is at the door', 'It lets one speak with the courier'],
      ['It opens the parcel', 'It wakes the neighbours'],
    ),
    fill(
      'Recordings of the street are #1; recordings of one’s own door are #2.',
      ['forbidden', 'allowed'],
      ['free', 'paid'],
    ),
    connect('Which home, which version?', [
      ['An old bell with wires', 'The one that uses them'],
      ['A rented flat', 'The one with a battery'],
      ['A house with a gate', 'The one with a long range'],
    ]),
  ],
  'Domivia Key': [
    choice('What if the Key’s battery is flat?', 'The old key still works from outside', [
      'One has to call the fire brigade',
      'The door opens by itself',
      'One waits until it has charged',
    ]),
    isTrue('The Key warns weeks before its battery is empty.'),
    carousel(
      'Who gets a code of their own?',
      [
        '🧹 The cleaner, on Tuesdays from nine to twelve',
        '👵 Grandma, always',
        '🐈 The neighbour who feeds the cat, in July',
      ],
      ['📮 Everybody, on a note at the door'],
    ),
    chat(
      '“Can’t somebody hack it?”',
      'It is far easier to break a window. The Key speaks to your phone in code, like your bank does, and it tells you each time the door opens.',
      [
        'Nothing is impossible today.',
        'Then they would have to know that you have one.',
        'It uses AES with 256 bits, the same standard as the army. In theory it would take millions of years.',
      ],
    ),
    fill(
      'The battery of the Key lasts for #1 months, and the warning comes #2 weeks before the end.',
      ['12', 'four'],
      ['2', 'forty'],
    ),
  ],
  'Domivia Degree': [
    choice(
      'What share of the heating costs can rooms save that are heated only when somebody is in?',
      'About a fifth',
      ['Nearly all', 'Two per cent', 'Half'],
    ),
    isTrue('One degree less saves about six per cent of the heating energy.'),
    chat(
      '“You all promise savings. Who proves it?”',
      'You do. The app shows each room, week by week. Compare it with your last bill in spring, and bring it back if I was wrong.',
      [
        'All our customers are satisfied.',
        'The state recommends it.',
        'It is printed on the box here: up to 31 per cent, measured by an independent laboratory in a model house.',
      ],
    ),
    connect('How warm where?', [
      ['Living room', '20 degrees'],
      ['Bedroom', '17 degrees'],
      ['Bathroom in the morning', '22 degrees'],
    ]),
    isFalse('A room gets warm faster if the thermostat is turned to the maximum.'),
    carousel(
      'What should not hide a radiator?',
      ['🛋️ A sofa', '🪟 A long curtain'],
      ['🖼️ A picture on the wall above it', '🪴 A plant beside it'],
    ),
    choice(
      'How does one change the thermostat at the radiator?',
      'Unscrew the old one by hand and screw on the new one: no water comes out',
      ['Drain the heating first', 'Call a plumber', 'Only in summer'],
    ),
    fill(
      'One degree less saves about #1 per cent of the energy, and an open window costs most in #2.',
      ['6', 'winter'],
      ['60', 'summer'],
    ),
    choice(
      'How many does a flat need?',
      'One for each radiator in a room that one wants to control',
      ['One for the whole flat', 'One for each person', 'Always three'],
    ),
    fill(
      'Airing for #1 minutes with wide open windows is better than an hour with #2 ones.',
      ['five', 'tilted'],
      ['sixty', 'clean'],
    ),
  ],
  'Domivia Guard': [
    choice('How does one sell an alarm?', 'Speak of the calm with which one goes on holiday', [
      'Tell of the last burglary',
      'Show pictures of broken doors',
      'Ask what there is to steal',
    ]),
    connect('Where does which sensor go?', [
      ['Contact', 'On the window'],
      ['Motion', 'In the corridor'],
      ['Smoke', 'On the ceiling'],
    ]),
    isTrue('Most burglars give up if they don’t get in within a few minutes.'),
    chat(
      '“Our cat would set it off every night.”',
      'The motion sensor looks over cats: it reacts from about the height of a child on. How heavy is yours?',
      [
        'Then you have to lock her in.',
        'Cats learn that quickly.',
        'You can switch off the motion sensors in the app each night and switch them on again in the morning.',
      ],
    ),
    fill(
      'Most burglars come through #1 at the back, and more of them by #2 than people think.',
      ['doors', 'day'],
      ['roofs', 'train'],
    ),
  ],
};
