/*
 * Builds the quizzes on coffee, tea, toast, waffles and juice, one list for each product. Each
 * question comes from a helper for its kind, which is given the right answers apart from the wrong
 * ones, so correctness depends on the argument and not on a mark in the text. The record goes into
 * `questions.ts`, which spreads it among the other subjects; there its keys have to be unique.
 * Several questions share the same figures, so a fact often has to be changed in more than one
 * place.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../../questions.ts';

/**
 * `choice`, `carousel` and `chat` take the right answer second and the wrong ones third; `choice`
 * accepts a list where several are right. In `fill`, the first list follows #1 and #2 in order,
 * and the second holds wrong words: 'sour' belongs to #1. In `connect`, right-hand texts must
 * differ, or two matches would be correct. The prices hang together: four cups a day are 1,460 a
 * year, at 38 cents about 555 euros and at 12 cents about 175. The last Barista question repeats
 * 12 and 38, and 'Cafelia Solo' says 'about three times', since 38 / 12 is 3.2.
 */
export const breakfast = {
  'Cafelia Barista': [
    choice(
      'Which question tells most about the right coffee machine?',
      'How do you drink your coffee, and how many cups a day?',
      [
        'How much do you want to spend?',
        'Which brand did you have?',
        'How many bars of pressure do you want?',
      ],
    ),
    connect('Which machine for whom?', [
      ['One cup, now and then', 'Capsules'],
      ['Six cups at a time', 'Filter'],
      ['Milk foam every morning', 'The Barista'],
    ]),
    chat(
      '“749 euros! I can buy a lot of coffee for that.”',
      'You can. How many cups do you drink at home? At 38 cents a capsule, four cups a day are 555 euros a year. From beans, the same cups cost 175.',
      [
        'You can pay in ten instalments.',
        'The cheaper one makes bad coffee.',
        'It has 15 bars of pressure, a ceramic grinder and twelve drinks. For that, others ask more than a thousand.',
      ],
    ),
    fill(
      'Ground too coarse, coffee tastes #1; ground too fine, it tastes #2.',
      ['sour', 'bitter'],
      ['salty', 'sweet'],
    ),
    carousel(
      'Where do coffee beans stay fresh?',
      ['🥫 In a closed tin', '🗄️ In a dark cupboard'],
      ['🧊 In the fridge', '☀️ On the window sill'],
    ),
    isTrue('The milk foams best when it comes cold from the fridge.'),
    isFalse('In a region with hard water, one can do without descaling if one uses good beans.'),
    choice('The coffee tastes sour. What do you suggest?', 'Grind a little finer', [
      'Grind a little coarser',
      'Use more milk',
      'Descale the machine',
    ]),
    choice(
      'What do you send home with the Barista? Take all that make the first week a success.',
      ['A packet of fresh beans', 'A descaler', 'An invitation to our tasting'],
      ['A set of capsules'],
    ),
    fill('From beans a cup costs about #1 cents, and from a capsule #2.', ['12', '38'], ['1', '3']),
  ],
  'Cafelia Toast': [
    choice('What does one show with a toaster?', 'A slice of toast, golden on both sides', [
      'The length of its cable',
      'Its serial number',
      'The empty slots',
    ]),
    isTrue('A toaster’s crumb tray should be emptied once a week.'),
    carousel(
      'What fits into the slots of the Toast?',
      ['🍞 A thick slice of country bread', '🥯 Half a bagel'],
      ['🥪 A sandwich with cheese', '🥐 A croissant'],
    ),
    fill(
      'Bread browns better when it is a day #1, and crumbs belong into the #2.',
      ['old', 'drawer'],
      ['young', 'slot'],
    ),
    chat(
      '“It is only a toaster.”',
      'It is the first thing you switch on in the morning. Would you like a slice while you look around?',
      [
        'There are cheaper ones.',
        'This one has seven levels, a stop button, a defrosting function and a two-year guarantee. It is worth its price.',
      ],
    ),
  ],
  'Cafelia Leaf': [
    connect('How hot for which tea?', [
      ['Green', '80 degrees'],
      ['White', '75 degrees'],
      ['Black', '95 degrees'],
      ['Peppermint', '100 degrees'],
    ]),
    choice(
      'A customer finds green tea bitter. What is the most likely reason?',
      'The water was boiling',
      ['The tea was too fresh', 'The cup was cold', 'The water was too soft'],
    ),
    isFalse('Water for herbal tea may be lukewarm.'),
    chat(
      '“My kettle boils water, too.”',
      'And how do you get it to 80 degrees? Taste these two cups: the same green tea, once with boiling water and once from the Leaf.',
      [
        'But not so beautifully.',
        'You could wait for ten minutes.',
        'This one is made of brushed steel, holds 1.5 litres and boils a cup in 45 seconds with its 2,200 watts.',
      ],
    ),
    fill('Green tea takes #1 minutes, and black tea up to #2.', ['2', '5'], ['20', '60']),
  ],
  'Cafelia Waffle': [
    carousel(
      'In which weeks does the Waffle belong to the front of the shop?',
      ['🎄 Before Christmas', '🎭 At carnival', '🌧️ In a rainy autumn'],
      ['🏖️ In August'],
    ),
    choice(
      'What keeps waffles from sticking?',
      ['A hot iron', 'A little fat in the batter'],
      ['More sugar', 'Opening it early to have a look'],
    ),
    isTrue('Waffles stay crisp on a grid and go soft on a plate.'),
    chat(
      '“It would stand in the cupboard most of the year.”',
      'It stands upright, as slim as a book. And who would be at your table on Sunday?',
      [
        'Most kitchen machines do.',
        'Then buy it in December.',
        'With other plates you can also make sandwiches and grill meat, so that you will certainly use it every week.',
      ],
    ),
    fill(
      'The iron is ready when a drop of #1 dances on it; then comes a little #2.',
      ['water', 'butter'],
      ['milk', 'sugar'],
    ),
  ],
  'Cafelia Press': [
    choice(
      'Everybody asks about the cleaning. What is the answer?',
      'One part, under the tap, half a minute',
      ['Four parts, in the dishwasher', 'A brush and patience', 'It cleans itself'],
    ),
    isTrue('A press squeezes slowly and so draws less air into the juice than a fast centrifuge.'),
    fill(
      'Pressing slowly brings less #1 into the juice: it stays fresh in the fridge for #2 days.',
      ['air', 'two'],
      ['sugar', 'twenty'],
    ),
    carousel(
      'What should not go into the Press?',
      ['🍌 Banana', '🥑 Avocado'],
      ['🍎 Apple', '🥕 Carrot', '🍊 Orange, peeled'],
    ),
    chat(
      '“Juice from a carton is cheaper.”',
      'It is. Taste this one: apple, carrot, ginger, one minute old. Which would you give your children on Sunday?',
      [
        'Then you must buy fewer apples.',
        'That is only sugar and water.',
        'Yes, but that is only concentrate with sugar in it. Doctors have been warning of it for a long time.',
      ],
    ),
  ],

  'Cafelia Solo': [
    choice(
      'From how many cups a day on do you show the Barista as well?',
      'From three or four: then beans become cheaper',
      ['From the first one', 'From twenty', 'Never: it is too expensive'],
    ),
    carousel(
      'Where does the Solo fit best?',
      ['🏠 In a kitchen for one', '🛠️ In a workshop', '🏨 In a guest room'],
      ['🏢 In an office of thirty'],
    ),
    isTrue('A cup from a capsule costs about three times as much as one from beans.'),
    chat(
      '“And all the rubbish?”',
      'The capsules are made of aluminium: collect them in this bag and bring it back when you buy new ones. If that bothers you, I would look at beans.',
      [
        'They are so small that you hardly notice them in the bin. Others use far more packaging than that.',
        'Everything makes rubbish today.',
      ],
    ),
    fill(
      'The Solo is #1 cm wide and brews the first cup after #2 seconds.',
      ['11', '20'],
      ['40', '2'],
    ),
  ],
};
