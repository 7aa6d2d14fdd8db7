import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Momcilovți își ridică Biserica Sfinții Constantin și Elena în prima jumătate a secolului al XIX-lea, când tot satul cară pietre în spate. Înăuntru o încălzesc icoanele pictate pentru oameni care își petrec jumătate de an cu oile. Satul e sus în Rodopi, însorit și vestit pentru centenarii lui, iar băncile din fața bisericii rareori sunt goale.',
    admission: 'Gratuit',
    tips: 'Dacă e închis, bate la poarta vecină sau întreabă la primărie. Gustă iaurtul: e mândria satului.',
  },
  content: {
    heroSubtitle: 'O biserică pe partea însorită a dealului',
    fullDescription:
      'Momcilovți e întors spre sud și are atâta soare, că până și pisicile își aleg zidul. La mijloc stă Biserica Sfinții Constantin și Elena, construită de oameni care cărau pietre în spate după ce își terminau treaba. Pe dinafară e liniștită, pe dinăuntru strălucește de icoane. Pe bancă, vreo bunică te va întreba al cui ești. Răspunsul contează, fiindcă aici se ține minte până la al nouălea neam.',
    history: [
      {
        title: 'Un sat departe de drum',
        year: 'Secolele XVII–XVIII',
        text: 'Oamenii se așază sus, unde e greu să te găsească cineva și mai greu să te facă să pleci. Casele se prind de coastă, iar turmele, de creastă.',
      },
      {
        title: 'Pietre după cină',
        year: 'Prima jumătate a secolului al XIX-lea',
        text: 'Satul hotărăște să aibă biserica lui. Bărbații cară pietre, femeile, nisip și apă. O îngroapă adânc în pământ: se spune că n-avea voie să fie mai înaltă decât un călăreț.',
      },
      {
        title: 'Sfinți pentru oameni de munte',
        year: 'Secolul al XIX-lea',
        text: 'Constantin și Elena stau cu crucea între ei, împărătești și puțin serioși. Aproape de ei e și Sfântul Modest, oaspete rar în bisericile bulgărești. El îi ocrotește pe ciobani, de aceea e pictat cu oi.',
      },
      {
        title: 'Numele ajunge în China',
        year: 'Secolul al XXI-lea',
        text: 'În China îndepărtată începe să se vândă iaurt cu numele Momcilovți. De atunci, oameni cu aparate foto urcă până în sat ca să vadă de unde vine.',
      },
    ],
    relatedPeople: [
      {
        name: 'Centenarii din Momcilovți',
        role: 'Oameni cu multe zile de naștere',
        connection:
          'Satul e vestit pentru cât de mult se trăiește aici. Întreabă-i care e secretul și fiecare îți va spune altul.',
      },
    ],
    nearbySites: [
      { name: 'Icoana Sfântului Modest', distance: '0 m', description: 'Ocrotitorul turmelor, pictat cu oi' },
      {
        name: 'Colecția etnografică',
        distance: '200 m',
        description: 'Leagăne, pături mițoase și taine de bucătărie',
      },
    ],
    nearbyAttractions: [
      { distance: '6,4 km', description: 'Aici noaptea e program de lucru' },
      { distance: '11 km', description: 'Un turn deasupra pădurii de pini' },
      { distance: '14 km', description: 'O peșteră fără pantaloni murdari' },
    ],
    restaurants: [
      {
        name: 'Birtul „Al cui ești”',
        distance: '150 m',
        description: 'Iaurt în castron, în care lingura stă dreaptă',
      },
      { name: 'Mehana „Al nouălea neam”', description: 'Miel la proțap și fasole pentru tot neamul' },
      { name: 'Cofetăria „Pisica la soare”', description: 'Plăcintă cu lapte și dulceață albastră' },
      {
        name: 'Pensiunea „Soare până la șase fără cinci”',
        distance: '300 m',
        description: 'Balcon spre sud și o pătură grea',
      },
    ],
    mission: {
      title: 'Misiune: al cui ești',
      description: 'O să te întrebe al cui ești. Pregătește răspunsul.',
      tasks: [
        { text: 'Salută pe cineva și află care e cel mai frumos loc pentru apus' },
        { text: 'Fotografiază biserica pe dinafară' },
        { text: 'Găsește icoana cu Constantin și Elena și uită-te ce țin între ei' },
        {
          text: 'Răspunde: prin ce produs din lapte e vestit satul?',
          quizQuestion: 'Ce produs din lapte a făcut vestit satul Momcilovți?',
          quizAnswer: 'Iaurt',
          quizHint: 'Se face gros dacă îl lași la cald și nu-l amesteci.',
        },
      ],
      reward: { badge: 'Prieten din Momcilovți', title: 'Străinul de pe bancă' },
    },
    funFact:
      'În China, mulți oameni cunosc Momcilovți fără să fi auzit de Smolian, orașul vecin. Nu-l întâlnesc în atlas, ci la micul dejun.',
    quiz: { answers: ['Unt', '', 'Brânză de oaie', 'Urdă'] },
  },
  gallery: [
    { caption: 'Biserica Sfinții Constantin și Elena, deasupra satului Momcilovți' },
    { caption: 'Catapeteasma de lemn care încălzește biserica liniștită' },
    { caption: 'Case prinse bine de coasta însorită a Rodopilor' },
    { caption: 'Un costum de sărbătoare din colecția satului' },
  ],
};
