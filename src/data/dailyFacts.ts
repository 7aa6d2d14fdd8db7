type Telling = { text: string; cta: string };

/** A fact for the breakfast table, with the page of the site or hero that it is about. */
export type DailyFact = Telling & { en: Telling; ru: Telling; ntoId?: number; heroSlug?: string };

type Pair = readonly [text: string, cta: string];

const told = ([text, cta]: Pair): Telling => ({ text, cta });

const fact = (
  bg: Pair,
  en: Pair,
  ru: Pair,
  about: { ntoId?: number; heroSlug?: string } = {},
): DailyFact => ({
  ...told(bg),
  en: told(en),
  ru: told(ru),
  ...about,
});

/** By month and day, without leading zeros. A day without an entry gets one of the general facts. */
export const DAILY_FACTS: Readonly<Record<string, DailyFact>> = {
  '1-1': fact(
    [
      'Днес децата сурвакат с дрянова пръчка. Дрянът цъфти пръв и затова носи здраве за цялата година.',
      'Избери първо място',
    ],
    [
      'Today children tap everyone with a cornel twig. Cornel blooms first, so it brings health for the whole year.',
      'Pick your first place',
    ],
    [
      'Сегодня дети похлопывают всех кизиловой веткой. Кизил зацветает первым и приносит здоровье на весь год.',
      'Выбрать первое место',
    ],
  ),
  '1-2': fact(
    [
      'До Йордановден са Мръсните дни. Старите хора вярвали, че нощем по пътищата тогава бродят караконджули.',
      'Открий безопасен път',
    ],
    [
      'These are the Dirty Days. People believed that goblins called karakondjuli walked the roads at night until Epiphany.',
      'Find a safe road',
    ],
    [
      'Идут Грязные дни. Верили, что до Крещения по ночным дорогам бродят караконджулы.',
      'Найти спокойную дорогу',
    ],
  ),
  '1-3': fact(
    [
      'Знаехте ли, че кулата на Хрельо в Рилския манастир е с пет века по-стара от църквата до нея?',
      'Виж Рилския манастир',
    ],
    [
      "Did you know that Hrelyo's tower in Rila Monastery is five centuries older than the church beside it?",
      'See Rila Monastery',
    ],
    [
      'Знаете ли вы, что башня Хрельо в Рильском монастыре на пять веков старше соседней церкви?',
      'Увидеть Рильский монастырь',
    ],
    { ntoId: 64 },
  ),
  '1-4': fact(
    [
      'На този ден през 1878 г. войските на генерал Гурко влизат в София и градът е свободен.',
      'Виж храма-паметник',
    ],
    [
      "On this day in 1878 General Gurko's troops entered Sofia and the city was free.",
      'See the memorial cathedral',
    ],
    [
      'В этот день 1878 года войска генерала Гурко вошли в Софию, и город стал свободным.',
      'Увидеть храм-памятник',
    ],
    { ntoId: 172 },
  ),
  '1-5': fact(
    [
      'В нощта срещу Богоявление небето се отваря, казвали старите. Който го види, може да си пожелае едно нещо.',
      'Открий място с небе',
    ],
    [
      'On the eve of Epiphany the sky opens, people used to say. Whoever sees it may make one wish.',
      'Find open sky',
    ],
    [
      'В ночь на Крещение небо открывается, говорили старики. Кто увидит, может загадать одно желание.',
      'Найти место с небом',
    ],
  ),
  '1-6': fact(
    [
      'На този ден през 1848 г. се ражда Христо Ботев. В Калофер мъжете играят хоро в ледената Тунджа.',
      'Виж къщата на Ботев',
    ],
    [
      'On this day in 1848 Hristo Botev was born. In Kalofer men dance a horo in the icy Tundzha river.',
      "See Botev's house",
    ],
    [
      'В этот день 1848 года родился Христо Ботев. В Калофере мужчины водят хоро в ледяной Тундже.',
      'Увидеть дом Ботева',
    ],
    { ntoId: 98, heroSlug: 'botev' },
  ),
  '1-7': fact(
    [
      'Днес е Ивановден. На много места къпят именниците с вода от чешмата, колкото и да е студено.',
      'Открий чешма наблизо',
    ],
    [
      "It is St John's Day. In many places everyone called Ivan gets splashed at the fountain, however cold it is.",
      'Discover a place nearby',
    ],
    [
      'Сегодня Иванов день. Во многих местах именинников обливают водой у родника, как бы ни было холодно.',
      'Открыть место рядом',
    ],
  ),
  '1-8': fact(
    ['Знаехте ли, че танцьорите по стените на Магурата са рисувани с тор от прилепи?', 'Виж пещерата Магура'],
    [
      'Did you know that the dancers on the walls of Magura cave were painted with bat droppings?',
      'See Magura cave',
    ],
    [
      'Знаете ли вы, что танцоры на стенах пещеры Магура нарисованы помётом летучих мышей?',
      'Увидеть пещеру Магура',
    ],
    { ntoId: 31 },
  ),
  '1-9': fact(
    ['На този ден през 1878 г. при Шейново свършват боевете за Шипченския проход.', 'Виж връх Шипка'],
    [
      'On this day in 1878 the fighting for the Shipka Pass ended near the village of Sheynovo.',
      'See Shipka Peak',
    ],
    ['В этот день 1878 года у Шейново закончились бои за Шипкинский перевал.', 'Увидеть вершину Шипка'],
    { ntoId: 128 },
  ),
  '1-10': fact(
    [
      'Българинът клати глава за „да" и кимва за „не". Пътешествениците се объркват от векове.',
      'Открий повече',
    ],
    [
      'Bulgarians shake their heads for yes and nod for no. Travellers have been confused for centuries.',
      'Discover more',
    ],
    [
      'Болгары качают головой, говоря «да», и кивают, говоря «нет». Путешественники путаются веками.',
      'Открыть больше',
    ],
  ),
  '1-11': fact(
    [
      'Шевиците стоят по ръбовете на ризата, защото там, казвали бабите, може да се промъкне злото.',
      'Открий музей с шевици',
    ],
    [
      'Embroidery runs along the edges of a shirt, because that, grandmothers said, is where evil slips in.',
      'Discover a museum',
    ],
    ['Вышивка идёт по краям рубахи: именно там, говорили бабушки, может пробраться зло.', 'Открыть музей'],
  ),
  '1-12': fact(
    ['Стара планина се нарича още Балкан и е дала името си на целия полуостров.', 'Виж планинските места'],
    [
      'Stara Planina is also called the Balkan, and it gave its name to the whole peninsula.',
      'See mountain places',
    ],
    ['Стара-Планина зовётся ещё Балканом и дала имя всему полуострову.', 'Увидеть места в горах'],
  ),
  '1-13': fact(
    [
      'На този ден през 1863 г. в Свищов се ражда Алеко Константинов, бащата на бай Ганьо и на туризма ни.',
      'Виж дома на Алеко',
    ],
    [
      'On this day in 1863 Aleko Konstantinov was born in Svishtov: father of Bay Ganyo and of Bulgarian hiking.',
      "See Aleko's home",
    ],
    [
      'В этот день 1863 года в Свиштове родился Алеко Константинов, отец Бай Ганю и болгарского туризма.',
      'Увидеть дом Алеко',
    ],
    { ntoId: 28, heroSlug: 'konstantinov' },
  ),
  '1-14': fact(
    [
      'По стария календар днес е Нова година. В селата край Перник сурвакари с тежки звънци гонят злото цяла нощ.',
      'Избери зимна разходка',
    ],
    [
      'In the old calendar today is New Year. Around Pernik masked men with heavy bells chase evil all night.',
      'Pick a winter walk',
    ],
    [
      'По старому календарю сегодня Новый год. В сёлах у Перника ряженые с колоколами всю ночь гонят зло.',
      'Выбрать зимнюю прогулку',
    ],
  ),
  '1-15': fact(
    [
      'Знаехте ли, че най-старото обработено злато в света е намерено край Варна при изкоп за кабел?',
      'Виж златото на Варна',
    ],
    [
      'Did you know that the oldest worked gold in the world was found near Varna by a man digging a cable trench?',
      "See Varna's gold",
    ],
    [
      'Знаете ли вы, что древнейшее в мире золото нашли у Варны, копая траншею для кабеля?',
      'Увидеть золото Варны',
    ],
    { ntoId: 23 },
  ),
  '1-16': fact(
    [
      'На този ден през 1878 г. конниците на капитан Бураго влизат в Пловдив. Били само шейсетина души.',
      'Разгледай Стария град',
    ],
    [
      "On this day in 1878 Captain Burago's horsemen rode into Plovdiv. There were only about sixty of them.",
      'Explore the Old Town',
    ],
    [
      'В этот день 1878 года всадники капитана Бураго вошли в Пловдив. Их было всего около шестидесяти.',
      'Осмотреть Старый город',
    ],
    { ntoId: 216 },
  ),
  '1-17': fact(
    [
      'Антоновден е: в някои краища не варят боб, за да не се сърди шарката, и раздават питки с мед.',
      'Открий вкусно място',
    ],
    [
      "It is St Anthony's Day: some regions cook no beans, so as not to anger the pox, and share honey bread.",
      'Discover a tasty place',
    ],
    [
      'Сегодня Антонов день: кое-где не варят фасоль, чтобы не гневить оспу, и раздают лепёшки с мёдом.',
      'Открыть вкусное место',
    ],
  ),
  '1-18': fact(
    [
      'На Атанасовден светецът излиза в планината по копринена риза и вика: „Иди си, зимо, идвай, лято!"',
      'Тръгни към планината',
    ],
    [
      'Today Saint Athanasius walks up the mountain in a silk shirt and shouts: "Go, winter! Come, summer!"',
      'Head for the mountains',
    ],
    [
      'Сегодня святой Афанасий в шёлковой рубахе идёт в горы и кричит: «Уходи, зима, приходи, лето!»',
      'Пойти в горы',
    ],
  ),
  '1-19': fact(
    [
      'В България има над шестстотин минерални извора. В някои от тях римляните са се къпали преди нас.',
      'Открий топло място',
    ],
    [
      'Bulgaria has more than six hundred mineral springs. In some of them the Romans bathed before us.',
      'Discover a warm place',
    ],
    [
      'В Болгарии больше шестисот минеральных источников. В некоторых ещё до нас купались римляне.',
      'Открыть тёплое место',
    ],
  ),
  '1-20': fact(
    [
      'Днес църквата почита патриарх Евтимий. През 1393 г. той остава с хората си в превзетото Търново.',
      'Виж крепостта Царевец',
    ],
    [
      'Today the church remembers Patriarch Evtimiy. In 1393 he stayed with his people in captured Tarnovo.',
      'See Tsarevets fortress',
    ],
    [
      'Сегодня церковь чтит патриарха Евтимия. В 1393 году он остался с людьми во взятом Тырнове.',
      'Увидеть крепость Царевец',
    ],
    { ntoId: 25 },
  ),
  '1-21': fact(
    [
      'Бабинден е. Някога младите майки носели на бабата, която ги е акуширала, сапун, кърпа и топла питка.',
      'Избери семейна разходка',
    ],
    [
      "It is Midwives' Day. Young mothers once brought the village midwife soap, a towel and warm bread.",
      'Pick a family walk',
    ],
    [
      'Сегодня Бабин день. Молодые матери приносили повитухе мыло, полотенце и тёплый хлеб.',
      'Выбрать семейную прогулку',
    ],
  ),
  '1-22': fact(
    [
      'Знаехте ли, че за един килограм розово масло трябват над три тона цвят, обран преди обед?',
      'Виж Музея на розата',
    ],
    [
      'Did you know that one kilo of rose oil takes over three tonnes of petals, picked before noon?',
      'See the Rose Museum',
    ],
    [
      'Знаете ли вы, что на килограмм розового масла нужно более трёх тонн лепестков, собранных до полудня?',
      'Увидеть Музей розы',
    ],
    { ntoId: 217 },
  ),
  '1-23': fact(
    [
      'Първият български буквар, от 1824 г., е наричан Рибния буквар, защото на последната страница има кит.',
      'Открий старо училище',
    ],
    [
      'The first Bulgarian primer, from 1824, is called the Fish Primer, because there is a whale on its last page.',
      'Discover an old school',
    ],
    [
      'Первый болгарский букварь 1824 года зовут Рыбным: на его последней странице нарисован кит.',
      'Открыть старую школу',
    ],
  ),
  '1-24': fact(
    [
      'Знаехте ли, че в Деветашката пещера зимуват десетки хиляди прилепи? Точно сега спят надолу с главата.',
      'Виж Деветашката пещера',
    ],
    [
      'Did you know that tens of thousands of bats winter in Devetashka cave? Right now they sleep upside down.',
      'See Devetashka cave',
    ],
    [
      'Знаете ли вы, что в Деветашской пещере зимуют десятки тысяч летучих мышей? Сейчас они спят.',
      'Увидеть Деветашскую пещеру',
    ],
    { ntoId: 202 },
  ),
  '1-25': fact(
    [
      'През 1895 г. около триста души тръгват с Алеко към Черни връх. Така започва българският туризъм.',
      'Избери своя връх',
    ],
    [
      'In 1895 about three hundred people followed Aleko up Cherni Vrah. That is how hiking began in Bulgaria.',
      'Pick your peak',
    ],
    [
      'В 1895 году около трёхсот человек пошли с Алеко на Черни-Врых. Так начался болгарский туризм.',
      'Выбрать свою вершину',
    ],
  ),
  '1-26': fact(
    [
      'Знаехте ли, че Мадарският конник е изсечен на 23 метра височина и язди скалата вече тринайсет века?',
      'Виж Мадарския конник',
    ],
    [
      'Did you know that the Madara Rider was carved 23 metres above the ground and has ridden for 13 centuries?',
      'See the Madara Rider',
    ],
    [
      'Знаете ли вы, что Мадарский всадник высечен на высоте 23 метров и скачет уже тринадцать веков?',
      'Увидеть Мадарского всадника',
    ],
    { ntoId: 121 },
  ),
  '1-27': fact(
    [
      'Кирилицата е третата официална азбука на Европейския съюз. Ще я видиш и на банкнотите в евро.',
      'Открий старинна книга',
    ],
    [
      'Cyrillic is the third official alphabet of the European Union. You can find it on euro banknotes too.',
      'Discover an old book',
    ],
    [
      'Кириллица — третий официальный алфавит Европейского союза. Она есть и на банкнотах евро.',
      'Открыть старинную книгу',
    ],
  ),
  '1-28': fact(
    [
      'Джон Атанасов, един от бащите на компютъра, е син на българин от село Бояджик край Ямбол.',
      'Открий нещо умно',
    ],
    [
      'John Atanasoff, one of the fathers of the computer, was the son of a man from the Bulgarian village of Boyadzhik.',
      'Discover something clever',
    ],
    ['Джон Атанасов, один из отцов компьютера, был сыном болгарина из села Бояджик.', 'Открыть что-то умное'],
  ),
  '1-29': fact(
    [
      'В Родопите каба гайдите свирят заедно по сто наведнъж. Казват, че тогава и планината припява.',
      'Чуй Родопите',
    ],
    [
      'In the Rhodopes a hundred deep bagpipes play together. They say the mountain hums along.',
      'Hear the Rhodopes',
    ],
    ['В Родопах сто низких волынок играют вместе. Говорят, тогда подпевает и гора.', 'Услышать Родопы'],
  ),
  '1-30': fact(
    [
      'През 1905 г. студентът Стамен Григоров открива кой заквасва млякото: бактерия, кръстена на България.',
      'Открий вкусно място',
    ],
    [
      'In 1905 a student, Stamen Grigorov, found out what turns milk into yoghurt: a bacterium named after Bulgaria.',
      'Discover a tasty place',
    ],
    [
      'В 1905 году студент Стамен Григоров нашёл, кто заквашивает молоко: бактерию, названную в честь Болгарии.',
      'Открыть вкусное место',
    ],
  ),
  '1-31': fact(
    [
      'В края на януари Перник се пълни с хиляди маски и звънци. Фестивалът „Сурва" буди пролетта.',
      'Избери зимно приключение',
    ],
    [
      'At the end of January Pernik fills with thousands of masks and bells. The Surva festival wakes the spring.',
      'Pick a winter adventure',
    ],
    [
      'В конце января Перник наполняют тысячи масок и колокольцев. Фестиваль «Сурва» будит весну.',
      'Выбрать зимнее приключение',
    ],
  ),
  '2-1': fact(
    [
      'Трифон Зарезан е. Лозарите подрязват по три пръчки от лозата и поливат корена с вино.',
      'Открий лозарски край',
    ],
    [
      "It is Trifon the Pruner's Day. Winegrowers cut three twigs from each vine and pour wine on its root.",
      'Discover wine country',
    ],
    [
      'Сегодня день Трифона Зарезана. Виноградари срезают по три лозы и поливают корни вином.',
      'Открыть винный край',
    ],
  ),
  '2-2': fact(
    [
      'На Сретение гледали стрехите: ако капе, пролетта е близо, ако висят ледени висулки, още ще палим печката.',
      'Провери времето навън',
    ],
    [
      'On Candlemas people watched the eaves: if they drip, spring is near, if icicles hang, keep the stove warm.',
      'Check the weather outside',
    ],
    [
      'На Сретение смотрели на стрехи: капает — весна близко, висят сосульки — ещё топить печь.',
      'Проверить погоду снаружи',
    ],
  ),
  '2-3': fact(
    [
      'През вълчите празници жените връзвали ножиците, та и устата на вълка да остане затворена.',
      'Тръгни без страх',
    ],
    [
      "On the wolf days women tied their scissors shut, so that the wolf's mouth would stay shut too.",
      'Set out without fear',
    ],
    [
      'В волчьи дни женщины связывали ножницы, чтобы и волчья пасть осталась закрытой.',
      'Отправиться без страха',
    ],
  ),
  '2-4': fact(
    [
      'Знаехте ли, че повечето от Седемте рилски езера са кръстени по вида си? Има Сълза, Око и Бъбрек.',
      'Виж Седемте езера',
    ],
    [
      'Did you know that most of the Seven Rila Lakes are named after what they look like? There is a Tear, an Eye and a Kidney.',
      'See the Seven Lakes',
    ],
    [
      'Знаете ли вы, что почти все Семь рильских озёр названы по своему виду? Среди них Слеза, Глаз и Почка.',
      'Увидеть Семь озёр',
    ],
    { ntoId: 66 },
  ),
  '2-5': fact(
    ['Първият влак по нашите земи тръгва през 1866 г. между Русе и Варна.', 'Избери следваща спирка'],
    ['The first train in these lands ran in 1866, between Ruse and Varna.', 'Pick your next stop'],
    ['Первый поезд в наших краях пошёл в 1866 году между Русе и Варной.', 'Выбрать следующую остановку'],
  ),
  '2-6': fact(
    [
      'Първото българско списание, „Любословие", излиза през 1844 г. не в България, а в Смирна.',
      'Открий възрожденска къща',
    ],
    [
      'The first Bulgarian magazine, "Lyuboslovie", came out in 1844, and not in Bulgaria but in Smyrna.',
      'Discover a Revival house',
    ],
    [
      'Первый болгарский журнал «Любословие» вышел в 1844 году, и не в Болгарии, а в Смирне.',
      'Открыть дом Возрождения',
    ],
  ),
  '2-7': fact(
    [
      'Левски минавал край заптиетата ту като търговец, ту като монах, и никой не познавал лицето му.',
      'Срещни Левски',
    ],
    [
      'Levski walked past the guards now as a merchant, now as a monk, and nobody knew his face.',
      'Meet Levski',
    ],
    ['Левский проходил мимо стражи то купцом, то монахом, и никто не знал его в лицо.', 'Встретить Левского'],
    { heroSlug: 'levski' },
  ),
  '2-8': fact(
    [
      'Знаехте ли, че Казанлъшката гробница е открита през 1944 г. от войници, които копаели укритие?',
      'Виж Казанлъшката гробница',
    ],
    [
      'Did you know that the Kazanlak tomb was found in 1944 by soldiers digging a shelter?',
      'See the Kazanlak tomb',
    ],
    [
      'Знаете ли вы, что Казанлыкскую гробницу нашли в 1944 году солдаты, рывшие укрытие?',
      'Увидеть Казанлыкскую гробницу',
    ],
    { ntoId: 211 },
  ),
  '2-9': fact(
    [
      'Една родопска песен пътува извън Слънчевата система: „Излел е Дельо хайдутин" лети с „Вояджър".',
      'Открий родината ѝ',
    ],
    [
      'A song from the Rhodopes travels beyond the Solar System: "Izlel e Delyo haydutin" flies with Voyager.',
      'Discover its homeland',
    ],
    [
      'Родопская песня летит за пределы Солнечной системы: «Излел е Дельо хайдутин» на борту «Вояджера».',
      'Открыть её родину',
    ],
  ),
  '2-10': fact(
    [
      'На Харалампиевден в Благоевград свещи в буркани с мед горят като огнен кръст. Празникът е на пчеларите.',
      'Разгледай квартал Вароша',
    ],
    [
      "On beekeepers' day in Blagoevgrad candles stand in jars of honey and burn in the shape of a cross.",
      'Explore Varosha',
    ],
    [
      'В день пчеловодов в Благоевграде свечи в банках с мёдом горят огненным крестом.',
      'Осмотреть квартал Вароша',
    ],
    { ntoId: 62 },
  ),
  '2-11': fact(
    [
      'Днес е Власовден, празникът на воловете. Стопаните им давали първото парче топла пита и ден почивка.',
      'Избери селска разходка',
    ],
    [
      "It is St Blaise's Day, the feast of the oxen. They got the first piece of warm bread and a day off.",
      'Pick a village walk',
    ],
    [
      'Сегодня Власьев день, праздник волов. Им давали первый кусок тёплого хлеба и день отдыха.',
      'Выбрать сельскую прогулку',
    ],
  ),
};

