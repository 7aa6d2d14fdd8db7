/*
 * Supplies the French wording for a set of historical and legendary figures as one constant lookup
 * table, with no logic of its own. Each entry pairs a stable identifier with a short biography, a
 * list of four facts and, where one is given, a quotation. Data flows one way: a consumer picks an
 * entry by its identifier and reads the French strings from it. The shape comes from the shared
 * language module through a type-only import, which is erased on compilation, so loading this
 * table pulls in no runtime code from there.
 */
import type { VoiceTexts } from '../language';

/**
 * Keys are identifiers, not display text: they stay in Latin transliteration while the French
 * spelling lives in the strings, so 'ivan-shishman' yields "Ivan Chichman". Because the key type
 * is plain string, the compiler accepts a misspelled or absent key, and such a lookup gives
 * undefined at run time. Readonly blocks reassigning entries at compile time only; it neither
 * freezes the object nor reaches into the nested facts arrays. Readers must allow for a missing
 * quote, as vazov has none. Apostrophes inside the strings are the typographic ’, since a straight
 * one would end the single-quoted literal unless escaped.
 */
export const texts: Readonly<Record<string, VoiceTexts>> = {
  orpheus: {
    bio: 'Orphée est le chanteur légendaire de l’ancienne Thrace ; on raconte qu’il apprivoisait les fauves avec sa lyre et qu’il descendit vivant aux Enfers.',
    facts: [
      'De son chant, il arrête les rivières et calme les bêtes sauvages.',
      'Il navigue avec les Argonautes vers la Toison d’or et couvre la voix des sirènes.',
      'Il descend au royaume d’Hadès pour ramener Eurydice, sa bien-aimée, mais se retourne trop tôt.',
      'Sa lyre brille au ciel en constellation, et son étoile la plus vive est Véga.',
    ],
    quote: 'Chante doucement, et la montagne te répondra.',
  },
  asparuh: {
    bio: 'Le khan Asparoukh est le souverain qui, en 681, établit l’État bulgare au bord du Danube.',
    facts: [
      'Il est le fils du khan Koubrat, souverain de l’Ancienne Grande Bulgarie.',
      'En 680, il bat l’armée de l’empereur Constantin IV à l’Onglos.',
      'En 681, Byzance fait la paix avec lui et reconnaît la Bulgarie.',
      'Il s’allie aux tribus slaves, qui gardent les cols du Balkan.',
    ],
    quote: 'Qui garde les cols garde aussi son foyer.',
  },
  krum: {
    bio: 'Le khan Kroum gouverna la Bulgarie au début du IXe siècle, doubla ses terres et, selon la tradition, donna les premières lois égales pour tous.',
    facts: [
      'En 809, il prend Serdica, l’actuelle Sofia.',
      'Le 26 juillet 811, il vainc l’empereur Nicéphore Ier au col de Varbitsa.',
      'La tradition lui attribue des lois contre le vol, le mensonge et l’ivrognerie.',
      'Sous son règne, la Bulgarie touche à l’empire de Charlemagne.',
    ],
    quote: 'La loi est la même pour le boyard et pour le berger.',
  },
  simeon: {
    bio: 'Le tsar Siméon le Grand régna sur la Bulgarie de 893 à 927, le temps qu’on appelle l’Âge d’or des lettres bulgares.',
    facts: [
      'Il étudie à Constantinople et lit les livres grecs dans le texte.',
      'Il transfère la capitale à Preslav et y bâtit l’Église dorée.',
      'Le 20 août 917, il bat l’armée byzantine près de la rivière Aheloï.',
      'Il réunit autour de lui des lettrés comme Jean l’Exarque et Tchernorizets Hrabar.',
    ],
    quote: 'L’abeille tire son miel de bien des fleurs, et le sage sa sagesse de bien des livres.',
  },
  samuil: {
    bio: 'Pendant près de quatre décennies, le tsar Samuel défendit le Premier Empire bulgare contre l’empereur Basile II.',
    facts: [
      'Il est le plus jeune des quatre fils du comte Nikola.',
      'En 986, il vainc Basile II au défilé de la Porte de Trajan.',
      'Après la bataille de Klioutch, en 1014, l’empereur fait aveugler ses soldats prisonniers.',
      'En 993, il laisse une inscription dans la pierre en mémoire de ses parents et de son frère.',
    ],
    quote: 'Moi, Samuel, serviteur de Dieu, je pose ce souvenir de mon père, de ma mère et de mon frère.',
  },
  'asen-petar': {
    bio: 'En 1185, à Tarnovo, les frères Assen et Pierre lancèrent l’insurrection qui rendit son royaume à la Bulgarie.',
    facts: [
      'Ils proclament l’insurrection lors de la consécration de l’église Saint-Dimitri à Tarnovo.',
      'En 1190, ils écrasent l’armée de l’empereur Isaac II Ange dans un défilé du Balkan.',
      'Ils font de Tarnovo la capitale du Second Empire bulgare.',
      'Leur combat est repris par leur plus jeune frère, Kaloyan.',
    ],
    quote: 'Saint Dimitri est venu à nous pour que nous ne soyons pas seuls.',
  },
  kaloyan: {
    bio: 'Le tsar Kaloyan régna de 1197 à 1207, reprit Varna et captura l’empereur latin Baudouin.',
    facts: [
      'Plus jeune frère d’Assen et de Pierre, il est otage à Constantinople dans sa jeunesse et s’en échappe.',
      'En 1204, un envoyé du pape le couronne à Tarnovo.',
      'Le 14 avril 1205, il vainc près d’Andrinople les chevaliers de la quatrième croisade.',
      'Il se fait appeler le Tueur de Romains, en réponse à Basile, le Tueur de Bulgares.',
    ],
    quote: 'J’ai repris la terre de mes aïeux ; vous avez pris une ville qui n’a jamais été à vous.',
  },
  'ivan-asen': {
    bio: 'Le tsar Ivan Assen II régna de 1218 à 1241 et fit de la Bulgarie l’État le plus puissant des Balkans.',
    facts: [
      'Le 9 mars 1230, il vainc Théodore Comnène à Klokotnitsa.',
      'Après la bataille, il laisse les soldats prisonniers rentrer chez eux.',
      'En 1235, il rétablit le patriarcat bulgare.',
      'Il frappe les premières monnaies d’or bulgares.',
    ],
    quote: 'Moi, Ivan Assen, j’ai élevé depuis ses fondations cette vénérable église.',
  },
  'ivan-shishman': {
    bio: 'Le tsar Ivan Chichman régna à Tarnovo de 1371 à 1395 et fut le dernier souverain du royaume de Tarnovo.',
    facts: [
      'Il est le fils du tsar Ivan Alexandre et de la tsarine Sarah-Théodora.',
      'En 1393, alors qu’il est à Nikopol, Tarnovo tombe après trois mois de siège.',
      'Il accorde au monastère de Rila une charte qui y est encore conservée.',
      'Dans les chants populaires, son armée part à l’aube vers la plaine de Sofia.',
    ],
    quote: 'La forteresse est tombée, mais son nom est resté dans les chansons.',
  },
  paisiy: {
    bio: 'Paissius de Hilendar est le moine qui acheva en 1762 l’« Histoire slavo-bulgare » et réveilla la fierté d’un peuple soumis.',
    facts: [
      'Il naît en 1722 dans le diocèse de Samokov.',
      'Il rassemble des documents pendant deux ans et va jusqu’à Sremski Karlovci.',
      'Il achève son livre au monastère de Zographou, au mont Athos.',
      'La première copie connue est faite par Sophrone de Vratsa à Kotel, en 1765.',
    ],
    quote: 'Ô insensé et simple d’esprit ! Pourquoi as-tu honte de te dire Bulgare ?',
  },
  rakovski: {
    bio: 'Gueorgui Rakovski, né à Kotel, est le révolutionnaire, écrivain et journaliste qui donna le premier au combat un plan, des lois et un uniforme.',
    facts: [
      'En 1862, il crée à Belgrade la Première Légion bulgare.',
      'Il publie les journaux « Le Journal bulgare » et « Le Cygne du Danube ».',
      'Il écrit le poème « Le Voyageur de la forêt », l’un des premiers sur les haïdouks.',
      'Il rédige des règles pour les troupes armées, afin que le combat devienne commun et ordonné.',
    ],
    quote: 'La liberté demande un plan, un drapeau et de bonnes chaussures.',
  },
  levski: {
    bio: 'Vassil Levski, né à Karlovo en 1837, créa les comités secrets par lesquels les Bulgares préparèrent eux-mêmes leur liberté.',
    facts: [
      'Il bâtit l’Organisation révolutionnaire intérieure, avec des comités dans des dizaines de villes et de villages.',
      'Il rêve d’une « république pure et sacrée » où tous les peuples seraient égaux devant la loi.',
      'Il note dans un carnet chaque sou dépensé de l’argent du peuple.',
      'Il fut pendu près de Sofia le 18 février 1873, sans avoir livré ses camarades.',
    ],
    quote: 'Si je gagne, c’est tout un peuple qui gagne ; si je perds, je ne perds que moi-même.',
  },
  botev: {
    bio: 'Hristo Botev, né à Kalofer en 1848, est le poète et voïvode qui franchit le Danube avec quelque deux cents hommes en mai 1876.',
    facts: [
      'Il n’écrit qu’une vingtaine de poèmes, mais on se souvient de chacun.',
      'Il publie les journaux « La Parole des émigrés bulgares », « Le Réveil » et « Le Drapeau ».',
      'Le 29 mai 1876, il s’empare du vapeur autrichien Radetzky et débarque à Kozlodouï.',
      'Il tombe au dernier combat de sa troupe, dans les montagnes de Vratsa.',
    ],
    quote: 'Celui qui tombe en combattant pour la liberté ne meurt pas.',
  },
  vazov: {
    bio: 'Ivan Vazov, né à Sopot en 1850, est l’auteur de « Sous le joug » et le patriarche de la littérature bulgare.',
    facts: [
      'Son roman « Sous le joug » est traduit en des dizaines de langues.',
      'Dans « L’Épopée des oubliés », il fait revivre Levski, Paissius et les volontaires de Chipka.',
      'Il parcourt le pays à pied et décrit le Rila, les Rhodopes et le Balkan.',
      'De 1897 à 1899, il est ministre de l’Instruction publique.',
    ],
  },
  stambolov: {
    bio: 'Stéfane Stambolov, né à Tarnovo en 1854, fut révolutionnaire, poète, puis un Premier ministre qui mena le jeune État d’une main ferme.',
    facts: [
      'À trente ans, il préside déjà l’Assemblée nationale.',
      'En 1886, il mène la résistance au coup d’État et fait revenir le prince Alexandre de Battenberg.',
      'Il est Premier ministre de 1887 à 1894.',
      'De son temps, en 1892, la première exposition bulgare s’ouvre à Plovdiv.',
    ],
    quote:
      'Nous ne voulons pas de richesses, nous ne voulons pas d’argent : nous voulons la liberté et les droits de l’homme !',
  },
  kableshkov: {
    bio: 'Todor Kablechkov, né à Koprivchtitsa en 1851, proclama l’Insurrection d’Avril et écrivit la Lettre sanglante.',
    facts: [
      'Le 20 avril 1876, selon l’ancien calendrier, il entraîne les insurgés de Koprivchtitsa.',
      'Au bas de sa lettre à Panaguiourichté, il trace une croix avec du sang.',
      'Il étudie à Constantinople et parle français et turc.',
      'Il est chef de gare à Belovo et met son poste au service du comité.',
    ],
    quote:
      'Si vous, frères, avez été de vrais patriotes et des apôtres de la liberté, suivez notre exemple !',
  },
  rayna: {
    bio: 'Raïna Popgueorguieva, surnommée Kniaguinia, la Princesse, est l’institutrice de Panaguiourichté qui cousit et déploya le drapeau de l’Insurrection d’Avril.',
    facts: [
      'Elle coud le drapeau à vingt ans, en moins d’un mois.',
      'Sur l’étoffe verte, elle brode un lion d’or et les mots « La liberté ou la mort ».',
      'Après l’insurrection, elle endure la prison et la torture sans renier la cause.',
      'Elle étudie à Moscou, puis travaille comme sage-femme à Sofia.',
    ],
    quote: 'Le drapeau était lourd, mais je l’ai tenu haut.',
  },
  kliment: {
    bio: 'Saint Clément d’Ohrid, disciple de Cyrille et Méthode, fonda à la fin du IXe siècle une école célèbre dans le sud-ouest des terres bulgares.',
    facts: [
      'En sept ans, il instruit quelque trois mille cinq cents élèves.',
      'En 893, il devient le premier évêque de Bulgarie à officier en langue slave.',
      'Il écrit des sermons et des éloges que les gens simples comprennent aussi.',
      'Il fonde à Ohrid un monastère où il est enterré.',
    ],
    quote: 'Apprends les lettres, mon enfant, et tu ne seras jamais seul.',
  },
  neofit: {
    bio: 'Néophyte de Rila, moine et instituteur, dirigea la première école bulgare moderne à Gabrovo et écrivit la première grammaire bulgare.',
    facts: [
      'En janvier 1835, il devient le premier maître de la nouvelle école de Gabrovo.',
      'La même année, il publie sa « Grammaire bulgare ».',
      'Il traduit le Nouveau Testament en bulgare parlé.',
      'Il fabrique le premier globe scolaire aux noms bulgares.',
    ],
    quote: 'Assieds-toi près de moi. Aujourd’hui, nous allons apprendre à lire.',
  },
  konstantinov: {
    bio: 'Aléko Konstantinov, né à Svichtov en 1863, est l’auteur de « Baï Ganio » et l’homme par qui commença la randonnée en Bulgarie.',
    facts: [
      'Le 27 août 1895, il mène environ trois cents personnes au Tcherni Vrah.',
      'Il se rend à l’exposition de Chicago et raconte le voyage dans « À Chicago et retour ».',
      'Avec « Baï Ganio », il fait rire les Bulgares d’eux-mêmes.',
      'Il signe « le Chanceux », bien qu’il ait rarement de l’argent.',
    ],
    quote: 'Des gens différents, des idéaux différents !',
  },
  jovkov: {
    bio: 'Yordan Yovkov, né à Jeravna en 1880, écrivit des récits discrets sur les gens de la Dobroudja et du Balkan.',
    facts: [
      'Il est instituteur dans des villages de la Dobroudja, d’où viennent beaucoup de ses héros.',
      'Il écrit « Les Légendes de Stara Planina », « Les Soirées à l’auberge d’Antimovo » et « S’ils pouvaient parler ».',
      'Il écrit aussi pour le théâtre : « Albéna », « Boriana » et « Le Millionnaire ».',
      'Il traverse plusieurs guerres et parle des soldats sans haine.',
    ],
    quote: 'Mon Dieu, que de peine il y a en ce monde !',
  },
  benkovski: {
    bio: 'Gueorgui Benkovski, né Gavril Hlatev à Koprivchtitsa, mena la Bande volante pendant l’Insurrection d’Avril.',
    facts: [
      'Il prend son nom au passeport de l’émigré polonais Anton Benkowski.',
      'On le choisit comme chef principal de l’insurrection dans la région de Panaguiourichté.',
      'Il rassemble une troupe à cheval d’environ deux cents hommes et parcourt les villages insurgés.',
      'Il tombe dans les montagnes de Teteven en mai 1876, trahi par un guide.',
    ],
    quote: 'Mon but est déjà atteint ! J’ai ouvert une plaie terrible au cœur du tyran.',
  },
  volov: {
    bio: 'Panayot Volov, né à Choumen en 1850, fut l’apôtre principal du Quatrième district révolutionnaire pendant l’Insurrection d’Avril.',
    facts: [
      'Il étudie à Nikolaïev et revient à Choumen comme instituteur et président du comité.',
      'Il cède le commandement à Benkovski pour éviter la discorde.',
      'Il participe à la préparation de l’assemblée d’Oborichté.',
      'Il meurt à vingt-six ans dans les eaux de la Yantra, près de Biala.',
    ],
    quote: 'Ce qui compte, c’est la cause, pas celui qui marche en tête.',
  },
  'zahari-stoyanov': {
    bio: 'Zahari Stoyanov, né à Medven en 1850, fut berger, insurgé et l’écrivain qui raconta l’Insurrection d’Avril.',
    facts: [
      'Il garde les moutons, puis coud des vêtements à Roussé, où il entre au comité révolutionnaire.',
      'En 1876, il est à l’assemblée d’Oborichté et chevauche avec la Bande volante.',
      'Il écrit les « Notes sur les insurrections bulgares » et le premier livre sur la vie de Levski.',
      'En 1885, il dirige le comité secret qui prépare l’Unification.',
    ],
    quote: 'Écris tant que tu te souviens. Ce qu’on oublie meurt une seconde fois.',
  },
};
