/*
 * Lists the hand-written quiz questions of one company, grouped under the name of the product they
 * teach. Each entry is built by a small helper that sets the question type and turns single
 * answers into lists, so both 'Too much water' and a list of two answers end up as arrays. The
 * helpers run once, when the module loads, and return plain objects. company.ts then hands the
 * whole record on, and only there is it checked against the type that CompanySeed expects.
 */
import { carousel, chat, choice, connect, fill, isFalse, isTrue } from '../questions.ts';

/**
 * Keys must equal catalogue names letter for letter; a misspelled key still compiles, but its
 * questions belong to no product. Right answers come before wrong ones in `choice`, `chat`,
 * `carousel` and `fill`, and swapping them compiles as well. In a `fill`, order matters: 'if it
 * feels #1, water; if it feels #2, wait' with ['dry', 'damp'] puts dry into #1 and damp into #2,
 * while 'warm' and 'soft' are decoys. A `choice` may have several right answers, given as a list.
 * Some facts also stand in sheets.ts, such as the nest box facing east, so change both together.
 */
export const questions = {
  'Verdora Rubber Tree': [
    choice('What kills most house plants?', 'Too much water', [
      'Too little water',
      'Too little talk',
      'The wrong pot',
    ]),
    chat(
      '“With me, everything dies.”',
      'Then this one is for you: it forgives a forgotten week. Where would it stand? Not in a draught, please, its feet don’t like the cold.',
      [
        'That can’t be the plant’s fault.',
        'You need to water more.',
        'It needs fertiliser every week and a spray of water each morning. With this set here you do everything right.',
      ],
    ),
    isTrue('A rubber tree likes it when one wipes the dust off its leaves.'),
    fill(
      'A finger into the soil: if it feels #1, water; if it feels #2, wait.',
      ['dry', 'damp'],
      ['warm', 'soft'],
    ),
    connect('What does the plant want to say?', [
      ['Yellow leaves at the bottom', 'Too much water'],
      ['Brown tips', 'The air is too dry'],
      ['Long, thin shoots', 'More light, please'],
    ]),
    carousel(
      'Which plants survive beginners?',
      ['🌵 A cactus', '🪴 A rubber tree'],
      ['🌹 A rose in a pot', '🌸 An orchid from the bathroom of a florist'],
    ),
    isFalse('A plant should be repotted on the day on which it comes home.'),
    choice('How much larger should the new pot be?', 'Two fingers wider than the old one', [
      'Twice as large',
      'Just as large',
      'As large as one can carry',
    ]),
    choice(
      'What do you give along with the plant?',
      ['A saucer', 'A card that says how often to water'],
      ['A spray against greenfly', 'A second one, in case the first dies'],
    ),
    fill(
      'The rubber tree grows up to #1 metres, and a new pot may be two #2 wider.',
      ['3', 'fingers'],
      ['30', 'metres'],
    ),
  ],
  'Petalys Sunflower Kit': [
    connect('What does one sow when?', [
      ['March, on the window sill', 'Tomatoes'],
      ['May, outside', 'Sunflowers'],
      ['August', 'Lamb’s lettuce'],
    ]),
    isTrue('Young sunflowers turn towards the sun, and old ones look to the east.'),
    choice('How deep does a sunflower seed go?', 'Two to three centimetres', [
      'On top of the soil',
      'As deep as a hand',
      'Half a metre',
    ]),
    fill(
      'Sow the seeds #1 cm deep, and thin them out to one each #2 cm.',
      ['3', '40'],
      ['30', '4'],
    ),
    chat(
      '“Is that something for a five-year-old?”',
      'The best there is: after a week something green looks out, and in August it is taller than Dad. Let the child measure it on Sundays.',
      [
        'Children quickly lose interest.',
        'The kit contains three varieties, and the germination rate is above 90 per cent. From six years on it is suitable.',
      ],
    ),
  ],
  'Petalys Old Rose': [
    choice('When does one prune roses?', 'When the forsythia is in bloom', [
      'At Christmas',
      'In the heat of July',
      'The day after planting',
    ]),
    fill(
      'Cut half a centimetre above an #1 that looks #2.',
      ['eye', 'outwards'],
      ['ear', 'inwards'],
    ),
    chat(
      '“I am afraid of cutting off too much.”',
      'A rose forgives a bad cut, but not a missing one. Take the dead wood first, and then whatever crosses. Shall I show you on this one?',
      [
        'You need the professional shears and a book about the different classes of roses. Then you can’t do anything wrong.',
      ],
    ),
    isTrue('Blunt shears crush the stem, and illness gets in.'),
    connect('Which rose where?', [
      ['On the wall of the house', 'A climbing rose'],
      ['On the balcony', 'A small shrub rose'],
      ['Along the path', 'A scented rose'],
    ]),
    carousel(
      'What do roses like beside them?',
      ['🪻 Lavender', '🧄 Garlic'],
      ['🌳 A thirsty birch', '🌽 Maize'],
    ),
    isFalse('Roses are best watered on their leaves, in the evening.'),
    choice('How many hours of sun does a rose need?', 'At least five', [
      'One',
      'None',
      'Exactly twelve',
    ]),
    choice(
      'There are greenfly on the buds. What do you recommend first?',
      'A sharp jet of water, and patience until the ladybirds come',
      ['The strongest poison', 'Cutting off all the buds', 'A new rose'],
    ),
    fill(
      'Old roses bloom until #1 if one cuts off what has #2.',
      ['October', 'faded'],
      ['May', 'opened'],
    ),
  ],
  'Verdora Cactus Trio': [
    choice('How often does a cactus get water in winter?', 'Hardly ever', [
      'Each day',
      'Once a week',
      'Each time the radiator is on',
    ]),
    isTrue('Without a cool winter, many cacti don’t bloom.'),
    fill('In winter a cactus wants it #1 and #2 as a bone.', ['cool', 'dry'], ['hot', 'hard']),
    chat(
      '“Mine has gone soft.”',
      'Then it has had too much to drink. Take it out, cut off what is brown, and let it dry for a week before it gets new soil.',
      [
        'Cacti do that in autumn.',
        'Put it into the sun.',
        'Then it needs more water and a sunny place. Put it onto the window sill above the radiator and water it daily.',
      ],
    ),
    carousel(
      'With what does one lift a cactus?',
      ['📰 A folded newspaper', '🧤 Thick gloves'],
      ['🤏 Two fingers', '🧦 A woollen sock'],
    ),
  ],
  'Racine Gloves': [
    choice('How does one find the right size?', 'One measures around the palm, without the thumb', [
      'One takes the shoe size',
      'One takes the largest',
      'By the length of the arm',
    ]),
    connect('Which glove for what?', [
      ['Roses', 'Leather up to the elbow'],
      ['Sowing', 'Thin ones, to feel the seeds'],
      ['Pond', 'Rubber'],
    ]),
    isFalse('Wet leather gloves dry best on the radiator.'),
    fill(
      'The size is the number of #1 around the palm: most women take a #2.',
      ['inches', '7'],
      ['fingers', '12'],
    ),
    chat(
      '“I do everything with bare hands.”',
      'So do I, until I get to the brambles. When were you last vaccinated against tetanus?',
      [
        'That is dangerous.',
        'These have reinforced fingertips and a cuff with a hook-and-loop fastener, and they cost only 14 euros.',
      ],
    ),
  ],
  'Racine Zinc Bucket': [
    choice('When is the best time to water in summer?', 'Early in the morning', [
      'At noon',
      'In the afternoon',
      'When the soil is hottest',
    ]),
    fill(
      'Twenty #1 a square metre, once or twice a #2, are enough for a bed.',
      ['litres', 'week'],
      ['drops', 'hour'],
    ),
    isTrue('To water thoroughly once makes deeper roots than a little every day.'),
    carousel(
      'Which water do plants like best?',
      ['🌧️ Rain water'],
      ['🧊 Ice-cold water from the hose', '🫧 Water from the washing-up', '🌊 Sea water'],
    ),
    chat(
      '“A bucket for 19 euros?”',
      'Lift it: your grandchildren will still carry apples in it. The plastic one over there costs 4, and the sun cracks it in three summers.',
      [
        'Then take the plastic one.',
        'It looks good in photos.',
        'It is hot-dip galvanised, holds twelve litres and has a handle with a wooden grip. That has its price.',
      ],
    ),
  ],
  'Racine Axe': [
    choice('What is safer?', 'A sharp axe: it bites and doesn’t slip', [
      'A blunt axe: one can’t cut oneself',
      'Both are the same',
      'A light axe, whatever its edge',
    ]),
    isTrue('The chopping block should reach to the knee.'),
    connect('Which tool for which wood?', [
      ['Kindling', 'A hatchet'],
      ['Logs', 'A splitting axe'],
      ['A thin branch', 'Loppers'],
    ]),
    fill(
      'Stand with your #1 apart, and let nobody come within #2 metres.',
      ['feet', 'three'],
      ['hands', 'thirty'],
    ),
    chat(
      '“I have never chopped wood.”',
      'Then begin with dry birch; it almost opens by itself. Goggles and firm shoes, and nobody within three metres. May I show you how to stand?',
      [
        'Better buy it chopped.',
        'It is quite easy.',
        'You need strength above all, and a heavy axe. Lift it as high as you can and strike with both arms.',
      ],
    ),
  ],
  'Gardens for bees': [
    carousel(
      'Where do bees find something to eat?',
      ['🪻 Lavender', '🌻 Sunflowers', '🌼 Daisies in the lawn'],
      ['🪨 A garden of gravel'],
    ),
    isTrue('Most wild bees live alone and hardly ever sting.'),
    choice('When do bees starve most often?', 'In July and August, when everything has been mown', [
      'In May',
      'In April',
      'While the lime trees bloom',
    ]),
    connect('What blooms when?', [
      ['March', 'Crocus'],
      ['June', 'Sage'],
      ['September', 'Sedum'],
    ]),
    fill(
      'A corner of the garden stays #1, and a patch of soil stays #2, for three of four wild bees nest in the ground.',
      ['unmown', 'bare'],
      ['paved', 'wet'],
    ),
    chat(
      '“I only have a balcony.”',
      'That is enough! One box with thyme, chives and lavender: you season, they eat. In which direction does it face?',
      [
        'Bees don’t fly that high.',
        'For bees you need at least thirty square metres of meadow. But you could join an allotment association.',
      ],
    ),
    isFalse('Roses with very full blossoms hold the most food for bees.'),
    choice('What do insects need in hot weeks?', 'A flat bowl of water with stones to land on', [
      'Sugar water',
      'Shade cloths',
      'A fountain',
    ]),
    choice(
      'A customer wants a bee hotel. What makes a good one?',
      ['Hard wood with clean holes', 'A sunny, dry place'],
      ['Fir cones and straw', 'Fresh paint inside the holes'],
    ),
    fill(
      'Hedges that bloom in #1 feed the first bumble bees, and ivy feeds the last ones in #2.',
      ['March', 'October'],
      ['August', 'January'],
    ),
  ],

  'Racine Nest Box': [
    choice('Where does one hang it?', 'Two to three metres up, facing east', [
      'In full sun, facing south',
      'On the ground, under a hedge',
      'Beside the cat flap',
    ]),
    connect('How large a hole for whom?', [
      ['Blue tit', '28 mm'],
      ['Great tit', '32 mm'],
      ['Starling', '45 mm'],
    ]),
    isTrue('Old nests are taken out in autumn, so that no fleas spend the winter there.'),
    chat(
      '“I have hung one up, and nobody moves in.”',
      'When did you hang it up? Tits look for a home in February already. Leave it where it is, keep the cats away, and give it another spring.',
      [
        'Then take this larger one made of untreated larch. It has a removable front and a better ventilation.',
        'Put some food into it.',
        'You live in the wrong area.',
      ],
    ),
    fill('For tits the hole has #1 mm, and the box faces #2.', ['28', 'east'], ['80', 'the cat']),
  ],
  'Petalys Bird Mix': [
    carousel(
      'What may go into a bird feeder?',
      ['🌻 Sunflower seeds', '🥜 Unsalted nuts', '🍎 A piece of apple'],
      ['🍞 Bread', '🥓 Bacon'],
    ),
    isFalse('Once one has begun to feed birds, one may never stop again.'),
    choice(
      'How does one keep the birds healthy?',
      ['A feeder that stays dry', 'Hot water and a brush once a week'],
      ['As much food as possible on the ground', 'Warm milk when it freezes'],
    ),
    fill(
      'Birds need food most when there is #1, and clean water when it #2.',
      ['snow', 'freezes'],
      ['wind', 'thunders'],
    ),
    chat(
      '“The mix from the supermarket costs half.”',
      'Look at both: there is a lot of wheat in that one, and tits throw it on the ground. What do you see in your garden?',
      [
        'Ours contains sunflower seeds of the first quality, from controlled farming in France.',
        'Birds notice the difference.',
      ],
    ),
  ],
  'Racine Chew Root': [
    choice('How does one find the right size?', 'The dog can’t take it whole into its mouth', [
      'The smaller, the safer',
      'As long as the dog',
      'By the dog’s age in months',
    ]),
    isTrue('Puppies chew most while they change their teeth, from about four months on.'),
    fill(
      'A puppy has #1 milk teeth and loses them from the #2 month on.',
      ['28', 'fourth'],
      ['4', 'tenth'],
    ),
    chat(
      '“He eats my shoes.”',
      'How old is he? Give him the root when you see him with a shoe, and praise him for the exchange. And the shoes go into the cupboard for a while.',
      [
        'You must show him who is the master. A firm word and a rolled newspaper have always helped.',
        'That will pass.',
      ],
    ),
    connect('Which dog, which root?', [
      ['Up to 10 kilos', 'S'],
      ['Up to 25 kilos', 'M'],
      ['Above that', 'L'],
    ]),
  ],
  'Verdora Cat Grass': [
    carousel(
      'Which plants should a cat not nibble?',
      ['🌷 Tulips', '🌸 Lilies', '🪴 A rubber tree'],
      ['🌱 Cat grass'],
    ),
    choice(
      'Why do cats eat grass?',
      'It probably helps them to get rid of hair that they have swallowed',
      ['They are hungry', 'They want to annoy us', 'They need sugar'],
    ),
    isTrue('Cat grass should be renewed when its blades become hard.'),
    fill(
      'Sown today, cat grass is ready in #1 days and lasts about #2 weeks.',
      ['10', 'three'],
      ['100', 'ninety'],
    ),
    chat(
      '“Mine only goes for the palm tree.”',
      'Put the grass right in front of it, and the palm a little higher. Most cats take what is softer.',
      [
        'Then spray the palm with lemon, hang up some foil and keep the door of the room closed.',
        'Cats have a will of their own.',
      ],
    ),
  ],
};
