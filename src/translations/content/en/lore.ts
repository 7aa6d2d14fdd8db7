import type { LoreTexts } from '../language';

export const texts: LoreTexts = {
  orpheus: {
    abilityBg: '"When the lyre begins to sing, even the stone listens"',
    loreBg:
      'When Orpheus touched his lyre, rivers slowed and wolves lay down beside the lambs. For love of Eurydice he went down alive into the underworld and moved even Hades. He turned around too soon and lost her forever. Today he is the voice of the Rhodopes and of every song sung from the heart.',
  },
  evridika: {
    abilityBg: '"Don\'t look back, I am right behind you…"',
    loreBg:
      'Eurydice was a forest nymph and the happiest bride in the Rhodopes. A snake bit her in the grass, and her laughter stopped. Orpheus had almost led her out of the dark, but he turned around and lost her forever. Since then we have known that love needs trust as well.',
  },
  dionysus: {
    abilityBg: '"There are grapes for everyone and no room for sorrow"',
    loreBg:
      'Dionysus wandered the world with an ivy wreath and a noisy band of satyrs. He taught people to plant vines, to sing and to forget their cares for a while. In the mountains of Thrace his priests read the future in the leaping flames. Today he comes alive at every merry grape harvest.',
  },
  'sevt-iii': {
    abilityBg: '"The king passes on, the city bears his name"',
    loreBg:
      'Seuthes III built Seuthopolis, a city with towers and a palace. Not even the heirs of Alexander the Great frightened him. He was buried with a golden wreath of oak leaves. His bronze head still has a stern look for everyone.',
  },
  'bonus-orpheus': {
    abilityBg: '"Seven strings open any door"',
    loreBg:
      'Hermes made the first lyre from the shell of a tortoise. With it Orpheus tamed beasts, storms and the guardian of the dead. After he died, the gods raised it among the stars. Look for it up there on a clear summer night.',
  },
  asparuh: {
    abilityBg: '"Here there will be Bulgaria"',
    loreBg:
      "Asparuh led his people across the Danube and dug in among the marshes of the Ongal. There he defeated the emperor himself, and in 681 Byzantium recognized his state. Tradition says he fell in battle for its borders. With him begins Bulgaria's long history.",
  },
  kubrat: {
    abilityBg: '"Hold together and no one will break you"',
    loreBg:
      "Kubrat united the Bulgars of the steppes by the Black Sea. As he said goodbye, he showed his sons how strong a bundle is and how weak a single stick. They scattered anyway. Today his lesson is Bulgaria's motto.",
  },
  tervel: {
    abilityBg: '"When a neighbor is in trouble, the horse is already saddled"',
    loreBg:
      'Tervel helped Emperor Justinian win back his throne and was given the title of caesar. Years later the Bulgarians struck the Arabs outside Constantinople. The besieged city was saved. Today he reminds us that great men help in time.',
  },
  'pliska-founding': {
    abilityBg: '"First a rampart, then a home, then a state"',
    loreBg:
      "On the plain near today's Shumen the Bulgarians fenced in their first capital with a long rampart. Behind it rose palaces, baths and workshops. It was burned, and they built it again. This was the cradle of the state.",
  },
  'bonus-asparuh': {
    abilityBg: '"Home is where the wagons stop"',
    loreBg:
      "A whole people took to the road with horses, herds and cradles. Some reached the Volga, while Asparuh's people stopped by the Danube. There they settled side by side with the Slavs. Today every Bulgarian carries that journey on.",
  },
  krum: {
    abilityBg: '"The law reaches even the highest threshold"',
    loreBg:
      'Krum took Serdica and crushed Emperor Nikephoros I in a mountain pass. Then he took on something harder and gave the state common laws. Under them the thief answered for his deeds and the poor man got help. Today his name stands for strict justice.',
  },
  'nikifor-rival': {
    abilityBg: '"Getting in was easy. How do you get out?"',
    loreBg:
      "Nikephoros I was better at filling a treasury than at leading an army. He plundered Pliska and would not hear Krum's words of peace. On the way back he walked into a trap worse than he had feared. His story, too, shows how dear greed can cost.",
  },
  omurtag: {
    abilityBg: '"However well a man may live, he dies and another is born"',
    loreBg:
      'Omurtag made a long peace and set about building palaces, fortresses and temples. He had his deeds carved on stone columns. One of them still stands in a church in Tarnovo. So he speaks to us to this day, straight from the stone.',
  },
  'krumovi-zakoni': {
    abilityBg: '"If you accuse, prove it"',
    loreBg:
      'Tradition remembers a few strict rules: the slanderer answers for it, and the thief does not stay hidden. The vineyards were torn up because of drunkenness. The poor were given enough to get back on their feet. That is why Bulgarians call these laws their first lesson in justice.',
  },
  'bonus-krum': {
    abilityBg: '"Even with wings they would not have flown out"',
    loreBg:
      "While the army of Nikephoros dragged itself along with its plunder, the Bulgarians closed the pass with a wooden wall. They attacked at dawn on 26 July. Few escaped from the emperor's camp. Since then Bulgarians have known that the mountain is a loyal ally.",
  },
  simeon: {
    abilityBg: '"Books make a capital taller than towers do"',
    loreBg:
      'Simeon studied in Constantinople and came back in love with books. He beat the very empire whose authors he read at night. Under him Preslav filled with churches, gold and translators. That is how the Bulgaria of his time is remembered: both strong and learned.',
  },
  'kiril-metodiy': {
    abilityBg: '"Hear, O Slavs, the word that feeds your souls"',
    loreBg:
      'Cyril invented the letters, and Methodius helped him turn them into books. They argued with the most learned men of Venice and Rome and defended the right of every people to read in its own language. Their pupils were driven out, but not the alphabet. Every year on 24 May Bulgaria thanks them with songs.',
  },
  'joan-ekzarh': {
    abilityBg: '"What I saw cannot be told. Go and see for yourself"',
    loreBg:
      'John the Exarch translated difficult books so that any Bulgarian could understand them. In his "Hexameron" he described how the world is arranged, from the stars to the fish. He also left us the liveliest picture of Preslav. From him we learn that knowledge loves plain words.',
  },
  'chernorizets-hrabar': {
    abilityBg: '"We read by lines and notches, and now we have letters"',
    loreBg:
      'No one knows what this monk was really called. He stood up to the people who claimed that only Greek was worthy of books. His answer was short, clever and funny. His name still stands for the courage to defend what is yours.',
  },
  pokrastvane: {
    abilityBg: '"A new faith, a common language, one people"',
    loreBg:
      'Boris took the new faith in a year of famine, war and hard talks. Not everyone agreed, and some boyars rose against him. In time Slavs and Bulgars began to pray together. Today Bulgarians see in that choice the birth of one people.',
  },
  'preslavska-kultura': {
    abilityBg: '"Some twenty tiles, one gaze"',
    loreBg:
      'A master from Patleyna painted Saint Theodore on small clay tiles and baked him in the kiln. For a thousand years they lay broken in the earth. Archaeologists put them together like a mosaic. Now the saint looks at us with the most famous eyes in Preslav.',
  },
  'bonus-simeon': {
    abilityBg: '"Write, build, sing!"',
    loreBg:
      'The capital was one busy building site, and in the monasteries quills scratched away. Within a few decades the Bulgarians had translated and written whole libraries. Craftsmen covered the churches in colored tiles and gold. To this day "golden age" is what we call any time that values knowledge.',
  },
  samuil: {
    abilityBg: '"While a fortress stands, Bulgaria stands"',
    loreBg:
      'The eastern lands had already fallen, but Samuil fought on from the west. For decades he held back the strongest army of his time. His heart gave out when he saw his blinded soldiers. His name has remained a sign of endurance and loyalty.',
  },
  'vasiliy-ii': {
    abilityBg: '"Patience takes more fortresses than the sword"',
    loreBg:
      'Basil II became emperor as a child and then ruled for almost half a century. He loved army camps, not feasts and jewels. He defeated Bulgaria but left its church and customs alone. His story reminds us how dearly people pay for one long war.',
  },
  'gavril-radomir': {
    abilityBg: '"Hold on to me, Father!"',
    loreBg:
      "At Belasitsa Gavril Radomir lifted his father onto his own horse and carried him out of the ring. He was tall, strong and fearless. He reigned only about a year before he died by his cousin's hand. This is how he is remembered: the son who did not leave his father behind.",
  },
  'nikola-kavhan': {
    abilityBg: '"The door was open, so I left"',
    loreBg:
      "Nikulitsa was a small man, but his fortress of Servia proved a hard nut to crack. The emperor captured him and showered him with honors. He escaped and stood at Samuil's side again. The little voivode proves that loyalty is not measured in centimeters.",
  },
  'bitkata-pri-belasitsa': {
    abilityBg: '"The wall held. The path gave it away"',
    loreBg:
      'The Bulgarians closed the gorge at Klyuch with ditches and ramparts. The enemy went around them by a steep path and struck from behind. Basil II ordered the prisoners to be blinded. Near Klyuch people still fall silent and remember what war costs.',
  },
  'bonus-samuil': {
    abilityBg: '"The kingdom fell, the language remained"',
    loreBg:
      'After long wars Basil II entered Ohrid, and the last boyars surrendered one by one. The Bulgarian state was gone from the map for more than a century and a half. But the people kept their language, their songs and their church. Today we know that an end can also be a waiting.',
  },
  'kliment-ohridski': {
    abilityBg: '"Teach one, and he will teach many"',
    loreBg:
      'Clement arrived in Bulgaria with no luggage but a head full of books. Prince Boris sent him to Kutmichevitsa, and there he taught about three and a half thousand pupils. He grafted fruit trees, too, with his own hands. Sofia University bears his name.',
  },
  'naum-ohridski': {
    abilityBg: '"He who can lead a bear can lead pupils"',
    loreBg:
      "Naum went through prison and exile for the Slavic books. He taught young people in Pliska, and then took over Clement's pupils by Lake Ohrid. Legend has it that he yoked a bear in place of the ox it had eaten. Who better to be the patron of patient teachers?",
  },
  'boris-pokrastitel': {
    abilityBg: '"Strong is he who knows when to lay down the sword"',
    loreBg:
      'Boris lost battles but won negotiations. He gained a Bulgarian church, gave shelter to the pupils of Methodius and left the throne to become a monk. He came back only once, when his work was in danger. Few rulers have thought so far ahead.',
  },
  glagolitsata: {
    abilityBg: '"Az, buki, vedi: I know my letters"',
    loreBg:
      "Cyril did not copy other people's letters. He invented brand-new ones, with little circles, crosses and triangles. Each stood for a sound of Slavic speech. Later the Cyrillic alphabet proved easier to write. For us Glagolitic is a secret code that anyone can learn.",
  },
  'ohridska-shkola': {
    abilityBg: '"Here even the lake is learning to read"',
    loreBg:
      'In Ohrid pupils copied, translated and sang in a language they understood. Clement taught them to speak simply, so that the villagers would listen too. From here priests and teachers set out all over the country. That is why it is called one of the first Slavic universities.',
  },
  'bonus-kliment': {
    abilityBg: '"The letters have found a home"',
    loreBg:
      'In Bulgaria the hunted pupils of Cyril and Methodius found not just shelter but whole schools. Preslav and Ohrid competed to see who would write more. From there the books traveled to Serbia and Russia. Today hundreds of millions of people write in Cyrillic.',
  },
  'asen-petar': {
    abilityBg: '"We asked for land. We took a kingdom"',
    loreBg:
      'Asen and Peter went to the emperor with a request and came back with an insult. They gathered the people in the new Church of St. Demetrius and declared an uprising. One was impetuous, the other patient, and that is exactly why they succeeded. See what two brothers can do when they trust each other.',
  },
  kaloyan: {
    abilityBg: '"Whoever calls me little will remember me"',
    loreBg:
      'Kaloyan had been a hostage in Constantinople and knew his enemies up close. He took Varna, received a crown from Rome and captured the emperor of the knights. His people gave him a tender name, his enemies a terrible one. To this day it stands for a quick mind and a bold blow.',
  },
  'ivan-asen-ii': {
    abilityBg: '"I captured the ruler and sent the soldiers home"',
    loreBg:
      'Ivan Asen II marched against a strong enemy with a small army and with the broken treaty on the tip of a spear. After the victory he set the common prisoners free. Towns opened their gates, and Bulgaria reached three seas. He is the proof that mercy wins, too.',
  },
  balduin: {
    abilityBg: '"Armor is heavy when the horse sinks in"',
    loreBg:
      "Baldwin became emperor after a crusade that was meant to reach Jerusalem. Only a year later his knights galloped into Kaloyan's trap. Legend locks him up in a tower at Tsarevets. The tower still bears his name, although it has been built anew.",
  },
  'sv-40-muchenitsi': {
    abilityBg: '"Columns remember more than chroniclers do"',
    loreBg:
      "Ivan Asen II built the church in honor of his victory at Klokotnitsa. He brought into it older columns as well, with inscriptions of the khans. In 1908 Bulgaria's independence was declared in this very place. Its walls are the shortest history of the country.",
  },
  'bonus-asen': {
    abilityBg: '"Wake up, Tarnovo!"',
    loreBg:
      'For more than a century and a half Bulgaria was only a memory. Then two brothers declared that Saint Demetrius had come to help the Bulgarians, and people believed them. The Balkan Mountains became a fortress. Anyone who has lost something dear finds courage in this uprising.',
  },
  'ivan-shishman': {
    abilityBg: '"While I stand on the wall, the kingdom stands"',
    loreBg:
      'Ivan Shishman inherited a beautiful capital and many dangerous neighbors. He fought, negotiated and gave up one fortress after another. The people did not accept his end and kept him alive in their songs. In one of them he still leads his army, "horse beside horse."',
  },
  'patriarch-evtimiy': {
    abilityBg: '"A shepherd does not leave his flock"',
    loreBg:
      'Evtimiy corrected books as carefully as a doctor heals. When the tsar was far away, he was left the only leader of besieged Tarnovo. His pupils carried their learning to foreign lands. When we speak of quiet strength, we think of him.',
  },
  'bayezid-i': {
    abilityBg: '"By the time you hear the thunder, I am here"',
    loreBg:
      'Bayezid I moved his armies so fast that he was called the Thunderbolt. He took Tarnovo and Vidin and threatened all of Europe. In the end he himself became a prisoner of Tamerlane. Even the fastest man one day meets a faster one.',
  },
  'padaneto-na-tarnovo': {
    abilityBg: '"The gates fell, the memory stayed"',
    loreBg:
      'For three months the defenders of Tarnovo looked at the tents below their hill. In July 1393 the city fell, and many of the boyars died. The scholars took to the road with manuscripts in their bags. In the evening the lights above Tsarevets tell of those days again.',
  },
  'bonus-ivan-shishman': {
    abilityBg: '"One by one the towers go dark"',
    loreBg:
      'After Tarnovo, Nikopol and Vidin fell, and the last free fortresses went silent. Bulgaria was gone from the map for almost five centuries. The monasteries, the songs and the names of the tsars remained. Today this sunset reminds us to guard the light while we have it.',
  },
  'bonus-kaloyan': {
    abilityBg: '"Run until they chase you, then turn around"',
    loreBg:
      "Kaloyan's light cavalry pretended to flee and lured the knights in among pits and marshes. The most famous warriors of Europe lost in a single day. Among the prisoners was the emperor himself. This battle still proves that wits weigh more than armor.",
  },
  'bonus-ivan-asen': {
    abilityBg: '"Your word is the sharpest spear"',
    loreBg:
      'Theodore Komnenos swore to keep the peace and then marched on Bulgaria with a large army. Ivan Asen II met him near Klokotnitsa with the treaty tied to a spear. Victory came in a single day. Whoever is about to break his word should remember Klokotnitsa.',
  },
  paisiy: {
    abilityBg: '"O you unwise fool! Why are you ashamed to be called a Bulgarian?"',
    loreBg:
      'Paisius heard other monks make fun of the Bulgarians and got so angry that he wrote a book. He gathered it from dusty libraries and then carried it from village to village. All he asked was that people copy it. Today, on 1 November, Bulgaria honors all the awakeners like him.',
  },
  sofroniy: {
    abilityBg: '"I copied it so that it would not be lost"',
    loreBg:
      "Stoyko of Kotel saw Paisius's book and sat down at once to copy it. Later he became a bishop, fled from bandits and published the first printed book in modern Bulgarian. He described his troubles with a smile. He was the first to pass on the torch, and Bulgarians are carrying it still.",
  },
  'istoriya-slavyanobulgarska': {
    abilityBg: '"Read it and pass it on"',
    loreBg:
      'The little book tells of tsars and saints in a language even a shepherd understood. People copied it at night, hid it inside their shirts and read it aloud. That is how the past reached even those who had never set foot in a school. From this spark the Revival began.',
  },
  'neofit-rilski': {
    abilityBg: '"Spin the globe and you will find your home"',
    loreBg:
      'Neofit wrote a Bulgarian grammar and led the first school in Gabrovo where pupils taught one another. He made them a globe of wood and cardboard. Then he went back to Rila Monastery and collected words for a dictionary. Every good teacher is a little bit related to him.',
  },
  'parvo-kiliyno-uchilishte': {
    abilityBg: '"First the letter, then the word, then the world"',
    loreBg:
      "In a little room beside the church a monk taught a few children to read psalms. There were no desks, no pictures and no breaks. Whoever had learned everything became a scribe, a priest or a teacher of others. Those cells are the great-grandmothers of today's classrooms.",
  },
  'bonus-paisiy': {
    abilityBg: '"I woke up a Bulgarian"',
    loreBg:
      'One monk wrote a book, another copied it, a third opened a school. A few decades later children from all over the country were already learning in a new way in Gabrovo. Towns and villages competed to open schools and reading clubs. Big changes still begin with reading.',
  },
  rakovski: {
    abilityBg: '"Our freedom depends on us"',
    loreBg:
      'Rakovski wrote verses, published newspapers, drew up plans and gathered troops, sometimes all in one day. He escaped a death sentence and never gave up. With him Levski learned the art of war. The road to freedom begins with his plans.',
  },
  'hadji-dimitar': {
    abilityBg: '"He lives, he lives still! There on the Balkan"',
    loreBg:
      'Hadzhi Dimitar crossed the Danube with a band of a hundred and twenty brave men. He led them through hard battles and reached Buzludzha with the last of them. Botev left him alive forever in his best-known ballad. Today the peak bears his name, and in the evening the stars rise above it.',
  },
  'stefan-karadja': {
    abilityBg: '"You can\'t count a deer until you catch it"',
    loreBg:
      'Stefan was as light as a deer and while still a youth threw a famous wrestler. Together with Hadzhi Dimitar he led a band across the Danube. Wounded and captured, he did not betray his comrades. He is remembered as the nimble voivode whose heart proved stronger than his muscles.',
  },
  'filip-totyu': {
    abilityBg: '"Look for me up there, I have already flown"',
    loreBg:
      'Filip Totyu slipped out of prisons and sieges so often that people gave him wings. In 1867 he led a band across the Danube. Unlike many voivodes he lived to see freedom and to tell about it. Sometimes legends, too, live to see their grandchildren.',
  },
  'legiya-rakovski': {
    abilityBg: '"Today we are a company, tomorrow a nation"',
    loreBg:
      'In Belgrade Rakovski gathered young men from every part of Bulgaria and began to teach them the art of war. Soon they had to fight in earnest. The Legion did not last long, but out of it came Levski. Today it is seen as the first school of Bulgarian freedom.',
  },
  'bonus-rakovski': {
    abilityBg: '"A hundred march, thousands hear them"',
    loreBg:
      'Small bands crossed the Danube at night and took the ridges toward the Balkan Mountains. They could not defeat a whole empire, but they showed that it could be defeated. People fed them in secret and sang about them. Those were the first steps toward the great uprising.',
  },
  levski: {
    abilityBg: '"If I win, I win for a whole people — if I lose, I lose only myself"',
    loreBg:
      'Levski traveled the country in disguise, with a song on his lips, and built a network of secret committees. He believed that freedom would come from within and not as a gift. He dreamed of a republic where all are equal. Today, when Bulgarians look for a measure of honesty, they say his name.',
  },
  karavelov: {
    abilityBg: '"You are lovely, my forest, you smell of youth"',
    loreBg:
      'Karavelov knew how to make readers laugh and then make them think. He led the revolutionary committee in Bucharest, and his newspapers traveled hidden in bales and crates. He missed Koprivshtitsa and described it with love. His song about the forest is still sung around every fire.',
  },
  'pop-krastyu': {
    abilityBg: '"Before you judge, ask"',
    loreBg:
      'The priest from Lovech worked for the secret committee and kept its papers. After Levski was caught, rumor named him the traitor. He denied it to the end of his life, and historians are still arguing. His story makes us look for proof before we accuse.',
  },
  'hristo-ivanov-golemiya': {
    abilityBg: '"A secret is kept by deeds, not by words"',
    loreBg:
      "The bookbinder from Kakrina carried in his bag letters that the authorities were not supposed to see. Levski trusted him with the organization's secret police. He survived, fought for the Unification as well and wrote down his memories. Everyone would wish for a friend like that.",
  },
  'dimitar-obshti': {
    abilityBg: '"Courage hurries, reason comes late"',
    loreBg:
      'Dimitar Obshti fought under Garibaldi and on Crete and did not know what fear was. Impatient for weapons, he stopped the Turkish mail in the Arabakonak Pass. The robbery exposed whole committees and brought disaster. People still argue about when his courage turned into recklessness.',
  },
  'bonus-levski': {
    abilityBg: '"The people are the safest hiding place"',
    loreBg:
      'Letters traveled in the linings of clothes, and each courier knew only one door. In hundreds of towns and villages teachers, craftsmen and priests collected money and weapons. Levski put it all in order with a charter and a seal. That is how much ordinary people can do when they trust one another.',
  },
  botev: {
    abilityBg: '"He who falls in battle for freedom does not die"',
    loreBg:
      "Botev wrote about twenty poems, and every one of them still burns. He exchanged the pen for a voivode's saber, boarded the steamship Radetzky and stepped off on his native shore. He died at twenty-eight. Every year on 2 June, all Bulgaria stops for one minute.",
  },
  'nikola-voynovksi': {
    abilityBg: '"Keep in line and watch the flag"',
    loreBg:
      'Nikola, from near Gabrovo, had trained as an officer in Odessa. So Botev entrusted him with order and battle in the band. After the voivode was killed, he led the survivors through the Balkan Mountains for as long as he had strength. He is remembered as the calm commander who protected the others to the last.',
  },
  'georgi-apostolov': {
    abilityBg: '"The sum is simple: one life for many"',
    loreBg:
      'Georgi from Stara Zagora was a bookkeeper and spoke several languages. He left his quiet job and became an apostle in the Vratsa region. It was he who persuaded Botev to lead the band. What would you choose at twenty-three?',
  },
  radetski: {
    abilityBg: '"Captain, set course for the Bulgarian shore!"',
    loreBg:
      'The Austrian steamship carried passengers, goods and a few supposed gardeners. On 17 May the gardeners took rifles out of their crates and made the captain stop near Kozloduy. He was so impressed that he waved them goodbye. An exact copy of the ship awaits visitors on the same shore.',
  },
  'bonus-botev': {
    abilityBg: '"The ground under our feet is Bulgarian"',
    loreBg:
      'Two hundred men knelt on the shore and kissed the ground. Then they set out for the Balkan Mountains through wheat, heat and constant fire. The help they expected did not come. Today thousands walk the same road from Kozloduy to Okolchitsa, so as not to leave them alone.',
  },
  'bonus-rayna': {
    abilityBg: '"Volunteers, the flag is watching you!"',
    loreBg:
      'Nuns in the Russian city of Samara embroidered the flag for Bulgarians who did not have a state yet. The volunteers defended it at Stara Zagora and at Shipka, although its bearers fell one after another. The enemy never captured it. Bulgaria has no dearer relic of war.',
  },
  benkovski: {
    abilityBg: '"In the tyrant\'s heart I have opened a wound so fierce that it will never heal"',
    loreBg:
      "The tailor Gavril Hlatev took another man's name and with it roused a whole district. His horsemen arrived so suddenly that people called them the Flying Band. After the defeat he withdrew into the Balkan Mountains and was killed near Teteven. Carved in stone, he still gallops above Koprivshtitsa.",
  },
  kableshkov: {
    abilityBg: '"Follow our example!"',
    loreBg:
      'Kableshkov knew the telegraph, and he knew how much a short message can weigh. On 20 April he sent a letter sealed with blood, and the uprising broke out earlier than agreed. He was only twenty-five. You will hardly find a shorter story about great courage.',
  },
  rayna: {
    abilityBg: '"Freedom or Death"',
    loreBg:
      'Rayna the teacher sewed the flag in secret, with a lion and embroidered letters. Then she jumped on a horse and carried it through Panagyurishte. She went through prison, and years later she helped newborn babies take their first breath. Today any brave girl can see herself in her.',
  },
  volov: {
    abilityBg: '"You lead. I will walk beside you"',
    loreBg:
      'Panayot Volov was elected chief apostle but saw that Benkovski set more hearts on fire. He gave up his place to him without taking offense. He died in the swollen Yantra as he looked for a way to the Danube. People who think of the cause first are rare.',
  },
  'batak-tragedy': {
    abilityBg: '"I\'m from Batak, uncle. Do you know Batak?"',
    loreBg:
      'The people of Batak hid in the stone church of Sveta Nedelya and waited for help. It did not come, and most of them died. Journalists told the truth, and Europe was shaken. Today people enter quietly here and keep the memory of the innocent.',
  },
  'bonus-april': {
    abilityBg: '"The madmen, the madmen, long may they live!"',
    loreBg:
      'Craftsmen hollowed out cherry trees for cannons, while women cast bullets and baked rusks. The uprising lasted a few weeks and ended in flames. But its voice reached the whole world. That is why people say that it lost the battles but won the freedom.',
  },
  'zahari-stoyanov-hero': {
    abilityBg: '"What we don\'t write down, the wind will blow away"',
    loreBg:
      'The shepherd boy from Medven learned to read almost by himself, rode beside Benkovski and survived to tell the tale. He even became speaker of the National Assembly.',
  },
  'zapiski-po-vastaniyata': {
    abilityBg: '"I was there. This is how it was"',
    loreBg:
      'In this book the heroes are afraid, make jokes, get hungry and still go on, so we believe them from the first page.',
  },
  'hvarkovatata-cheta': {
    abilityBg: '"Here today, elsewhere tonight"',
    loreBg:
      "Benkovski's horsemen flew from village to village with a song, a flag and sabers. Wherever they passed, the uprising caught fire.",
  },
  'saedinenieto-1885': {
    abilityBg: '"I, too, am a Bulgarian"',
    loreBg:
      'On the night before 6 September conspirators took Plovdiv almost without a shot. The governor did not resist, and in the morning the two Bulgarias woke up together.',
  },
  'duhat-na-letopiseca': {
    abilityBg: '"Tell it before it is forgotten"',
    loreBg:
      'This spirit sits down beside anyone who asks his grandmother what things were like in the old days and then writes it down. All it needs is a pencil, a notebook and a good ear.',
  },
  vazov: {
    loreBg:
      'Vazov\'s father wanted to make a merchant of him and got a poet. Ivan described everything he saw and came to love: the heroes, the mountains, the wealthy men and the children of Sopot. His novel "Under the Yoke" traveled around the world. There is hardly a pupil in Bulgaria who does not know at least one line of his.',
  },
  smirnenski: {
    abilityBg: '"Dedicated to all who will say: this has nothing to do with me!"',
    loreBg:
      'Hristo Smirnenski began with jokes and then noticed the children shivering in the streets. He wrote about flower girls, shoeshine boys and workers so that you could see them. He lived only twenty-four years. Today his verses make us look at the person next to us.',
  },
  debelyanov: {
    abilityBg: '"To return to your father\'s house when the evening is humbly fading"',
    loreBg:
      'Dimcho Debelyanov lost his home early and looked for it in his verses all his life. He joked with his friends and left the sadness for the blank page. He died at the front before he could publish a book. When you miss home, his poems are there already.',
  },
  'pencho-slaveykov': {
    abilityBg: '"No breath of air above the meadows, no leaf that trembles on a tree"',
    loreBg:
      'As a young man Pencho caught a terrible chill on the ice, and all his life he walked with difficulty, leaning on a stick. But his mind leaped across borders. He invented a whole island of poets and wrote the verses of every one of them. Imagination, as you can see, needs no walking stick.',
  },
  yavorov: {
    abilityBg: '"Two beautiful eyes. The soul of a child"',
    loreBg:
      "Peyo the telegraph clerk sent other people's messages by day and wrote his own at night. Now he sat over the blank page, now he grabbed a rifle and set out with Gotse Delchev for the freedom of Macedonia. Love and fame did not make him happy. His verses still burn to the touch.",
  },
  'bonus-vazov': {
    abilityBg: '"One word can light up a whole room"',
    loreBg:
      'After the Liberation Bulgaria hurried to build roads, and the poets built the language. Each had his own voice: one thundered, another whispered, a third laughed. They argued in magazines and cafés until late. Their words are in the pocket of everyone who loves to read.',
  },
  'aleko-konstantinov': {
    abilityBg: '"Get to know your homeland and you will love it!"',
    loreBg:
      'Aleko was often out of money but never out of a good joke. He traveled to Paris and Chicago and then invited the people of Sofia to discover Vitosha. From his pen came Bai Ganyo. Everyone with a pack on their back belongs to his merry company.',
  },
  'bai-ganyo-konstantinov': {
    abilityBg: '"Bulgar! Bulga-a-ar!"',
    loreBg:
      'Bai Ganyo sets out across Europe with saddlebags, little vials of rose oil and unshakable confidence. He saves on everything and is amazed by very little. We laugh at him until we suddenly recognize someone in him. Such a mirror is good for all of us, even today.',
  },
  'cherni-vrah-izkachwane': {
    abilityBg: '"Incredible indeed, but a fact: 300 people on Cherni Vrah!"',
    loreBg:
      'Aleko published an invitation in a newspaper and waited to see who would come. On 27 August about three hundred people gathered at the top with hats, walking sticks and baskets of food. Up there they decided to found a hiking club. Bulgarian tourism counts its years from that walk.',
  },
  'do-chicago-i-nazad': {
    abilityBg: '"The world is big. Take a notebook!"',
    loreBg:
      "Aleko crossed the ocean to see the World's Fair in Chicago. He described skyscrapers, trains and the roar of Niagara and did not hide when his head was spinning. In the middle of the crowd he even found a Bulgarian shop. His book is an invitation to travel with open eyes.",
  },
  'bonus-konstantinov': {
    abilityBg: '"A smile weighs nothing in a backpack"',
    loreBg:
      'The spirit of the Lucky One appears when someone takes out a sandwich at the summit and divides it into four. He loves long walks, short speeches and honest laughter. The only thing he hates is self-importance. You will meet him on every path where strangers say hello.',
  },
  stambolov: {
    abilityBg: '"We want no riches, we want no money, we want freedom and the rights of man"',
    loreBg:
      'The son of a Tarnovo innkeeper began as a rebel and rose to be prime minister. He governed with a firm hand, built railways and defended the independence of the young state. He made both friends and enemies. People still argue about him, and that is the mark of the great.',
  },
  'knyaz-ferdinand': {
    abilityBg: '"Always peace-loving, my people today longs for its cultural and economic progress"',
    loreBg:
      'Ferdinand knew birds by their feathers and diplomats by their smiles. In 1908 he declared independence and became tsar. Later he took risks that cost Bulgaria dearly. Today he is remembered for the beautiful gardens and the hard lessons.',
  },
  saedinenie: {
    abilityBg: '"Unity makes strength"',
    loreBg:
      'The Treaty of Berlin divided the Bulgarians in two but did not ask them. On 6 September in Plovdiv they put that right in a single night. In Sofia and Plovdiv people embraced in the streets. The motto already stood on the coat of arms. Now it had come true.',
  },
  'kapitan-petko-voyvoda': {
    abilityBg: '"He who protects the weak is master of the mountain"',
    loreBg:
      'Petko was sixteen when he took to the forest, and there he stayed as protector of the Rhodope villages. He fought on Crete and earned the rank of captain. He punished bullies without asking what their faith was. In the Rhodopes people still sing of the just voivode.',
  },
  'saedinenie-event': {
    abilityBg: '"We have no generals. We\'ll manage!"',
    loreBg:
      'Serbia attacked from the west while the Bulgarian army was guarding the other border. The young captains led their men across the whole country by train and on foot. At Slivnitsa they stopped the enemy in three days. Determination, it turns out, does not depend on rank.',
  },
  'bonus-stambolov': {
    abilityBg: '"Today we lay the rails, tomorrow we arrive"',
    loreBg:
      'A young state needed everything at once: schools, banks, ports and trains. Men with mustaches and ink on their fingers argued until midnight and built in the morning. They made mistakes, mended them and went on. Today we travel along the lines they drew.',
  },
  'era-first-kingdom': {
    abilityBg: '"From the horse to the book"',
    loreBg:
      'In three and a half centuries the Bulgarians moved from the tent to the palace and from the stone inscription to the handwritten book. Khans, princes and tsars changed capitals but not direction. You have gathered their stories. Today this spirit guards the beginning, which no one can take away.',
  },
  'era-second-kingdom': {
    abilityBg: '"Stand up and try again"',
    loreBg:
      'The Second Kingdom began with an uprising and reached three seas. In Tarnovo they minted coins, painted churches and copied books that now stand in the great museums. Then came the end, but not oblivion. This spirit whispers that a second beginning can be even stronger.',
  },
  'era-revival': {
    abilityBg: '"Read, sing, stand up"',
    loreBg:
      'First came the books, then the schools and the bells, and last of all the sabers. Teachers, monks and voivodes sometimes turned out to be one and the same man. In a single century a whole people remembered its name. This spirit awakens every time you learn something and share it.',
  },
  'era-liberation': {
    abilityBg: '"Freedom has many names"',
    loreBg:
      "Rebels with cherry-wood cannons, volunteers under the Samara Flag and Russian, Finnish and Romanian soldiers marched toward one goal. Many did not live to see it. For centuries Clement's letters had helped the Bulgarians remember who they were. Today this spirit teaches us to say thank you.",
  },
  'era-modern': {
    abilityBg: '"Get up early, there\'s a whole country to build"',
    loreBg:
      'The new Bulgaria was in a hurry: in a few decades it built stations, a university and a theater. The poets gave it words, the politicians laws and scandals. Sometimes it stumbled, but it always got up. Today this spirit lives in everyone who starts something from nothing.',
  },
  'pazitel-na-bulgaria': {
    abilityBg: '"I remember. I tell. I guard"',
    loreBg:
      'You have toured fortresses, gone down into caves and answered questions that make even grown-ups sweat. You have gathered khans, poets, voivodes and teachers in the palm of one hand. They were all waiting for someone to tell their stories again. Today the guardian of Bulgaria has your face.',
  },
};
