/** One table for each kind of product, as `build/sheets.ts` reads them. */
export const sheets = `
                    | Verdora Rubber Tree | Petalys Sunflower Kit | Petalys Old Rose  | Verdora Cactus Trio
Care
  Light             | Bright, no sun      | Full sun            | Sun from noon on    | Full sun
  Water             | Once a week         | Every day           | Twice a week        | Once a month
  Winter            | Indoors             | Lasts one summer    | Stays outside       | Indoors, dry
Growth
  Height            | Up to 3 metres      | Up to 2.5 metres    | 1.2 metres          | 15 cm
  Flowers           | None                | July to September   | June to October     | Now and then
  Animals           | Keep cats away      | Harmless            | Harmless, has thorns | Has thorns

                    | Racine Gloves       | Racine Zinc Bucket  | Racine Axe
Use
  Made for          | Roses and brambles  | Water and apples    | Kindling and logs
  Material          | Goat leather        | Zinc-plated steel   | Forged steel, ash wood
Size
  Sizes             | 7 to 11             | 12 litres           | 60 cm
  Weight            | 140 g               | 1.3 kg              | 1.6 kg

                    | Racine Nest Box     | Petalys Bee Hotel
Use
  Made for          | Tits and sparrows   | Wild bees
  Hang it           | 2 to 3 metres, facing east | In the sun, out of the wind
Care
  Cleaning          | Once a year         | Never
  Material          | Larch, untreated    | Bamboo and beech
`;
