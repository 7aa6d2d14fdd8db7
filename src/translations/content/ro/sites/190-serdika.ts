import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '„Serdica e Roma mea”: așa spune, după tradiție, împăratul Constantin cel Mare despre orașul de sub centrul Sofiei de azi. Între metrou și ministere mergi pe o stradă romană adevărată, cu lespezi, canale, case, băi și mozaicuri din secolele IV–VI. Se vede și cum au folosit aceleași pietre oamenii din Evul Mediu. Deasupra sunt cupole de sticlă, autobuze și oameni grăbiți.',
    workingHours: 'Tot anul (partea în aer liber)',
    admission: 'Gratuit',
    tips: 'Intră prin pasajul stației de metrou Serdica; partea deschisă se vede la orice oră. Rotonda Sfântul Gheorghe și Biserica Sveta Nedelia sunt la două minute.',
  },
  content: {
    heroSubtitle: 'Roma la două stații de metrou',
    fullDescription:
      'Dacă pierzi trenul în stația Serdica, nu te supăra: te așteaptă un oraș de acum șaisprezece veacuri. Printre scările rulante sunt o stradă cu lespezi uriașe, case cu podele încălzite și un mozaic pe care a călcat cineva cu sandale sigur foarte curate. Sus, clădiri cu coloane păzesc oameni importanți. Jos nu se mai grăbește nimeni.',
    history: [
      {
        title: 'Serdii și apa caldă',
        year: 'Mileniul I î.Hr.',
        text: 'Tribul trac al serdilor alege un câmp cu izvoare minerale. Numele lui rămâne orașului. Când vin romanii, găsesc gata încălzit ce e mai important pentru o baie bună.',
      },
      {
        title: 'Un edict pentru mai mult aer',
        year: 'Anul 311',
        text: 'Împăratul Galerius, care până atunci îi prigonește pe creștini, le îngăduie credința. Edictul e legat de Serdica. Cu doi ani înaintea vestitului Edict de la Milano, cineva hotărăște aici că rugăciunea nu e o crimă.',
      },
      {
        title: 'Preferata lui Constantin',
        year: 'Secolul al IV-lea',
        text: 'Constantin cel Mare trage des în oraș. Se spune că îi zicea Roma lui. Până la urmă alege totuși Bosforul, iar Serdica are norocul să se facă Sofia.',
      },
      {
        title: 'Metroul sapă, istoria iese',
        text: 'Constructorii metroului dau de cartiere întregi. Arheologii lucrează zi și noapte, iar trenurile îi așteaptă. Azi, în drum spre peron, treci pe lângă o stradă romană adevărată.',
      },
    ],
    relatedPeople: [
      {
        name: 'Constantin cel Mare',
        role: 'Împărat roman (cca 272–337)',
        connection:
          'Îndrăgește Serdica și conduce imperiul de aici o vreme, înainte să-și întemeieze noua capitală.',
      },
      {
        name: 'Împăratul Galerius',
        role: 'Împărat roman († 311)',
        connection: 'De Serdica e legat edictul lui, prin care creștinii capătă dreptul să se roage.',
      },
    ],
    nearbySites: [
      {
        name: 'Strada principală romană',
        distance: '0 m',
        description: 'Lespezi pentru care de luptă și teniși de copii',
      },
      { distance: '100 m', description: 'O rotondă de cărămidă în spatele președinției' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'O biserică la o răscruce veche' },
      { distance: '400 m', description: 'Stele cu șase colțuri sub o cupolă mare' },
      { name: 'Baia minerală', distance: '350 m', description: 'Muzeul Sofiei și cișmele cu apă caldă' },
    ],
    restaurants: [
      { name: 'Restaurantul „Trenul de Roma întârzie”', description: 'Paste, lipie și supa zilei' },
      { name: 'Birtul „O sanda pe peron”', description: 'Tarator în trei minute' },
      {
        name: 'Cafeneaua „Scara rulantă coboară în secolul patru”',
        description: 'O cafea între două stații',
      },
      {
        name: 'Hotel „Decumanus la etajul doi”',
        description: 'Centru, perdele și două mii de ani de liniște',
      },
    ],
    mission: {
      title: 'Misiune: bilet pentru anul 311',
      description: 'Străbate orașul pe strada lui veche.',
      tasks: [
        { text: 'Găsește o lespede romană mai mare decât tine când stai jos' },
        { text: 'Fotografiază rămășițele Serdicii, sub cerul liber sau sub sticlă' },
        { text: 'Descoperă un loc din care vezi deodată ceva roman și ceva din secolul ăsta' },
        {
          text: 'Răspunde: ce trib a dat numele orașului?',
          quizQuestion: 'Ce trib trac a dat numele Serdicii?',
          quizAnswer: 'Serdi',
          quizHint: 'Taie ultimele două litere din numele orașului.',
        },
      ],
      reward: { badge: 'Sanda din Serdica', title: 'Călător printre veacuri' },
    },
    funFact:
      'Pe sub podelele caselor bogate trecea aer cald. Sofia a avut încălzire centrală cu mult înainte să aibă facturi pentru ea.',
    quiz: { answers: ['', 'Odrisi', 'Besi', 'Geți'] },
  },
  gallery: [
    { caption: 'Străzile Serdicii, păstrate sub Sofia de azi' },
    { caption: 'Un mozaic dintr-o casă bogată, pe care a călcat Roma' },
    { caption: 'Izvorul cald pentru care orașul e chiar aici' },
  ],
};
