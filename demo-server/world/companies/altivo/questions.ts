/*
 * Holds the hand-written questions for the products of one company, listed under the product's
 * name. Helpers such as `choice` and `fill` turn each entry into a seed of a certain type, with
 * the question first, then what is right, then what is wrong. The right answers can stand first
 * here because `buildQuestion` works out the correction from this order and rearranges the answers
 * only afterwards. Some texts repeat facts from the catalogue, such as the 29 euros of the match
 * ball or the four minutes of the tent, and have to change with it.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../questions.ts';

/**
 * In `fill`, the right words follow the numbers of the gaps: "downhill" belongs to #1 and "thumb"
 * to #2, so swapping them changes the solution. In `connect`, each pair is already the solution.
 * Carousel answers need an emoji, one space and then the text, as the emoji is cut off for the
 * picture. Where several answers are right, as with the leash and the buoyancy aid, they form a
 * list. A question has room for ten texts, counted over right and wrong ones together; a pair
 * takes two, so five pairs are the limit.
 */
export const questions = {
  'Kolm Ridge': [
    choice(
      'When does one try on hiking boots?',
      'In the afternoon, when the feet are a little swollen',
      ['In the morning, before breakfast', 'After a bath', 'The time of day makes no difference'],
    ),
    fill(
      'Going #1, the toes must not touch the front: leave the width of a #2.',
      ['downhill', 'thumb'],
      ['home', 'hand'],
    ),
    chat(
      '“They feel tight. But they will stretch, won’t they?”',
      'The Ridge needs no breaking in: it should fit today. Let us try half a size more, and with the socks that you hike in.',
      [
        'Tight is good on the mountain.',
        'You can put newspaper inside.',
        'Leather always stretches by half a size. Wear them at home for two weeks, with two pairs of socks in them.',
      ],
    ),
    connect('Which route, which boot?', [
      ['Forest path', 'Low and soft'],
      ['Alpine hut', 'High, with a firm sole'],
      ['Glacier', 'Stiff, for crampons'],
    ]),
    carousel(
      'What belongs to the fitting?',
      ['🧦 Hiking socks', '🪜 A ramp', '🎒 A loaded rucksack'],
      ['👠 The shoes that they came in'],
    ),
    isTrue('Most blisters come from wet socks.'),
    isFalse('Wet boots dry best next to the fire.'),
    choice('The heel slips. What do you try first?', 'Another way of lacing', [
      'A smaller size',
      'Two pairs of socks',
      'A plaster',
    ]),
    choice('How much room do the toes need in front?', 'A thumb’s width', [
      'None',
      'A hand’s width',
      'As much as possible',
    ]),
    fill(
      'Boots that got wet are filled with #1 and dry in the #2.',
      ['newspaper', 'shade'],
      ['water', 'oven'],
    ),
  ],
  'Kolm Carve 78': [
    choice('Up to where does a ski for beginners reach?', 'To the chin', [
      'Above the head',
      'To the hip',
      'To the knee',
    ]),
    connect('What changes with the ski?', [
      ['Longer', 'Calmer at speed'],
      ['Shorter', 'Easier to turn'],
      ['Wider', 'Floats in deep snow'],
    ]),
    isTrue('The 78 in “Carve 78” is the width under the boot, in millimetres.'),
    chat(
      '“I am quite good. I want the longest ones.”',
      'Where do you ski most, and how fast? On groomed mornings, a few centimetres less often bring more fun. Try both lengths on Saturday.',
      [
        'Most people overrate themselves.',
        'We only have 170.',
        'Good skiers take them as long as they are tall, or even longer. With these you are fast, and they look the part.',
      ],
    ),
    fill(
      'A binding is set by weight, boot length and #1, and checked each #2.',
      ['ability', 'year'],
      ['colour', 'day'],
    ),
    carousel(
      'What do you check before the season?',
      ['🪛 The bindings', '🔪 The edges', '🕯️ The wax'],
      ['🎨 The colours'],
    ),
    isFalse('Bindings are set once and then never again.'),
    choice(
      'How should skis spend the summer?',
      ['Dry', 'With a thick layer of wax'],
      ['Tightly strapped together', 'On the balcony'],
    ),
    choice('What do you look at first if somebody’s feet hurt when skiing?', 'The boots', [
      'The skis',
      'The poles',
      'The slope',
    ]),
    fill(
      'Edges are sharpened to about #1 degrees, and wax is ironed on at #2.',
      ['88', '130'],
      ['8', '900'],
    ),
  ],
  'Kolm Hut 3': [
    choice(
      'What convinces most?',
      'To pitch the tent in the shop, with the customer, against the clock',
      ['The photo on the bag', 'Its weight', 'The list of materials'],
    ),
    isTrue('A tent must be dry before it goes into the cellar.'),
    fill(
      'The Hut stands in #1 minutes and holds back #2 mm of water.',
      ['four', '3,000'],
      ['forty', '3'],
    ),
    connect('What is the figure for?', [
      ['3 persons', 'Two and their luggage'],
      ['3,000 mm', 'How much water it holds back'],
      ['2.9 kg', 'What one carries'],
    ]),
    chat(
      '“In the morning everything is wet inside.”',
      'That is your breath. Open the vents at the top and leave a finger’s width between the two layers. Look, here.',
      [
        'Tents are like that.',
        'You should breathe less.',
        'Then the fabric has become porous. You should spray it with a waterproofing agent before each trip.',
      ],
    ),
  ],
  'Fluvio Board': [
    choice(
      'What do you never sell a board without?',
      ['A leash', 'A buoyancy aid'],
      ['Sunglasses', 'A second paddle'],
    ),
    isTrue('A wind that blows from the shore is the most dangerous one.'),
    chat(
      '“I am a good swimmer, I need no vest.”',
      'So are most who are fetched by the lifeguards. This one is as small as a belt and opens when you pull. You will forget it is there.',
      [
        'It is compulsory.',
        'Then stay near the shore.',
        'A board like this carries 150 kilos and has three chambers. As long as you hold on to it, nothing can happen.',
      ],
    ),
    fill(
      'A warm board in the sun has more #1 inside: let some of it #2.',
      ['pressure', 'out'],
      ['water', 'sink'],
    ),
    connect('Which board for whom?', [
      ['Beginners', 'Wide and stable'],
      ['Long tours', 'Long and narrow'],
      ['Yoga on the lake', 'Extra wide and soft'],
    ]),
    carousel(
      'What goes into the waterproof bag?',
      ['📱 The phone', '🧴 Sun cream', '💧 Drinking water'],
      ['🪨 A stone as an anchor'],
    ),
    isFalse('If the wind carries you away, leave the board and swim.'),
    choice(
      'How long should the paddle be?',
      'As long as the customer with one arm stretched up, to the wrist',
      ['As long as the board', 'Up to the chin', 'One metre'],
    ),
    choice(
      'Somebody falls in again and again. What do you advise?',
      'Look at the shore and not at your feet',
      ['Stand with straight knees', 'Hold your breath', 'Paddle on one side only'],
    ),
    fill(
      'Begin on your #1, and stand up when the board has some #2.',
      ['knees', 'speed'],
      ['back', 'sand'],
    ),
  ],
  'Fluvio Match': [
    connect('Which ball for what?', [
      ['Grass', 'The match ball'],
      ['The hall', 'One that bounces less'],
      ['The schoolyard', 'The training ball'],
    ]),
    choice('Which size do children under nine play with?', 'Size 3 or 4, and a light one', [
      'Size 5, like the professionals',
      'Size 1',
      'Any',
    ]),
    isTrue('A drop of oil on the needle saves the valve.'),
    fill(
      'A match ball is pumped to about #1 bar and bounces #2 than a training ball.',
      ['0.8', 'truer'],
      ['8', 'lower'],
    ),
    chat(
      '“Why is this one 29 euros and that one 12?”',
      'Kick both, there is the goal. This one flies straight, because it has no seams that soak up water. For the schoolyard the other one is fine.',
      [
        'This one is better.',
        'That one is for children.',
        'It is the official ball of the league, with 32 panels and a latex bladder. You pay for the name as well.',
      ],
    ),
  ],
};
