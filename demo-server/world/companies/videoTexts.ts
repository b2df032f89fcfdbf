/** The title says what its scene shows; the content is HTML. */
type Chapter = [title: string, content: string];
/**
 * Holds one plain-text description and a tuple of exactly three chapters, so the compiler rejects
 * a video with two or four. If each chapter fills one scene of `SCENE` seconds, the chapters begin
 * at 0, 3 and 6 seconds and the clip lasts 9. A fourth chapter therefore needs a change to this
 * type and to the clip as well. The texts use the curly ’ on purpose: a straight one would end the
 * single-quoted string. Because the record below is keyed by `string`, a misspelt file name still
 * compiles and finds `undefined` at run time.
 */
type VideoText = { description: string; chapters: [Chapter, Chapter, Chapter] };

/** Length of each scene, in seconds. */
export const SCENE = 3;

/** Texts for the lessons' videos, by file name. `scripts/clips.ts` defines the videos. */
export const videoTexts: Record<string, VideoText> = {
  screen: {
    description: 'A television sells itself, if one lets it.',
    chapters: [
      [
        'Dim the lights',
        '<p>Black is only black when the room is dark. <em>Two steps away from the window</em> are enough.</p>',
      ],
      [
        'Play a film they know',
        '<p>Ask which one. Who knows the scene sees what is new in it.</p>',
      ],
      ['Say nothing', '<p>Count to ten. The first word belongs to the customer.</p>'],
    ],
  },
  calm: {
    description: 'How to let somebody hear silence in a loud shop.',
    chapters: [
      ['Noise outside', '<p>Stand where it is loud: at the entrance, or beside the blenders.</p>'],
      [
        'Music inside',
        '<p>First the silence, then the song. <strong>Their</strong> song, from their phone.</p>',
      ],
      ['Watch them smile', '<p>Wait for it. Then ask where they will use it first.</p>'],
    ],
  },
  phone: {
    description: 'Three pictures say more than three cameras.',
    chapters: [
      [
        'One photo of the customer',
        '<p>Ask first. Then show it, and let them zoom in on their own smile.</p>',
      ],
      [
        'One zoom to the door',
        '<p>The sign across the street, readable. Do the same with their old phone.</p>',
      ],
      [
        'One phone to take home',
        '<p>Offer to move the pictures right now: <em>that</em> is what most people dread.</p>',
      ],
    ],
  },
  laptop: {
    description: 'Weight can’t be explained. It must be lifted.',
    chapters: [
      ['What do you carry today?', '<p>Let them put the bag on the table.</p>'],
      ['Now lift this', '<p>With one hand, closed. Most people laugh.</p>'],
      ['One kilo, eighteen hours', '<p>So the charger can stay at home as well.</p>'],
    ],
  },
  game: {
    description: 'Play with them, and lose with style.',
    chapters: [
      ['Hand over a controller', '<p>To the child <strong>and</strong> to whoever pays.</p>'],
      ['Lose the first round', '<p>Nobody buys what makes them feel clumsy.</p>'],
      ['Ask who plays at home', '<p>The answer tells how many controllers and which games.</p>'],
    ],
  },
  camera: {
    description: 'Three seconds for a picture that stays.',
    chapters: [
      ['Shake it', '<p>Let the customer do it, as hard as they like.</p>'],
      ['Look: steady', '<p>Play it on the large screen at once.</p>'],
      ['Print one, give it away', '<p>It will hang on a fridge, with our name on the back.</p>'],
    ],
  },
  kitchen: {
    description: 'A cold hob, a hot pan, and an open mouth.',
    chapters: [
      ['Pan on', '<p>A little water is enough: it boils while you talk.</p>'],
      ['Touch beside it', '<p>Do it yourself <strong>first</strong>.</p>'],
      ['Cold hob, hot pan', '<p>Parents of small children need no more words.</p>'],
    ],
  },
  coffee: {
    description: 'The shop has to smell of it.',
    chapters: [
      ['Grind', '<p>Fresh beans, just before they come near.</p>'],
      ['Breathe in', '<p>Hand over the cup and wait.</p>'],
      ['Sip first, talk later', '<p>How they drink it tells which machine they need.</p>'],
    ],
  },
  robot: {
    description: 'Make a mess and trust the machine.',
    chapters: [
      ['Spill the oats', '<p>More than looks reasonable.</p>'],
      ['Press once', '<p>Let the customer press.</p>'],
      ['Walk away', '<p>Talk about something else. When you come back, the floor is clean.</p>'],
    ],
  },
  home: {
    description: 'Nobody buys a smart home. People buy a lamp.',
    chapters: [
      ['One lamp', '<p>The one beside the sofa, which everybody knows.</p>'],
      ['One word', '<p>“Good evening.” Let them say it.</p>'],
      ['Then the whole house', '<p>Not today. But tell them that it is possible.</p>'],
    ],
  },
  beauty: {
    description: 'Advice as from a friend with a stopwatch.',
    chapters: [
      ['“How long do you brush?”', '<p>Everybody says two minutes.</p>'],
      ['Two minutes feel longer', '<p>Start a song and talk until it ends.</p>'],
      ['It counts for them', '<p>So nobody has to think about it in the morning.</p>'],
    ],
  },
  ride: {
    description: 'The first ride, in the right order.',
    chapters: [
      ['First the helmet', '<p>Put one on yourself, too.</p>'],
      ['Then the brake', '<p>Three times, at walking pace.</p>'],
      ['Then the park', '<p>And time enough for a second round.</p>'],
    ],
  },
  welcome: {
    description: 'The first ten seconds of a visit.',
    chapters: [
      ['Look up', '<p>Whatever you are doing can wait.</p>'],
      ['Smile', '<p>With the eyes. One sees it above a mask and hears it on the phone.</p>'],
      [
        'Breathe, then speak',
        '<p>Let them arrive. A good first sentence is worth two seconds.</p>',
      ],
    ],
  },
  talk: {
    description: 'What to do with “too expensive”.',
    chapters: [
      ['“Too expensive!”', '<p>It is a question. Don’t defend yourself.</p>'],
      ['“Compared with what?”', '<p>Kindly, and with real interest.</p>'],
      ['Now you are talking', '<p>About value, and no longer about price.</p>'],
    ],
  },
  plants: {
    description: 'The only rule that house plants know.',
    chapters: [
      ['Finger into the soil', '<p>Up to the second joint.</p>'],
      ['Dry? Water', '<p>Until it runs out below. Empty the saucer after ten minutes.</p>'],
      ['Wet? Wait', '<p>More plants drown than die of thirst.</p>'],
    ],
  },
  mountain: {
    description: 'A boot must fit on the way down.',
    chapters: [
      ['Thick socks', '<p>Those that go along on the hike.</p>'],
      ['Walk downhill', '<p>The ramp is there for it. Three times.</p>'],
      ['Toes free? Perfect', '<p>A thumb’s width in front, and the heel stays where it is.</p>'],
    ],
  },
};
