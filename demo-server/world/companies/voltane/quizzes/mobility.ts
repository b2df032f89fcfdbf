/*
 * Holds the quiz content for scooters, bikes and the gear that goes with them, as plain data
 * assembled by the imported question helpers. Loading the module evaluates the whole literal from
 * top to bottom, and the result is a record from product name to a list of finished questions.
 * Product knowledge, road rules and sales conversation are mixed within one list, and some facts
 * come back in a second question of another kind. The first two products have ten questions each,
 * the remaining three have five. The object has no type annotation, so its type follows from what
 * the helpers return.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * isTrue and isFalse take only a statement, and the verdict lies in which helper is called:
 * rewording "The battery may stay on the bike all winter, in the frost" into a warning against it
 * would also mean switching to isTrue. Limits are repeated between questions and must move
 * together: 25 km/h stands in a statement and a fill for the City E and in a fill for the Hop,
 * while the 90 kilometres of the City E also turn up in a chat reply. That reply is one of the
 * weaker ones, which shows that a wrong chat option can still state a correct figure.
 */
export const mobility = {
  'Ridelo Hop': [
    carousel(
      'Where may an e-scooter be ridden in most towns?',
      ['🚴 On the cycle path', '🛣️ On a street with little traffic'],
      ['🚶 On the pavement', '🏎️ On the motorway'],
    ),
    choice(
      'Which rules do you tell every buyer, asked or not?',
      ['One person on one scooter', 'It needs insurance', 'Alcohol counts as it does in a car'],
      ['One must wear gloves'],
    ),
    chat(
      '“It is for my son. He is eleven.”',
      'Then not yet: he would not be allowed to ride it on the street. Shall I show you something that he can ride on Sunday?',
      [
        'In the courtyard nobody looks.',
        'It can be limited to ten kilometres an hour in the app. In a quiet street, with a helmet, nobody will mind.',
      ],
    ),
    isTrue(
      'Thirty kilometres are measured with a light rider on a flat road: up a hill it is fewer.',
    ),
    fill('Up to #1 km/h are allowed, with one #2 on the scooter.', ['25', 'person'], ['45', 'dog']),
    connect('What does the customer check, and how often?', [
      ['Before each ride', 'The brakes'],
      ['Each week', 'The air in the tyres'],
      ['Each year', 'The insurance'],
    ]),
    isFalse('A scooter that has become wet is best dried on the heater.'),
    choice(
      'What belongs to the first test ride?',
      ['A helmet', 'A free stretch without cars', 'Braking before speeding up'],
      ['A hill'],
    ),
    choice(
      'What is the best question before you show a scooter?',
      'What does your way to work look like?',
      ['How fast do you want to go?', 'Do you like the colour?', 'Have you seen our offer?'],
    ),
    fill(
      'On a #1 road the Hop goes 30 kilometres, and at each hill a few #2.',
      ['flat', 'fewer'],
      ['wet', 'faster'],
    ),
  ],
  'Ridelo City E': [
    choice('What decides about the frame size?', 'The length of the legs', [
      'The length of the arms',
      'The weight',
      'The age',
    ]),
    fill(
      'With the heel on the pedal the leg is #1, and with the ball of the foot a little #2.',
      ['straight', 'bent'],
      ['crossed', 'cold'],
    ),
    chat(
      '“E-bikes are for old people.”',
      'Half of those who buy one ride to work on it and arrive without sweating. There is a hill behind the shop. Five minutes?',
      [
        'You will be old one day, too.',
        'My father rides one, too.',
        'Not any more! The motor has 65 newton metres and the battery 500 watt hours, so that you easily get 90 kilometres.',
      ],
    ),
    isTrue('The motor helps only while one pedals, and up to 25 kilometres an hour.'),
    connect('Which customer, which frame?', [
      ['Gets on with a child’s seat', 'A low step'],
      ['Carries the shopping', 'A long carrier'],
      ['Carries it to the cellar', 'The light one'],
    ]),
    carousel(
      'What goes home with every City E?',
      ['🔒 A good lock', '⛑️ A helmet'],
      ['🎿 A ski rack', '🚗 A car seat'],
    ),
    isFalse('The battery may stay on the bike all winter, in the frost.'),
    choice('What share of the price should a lock cost?', 'About a tenth', [
      'Nothing: one comes with it',
      'Half',
      'One per cent',
    ]),
    choice(
      'After the first 300 kilometres, the customer should…',
      'come in for the first service',
      ['buy a new battery', 'change the tyres', 'clean it with a pressure washer'],
    ),
    fill(
      'The motor helps up to #1 km/h, and a charge of the City E lasts for up to #2 km.',
      ['25', '90'],
      ['45', '9'],
    ),
  ],
  'Ridelo Halo': [
    choice(
      'How does a helmet sit well?',
      'Two fingers above the eyebrows, and it doesn’t move when one shakes one’s head',
      [
        'At the back of the head, so that one sees the forehead',
        'As loosely as a hat',
        'So tightly that it leaves a mark',
      ],
    ),
    isTrue('After a fall, a helmet must be replaced, even if one sees nothing.'),
    chat(
      '“Helmets ruin my hair.”',
      'They do, a little. And this one lights up red when you brake. How do you ride home in November?',
      [
        'Better than a ruined head.',
        'Then wear it only at night.',
        'Then better a bad hairstyle than a broken head. A friend of mine had an accident without one, you know.',
      ],
    ),
    fill(
      'A helmet lives for about #1 years, or until the first #2.',
      ['five', 'fall'],
      ['fifty', 'rain'],
    ),
    connect('What does the light say?', [
      ['All red', 'I am braking'],
      ['Blinks on the left', 'I am turning left'],
      ['Glows softly', 'I am here'],
    ]),
  ],
  'Ridelo Wave': [
    choice(
      'For whom is the Wave?',
      ['For surfers without a sea', 'For snowboarders in summer'],
      ['For the way to the supermarket with six bottles', 'For children of four'],
    ),
    isFalse('With good balance one needs neither wrist guards nor a helmet on the Wave.'),
    carousel(
      'What does a beginner wear?',
      ['⛑️ A helmet', '🧤 Wrist guards', '👟 Flat shoes'],
      ['👠 Heels'],
    ),
    fill('Bend your #1 and look where you want to #2.', ['knees', 'go'], ['arms', 'fall']),
    chat(
      '“Is it hard to learn?”',
      'About ten minutes until you roll, and a weekend until it feels like surfing. Would you like to stand on it? I hold your hand.',
      [
        'For somebody your age, perhaps.',
        'It is all a matter of practice. There are very good videos about it, and it has a stable deck of maple wood.',
      ],
    ),
  ],
  'Ridelo Way': [
    choice(
      'Why do you fit the Way before the customer leaves?',
      ['Then it is used on the way home', 'One sees whether it fits the handlebar'],
      ['Otherwise the guarantee ends', 'It can’t be fitted at home'],
    ),
    isTrue('The Way chooses quiet streets, even if they are a little longer.'),
    chat(
      '“I have a map on my phone.”',
      'And where is your phone while you ride? The Way only shows an arrow: your eyes stay on the road, and your battery stays full.',
      [
        'Phones break on handlebars.',
        'This one has better maps.',
        'The maps of this one are updated four times a year, and it has GPS, a compass and a barometer.',
      ],
    ),
    fill(
      'The Way weighs #1 grams and points with an #2 instead of a map.',
      ['60', 'arrow'],
      ['600', 'alarm'],
    ),
    carousel(
      'Who is happy about it?',
      ['🧳 Who is new in town', '👨‍👧 Who rides with a child'],
      ['🚆 Who takes the train'],
    ),
  ],
};
