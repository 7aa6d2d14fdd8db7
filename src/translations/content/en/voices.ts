/*
 * Holds the English biographical texts for a set of mostly Bulgarian historical figures, plus the
 * mythical Orpheus, as one constant object keyed by a lowercase id. A reader picks an entry by id
 * and gets a short bio, a list of facts and, where the entry has one, a quote. Nothing is computed
 * here: there are no functions and no mutable state, so the object is built once when the module
 * is first loaded and is then shared by its importers. The type import is erased at compile time,
 * so it adds no runtime dependency on the language module.
 */
import type { VoiceTexts } from '../language';

/**
 * The ids are plain strings to the compiler, so a misspelled or unknown id still type-checks and
 * yields undefined at runtime, unless unchecked index access is reported; renaming a key therefore
 * needs a search for its uses. Ids with a hyphen, such as 'asen-petar', must stay quoted and be
 * read with brackets. Code that shows a quote has to cope with its absence: texts['vazov'].quote
 * is undefined, while texts['krum'].quote is a string. Readonly stops entries being added or
 * replaced through this constant at compile time only; it does not freeze the object or, by
 * itself, protect the nested facts arrays.
 */
export const texts: Readonly<Record<string, VoiceTexts>> = {
  orpheus: {
    bio: 'Orpheus is the legendary singer of ancient Thrace, who is said to have tamed wild beasts with his lyre and gone down alive to the underworld.',
    facts: [
      'With his song he stopped the rivers and calmed the wild animals.',
      'He sailed with the Argonauts for the Golden Fleece and drowned out the voices of the Sirens.',
      'He went down to the realm of Hades to bring back his beloved Eurydice, but turned around too soon.',
      'His lyre shines in the sky as a constellation, and its brightest star is Vega.',
    ],
    quote: 'Sing softly and the mountain will answer you.',
  },
  asparuh: {
    bio: 'Khan Asparuh is the ruler who established the Bulgarian state by the Danube in 681.',
    facts: [
      'He was a son of Khan Kubrat, ruler of Old Great Bulgaria.',
      'In 680 he defeated the army of Emperor Constantine IV at the Ongal.',
      'In 681 Byzantium made peace with him and recognized Bulgaria.',
      'He formed an alliance with the Slavic tribes, who guarded the passes of the Balkan Mountains.',
    ],
    quote: 'Whoever guards the passes guards his own hearth.',
  },
  krum: {
    bio: 'Khan Krum ruled Bulgaria in the early 9th century, doubled its lands and, tradition says, gave it the first laws that were the same for everyone.',
    facts: [
      "In 809 he took Serdica, today's Sofia.",
      'On 26 July 811 he defeated Emperor Nikephoros I in the Varbitsa Pass.',
      'Tradition credits him with laws against theft, lies and drunkenness.',
      'Under him Bulgaria bordered on the empire of Charlemagne.',
    ],
    quote: 'The law is the same for the boyar and for the shepherd.',
  },
  simeon: {
    bio: 'Tsar Simeon the Great ruled Bulgaria from 893 to 927, the time known as the Golden Age of Bulgarian letters.',
    facts: [
      'He studied in Constantinople and read Greek books in the original.',
      'He moved the capital to Preslav and built the Golden Church there.',
      'On 20 August 917 he defeated the Byzantine army at the river Achelous.',
      'He gathered writers such as John the Exarch and Chernorizets Hrabar around him.',
    ],
    quote: 'The bee gathers honey from many flowers, and the wise gather wisdom from many books.',
  },
  samuil: {
    bio: 'For nearly four decades Tsar Samuil defended the First Bulgarian Kingdom against Emperor Basil II.',
    facts: [
      'He was the youngest of the four sons of Count Nikola.',
      'In 986 he defeated Basil II in the pass called the Gate of Trajan.',
      'After the battle at Klyuch in 1014 the emperor blinded his captured soldiers.',
      'In 993 he left an inscription in stone in memory of his parents and his brother.',
    ],
    quote: 'I, Samuil, servant of God, place this in memory of my father, my mother and my brother.',
  },
  'asen-petar': {
    bio: 'In Tarnovo in 1185, the brothers Asen and Peter started the uprising that restored the Bulgarian state.',
    facts: [
      'They proclaimed the uprising at the consecration of the Church of St. Demetrius in Tarnovo.',
      'In 1190 they crushed the army of Emperor Isaac II Angelos in a pass of the Balkan Mountains.',
      'They made Tarnovo the capital of the Second Bulgarian Empire.',
      'Their struggle was carried on by their youngest brother, Kaloyan.',
    ],
    quote: 'Saint Demetrius came to us so that we would not be alone.',
  },
  kaloyan: {
    bio: 'Tsar Kaloyan ruled from 1197 to 1207, won back Varna and captured the Latin emperor Baldwin.',
    facts: [
      'The youngest brother of Asen and Peter, he was held hostage in Constantinople as a boy and escaped.',
      'In 1204 an envoy of the pope crowned him in Tarnovo.',
      'On 14 April 1205 he defeated the knights of the Fourth Crusade near Adrianople.',
      'He called himself the Roman-Slayer, in answer to Basil the Bulgar-Slayer.',
    ],
    quote: 'I took back the land of my forefathers, while you took a city that was never yours.',
  },
  'ivan-asen': {
    bio: 'Tsar Ivan Asen II ruled from 1218 to 1241 and made Bulgaria the strongest state in the Balkans.',
    facts: [
      'On 9 March 1230 he defeated Theodore Komnenos at Klokotnitsa.',
      'After the battle he let the captured soldiers go home.',
      'In 1235 he restored the Bulgarian Patriarchate.',
      'He struck the first Bulgarian gold coins.',
    ],
    quote: 'I, Ivan Asen, raised this most honorable church from its foundations.',
  },
  'ivan-shishman': {
    bio: 'Tsar Ivan Shishman ruled in Tarnovo from 1371 to 1395 and was the last ruler of the Tarnovo state.',
    facts: [
      'He was the son of Tsar Ivan Alexander and Tsaritsa Sarah-Theodora.',
      'In 1393, while he was in Nikopol, Tarnovo fell after a siege of three months.',
      'He granted Rila Monastery a charter that is still kept there.',
      'In folk songs his army sets out at daybreak for the plain of Sofia.',
    ],
    quote: 'The fortress fell, but its name remained in the songs.',
  },
  paisiy: {
    bio: 'Paisius of Hilendar is the monk who finished his "Slavic-Bulgarian History" in 1762 and awoke the pride of a conquered people.',
    facts: [
      'He was born in 1722 in the diocese of Samokov.',
      'He gathered material for two years and traveled as far as Sremski Karlovci.',
      'He finished his book in Zograf Monastery on Mount Athos.',
      'The first known copy was made by Sophronius of Vratsa in Kotel in 1765.',
    ],
    quote: 'O you unwise fool! Why are you ashamed to call yourself a Bulgarian?',
  },
  rakovski: {
    bio: 'Georgi Rakovski, born in Kotel, was a revolutionary, writer and journalist who was the first to give the struggle a plan, laws and a uniform.',
    facts: [
      'In 1862 he formed the First Bulgarian Legion in Belgrade.',
      'He published the newspapers "Bulgarian Journal" and "Danube Swan."',
      'He wrote the poem "Forest Traveler," one of the first about the haiduks.',
      'He drew up rules for the armed bands, so that the struggle would become common and orderly.',
    ],
    quote: 'Freedom needs a plan, a flag and sturdy shoes.',
  },
  levski: {
    bio: 'Vasil Levski, born in Karlovo in 1837, created the secret committees through which Bulgarians prepared their own freedom.',
    facts: [
      'He built the Internal Revolutionary Organization, with committees in dozens of towns and villages.',
      'He dreamed of a "pure and sacred republic" in which all peoples would be equal before the law.',
      "He wrote down in a notebook every coin he spent of the people's money.",
      'He was hanged near Sofia on 18 February 1873 without betraying his comrades.',
    ],
    quote: 'If I win, I win for a whole people; if I lose, I lose only myself.',
  },
  botev: {
    bio: 'Hristo Botev, born in Kalofer in 1848, was the poet and leader who crossed the Danube with some two hundred men in May 1876.',
    facts: [
      'He wrote only about twenty poems, but every one of them is remembered.',
      'He published the newspapers "Word of the Bulgarian Emigrants," "Alarm Clock" and "Banner."',
      'On 29 May 1876 he seized the Austrian steamship Radetzky and landed at Kozloduy.',
      'He fell in the last battle of his band, in the mountains above Vratsa.',
    ],
    quote: 'He who falls in battle for freedom does not die.',
  },
  vazov: {
    bio: 'Ivan Vazov, born in Sopot in 1850, is the author of "Under the Yoke" and the patriarch of Bulgarian literature.',
    facts: [
      'His novel "Under the Yoke" has been translated into dozens of languages.',
      'In "Epic of the Forgotten" he brought Levski, Paisius and the volunteers of Shipka back to life.',
      'He walked all over the country and described Rila, the Rhodopes and the Balkan Mountains.',
      'From 1897 to 1899 he was Minister of Education.',
    ],
  },
  stambolov: {
    bio: 'Stefan Stambolov, born in Tarnovo in 1854, was a revolutionary, poet and prime minister who ruled the young state with a firm hand.',
    facts: [
      'At thirty he was already speaker of the National Assembly.',
      'In 1886 he led the resistance to the coup and brought back Prince Alexander of Battenberg.',
      'He was prime minister from 1887 to 1894.',
      'In his time, in 1892, the first Bulgarian exhibition opened in Plovdiv.',
    ],
    quote: 'We want no riches, we want no money, we want freedom and the rights of man!',
  },
  kableshkov: {
    bio: 'Todor Kableshkov, born in Koprivshtitsa in 1851, proclaimed the April Uprising and wrote the Bloody Letter.',
    facts: [
      'On 20 April 1876, by the old calendar, he led out the rebels in Koprivshtitsa.',
      'Under his letter to Panagyurishte he drew a cross in blood.',
      'He studied in Constantinople and spoke French and Turkish.',
      'He worked as stationmaster in Belovo and used his post for the committee.',
    ],
    quote: 'If you, brothers, have been true patriots and apostles of freedom, follow our example!',
  },
  rayna: {
    bio: 'Rayna Popgeorgieva, called Knyaginya, the Princess, was the teacher from Panagyurishte who sewed and flew the flag of the April Uprising.',
    facts: [
      'She sewed the flag at the age of twenty, in less than a month.',
      'On the green cloth she embroidered a golden lion and the words "Freedom or Death."',
      'After the uprising she endured prison and torture, but did not renounce the cause.',
      'She studied in Moscow and later worked as a midwife in Sofia.',
    ],
    quote: 'The flag was heavy, but I held it high.',
  },
  kliment: {
    bio: 'Saint Clement of Ohrid, a disciple of Cyril and Methodius, founded a famous school in the southwestern Bulgarian lands in the late 9th century.',
    facts: [
      'In seven years he taught some three thousand five hundred students.',
      'In 893 he became the first bishop in Bulgaria to serve in the Slavic language.',
      'He wrote sermons and eulogies that simple people could understand.',
      'He founded a monastery in Ohrid, where he is buried.',
    ],
    quote: 'Learn the letters, child, and you will never be alone.',
  },
  neofit: {
    bio: 'Neofit Rilski, monk and teacher, led the first modern Bulgarian school in Gabrovo and wrote the first Bulgarian grammar.',
    facts: [
      'In January 1835 he became the first teacher of the new school in Gabrovo.',
      'In the same year he published his "Bulgarian Grammar."',
      'He translated the New Testament into spoken Bulgarian.',
      'He made the first school globe with Bulgarian names on it.',
    ],
    quote: 'Sit down next to me. Today we will learn to read.',
  },
  konstantinov: {
    bio: 'Aleko Konstantinov, born in Svishtov in 1863, is the author of "Bai Ganyo" and the man with whom organized hiking in Bulgaria began.',
    facts: [
      'On 27 August 1895 he led some three hundred people up Cherni Vrah.',
      'He traveled to the World\'s Fair in Chicago and described the journey in "To Chicago and Back."',
      'With "Bai Ganyo" he made Bulgarians laugh at themselves.',
      'He signed as "the Lucky One," although he rarely had any money.',
    ],
    quote: 'Different people, different ideals!',
  },
  jovkov: {
    bio: 'Yordan Yovkov, born in Zheravna in 1880, wrote quiet stories about the people of Dobrudzha and the Balkan Mountains.',
    facts: [
      'He taught in villages of Dobrudzha, and many of his characters come from there.',
      'He wrote "Legends of Stara Planina," "Evenings at the Antimovo Inn" and "If They Could Speak."',
      'He wrote for the theater too: "Albena," "Boryana" and "The Millionaire."',
      'He went through several wars and wrote about soldiers without hatred.',
    ],
    quote: 'God, how much sorrow there is in this world, God!',
  },
  benkovski: {
    bio: 'Georgi Benkovski, born Gavril Hlatev in Koprivshtitsa, led the Flying Band in the April Uprising.',
    facts: [
      'He took his name from the passport of the Polish emigrant Anton Benkowski.',
      'He was chosen as chief leader of the uprising in the region of Panagyurishte.',
      'He gathered a mounted band of about two hundred and rode around the rebel villages.',
      'He fell in the Teteven mountains in May 1876, betrayed by a guide.',
    ],
    quote: "My goal has been achieved! I have opened a fierce wound in the tyrant's heart.",
  },
  volov: {
    bio: 'Panayot Volov, born in Shumen in 1850, was the chief apostle of the Fourth Revolutionary District in the April Uprising.',
    facts: [
      'He studied in Nikolaev and returned to Shumen as a teacher and head of the committee.',
      'He handed the leadership to Benkovski so that there would be no discord.',
      'He took part in preparing the assembly at Oborishte.',
      'He died at the age of twenty-six in the waters of the Yantra near Byala.',
    ],
    quote: 'What matters is the cause, not who stands at its head.',
  },
  'zahari-stoyanov': {
    bio: 'Zahari Stoyanov, born in Medven in 1850, was a shepherd, a rebel and the writer who told the story of the April Uprising.',
    facts: [
      'He herded sheep, then sewed clothes in Ruse, where he joined the revolutionary committee.',
      'In 1876 he was at the assembly at Oborishte and rode with the Flying Band.',
      'He wrote "Notes on the Bulgarian Uprisings" and the first book on the life of Levski.',
      'In 1885 he headed the secret committee that prepared the Unification.',
    ],
    quote: 'Write it down while you remember. What is forgotten dies a second time.',
  },
};
