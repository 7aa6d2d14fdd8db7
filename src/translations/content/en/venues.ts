import type { VenueTexts } from '../language';

export const texts: VenueTexts = {
  'kutsata-lamya': {
    name: 'The Limping Lamia Tavern',
    cuisine: 'Bansko cuisine',
    description:
      'Kapama (slow-baked stew), Katino meze and a big hearth. The lamia on the sign holds a ladle and is in a much better mood than the one in the tales.',
    address: 'Three Tales Street',
    tags: ['tavern', 'fireplace', 'live music', 'homemade wine'],
  },
  'zmeyova-lazhitsa': {
    name: "The Dragon's Spoon Tavern",
    cuisine: 'Bulgarian/Bansko cuisine',
    description:
      'Everything cooks slowly in clay pots and arrives at the table still bubbling. Ask which one is less spicy.',
    address: 'Ninth Cradle Street',
    tags: ['', 'clay-pot dishes', 'courtyard', 'good for children'],
  },
  'trimata-talasama': {
    name: 'The Three Phantoms Eatery',
    cuisine: 'Bulgarian cuisine',
    description:
      'Soups, a grill and a cupboard that creaks for no reason. One helping is enough for two ordinary guests.',
    address: 'Creaking Gate Street',
    tags: ['eatery', 'soups', 'grill', 'fast service'],
  },
  'spyashtiyat-kalpak': {
    name: 'The Sleeping Fur Hat Hotel',
    cuisine: 'Hotel',
    description:
      'Wooden ceilings, thick blankets and a silence in which you can hear the snow fall. Breakfast comes with homemade jam.',
    address: '13 Warm Pillow Street, 2770 Bansko, Bulgaria',
    tags: ['hotel', '3 stars', 'breakfast', 'parking'],
  },
  'sedemte-odeyala': {
    name: 'The Seven Blankets Hotel',
    description:
      "A small family hotel by the old market street. There's one blanket for every guest, and for those who feel the cold, the other six.",
    address: '7 Woolen Sock Street, 2770 Bansko, Bulgaria',
    tags: ['', '2 stars', 'family-run', 'ski storage'],
  },
  'mecheshka-prozyavka': {
    name: "The Bear's Yawn Hotel",
    description:
      'Nobody is in a hurry here: breakfast lasts until noon, the pool is warm, and the bear at reception is a stuffed toy.',
    address: '4 Winter Sleep Street, 2770 Bansko, Bulgaria',
    tags: ['', '4 stars', 'spa', 'pool'],
  },
  'oblak-pod-naem': {
    name: 'The Cloud for Rent Hotel',
    description:
      'The rooms are high up and look out on Mount Todorka. When the weather turns, the cloud comes onto the terrace at no extra charge.',
    address: '21 Heavenly Ladder Street, 2770 Bansko, Bulgaria',
    tags: ['', '', 'view', '', 'restaurant'],
  },
  'tihata-hala': {
    name: 'The Quiet Beast Guesthouse',
    description:
      "Three rooms, a yard with a walnut tree and a hostess who knows when it'll rain. The beast blows only if booked in advance.",
    address: '2 Whispering Walnut Street, 2770 Bansko, Bulgaria',
    tags: ['guesthouse', '', 'pets welcome'],
  },
  'hala-i-polovina': {
    name: 'The Beast and a Half Restaurant',
    cuisine: 'European cuisine',
    description:
      'Long tables for big groups, pasta for the children and a roast for those who have come down from Vihren.',
    address: 'Draft under the Door Street',
    tags: ['', 'good for groups', "children's menu", 'terrace'],
  },
  'gladniyat-karakondzhul': {
    name: 'The Hungry Karakondjul Tavern',
    description:
      'It opens when the karakondjul (night demon) gets hungry and closes when he is full. The safest time to come is after dark.',
    address: 'Twelfth Night Street',
    tags: ['', 'roasts', 'homemade rakia'],
  },
  'snezhniyat-chovek-v-otpusk': {
    name: 'The Snowman on Vacation Hotel',
    description:
      'Open all year, but the snowman comes only in summer, to take a rest from the cold. The rooms are bright and simple.',
    address: '1 Forgotten Carrot Street, 2770 Bansko, Bulgaria',
  },
  'dvanadesetata-vazglavnitsa': {
    name: 'The Twelfth Pillow Hotel',
    description:
      "If you aren't asleep by the eleventh, you'll manage on the twelfth. A big garden and a breakfast table in the open air.",
    address: '12 Counted Sheep Street, 2770 Bansko, Bulgaria',
    tags: ['', '', 'garden'],
  },
  'koncheto-hruska': {
    name: 'The Crunching Little Horse Shelter',
    cuisine: 'mountain cuisine',
    description:
      'Lentils, sausage and tea with a view of the marble peak. The little horse crunches carrots and carries nobody.',
    address: 'White Marble Street',
    tags: ['mountain food', 'lentils', 'tea'],
  },
  'viharat-pod-odeyaloto': {
    name: 'The Whirlwind under the Blanket Hut',
    description:
      'Dormitories, small rooms and a stove around which people tell of their routes. The whirlwind gets in only through the keyhole.',
    address: 'Last Trail Mark Street',
    tags: ['mountain hut', 'stove', 'drying room', 'early breakfast'],
  },
  'baba-znae-kolko': {
    name: 'Granny Knows How Much, eatery',
    cuisine: 'Razlog cuisine',
    description:
      "Beans, banitsa (cheese pastry) and whatever the garden has given. The menu is in the hostess's head and changes while you listen to it.",
    address: 'Hay and Thyme Street',
    tags: ['', 'home cooking'],
  },
  'petelat-se-uspa': {
    name: 'The Rooster Overslept, guesthouse',
    description:
      'Wooden beds, striped rugs and a yard with a view of Rila and Pirin. The rooster wakes only those who have asked him to.',
    address: 'Late Cock-a-Doodle-Doo Street',
    tags: ['', '', '', 'homemade breakfast'],
  },
  'bachvata-filosof': {
    name: 'The Philosopher Barrel Cellar',
    cuisine: 'Melnik cuisine',
    description:
      'A sizzling clay griddle, meat stewed in wine and a seat right by the rock. The barrel has been silent for a hundred years and so is thought to be wise.',
    address: 'Sand Hat Street',
    tags: ['wine cellar', 'clay griddle', 'rock-cut hall', 'local wine'],
  },
  'pyasachniyat-kalpak': {
    name: 'The Sand Hat Hotel',
    description:
      'A white house on a stone base, like all the others around. The windows look at the pyramids, the pillows at the ceiling.',
    address: 'Quiet Clay Street',
  },
  'fastakat-bez-cherupka': {
    name: 'The Peanut without a Shell Eatery',
    cuisine: 'Macedonian cuisine',
    description:
      'Pumpkin, peppers and meat over the embers, southern style. The peanuts are on the table before you sit down.',
    address: 'Southern Shade Street',
    tags: ['', '', 'southern food'],
  },
  'smokinyata-dreme': {
    name: 'The Dozing Fig Hotel',
    description:
      'A white house with a fig tree at the door and Belasitsa behind it. First up, first to pick.',
    address: 'Sweet Branch Street',
  },
  'oktopodat-notarius': {
    name: 'The Octopus Notary Restaurant',
    cuisine: 'fish and seafood',
    description:
      'Grilled fish, mussels and a table from which you can watch the boats come home. The octopus signs the bill with eight arms.',
    address: 'Salt Wind Street',
    tags: ['fish restaurant', '', 'sea view'],
  },
  'chayka-pod-naem': {
    name: 'The Seagull for Rent Café',
    cuisine: 'desserts',
    description:
      'Coffee, lemonade and pancakes between two old churches. The seagull behaves itself if you guard your pancake.',
    address: 'Wet Bench Street',
    tags: ['café', 'pancakes', 'ice cream', 'outdoor tables'],
  },
  'sanliviyat-far': {
    name: 'The Sleepy Lighthouse Hotel',
    description:
      "A small hotel in the new part of town, fifteen minutes on foot from the isthmus. The lighthouse comes on only if you can't sleep.",
    address: 'Last Wave Street',
    tags: ['', '', 'balcony'],
  },
  'solnitsata-e-palna': {
    name: 'The Salt Shaker Is Full, restaurant',
    cuisine: 'seafood',
    description:
      "Griddled fish, salad and Pomorie wine between the sea and the lake. There's salt enough for all generations to come.",
    address: 'White Crystal Street',
    tags: ['', 'fish', 'by the sea'],
  },
  'na-edin-krak': {
    name: 'On One Leg Hotel',
    description:
      'You can reach the mud, the salt and the beach on one leg; on two it is even easier. Birds are counted from the balcony.',
    address: 'Pink Feather Street',
  },
  'chaykata-vika-smetkata': {
    name: 'The Seagull Calls for the Bill, restaurant',
    description:
      'Fried sprats, beer and a sunset over the bay. The seagull always calls for the bill just before dessert.',
    address: 'Breeze on the Collar Street',
    tags: ['', 'fried sprats'],
  },
  'kormoranat-e-ofitsialen': {
    name: 'The Cormorant Is in Black Tie, hotel',
    description: 'A city hotel near the Sea Garden. The cormorant comes in black and leaves in wet shoes.',
    address: 'Black Tailcoat Street',
    tags: ['', '', 'city center'],
  },
  'manatarkata-v-shapka': {
    name: 'The Mushroom in a Hat Tavern',
    cuisine: 'Strandzha cuisine',
    description:
      'Mushrooms, herbal tea and dark honeydew honey from the oak forest. The mushroom takes its hat off to nobody.',
    address: 'Oak Shade Street',
    tags: ['', 'mushrooms', 'honeydew honey'],
  },
  'obuvkite-pred-zharta': {
    name: 'The Shoes before the Embers Guesthouse',
    description:
      'A wooden house in Strandzha where the evening talk is of fire dancers. Shoes wait at the door, and there are slippers for everyone.',
    address: 'Barefoot Holiday Street',
    tags: ['', 'Strandzha house'],
  },
  'safridat-admiral': {
    name: 'The Mackerel Admiral Eatery',
    description:
      "Sprats, horse mackerel and goat's cheese salad on a stone terrace above the cliffs. The admiral is small but commands the kitchen.",
    address: 'Silent Anchor Street',
    tags: ['', '', '', 'white wine'],
  },
  'amfora-s-izgled': {
    name: 'The Amphora with a View Hotel',
    description:
      'Six rooms in a wooden house with creaking stairs. From the topmost you can see the island, from the lowest the cat.',
    address: 'Blue Shutters Street',
    tags: ['', 'wooden house'],
  },
  'dnes-kakvoto-hvana': {
    name: 'Whatever I Catch Today Fish House',
    description:
      'The fish is from the morning boat, and the menu is from good luck. If the boat comes back empty, there are wonderful lentils.',
    address: 'Torn Net Street',
    tags: ['fish house', 'fresh fish', 'harbor'],
  },
  'farat-namiga': {
    name: 'The Winking Lighthouse Hotel',
    description:
      'Balconies over the quiet bay and towels that dry in an hour. The lighthouse winks at everybody but promises nothing.',
    address: 'Three Flashes Street',
  },
  'midata-iska-dumata': {
    name: 'The Mussel Wants the Floor, restaurant',
    description:
      'Mussels, dried mackerel and salad in the shade. The mussel wants the floor, but first it has to open.',
    address: 'Salty Note Street',
    tags: ['', 'mussels'],
  },
  'sladoledat-znae-moreto': {
    name: 'The Ice Cream Knows the Sea, pastry shop',
    description:
      'Ice cream, lemonade and a bench facing the beach. The ice cream knows the sea by name but sees it only briefly.',
    address: 'Melting Scoop Street',
    tags: ['pastry shop'],
  },
  'kotva-na-chetvartiya-etazh': {
    name: 'The Anchor on the Fourth Floor Hotel',
    description:
      'Rooms with a view of ships waiting their turn. The anchor on the fourth floor keeps the hotel from sailing away.',
    address: 'Deep Harbor Street',
  },
  'plochka-po-plochka': {
    name: 'Tile by Tile Eatery',
    description:
      'Soup, grill and salad laid out like a mosaic. The restorers have lunch at the corner table.',
    address: 'Colored Pebble Street',
  },
  'meduza-s-rolki': {
    name: 'Medusa in Curlers Hotel',
    description:
      "A cheerful hotel half an hour from the sea. In the morning the owner's hair looks like the mosaic in the museum.",
    address: 'Stony Look Street',
    tags: ['', '', '', 'family rooms'],
  },
  'tsarskiyat-chehal': {
    name: "The Tsar's Slipper Tavern",
    cuisine: 'Tarnovo cuisine',
    description:
      "Roasts, Shopska salad and a terrace from which the fortress glows in the evening. There's only one slipper; the search for the other is still on.",
    address: 'Lost Crown Street',
    tags: ['', 'fortress view'],
  },
  'balduin-ne-plashta': {
    name: "Baldwin Doesn't Pay, café",
    description:
      'Homemade cake, tea and a table with a view of the tower. The emperor still has an unpaid bill from 1205.',
    address: 'Forgotten Knight Street',
    tags: ['', 'homemade sweets', '', 'books'],
  },
  'koronata-v-shkafa': {
    name: 'The Crown in the Closet Hotel',
    description:
      "Rooms perched one above the other on the steep bank of the Yantra. In the closet of the last one there is a crown, but it's made of cardboard.",
    address: 'Steep Kingdom Street',
    tags: ['', '', 'Yantra view'],
  },
  'veseliyat-kufar': {
    name: 'The Merry Suitcase Restaurant',
    cuisine: 'Danube cuisine',
    description:
      'Fish soup, gyuvech (clay-pot stew) and funny stories from long journeys. The suitcase is in the attic and is never full.',
    address: 'Forgotten Ticket Street',
    tags: ['', 'fish soup', '', 'by the Danube'],
  },
  'pelikan-na-smyana': {
    name: 'The Pelican on Shift Hotel',
    description:
      'Balconies over the Danube and binoculars at reception. The pelican flies by on its own schedule; breakfast keeps to ours.',
    address: 'Wide Wing Street',
  },
  'somat-advokat': {
    name: 'The Catfish Lawyer Fish House',
    description:
      'Danube soup and fried fish right on the bank. The catfish takes up the defense of anyone who wants more bread.',
    address: 'Wet Mustache Street',
  },
  'lodkata-ne-barza': {
    name: 'The Boat in No Hurry Hotel',
    description:
      'Rooms with a view of the river and the ships that pass without stopping. Breakfast, however, stops and waits.',
    address: 'Slow Current Street',
  },
  'kamennata-lazhitsa': {
    name: 'The Stone Spoon Eatery',
    cuisine: 'Torlak cuisine',
    description:
      "Torlak cooking with cheese, peppers and white beans. The spoon on the wall weighs ten kilograms and isn't for eating with.",
    address: 'Red Crag Street',
    tags: ['', 'local food', 'beans'],
  },
  'skalata-harka': {
    name: 'The Rock Snores, hotel',
    description:
      'A few rooms with a view of the stone figures. At sunset the rocks turn red, and at night one of them really does snore a little.',
    address: 'Sleepy Giant Street',
    tags: ['', 'rock view'],
  },
  'prilepat-s-papiyonka': {
    name: 'The Bat in a Bow Tie Restaurant',
    cuisine: 'highland cuisine',
    description:
      'The Vratsa mountains on a plate: cheese, mushrooms and roasts. The bat serves dinner, because by day he sleeps.',
    address: 'Quiet Flight Street',
  },
  'palachinkata-sliza-ot-balkana': {
    name: 'The Pancake Comes Down the Mountain, pastry shop',
    description:
      'Pancakes with honey, ice cream and cappuccino with mountain froth. Going up is optional, coming down is a habit.',
    address: 'Honey Gutter Street',
  },
  'ehoto-otgovarya-utre': {
    name: 'The Echo Will Reply Tomorrow, hotel',
    description:
      "The windows look at the cliffs above the town. Shout good morning in the evening, and you'll get your answer in time for breakfast.",
    address: 'Distant Voice Street',
  },
  'kapitanat-na-chorbata': {
    name: 'The Captain of the Soup Restaurant',
    description:
      'Fish soup, grilled carp and a view of the steamship. The battle cry is not "Prepare to board!" but "One more helping!"',
    address: 'Silver Scale Street',
  },
  'kayuta-s-gradina': {
    name: 'The Cabin with a Garden Hotel',
    description:
      'Rooms as small as cabins, but with real beds and a yard full of roses. Only the hammock rocks.',
    address: 'Dry Dock Street',
  },
  'simidat-inzhener': {
    name: 'The Engineer Bun Bakery',
    cuisine: 'baked goods',
    description:
      'Warm simidi (chickpea buns), sugar roosters and a drop of boza by the waterwheel. The line moves faster than it looks.',
    address: 'Wet Wheel Street',
    tags: ['bakery', 'simidi buns'],
  },
  'vodenicharskata-kotka': {
    name: "The Miller's Cat Eatery",
    description:
      'Kachamak (cornmeal mash), mushrooms and trout under eaves where the millrace runs by. The cat is in charge of the flour and the mood.',
    address: 'Sieve and Flour Street',
    tags: ['', 'kachamak', 'by the river', "children's corner"],
  },
  'koleloto-na-sanya': {
    name: 'The Wheel of Sleep Hotel',
    description:
      'Wooden rooms above the river, where the water lulls you better than a story. In the morning it smells of freshly cut boards.',
    address: 'Wooden Cog Street',
  },
  'posleden-se-smee-gotvachat': {
    name: 'The Cook Laughs Last, restaurant',
    cuisine: 'Gabrovo cuisine',
    description:
      "Rosehip soup, meatballs and helpings that aren't thrifty at all. The bread is cut thick, the jokes thin.",
    address: 'Shortened Joke Street',
  },
  'stotinkata-spi-otdelno': {
    name: 'Penny Sleeps Apart, hotel',
    description:
      "Economical, but with hot water, a big breakfast and a lamp that turns itself off. There's no small change in the bill.",
    address: 'Half a Candle Street',
  },
  'chasovnikat-zakasnyava': {
    name: 'The Clock Runs Late, tavern',
    description:
      "Tryavna banitsa (cheese pastry), kavarma (meat stew) and a carved ceiling under which time doesn't hurry. The bill arrives on time.",
    address: 'Fifth Minute Street',
    tags: ['', 'kavarma', 'carved ceiling'],
  },
  'halva-za-chiratsi': {
    name: "The Apprentice's Halva Pastry Shop",
    description:
      'White halva, fig preserves and coffee brewed on hot sand. The apprentice gets the first piece, the master the last.',
    address: 'Sweet Chisel Street',
    tags: ['', 'halva', 'coffee on hot sand', 'homemade preserves'],
  },
  'slantseto-na-tavana': {
    name: 'The Sun on the Ceiling Guesthouse',
    description:
      'Above every bed there is a woodcarving that shines without electricity. Whoever counts the rays is asleep by the twentieth.',
    address: 'Walnut Shaving Street',
    tags: ['', 'woodcarving'],
  },
  'mravkata-s-ranitsa': {
    name: 'The Ant with a Backpack Eatery',
    description:
      'Trout, beans in a clay pot and tables by the river. The ant carries ten times its own weight, you only your plate.',
    address: 'Small Step Street',
    tags: ['', '', 'trout'],
  },
  'mostat-do-zakuskata': {
    name: 'The Bridge to Breakfast Guesthouse',
    description:
      'Wooden rooms above the river, joined to the kitchen by a little bridge. Nobody has fallen off yet, and many have come back for seconds.',
    address: 'Stone Arch Street',
  },
  'zhitoto-se-usmihna': {
    name: 'The Smiling Wheat Restaurant',
    cuisine: 'Dobrudzha cuisine',
    description:
      'Dobrudzha banitsa (cheese pastry), chicken with onions and a round loaf of local flour. You can tell the smile by the crust.',
    address: 'Soft Grain Street',
    tags: ['', 'banitsa', 'warm bread'],
  },
  'poleto-nyama-kray': {
    name: 'The Field Has No End, hotel',
    description:
      'Windows to the horizon and a silence as big as Dobrudzha. Nobody has seen the end of the field; everybody has seen breakfast.',
    address: 'Distant Horizon Street',
  },
  'kaktusat-v-smoking': {
    name: 'The Cactus in a Tuxedo Restaurant',
    cuisine: 'Mediterranean cuisine',
    description:
      'Mussels from the local farms, fish soup and tables with white cloths. Dress is informal; only the cactus wears a tuxedo.',
    address: 'Prickly Dandy Street',
  },
  'kralitsata-zakasnyava': {
    name: 'The Queen Is Late, hotel',
    description:
      'A white building on a steep street near the botanical garden. Tea is served at five, because nobody wants to wait until six.',
    address: 'Second Teapot Street',
    tags: ['', '', '', 'afternoon tea'],
  },
  'delfinat-preporacha-popcheto': {
    name: 'The Dolphin Recommends the Goby, fish house',
    description:
      "Mussels from the farm, goby and French fries above the cliffs. The dolphin isn't on the menu; he only recommends.",
    address: 'High Shore Street',
    tags: ['', '', 'above the sea'],
  },
  'tyulenat-izleze-za-malko': {
    name: 'The Seal Has Stepped Out, guesthouse',
    description:
      'A white house on the shore where everybody is waiting for the seal. The note on his door is a good many years old.',
    address: 'Empty Cave Street',
    tags: ['', '', 'barbecue', 'peace and quiet'],
  },
  'chushkata-kaza-da': {
    name: 'The Pepper Said Yes, restaurant',
    description:
      'Stuffed peppers, katmer (layered pastry) and lamb for wedding parties and chance guests. The bride is always late, the peppers never.',
    address: 'Second Dance Street',
    tags: ['', 'katmer', 'large hall'],
  },
  'dyavolat-pie-ayryan': {
    name: 'The Devil Drinks Ayran, café',
    cuisine: 'coffee and snacks',
    description:
      'Byurek (cheese pastry), ayran (a yogurt drink) and strong coffee before the long road to the bridge. Hoofprints are mopped up daily.',
    address: 'Humpbacked Bridge Street',
    tags: ['', 'byurek', 'ayran', 'by the road'],
  },
  'halmat-pazi-tishina': {
    name: 'The Hill Keeps Quiet, hotel',
    description:
      'Comfortable rooms for a tour of the sanctuaries nearby. The hill keeps quiet, and reception keeps the backpacks.',
    address: 'Thracian Sandal Street',
    tags: ['', '', '', 'good for tours'],
  },
  'vinoto-kaza-drugo': {
    name: 'The Wine Said Otherwise, eatery',
    cuisine: 'Rhodope cuisine',
    description:
      "Patatnik (grated potato pie), yogurt and spit-roasted lamb on Sundays. They only foretell what you'll like, and they're rarely wrong.",
    address: 'Wise Vine Street',
    tags: ['', 'patatnik'],
  },
  'orakulat-spi-do-obyad': {
    name: 'The Oracle Sleeps till Noon, guesthouse',
    description:
      'Four rooms at the foot of the hill. Predictions are given only about the weather, and only after coffee.',
    address: 'Sleeping Priest Street',
  },
  'chereshata-ministar': {
    name: 'The Cherry Minister Restaurant',
    description:
      'Lamb, fresh cheeses and a cherry dessert at any time of year. The minister receives in the yard, under the biggest tree.',
    address: 'Second Cherry Street',
  },
  'izvorat-misli': {
    name: 'The Thinking Spring Café',
    cuisine: 'coffee and sweets',
    description:
      'Strong coffee, apple pie and a garden for people who have come for five minutes. They usually stay until noon.',
    address: 'Warm Water Street',
    tags: ['', '', 'pie', 'shade'],
  },
  'halatat-na-rimlyanina': {
    name: "The Roman's Bathrobe Hotel",
    description:
      'Rooms with a view of the hill and hot water you need not wait for. The bathrobe in the hallway is white, and nobody knows whose it is.',
    address: 'Wet Sandal Street',
  },
  'chiniyata-pak-e-prazna': {
    name: 'The Plate Is Empty Again, tavern',
    description:
      'Grill, clay-griddle dishes and salads in a cobbled lane. The plate is filled once, but generously.',
    address: 'Quiet Cobblestone Street',
  },
  'studentat-i-gevekat': {
    name: 'The Student and the Gevrek Bakery',
    description:
      "Gevretsi (bread rings) from early morning and tables for last-minute study. There's no discount for a failed exam, but there's comfort.",
    address: 'Last Lecture Street',
    tags: ['', 'gevretsi'],
  },
  'vazglavnitsata-piramida': {
    name: 'The Pyramid Pillow Hotel',
    description:
      'Three pillows on every bed, stacked like pyramids. By morning wind and sleep have shaped them their own way.',
    address: 'Soft Sand Street',
  },
  'pastarvata-s-ochila': {
    name: 'The Bespectacled Trout Eatery',
    description:
      'Fish from the cold river, beans in a clay pot and rye bread. The menu is short, because the trout reads it, too.',
    address: 'Mossy Bridge Street',
    tags: ['', '', '', 'meatless dishes'],
  },
  'gluhiyat-potok': {
    name: 'The Deaf Stream Teahouse',
    cuisine: 'tea and mekitsi',
    description:
      "Mountain tea, mekitsi (fried dough) with honey and benches under the spruces. Speak softly; the stream can't hear you anyway.",
    address: 'Gentle Snow Track Street',
    tags: ['teahouse', 'mekitsi', 'honey', 'outdoors'],
  },
  'elhata-koyato-harka': {
    name: 'The Snoring Fir Hotel',
    description:
      "Warm rooms in the forest, a short walk from the monastery gate. If you hear snoring, check that it isn't you.",
    address: 'Resinous Pinecone Street',
    tags: ['', 'in the forest'],
  },
  'osmoto-ezero': {
    name: 'The Eighth Lake Teahouse',
    cuisine: 'tea and soups',
    description:
      'Hot soup, chocolate and thyme tea for those coming down from the lakes. The eighth lake is in the teapot.',
    address: 'Cloudy Doorstep Street',
    tags: ['', 'soup', 'for hikers'],
  },
  'nula-metra-nad-oblaka': {
    name: 'Zero Meters above the Cloud Hotel',
    description:
      'Simple rooms and a drying room for wet shoes. When the cloud comes lower, the hotel changes its name for a day.',
    address: 'Wet Shoe Street',
  },
  'vodopadat-v-chashata': {
    name: 'The Waterfall in a Glass Eatery',
    description:
      "Trout, ayran and shade after the long walk by the water. It's poured from high up, for the froth.",
    address: 'Green Pool Street',
  },
  'lyulyakat-i-zaharta': {
    name: 'Lilac and Sugar Café',
    description:
      'Homemade sweets and lemonade in a yard of lilacs. The sugar is on the table, the scent is free.',
    address: 'Lilac Door Street',
    tags: ['', 'lemonade', '', 'sweets'],
  },
  'konyat-veche-spi': {
    name: 'The Horse Is Asleep Already, hotel',
    description:
      "Rooms around an old courtyard where all you hear is the fountain. There's parking for cars, bicycles and one patient horse.",
    address: 'Tethered Horse Street',
  },
  'dve-ochi-i-edna-salata': {
    name: 'Two Eyes and One Salad Restaurant',
    description:
      'Salads, zucchini and roasts over the embers. Eyes always want more, so the helpings come in two sizes.',
    address: 'Bright Sky Street',
    tags: ['', 'salads'],
  },
  'chelnikat-sveti': {
    name: 'The Headlamp Is On, guesthouse',
    description: 'A house for people who love caves but sleep in beds. Headlamps are charged by dinnertime.',
    address: 'Wet Rope Street',
  },
  'slivata-vze-dumata': {
    name: 'The Plum Takes the Floor, tavern',
    cuisine: 'Troyan cuisine',
    description:
      "Clay-griddle dishes, cheese and plums in every form. The plum speaks at length, so it's drunk in small sips.",
    address: 'Blue Drop Street',
  },
  'garneto-sviri-na-uho': {
    name: 'The Pot Plays by Ear, teahouse',
    cuisine: 'tea and sweets',
    description:
      'Herbal tea in Troyan pottery and mekitsi (fried dough) with blueberry jam. The pot plays when the water boils.',
    address: 'Round Clay Street',
    tags: ['', 'herbal tea', 'pottery'],
  },
  'balkanat-pod-yurgana': {
    name: 'The Mountain under the Quilt Hotel',
    description:
      'Thick quilts, wooden balconies and a river that tells stories until late. The mountains begin at the back door.',
    address: 'Folded Quilt Street',
  },
  'gabata-s-parashut': {
    name: 'The Mushroom with a Parachute Tavern',
    description:
      "Mushrooms in butter, grilled cheese and bread from a wood-fired oven. The mushroom landed here and doesn't want to leave.",
    address: 'Soft Landing Street',
    tags: ['', '', 'oven-baked bread'],
  },
  'kambanata-ima-shal': {
    name: 'The Bell Has a Scarf, guesthouse',
    description:
      'A quiet house below the cliffs, with blankets for the terrace. The bell wears a scarf so as not to wake anyone before eight.',
    address: 'Knitted Scarf Street',
  },
  'yagodata-izpusna-avtobusa': {
    name: 'The Strawberry Missed the Bus, restaurant',
    description:
      'Roast pork, mushrooms and strawberry preserves to finish. The bus has gone, but nobody at the table is sorry.',
    address: 'Next Monday Street',
  },
  'zapetayata-na-poeta': {
    name: "The Poet's Comma Café",
    description:
      'A quiet café with a shelf of books and chestnut cake. Poems are read aloud only in exchange for a second slice.',
    address: 'Blank Page Street',
    tags: ['', '', 'cake'],
  },
  'borat-s-pizhamata': {
    name: 'The Pine in Pajamas Hotel',
    description:
      'A hotel at the edge of town, where the road to Mount Kom begins. The pine outside the window gets dressed only in winter.',
    address: 'Warm Branch Street',
    tags: ['', 'mountains'],
  },
  'pazarat-doyde-na-kraka': {
    name: 'The Market Came on Foot, restaurant',
    description:
      'The menu follows the morning market: what the cook has bought is what you eat. So far he has never bought anything dull.',
    address: 'Full Basket Street',
    tags: ['', 'seasonal menu'],
  },
  'chetkata-sahne': {
    name: 'The Paintbrush Is Drying, hotel',
    description:
      'Bright rooms with pictures by local artists. The paint on the walls has been dry for years; it has been checked.',
    address: 'Blue Triangle Street',
  },
  'vilitsa-ot-zlato-nyama': {
    name: 'No Golden Fork Restaurant',
    description:
      'Panagyurishte eggs, lukanka (dried sausage) and banitsa (cheese pastry). The forks are ordinary; the gold stayed in the museum.',
    address: 'Ninth Vessel Street',
    tags: ['', 'Panagyurishte eggs'],
  },
  'roza-v-kana': {
    name: 'The Rose in a Jug Pastry Shop',
    description:
      'Rose lokum (Turkish delight), meringue kisses and lemonade. The jug is full to the arrow that someone drew as a joke.',
    address: 'Rose Kiss Street',
    tags: ['', 'lokum'],
  },
  'topat-malchi-do-devet': {
    name: 'The Cannon Is Silent till Nine, hotel',
    description:
      'A peaceful hotel in the town of the cherry-wood cannons. Until nine everybody is silent; after that only the cups boom.',
    address: 'Cherry Tree Street',
  },
  'stalbata-kam-izbata': {
    name: 'The Stairs to the Cellar Tavern',
    description: 'Leeks, roasts and red wine ten steps below the ground. Down is quick, up is with a song.',
    address: 'Tenth Step Street',
    tags: ['', 'cellar'],
  },
  'kapka-po-kapka': {
    name: 'Drip by Drip Hotel',
    description:
      "The rooms are dry; the drips are only in the cave. A stalactite doesn't grow in one night, but the guests get their rest.",
    address: 'Slow Limestone Street',
  },
  'lodkata-koyato-chaka': {
    name: 'The Waiting Boat Eatery',
    description:
      'Fish, klin (rice and cheese pie) and patatnik (grated potato pie) by the quiet water of the reservoir. The boat is tied to the pier and rushes nobody.',
    address: 'Reed Pier Street',
    tags: ['', '', 'by the water'],
  },
  'magla-s-balkon': {
    name: 'The Mist with a Balcony Hotel',
    description:
      'Rooms among the pines with a view of the reservoir. Until nine in the morning the view is mist; then the rest appears as well.',
    address: 'White Bay Street',
    tags: ['', 'by the reservoir'],
  },
  'rakat-varvi-napred': {
    name: 'The Crayfish Walks Forward, tavern',
    cuisine: 'Shopska cuisine',
    description:
      'Tripe soup, Shopska salad and fish from cold water. The crayfish on the sign is the only one that never goes backward.',
    address: 'Back to Front Street',
  },
  'skalata-razkazva': {
    name: 'The Rock Tells Stories, guesthouse',
    description:
      'Rooms with stone walls a few bends from the gorge. In the evening you can hear the river, and if you have imagination, the rest as well.',
    address: 'Noisy Stream Street',
  },
  'kaskata-i-susamat': {
    name: 'Helmet and Sesame Restaurant',
    description:
      "Miners' helpings, warm bread and little tables lit by helmet lamps. Nobody goes underground, except to the cellar.",
    address: 'Second Shift Street',
    tags: ['', 'large helpings', 'fresh bread'],
  },
  'nosht-bez-budilnik': {
    name: 'The Night without an Alarm Clock Hotel',
    description:
      'Thick curtains and quiet corridors, as in a well-kept mine gallery. The day begins when you decide.',
    address: 'Lamp-Out Street',
  },
  'lozaryat-s-rogatata-kapa': {
    name: 'The Winegrower in the Horned Cap Restaurant',
    description:
      'Cheese baked on a roof tile, roasted peppers and wine from the vineyards around. The cap comes off as soon as dessert arrives.',
    address: 'Sour Bunch Street',
    tags: ['', 'wine'],
  },
  'pette-tihi-stai': {
    name: 'The Five Quiet Rooms Hotel',
    description:
      'Five rooms and not one more. The televisions have been replaced by bookshelves, and the elevator by stairs.',
    address: 'Calm Fountain Street',
  },
  'kotkata-arhitekt': {
    name: 'The Architect Cat Restaurant',
    cuisine: 'Thracian cuisine',
    description: 'Eggplant, lamb and a terrace above the old roofs. The cat drew the plan and sleeps on it.',
    address: 'Leaning Bay Window Street',
    tags: ['', '', 'Old Town'],
  },
  'aylyak-po-razpisanie': {
    name: 'Aylyak on Schedule Café',
    description:
      "Coffee brewed on hot sand, homemade lemonade and no hurry at all: that is aylyak. The schedule hangs on the wall and hasn't a single hour on it.",
    address: 'Long Afternoon Street',
  },
  'kriviyat-prozorets': {
    name: 'The Crooked Window Hotel',
    description:
      "A Revival house with painted ceilings. The window has been crooked since 1850, and so it's the only one to show the town as it should be.",
    address: 'Colorful Ceiling Street',
    tags: ['', 'Revival house'],
  },
  'grozdat-se-kachi-na-tavana': {
    name: 'The Grape Went Up to the Attic Cellar',
    description:
      'Mavrud, cheese and kapama (slow-baked stew) under a vine arbor. The grape went up to the attic by itself, because from there it can see who is pouring.',
    address: 'Dark Grape Street',
    tags: ['', 'mavrud', 'vine arbor', 'kapama'],
  },
  'asmata-e-budna': {
    name: 'The Vine Is Awake, guesthouse',
    description:
      'A stone house among the vineyards of Perushtitsa. Everybody sleeps; only the vine counts its bunches.',
    address: 'Vine Tendril Street',
    tags: ['', 'vineyards'],
  },
  'marmaladeniyat-lav': {
    name: 'The Marmalade Lion Eatery',
    description:
      'Karlovo meat stew, banitsa (cheese pastry) and rose jam. The lion is gentle as long as there is bread and butter.',
    address: 'Pink Mane Street',
  },
  'roza-s-mustatsi': {
    name: 'The Rose with a Mustache Café',
    description:
      'Lemonade with rose water, ice cream and white fondant in the shade. The mustache is what the cappuccino leaves.',
    address: 'Embarrassed Thorn Street',
  },
  'peralnyata-na-oblatsite': {
    name: 'The Cloud Laundry Hotel',
    description:
      'Clean sheets, a big terrace and the Balkan Mountains opposite. The clouds are hung out every Wednesday.',
    address: 'White Clothespin Street',
    tags: ['', 'mountain view'],
  },
  'dantela-po-kraya': {
    name: 'The Lace on the Edge Tavern',
    description: 'Pancakes with lacy edges, rice pudding and a roast for those coming down from Botev Peak.',
    address: 'White Crochet Hook Street',
  },
  'ranitsata-ostava-dolu': {
    name: 'The Backpack Stays Below, guesthouse',
    description:
      'The last comfortable bed before the big climb and the first one after it. The backpacks sleep in a room of their own.',
    address: 'Sharp Peak Street',
  },
  'leviyat-sandal': {
    name: 'The Left Sandal Restaurant',
    description:
      "Fish, olives and green salads on a shady street. The right sandal is waiting in the restaurant next door, which hasn't opened yet.",
    address: 'Long Walk Street',
  },
  'vazduhat-e-bezplaten': {
    name: 'The Air Is Free, hotel',
    description:
      "Big balconies and silence after ten. Everything else has a price, but it's written down in advance.",
    address: 'Deep Breath Street',
    tags: ['', 'balconies'],
  },
  'trima-na-kamak': {
    name: 'Three on a Rock Eatery',
    description:
      "Kebapcheta (grilled minced meat), a hot pepper and shade below the cliffs. There's always a third chair, sometimes a fourth.",
    address: 'Wobbly Chair Street',
  },
  'slaveyat-ima-rezervatsiya': {
    name: 'The Nightingale Has a Reservation, hotel',
    description:
      'A hotel by the park where the nightingale sings from May on. Book a room with a view of the concert in good time.',
    address: 'Night Aria Street',
    tags: ['', '', '', 'by the park'],
  },
  'kaldaram-i-polovina': {
    name: 'The Cobblestone and a Half Tavern',
    description:
      'Kachamak (cornmeal mash), lamb soup and a hearth from early autumn. The way to the table is cobbled; the way back is half as long again.',
    address: 'Crooked Step Street',
  },
  'topliyat-chorap': {
    name: 'The Warm Sock Pastry Shop',
    description:
      'Cocoa, walnut cake and a stove where mittens dry. A sock for warming up is lent against a deposit.',
    address: 'Knitting Needle Street',
    tags: ['', 'cocoa'],
  },
  'porta-s-harakter': {
    name: 'The Gate with Character Guesthouse',
    description:
      'A blue house with a carved ceiling and a gate that opens only for polite people. The yard is full of apples.',
    address: 'Stubbornness and Latch Street',
    tags: ['', '', '', 'traditional style'],
  },
  'rozata-preskochi-do-kuhnyata': {
    name: 'The Rose Popped into the Kitchen, eatery',
    description:
      "Sarmi (stuffed leaves), yogurt and rose jam to finish. The rose pops into the kitchen every morning while there's dew.",
    address: 'Rose Step Street',
    tags: ['', 'sarmi', 'rose jam'],
  },
  'potokat-prepisva': {
    name: 'The Copying Stream Guesthouse',
    description:
      'Two rivers, one yard and rooms with wooden shutters. The stream repeats everything the mountain says.',
    address: 'Double Echo Street',
  },
  'legionat-spira-tuk': {
    name: 'The Legion Stops Here, tavern',
    description:
      'Grill and beans for people who have been coming through the pass for two thousand years. The army pays one bill.',
    address: 'Wide Gate Street',
  },
  'mech-na-zakachalkata': {
    name: 'The Sword on the Coat Rack Hotel',
    description:
      'Quiet rooms between the mountains and the plain. Swords are left on the coat rack, umbrellas in the stand.',
    address: 'Roman Handbag Street',
  },
  'kachamakat-pee': {
    name: 'The Singing Kachamak Tavern',
    description:
      'Patatnik (grated potato pie), Smilyan beans and kachamak (cornmeal mash) that is stirred to a song. The longer the song, the smoother it gets.',
    address: 'High Voice Street',
  },
  'zvezdite-sa-s-med': {
    name: 'The Stars Come with Honey, teahouse',
    description:
      'Mursala mountain tea, klin (rice and cheese pie) and a window to the sky. In cloudy weather the stars are served on a saucer.',
    address: 'Milky Way Street',
    tags: ['', 'Mursala tea', 'klin'],
  },
  'halishteto-komandva': {
    name: 'The Blanket Is in Command, hotel',
    description:
      'Shaggy Rhodope blankets, wooden walls and a pine at the window. Whoever gets under the blanket comes out only for breakfast.',
    address: 'White Wool Street',
  },
  'butat-pomni-vsichko': {
    name: 'The Ham Remembers Everything, tavern',
    description:
      'Elena ham, sujuk (dried sausage) and wine in a cool cellar. The ham matures for months, so it knows who has taken how much.',
    address: 'Deep Cellar Street',
    tags: ['', 'local delicacies'],
  },
  'zvanetsat-beshe-vchera': {
    name: 'The Bell Rang Yesterday, guesthouse',
    description:
      "Rooms with wooden school desks for bedside tables. There's no homework, and breakfast is recess.",
    address: 'White Chalk Street',
  },
  'kapakat-podskochi': {
    name: 'The Lid Jumped, eatery',
    cuisine: 'Pirin cuisine',
    description:
      "Kapama (slow-baked stew), beans and bread dipped in sauce to the last crumb. The lid jumps when it's ready.",
    address: 'Heavy Lid Street',
  },
  'plocha-i-puh': {
    name: 'Slate and Down Guesthouse',
    description:
      "Slates above, down below and silence in between. It's a walk to the plane tree and an even shorter one to peace of mind.",
    address: 'Gray Roof Street',
    tags: ['', 'stone house'],
  },
  'samarat-se-kani-na-horo': {
    name: 'The Packsaddle Invites Itself to the Horo, tavern',
    description:
      'Spit-roasted lamb, Zlatograd coffee brewed on hot sand and cobbles that have their own opinion of high heels.',
    address: 'Quick Horseshoe Street',
    tags: ['', 'spit-roasted lamb', 'cobblestones'],
  },
  'pyasakat-e-za-kafeto': {
    name: 'The Sand Is for the Coffee, guesthouse',
    description:
      "Old chests, white walls and windows onto the craftsmen's lane. In the morning the coffee is brewed slowly, on purpose.",
    address: 'Warm Sand Street',
    tags: ['', 'crafts'],
  },
  'orfey-se-obarna-za-desert': {
    name: 'Orpheus Turned Around for Dessert, tavern',
    description:
      'Trout, kachamak (cornmeal mash) and blueberry jam before or after the caves. Here turning around is allowed.',
    address: 'One Step Back Street',
  },
  'na-prasti-kray-dyavola': {
    name: 'On Tiptoe past the Devil Guesthouse',
    description:
      "Warm rooms by the narrow road through the gorge. The Devil goes by on tiptoe, because the dog doesn't like him.",
    address: 'Narrow Bend Street',
  },
  'gayda-na-dieta': {
    name: 'The Bagpipe on a Diet Tavern',
    description:
      'Smilyan beans, marudnik (thick pancake) and a deep-voiced kaba bagpipe on Saturday night. Only the bagpipe is on a diet.',
    address: 'Stone Hump Street',
    tags: ['', 'Rhodope food', 'bagpipe'],
  },
  'chan-pod-vazglavnitsata': {
    name: 'The Sheep Bell under the Pillow Guesthouse',
    description:
      'An old house with a hearth room and shaggy woolen blankets. The bell rings once, exactly when breakfast is ready.',
    address: 'Woolen Blanket Street',
  },
  'konnikat-e-na-obyad': {
    name: 'The Horseman Is at Lunch, tavern',
    description:
      "Lamb, katmi (thick pancakes) and shade at the foot of the cliffs. That's why up there it sometimes looks as if nobody is moving.",
    address: 'Stone Hoof Street',
    tags: ['', 'katmi'],
  },
  'lavat-spi-otdolu': {
    name: 'The Lion Sleeps Below, hotel',
    description:
      'Level beds on a level plain. You reach Madara and Pliska quickly, and breakfast even more quickly.',
    address: 'Quiet Mane Street',
  },
  'zlatnata-troha': {
    name: 'The Golden Crumb Restaurant',
    description:
      'Roasts, stews and a round loaf of which nothing is left. The framed crumb on the wall is from the first day.',
    address: 'Warm Loaf Street',
  },
  'bukvata-polegna': {
    name: 'The Letter Lay Down, guesthouse',
    description:
      'The rooms are called Az, Buki and Vedi, after the first three letters of the old alphabet. In the last one sleep those who read until late.',
    address: 'Soft Alphabet Street',
  },
  'devetstotnoto-stapalo': {
    name: 'The Nine Hundredth Step Eatery',
    description:
      "Bean soup, buffalo milk and a well-earned rest after the climb. The steps aren't included in the bill.",
    address: 'Warm Bread Street',
    tags: ['', '', 'buffalo milk', 'for groups'],
  },
  'vyatar-po-pizhama': {
    name: 'The Wind in Pajamas Hotel',
    description:
      'Neat rooms near the pass. The wind comes by at night to check that all the windows are closed.',
    address: 'Creaking Weathervane Street',
  },
  'pastarva-na-kolelo': {
    name: 'The Trout on a Bicycle Eatery',
    description:
      'Spit-roasted lamb, trout and white cherry preserves on the way to the monastery. The bicycle is chained, the trout is not.',
    address: 'Sweet Chestnut Street',
  },
  'kambanata-shepne': {
    name: 'The Whispering Bell Hotel',
    description:
      'Quiet rooms above the river. The morning bell is only just loud enough for you to turn over.',
    address: 'Quiet Eyelid Street',
  },
  'shnitselat-v-opera': {
    name: 'The Schnitzel at the Opera Restaurant',
    description:
      'Schnitzel, cake and white tablecloths for a city that has seen steamships from Vienna. The applause is for the cook.',
    address: 'Golden Balcony Street',
    tags: ['', 'European food'],
  },
  'kafe-na-skalata': {
    name: 'Coffee on the Rock Café',
    description:
      'Fresh coffee and apple cake on the way to the rock monasteries. The chairs are soft; only the name is made of stone.',
    address: 'High Cell Street',
    tags: ['', 'cake and coffee'],
  },
  'chaykata-ot-viena': {
    name: 'The Seagull from Vienna Hotel',
    description:
      'High ceilings, quiet rooms and a five-minute walk to the river. The seagull speaks German but understands the Ruse dialect, too.',
    address: 'White Steamship Street',
  },
  'tikvata-s-tsilindar': {
    name: 'The Pumpkin in a Top Hat Restaurant',
    description:
      'Tikvenik (pumpkin pastry), roasts and peppers stuffed with cheese. In October the pumpkin takes off its top hat and turns into soup.',
    address: 'Yellow Ear Street',
    tags: ['', 'tikvenik'],
  },
  'edin-san-nazaem': {
    name: 'Borrowed Sleep Hotel',
    description:
      'Neat rooms on a quiet street. The sleep is returned in the morning, ironed and without interest.',
    address: 'Good Loan Street',
  },
  'dyado-chaka-na-portata': {
    name: 'Grandpa Waits at the Gate, eatery',
    description:
      'Kachamak (cornmeal mash) with cheese, pickles and stories that begin with the first glass. How they end depends on the guests.',
    address: 'Crooked Pear Tree Street',
    tags: ['', '', 'pickles'],
  },
  'plevnikat-v-otpuska': {
    name: 'The Barn on Vacation Guesthouse',
    description:
      'Once the hay slept here, today it is guests. It still smells of summer, and there are as many stars as in the stories.',
    address: 'Starry Field Street',
  },
  'vyatarat-vze-porachkata': {
    name: 'The Wind Took the Order, tavern',
    description:
      "Roasts, peaches and wine below the Blue Stones. The wind takes your order and sometimes mixes it up with someone else's.",
    address: 'Blown-Off Hat Street',
  },
  'siniyat-kamak-harka': {
    name: 'The Blue Stone Snores, hotel',
    description:
      'Windows onto the Balkan Mountains and thick shutters for windy nights. If you hear snoring, blame the stone.',
    address: 'Blue Corner Street',
  },
  'kotelat-pod-varha': {
    name: 'The Cauldron below the Peak Tavern',
    description:
      'Mushroom soup, kachamak (cornmeal mash) and tea that warms even your ears. The helpings are calculated for people who have come down on foot.',
    address: 'Wet Shoelace Street',
  },
  'snezhinka-nomer-sedem': {
    name: 'Snowflake Number Seven Hotel',
    description:
      'Pines at the window, a drying room for shoes and breakfast from seven. The other six snowflakes are still up there.',
    address: 'Quiet Ski Lift Street',
  },
  'tretiyat-zavoy': {
    name: 'The Third Bend Tavern',
    description:
      "Grill, beans and stools by the stove. On the first two bends people still think that they aren't hungry.",
    address: 'Third Bend Street',
  },
  'sanyat-e-na-vtoriya-etazh': {
    name: 'Sleep Is on the Second Floor, hotel',
    description:
      "On the first floor are reception and breakfast, on the second is silence. There's no elevator, but there are only fourteen steps.",
    address: 'Fourteenth Step Street',
  },
  'leshoyadat-na-dieta': {
    name: 'The Vulture on a Diet Eatery',
    description:
      'Tomatoes from the garden, beans and French fries. The vulture on the sign orders only salad and looks sad.',
  },
  'binokalat-zaspa': {
    name: 'The Binoculars Fell Asleep, guesthouse',
    description:
      'A terrace over the river where birds are counted until the last cup of tea. Binoculars are lent out, and so is patience.',
    address: 'Quiet Feather Street',
    tags: ['', 'birdwatching'],
  },
  'manerkata-e-palna': {
    name: 'The Canteen Is Full, eatery',
    description:
      'Soup, grill and shade for everyone traveling to the border or from it. The drink is water, and the driver gets a double.',
    address: 'Long March Street',
  },
  'otboy-v-deset': {
    name: 'Lights Out at Ten Hotel',
    description:
      'Clean rooms by the road to Sofia. Reveille is played only for those who have a plane to catch.',
    address: 'Ironed Sheet Street',
  },
  'sramezhliviyat-fontan': {
    name: 'The Bashful Fountain Restaurant',
    description:
      'Pork with leeks, roast potatoes and tables by the square. The fountain splashes only when nobody is looking.',
    address: 'Dry Napkin Street',
  },
  'yazovirat-se-oglezhda': {
    name: 'The Lake in the Mirror Hotel',
    description:
      'Bright rooms not far from the water. In the morning you see the mountain twice and breakfast once.',
    address: 'Smooth Water Street',
  },
  'chaynikat-nad-stolitsata': {
    name: 'The Teapot above the Capital Bistro',
    description:
      'Bean soup, pancakes and windows from which Sofia looks perfectly calm. The sled by the door is for decoration.',
    address: 'Upper Station Street',
    tags: ['bistro'],
  },
  'katerichkata-kasier': {
    name: 'The Squirrel Cashier Teahouse',
    description:
      'Mountain tea, honey and walnuts. The change sometimes comes in hazelnuts, and nobody has complained yet.',
    address: 'Hidden Hazelnut Street',
    tags: ['', '', 'by the forest'],
  },
  'spalen-chuval-luks': {
    name: 'The Deluxe Sleeping Bag Hotel',
    description:
      'Warm rooms at the foot of the mountain, with space for shoes, skis and stories. The sleeping bags are in the museum in the corridor.',
    address: 'Woolen Hat Street',
  },
  'gaskata-s-chadar': {
    name: 'The Goose with an Umbrella Eatery',
    description:
      "Soup, chicken with rice and homemade bread. The goose carries an umbrella because she doesn't believe the forecast.",
    address: 'Dry Puddle Street',
  },
  'kaparo-za-san': {
    name: 'The Deposit on a Dream Hotel',
    description:
      'Simple and clean, within walking distance of the museum. The deposit is returned in good spirits.',
    address: 'Quiet Coin Street',
  },
  'banitsata-profesor': {
    name: 'Professor Banitsa Restaurant',
    description:
      "Twelve kinds of banitsa (cheese pastry) and modern Bulgarian cooking. There's no exam, but most guests take it again.",
    address: 'Crispy Crust Street',
  },
  'tramvay-nomer-nikoy': {
    name: 'Tram Number Nobody Café',
    description: 'Coffee on a real tram seat that goes nowhere. The next stop is cheesecake.',
    address: 'Twisted Rail Street',
  },
  'lavat-v-asansyora': {
    name: 'The Lion in the Elevator Hotel',
    description:
      'A comfortable city hotel a walk away from the great cathedral. The lion is brass and presses only the button for the fourth floor.',
    address: 'Brass Mane Street',
  },
  'ribata-kima': {
    name: 'The Nodding Fish House',
    description: 'Carp and trout by the reservoir. The fish nods at every suggestion for dinner except one.',
    address: 'Low Water Street',
  },
  'prilivat-nyama-klyuch': {
    name: 'The Tide Has No Key, guesthouse',
    description:
      'Rooms by the reservoir from which you can watch the water come and go. The key is under the flowerpot.',
    address: 'Wet Doorstep Street',
  },
  'mostat-se-chudi': {
    name: 'The Wondering Bridge Eatery',
    description:
      'Beans, klin (rice and cheese pie) and ayran in a meadow in the forest. The bridge wonders where all that cheese goes.',
    address: 'Stone Eyebrow Street',
  },
  'kamakat-e-mek': {
    name: 'The Stone Is Soft, guesthouse',
    description:
      'A house for people who look for ancient stones by day and soft beds by night. The stone in the pillow is made of down.',
    address: 'Soft Rock Street',
  },
  'liliyata-yade-riba': {
    name: 'The Lily Eats Fish, restaurant',
    description:
      'Fish, mussels and tables in the shade between the river and the sea. The lily floats in the salad and is made of radishes.',
    address: 'Green Boat Street',
  },
  'kamak-za-slantseto': {
    name: 'The Stone for the Sun Hotel',
    description:
      'Spacious rooms near the dunes. The sun comes in at exactly a certain hour, just as the Thracians set it.',
    address: 'Warm Dune Street',
  },
  'lipata-darzhi-rechi': {
    name: 'The Linden Gives Speeches, restaurant',
    description:
      'Roasts, salads and wine under the lindens. The speeches are long only in June, when the linden is in bloom.',
    address: 'Right Angle Street',
    tags: ['', 'lindens'],
  },
  'lipsva-edno-parche': {
    name: 'One Piece Is Missing, hotel',
    description:
      'A hotel with a jigsaw puzzle in the lobby in which one piece is always missing. Whoever finds it has breakfast twice.',
    address: 'Precise Stone Street',
  },
  'kilimat-ne-leti': {
    name: "The Carpet Doesn't Fly, tavern",
    description:
      'Lamb on the spit, banitsa (cheese pastry) and tables under bright rugs. The carpet stays on the wall, despite many requests.',
    address: 'Red Knot Street',
  },
  'hilyada-i-edin-vazel': {
    name: 'The Thousand and One Knots Guesthouse',
    description:
      'Rooms with handwoven carpets and a hostess who will show you the first knot. The other thousand are for homework.',
    address: 'Long Thread Street',
    tags: ['', 'carpets'],
  },
  'supata-puska-para': {
    name: 'The Soup Lets Off Steam, restaurant',
    description:
      'Soups, mushrooms and spit-roasted lamb for people who come out of the mineral water hungry. The steam is from the cauldron.',
    address: 'Warm Lake Street',
  },
  'mokra-kniga': {
    name: 'The Wet Book Hotel',
    description:
      'A mineral pool, a pine forest and a library of books that can take a splash. The ending is always a little blurred.',
    address: 'Spring and Deck Chair Street',
    tags: ['', '', 'mineral pool'],
  },
  'rozata-na-zakuska': {
    name: 'The Rose at Breakfast Pastry Shop',
    description:
      'Rose preserves, lokum (Turkish delight) and warm rolls. In May the whole street smells as if someone had spilled perfume.',
    address: 'Dewy Blossom Street',
    tags: ['', 'rose preserves', 'rolls'],
  },
  'kolesnitsata-na-smetka': {
    name: 'The Chariot on the Bill Eatery',
    description:
      "Gyuvech (clay-pot stew), grill and a cool garden under the plane trees. The chariot is parked out front and is in nobody's way.",
    address: 'Two Horses Street',
  },
  'trakietsat-po-chehli': {
    name: 'The Thracian in Slippers Hotel',
    description:
      'A quiet hotel by the park with the Thracian mound. The only gold is in the egg yolk at breakfast.',
    address: 'Soft Gold Street',
  },
  'trapezata-skartsa': {
    name: 'The Creaking Table Eatery',
    description:
      "Dishes with and without meat at a long wooden table. It creaks only when someone doesn't admit that he wants more.",
    address: 'Dry Wood Street',
    tags: ['', '', '', 'homemade bread'],
  },
  'vlakat-minava-nasan': {
    name: 'The Train Passes in Your Sleep, guesthouse',
    description:
      'A few rooms by the railway line through the gorge. Trains are rare and are counted instead of sheep.',
    address: 'Late Station Street',
  },
  'ovcharyat-rimuva': {
    name: 'The Rhyming Shepherd Tavern',
    description:
      'Katmi (thick pancakes), kapama (slow-baked stew) and songs by the hearth. Whoever finds a rhyme for "sheep" gets yogurt.',
    address: 'Wooden Eaves Street',
    tags: ['', '', 'hearth'],
  },
  'kepentsite-shepnat': {
    name: 'The Whispering Shutters Guesthouse',
    description:
      'A wooden house with a huge yard and cushioned benches by the window. In the evening the shutters tell each other who has passed by.',
    address: 'Whispering Wood Street',
  },
};