/** Tied to no date. Their order counts: the number of the day chooses one by its place. */
export const FALLBACK_FACTS: readonly DailyFact[] = [
  fact(
    [
      'България носи същото име от 681 г. Малко държави в Европа могат да кажат това за себе си.',
      'Открий началото',
    ],
    ['Bulgaria has kept its name since 681. Few countries in Europe can say that.', 'Discover the beginning'],
    [
      'Болгария носит одно имя с 681 года. Немногие страны Европы могут сказать это о себе.',
      'Открыть начало',
    ],
  ),
  fact(
    [
      'Над една трета от България е гора. Ако се загубиш, почти сигурно ще е под сянка.',
      'Избери горска пътека',
    ],
    [
      'More than a third of Bulgaria is forest. If you get lost, it will probably be in the shade.',
      'Pick a forest path',
    ],
    ['Больше трети Болгарии — лес. Если заблудитесь, то почти наверняка в тени.', 'Выбрать лесную тропу'],
  ),
  fact(
    [
      'Между Алпите и Кавказ няма по-висок връх от Мусала. По-висока е от Олимп само с няколко метра.',
      'Виж върховете',
    ],
    [
      'Between the Alps and the Caucasus no peak is higher than Musala. It beats Olympus by only a few metres.',
      'See the peaks',
    ],
    [
      'Между Альпами и Кавказом нет вершины выше Мусалы. Олимп ниже неё всего на несколько метров.',
      'Увидеть вершины',
    ],
  ),
  fact(
    ['В Странджа нестинарите танцуват боси върху жарава и казват, че не ги пари.', 'Открий Странджа'],
    [
      'In Strandzha the nestinari dance barefoot on glowing embers and say that it does not burn.',
      'Discover Strandzha',
    ],
    ['В Страндже нестинары танцуют босиком на углях и говорят, что им не горячо.', 'Открыть Странджу'],
  ),
  fact(
    [
      'Мартеницата се носи, докато видиш щъркел или цъфнало дърво. После се връзва на клонче.',
      'Потърси цъфнало дърво',
    ],
    [
      'A martenitsa is worn until you see a stork or a tree in bloom. Then you tie it to a branch.',
      'Find a blooming tree',
    ],
    [
      'Мартеницу носят, пока не увидят аиста или цветущее дерево. Потом её вяжут на ветку.',
      'Найти цветущее дерево',
    ],
  ),
  fact(
    [
      'На хоро се хващаш в края. Отпред води само онзи, който знае всички стъпки.',
      'Открий следващата стъпка',
    ],
    ['You join a horo at its tail. Only the one who knows every step may lead it.', 'Discover the next step'],
    ['В хоро встают в конец. Ведёт его только тот, кто знает все шаги.', 'Открыть следующий шаг'],
  ),
  fact(
    [
      'Над Черноморието минава Виа Понтика, един от големите пътища на птиците между Европа и Африка.',
      'Виж крайморските места',
    ],
    [
      'Via Pontica runs along the Black Sea coast: one of the great bird roads between Europe and Africa.',
      'See the seaside',
    ],
    [
      'Над черноморским берегом идёт Виа Понтика, один из великих птичьих путей из Европы в Африку.',
      'Увидеть места у моря',
    ],
  ),
  fact(
    ['В България са известни хиляди пещери. В някои още никой не е стигнал до края.', 'Открий пещера'],
    [
      'Thousands of caves are known in Bulgaria. In some of them nobody has reached the end yet.',
      'Discover a cave',
    ],
    ['В Болгарии известны тысячи пещер. В некоторых никто ещё не дошёл до конца.', 'Открыть пещеру'],
  ),
  fact(
    [
      'Край Казанлък могилите са повече от хиляда. Под много от тях още спят тракийски владетели.',
      'Тръгни по следите им',
    ],
    [
      'Around Kazanlak there are more than a thousand mounds. Thracian rulers still sleep under many of them.',
      'Follow their traces',
    ],
    ['У Казанлыка больше тысячи курганов. Под многими ещё спят фракийские правители.', 'Пойти по их следам'],
  ),
  fact(
    [
      'Шопската салата е измислена за туристи в средата на XX век. Цветовете ѝ са като на знамето.',
      'Открий вкусно място',
    ],
    [
      'Shopska salad was invented for tourists in the middle of the 20th century. Its colours are those of the flag.',
      'Discover a tasty place',
    ],
    [
      'Шопский салат придумали для туристов в середине XX века. Цвета у него как у флага.',
      'Открыть вкусное место',
    ],
  ),
];
