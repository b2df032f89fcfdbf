/** One table for each kind of product, as `build/sheets.ts` reads them. */
export const sheets = `
                    | Aurevia Vista 55    | Aurevia Vista 43    | Aurevia Vista 75 Pro | Aurevia Beam
Picture
  Size              | 55 inches, 139 cm   | 43 inches, 108 cm   | 75 inches, 189 cm    | 40 to 120 inches
  Panel             | OLED                | LED                 | Mini LED             | DLP projector
  Resolution        | 4K, 3840 × 2160     | 4K, 3840 × 2160     | 4K, 3840 × 2160      | Full HD, 1920 × 1080
  Images a second   | 100                 | 60                  | 120                  | 60
Sound
  Speakers          | 2 × 20 W            | 2 × 10 W            | 4 × 20 W             | 2 × 5 W
  Surround sound    | Yes                 | No                  | Yes, follows action  | No
Connections
  HDMI              | 4                   | 3                   | 4, all of them fast  | 1
  Wireless          | Wi-Fi 6, Bluetooth  | Wi-Fi 5, Bluetooth  | Wi-Fi 6, Bluetooth   | Wi-Fi 5
Size and energy
  Weight            | 18.2 kg             | 9.8 kg              | 36 kg                | 1.1 kg
  Energy class      | F                   | E                   | G                    | Without a label

                    | Sonelle Bar 300     | Aurevia Play Box
Use
  What it does      | Clear voices        | All films in one menu
  Fits              | Any television with HDMI or an optical socket | Any television with HDMI
Connections
  Sockets           | HDMI, optical       | HDMI
  Wireless          | Bluetooth           | Wi-Fi 6
Size and energy
  Power             | 120 W               | 4 W
  Weight            | 2.3 kg              | 90 g

                    | Sonelle Calm 2      | Sonelle Calm Buds   | Sonelle Run
Sound
  Kind              | Over the ear        | In the ear          | Open, beside the ear
  Silence           | Three levels<br />Lets voices through on request | Two levels | None: you hear the traffic
  Microphones       | 6                   | 4                   | 2
Battery
  Playing time      | 40 hours            | 8 hours, 32 with the case | 12 hours
  Ten minutes bring | 5 hours             | 2 hours             | 1 hour 30
  Charging          | USB-C               | USB-C or wireless   | USB-C
Comfort
  Weight            | 248 g               | 5 g each            | 26 g
  Rain and sweat    | No                  | Yes, IPX4           | Yes, IP67
  Two devices       | Yes                 | Yes                 | No

                    | Sonelle Retro       | Sonelle Party Mic   | Sonelle Studio One  | Sonelle Keys 61
Sound
  Made for          | Radio in the kitchen | Karaoke            | Podcasts and calls  | First songs
  Loudspeaker       | 15 W                | 10 W                | None                | 2 × 5 W
Connections
  Sockets           | USB-C, headphones   | USB-C               | USB-C, headphones   | USB, headphones, pedal
  Wireless          | DAB+, Bluetooth     | Bluetooth           | None                | Bluetooth
Size and energy
  Power supply      | Mains or battery, 10 hours | Battery, 6 hours | USB              | Mains or 6 batteries
  Weight            | 1.6 kg              | 360 g               | 520 g               | 4.2 kg

                    | Pixaro One          | Pixaro One Mini     | Pixaro One Max
Screen
  Size              | 6.3 inches          | 5.7 inches          | 6.9 inches
  Images a second   | 120                 | 90                  | 120
Camera
  Rear cameras      | 3: wide, normal, tele | 2: wide, normal   | 4: wide, normal, two tele
  Zoom              | 5 ×                 | 2 ×                 | 10 ×
  Film              | 4K, 60 images       | 4K, 30 images       | 8K, 30 images
Battery
  Lasts             | Two days            | A day and a half    | Two days
  Full in           | 55 minutes          | 60 minutes          | 70 minutes
Life
  Storage           | 256 GB              | 128 GB              | 512 GB
  Updates           | Seven years         | Seven years         | Seven years
  Weight            | 178 g               | 146 g               | 221 g

                    | Pixaro Pulse        | Pixaro PowerCard    | Pixaro Heritage
Use
  Works with        | Android and iPhone  | Anything with USB-C | A telephone line
  Water             | 50 metres           | Splashes            | No
Battery
  Lasts             | 5 days              | One full charge     | Mains
  Full in           | 45 minutes          | 80 minutes          | –
Size
  Weight            | 32 g                | 110 g               | 640 g

                    | Oktiv Air 14        | Oktiv Studio 16
Screen
  Size              | 14 inches           | 16 inches
  Brightness        | 400 nits            | 600 nits
Inside
  Processor         | 8 cores, no fan     | 14 cores, quiet fans
  Memory            | 16 GB               | 32 GB
  Storage           | 512 GB              | 1 TB
Battery
  Lasts             | 18 hours            | 14 hours
  Charging          | USB-C, 65 W         | USB-C, 140 W
Connections
  Sockets           | 2 USB-C, headphones | 3 USB-C, HDMI, SD card, headphones
  Weight            | 1.04 kg             | 1.86 kg

                    | Oktiv Print Tank    | Oktiv Type          | Oktiv Glide         | Oktiv Mesh
Use
  Works with        | Computers, phones   | Computers, tablets  | Computers, tablets  | Any internet box
  Set up in         | 10 minutes          | 1 minute            | 1 minute            | 15 minutes
Connections
  Wireless          | Wi-Fi               | Bluetooth           | Bluetooth           | Wi-Fi 6
  Sockets           | USB                 | USB-C               | USB-C               | 3 network sockets
Running costs
  Lasts             | 6,000 pages of ink  | 6 months a charge   | 3 months a charge   | –
  Weight            | 5.4 kg              | 610 g               | 88 g                | 3 × 340 g

                    | Joyra Station       | Joyra Arcade        | Joyra Vision        | Joyra Table
Play
  Players           | 1 to 4              | 1 or 2              | 1                   | 2 to 6
  Games inside      | 3                   | 200                 | 5                   | 24
  From age          | 3                   | 6                   | 12                  | 5
Technology
  Picture           | 4K                  | Full HD             | 2 × 2K              | 24-inch table
  Storage           | 1 TB                | 16 GB               | 256 GB              | 64 GB
  Power supply      | Mains               | Mains               | Battery, 3 hours    | Mains
Size
  Weight            | 3.2 kg              | 900 g               | 480 g               | 11 kg

                    | Joyra Vault 2 TB
Use
  Works with        | Joyra Station, computers
  Room for          | About 40 large games
  Speed             | Loads twice as fast
  Weight            | 45 g

                    | Pixaro Frame X      | Pixaro Insta        | Pixaro Move         | Pixaro Studio 4K
Picture
  Photos            | 33 megapixels       | On paper, 62 × 46 mm | 20 megapixels      | 12 megapixels
  Film              | 4K, 60 images       | No                  | 5K, 60 images       | 4K, 120 images
  Stays level       | Yes                 | No                  | Yes, also upside down | Yes
Use
  Lens              | Can be changed      | Fixed               | Fixed, very wide    | 20 × zoom
  Water             | Splashes            | No                  | 10 metres           | Splashes
  Battery           | 600 photos          | 100 photos          | 2 hours             | 3 hours
Size
  Weight            | 640 g               | 290 g               | 154 g               | 1.1 kg

                    | Pixaro Light
Use
  Light             | Warm to cold, without steps
  Battery           | 2 hours
  Weight            | 180 g

                    | Kelvane Flow Hob    | Kelvane Blend       | Kelvane Slow Pot    | Kelvane Forno
Cooking
  Room for          | 4 pans              | 1.75 litres         | 6 people            | 1 pizza, 32 cm
  Programmes        | 9 levels, boost     | Soup, smoothie, ice | 12                  | 3
  Ready in          | Water boils in 3 min | 40 seconds         | 4 to 8 hours        | 90 seconds
Energy
  Power             | 7,400 W             | 1,200 W             | 270 W               | Gas
  Noise             | None                | 82 dB               | None                | None
Care
  Cleaning          | One wipe            | Cleans itself       | Pot in the dishwasher | Stone burns clean
  Weight            | 9.5 kg              | 3.9 kg              | 5.1 kg              | 9.9 kg

                    | Kelvane Arctic 340
Inside
  Room              | 340 litres: 240 cold, 100 frozen
  Salad drawer      | Keeps crisp for two weeks
  Ice               | Never: the air is dry
Energy
  Energy class      | C
  A year            | 162 kWh
  Noise             | 35 dB
Size
  Height, width, depth | 186 × 60 × 66 cm
  Weight            | 71 kg

                    | Cafelia Barista     | Cafelia Solo
Coffee
  From              | Beans               | Capsules
  Drinks            | 12, also for two    | 3
  Milk              | Foam at one touch   | With a separate foamer
Use
  First cup after   | 35 seconds          | 20 seconds
  Water tank        | 1.8 litres          | 0.7 litres
  Cleaning          | Rinses itself<br />Brewing unit comes out | Empty the tray
  Cost of a cup     | About 12 cents      | About 38 cents
Size
  Width             | 24 cm               | 11 cm
  Weight            | 9.8 kg              | 2.4 kg

                    | Cafelia Toast       | Cafelia Leaf        | Cafelia Waffle      | Cafelia Press
Breakfast
  Makes             | 2 slices            | 1.5 litres of tea   | 4 waffles           | 1 litre of juice
  Settings          | 7 shades of brown   | 60 to 100 °C        | 5 shades of brown   | 2 speeds
  Ready in          | 2 minutes           | 4 minutes           | 5 minutes           | 3 minutes
Energy
  Power             | 900 W               | 2,200 W             | 1,000 W             | 200 W
Care
  Cleaning          | Crumb drawer        | Wide opening        | Plates come out     | One part to wash
  Weight            | 1.4 kg              | 1.1 kg              | 2.6 kg              | 5.3 kg

                    | Brizea Stick V8     | Brizea Stick V12 Pet | Brizea Robi
Cleaning
  Made for          | Every day           | Homes with animals  | When nobody is there
  Suction           | 115 W               | 185 W               | 70 W
  Dust box          | 0.5 litres          | 0.8 litres          | 3 litres in the station
  Animal hair       | Good                | Excellent           | Good
Battery
  Lasts             | 45 minutes          | 60 minutes          | 150 minutes
  Full in           | 4 hours             | 3 hours 30          | 3 hours, by itself
Size
  Weight            | 2.2 kg              | 2.7 kg              | 3.6 kg
  Noise             | 76 dB               | 78 dB               | 58 dB

                    | Brizea Wash 9       | Brizea Steam        | Brizea Breeze
Use
  Made for          | 9 kg of laundry     | A shirt in 40 seconds | Rooms up to 30 m²
  Programmes        | 14                  | 3                   | 10 speeds
  Noise             | 49 dB               | 60 dB               | 22 dB at night
Energy
  Power             | 2,000 W             | 1,600 W             | 26 W
Size
  Weight            | 68 kg               | 1.3 kg              | 4.1 kg

                    | Domivia Glow        | Domivia Ring-In     | Domivia Key         | Domivia Degree      | Domivia Guard
Use
  Controls          | Light               | The front door bell | The lock            | Heating, 3 rooms    | Doors and windows
  Fitted in         | 1 minute            | 10 minutes          | 15 minutes          | 20 minutes          | 20 minutes
  Without internet  | Works               | Rings               | Works               | Works               | Siren works
Technology
  Radio             | Zigbee              | Wi-Fi               | Bluetooth           | Zigbee              | Zigbee
  Power supply      | Lamp socket         | Battery, 6 months   | Battery, 12 months  | Battery, 2 years    | Battery, 3 years
  Data              | Stays at home       | In Europe, encrypted | Stays at home      | Stays at home       | In Europe, encrypted

                    | Glissa Smile        | Glissa Shave        | Glissa Air          | Glissa Balance      | Glissa Relax
Use
  Made for          | Teeth               | Beard               | Hair                | Weight              | Back
  Settings          | 4                   | 3                   | 4 heats, 3 speeds   | For 8 people        | 5 massages
  Under the shower  | Yes                 | Yes                 | No                  | No                  | No
Energy
  Power supply      | Battery, 3 weeks    | Battery, 60 minutes | Mains, 1,600 W      | Battery, 1 year     | Mains, 90 W
Size
  Weight            | 130 g               | 160 g               | 420 g               | 1.5 kg              | 22 kg

                    | Ridelo Hop          | Ridelo City E       | Ridelo Wave
Riding
  Range             | 30 km               | 90 km               | 15 km
  Top speed         | 25 km/h             | 25 km/h             | 20 km/h
  Hills             | Up to 12 %          | Any                 | Up to 8 %
Battery
  Full in           | 4 hours             | 5 hours             | 2 hours
  Comes out         | No                  | Yes                 | No
Size
  Weight            | 13.5 kg             | 19 kg               | 6.8 kg
  Carries up to     | 110 kg              | 130 kg              | 95 kg
  Folds             | In 3 seconds        | No                  | No

                    | Ridelo Halo         | Ridelo Way
Use
  Light             | Red, turns and brakes | None
  Rain              | Yes                 | Yes
  Battery           | 10 hours            | 15 hours
Size
  Weight            | 390 g               | 60 g
`;
