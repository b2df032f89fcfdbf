/*
 * Builds the quiz questions for a range of kitchen appliances and exports them as one object,
 * keyed by product name. The helper calls sit directly in the object literal, so they run once,
 * when the module is first loaded, and importers then share the same arrays. Each product has a
 * list that mixes several question kinds: picking, matching, filling gaps, judging a statement and
 * answering a customer's remark. The first two products carry ten questions each and the other
 * three carry five. Nothing is computed here, so figures that recur in several questions agree
 * only because the texts repeat them.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * The fitting answer comes second and the wrong ones third in choice, carousel, chat and fill, so
 * swapping those arguments reverses a question. "Fitting" follows the wording: for "What does not
 * belong into a fridge?" the second list holds tomatoes, bananas and potatoes, and lettuce is the
 * wrong pick. In fill the words follow the marker numbers: 162 goes to #1 and 49 to #2, since 162
 * kWh at 0.30 euros is 48.60, rounded to 49. The customer chat for the same fridge quotes 162 as
 * well, so a new consumption figure means changing both texts and recalculating the euros.
 */
export const kitchen = {
  'Kelvane Flow Hob': [
    choice('What gets hot on an induction hob?', 'The pan: the glass only warms up under it', [
      'The glass',
      'A wire under the glass',
      'The air above the pan',
    ]),
    carousel(
      'Which pans work on the Flow Hob?',
      ['🧲 One that a magnet sticks to', '🍳 Cast iron'],
      ['🥉 Pure copper', '🏺 Clay'],
    ),
    chat(
      '“Do I have to buy new pans?”',
      'Take a magnet from your fridge and hold it under your pans tonight. All those to which it sticks can stay.',
      [
        'Yes, but we have a set on offer.',
        'No, all pans work.',
        'Aluminium, copper and glass unfortunately don’t, but steel with a ferritic base does.',
      ],
    ),
    isTrue('On induction, water boils faster than on gas.'),
    fill(
      'If a #1 sticks to its base, the #2 works on induction.',
      ['magnet', 'pan'],
      ['spoon', 'lid'],
    ),
    connect('Which advantage for whom?', [
      ['Parents of small children', 'It goes cold without a pan'],
      ['Who hates cleaning', 'Nothing burns onto the glass'],
      ['Who loves to cook', 'It reacts at once, like gas'],
    ]),
    isFalse('People with a pacemaker need no advice before buying an induction hob.'),
    choice(
      'Which two things do you clear up before the order?',
      ['How large the cut-out in the worktop is', 'Which connection the kitchen has'],
      ['Which colour the tiles have', 'How old the oven is'],
    ),
    choice(
      'A pan hums on the highest level. What is it?',
      'Normal: thin layers in its base vibrate, and a heavier pan hums less',
      ['The hob is faulty', 'The pan is too full', 'The socket is loose'],
    ),
    fill(
      'With the booster, a litre of water boils in #1 minutes; gas takes about #2.',
      ['3', '8'],
      ['30', '1'],
    ),
  ],
  'Kelvane Arctic 340': [
    choice('On the energy label, which letter is the best?', 'A', ['A+++', 'G', 'E']),
    connect('What does the label tell?', [
      ['kWh/annum', 'What it uses in a year'],
      ['dB', 'How loud it is'],
      ['A litre figure with a snowflake', 'The room for frozen food'],
    ]),
    chat(
      '“C? My old one had A++. So this one is worse?”',
      'No, the scale has become stricter. Compare the kilowatt hours: yours uses about 300 a year, I guess, and this one 162.',
      [
        'The letters mean nothing.',
        'Yes, but it is cheaper.',
        'Yes, on paper. But it has more room and a drawer for salad, and the price is really good for this class.',
      ],
    ),
    carousel(
      'What does not belong into a fridge?',
      ['🍅 Tomatoes', '🍌 Bananas', '🥔 Potatoes'],
      ['🥬 Lettuce'],
    ),
    fill('A fridge should have #1 degrees, and a freezer minus #2.', ['7', '18'], ['0', '4']),
    isTrue('A fridge beside the oven uses more electricity.'),
    choice(
      'What do you measure together with the customer?',
      ['The niche', 'The doors on the way to the kitchen', 'The side on which the door opens'],
      ['The height of the ceiling in the living room'],
    ),
    isFalse(
      'A new fridge should be plugged in the moment it has been carried upstairs lying down.',
    ),
    choice(
      'Where does the salad stay crisp for two weeks?',
      'In the drawer with its own humidity',
      ['In the door', 'On the top shelf', 'In the freezer'],
    ),
    fill(
      'The Arctic uses #1 kWh a year: at 30 cents that is about #2 euros.',
      ['162', '49'],
      ['900', '5'],
    ),
  ],
  'Kelvane Blend': [
    choice('What goes into the jug first, for a smoothie without lumps?', 'The liquid', [
      'The ice',
      'The frozen berries',
      'The nuts',
    ]),
    carousel(
      'What can the Blend make in one jug?',
      ['🍲 Soup', '🥤 A smoothie', '🧊 Crushed ice'],
      ['🥖 Bread dough'],
    ),
    isTrue('The scent of fresh fruit draws people to the stand.'),
    fill(
      'Hot soup needs a #1 in the lid, and the jug may be only #2 full.',
      ['vent', 'two thirds'],
      ['lock', 'half a finger'],
    ),
    chat(
      '“The cleaning is what puts me off.”',
      'Water, a drop of soap, ten seconds on full speed. Look, I am doing it right now.',
      [
        'It can go into the dishwasher, except the knife and the seal.',
        'That is part of cooking.',
        'One gets used to it.',
      ],
    ),
  ],
  'Kelvane Slow Pot': [
    choice('What does one sell with the Slow Pot?', 'A free evening with dinner on the table', [
      'Six litres',
      '240 watts',
      'A pot',
    ]),
    isFalse('Something that cooks for eight hours uses more electricity than an oven in two.'),
    connect('What goes in when?', [
      ['In the morning', 'Meat and roots'],
      ['Half an hour before', 'Peas and cream'],
      ['On the plate', 'Fresh herbs'],
    ]),
    chat(
      '“Leave something on while I am out? I don’t dare.”',
      'It gets no hotter than a gentle simmer, and after the time you set it only keeps warm. Start on a Sunday, when you are at home.',
      [
        'You can insure yourself.',
        'It has been tested and approved by two institutes, and nothing has ever happened to any of our customers.',
      ],
    ),
    fill('On “low” the Slow Pot takes #1 hours and on “high” #2.', ['8', '4'], ['2', '24']),
  ],
  'Kelvane Forno': [
    choice('Why does the pizza take only ninety seconds?', 'The stone has more than 400 degrees', [
      'The dough is baked beforehand',
      'It works with microwaves',
      'The pizza is very small',
    ]),
    fill(
      'The stone of the Forno needs #1 minutes to get hot, and the pizza then #2 seconds.',
      ['20', '90'],
      ['2', '900'],
    ),
    isTrue('The Forno belongs outdoors, and not under an awning.'),
    carousel(
      'What do you lay beside the Forno?',
      ['🧤 Gloves against heat', '🌾 Fine flour'],
      ['🥄 A measuring spoon', '🥢 Chopsticks'],
    ),
    chat(
      '“How often would I use it?”',
      'How often do you have friends round? People make their own pizza, stand around it and talk. Come on Friday at five: we bake in front of the shop.',
      [
        'A frozen pizza costs three euros, so after a hundred you have saved money.',
        'It is only for summer.',
        'A frozen pizza costs three euros, and one from the restaurant twelve. After forty pizzas you have saved money.',
      ],
    ),
  ],
};
