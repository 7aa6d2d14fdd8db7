import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les habitants de Varna passent chaque jour devant des murs hauts comme un immeuble de six étages, restes des thermes d’Odessos. Construits à la fin du IIe siècle, ils comptaient parmi les plus grands bains publics de tout l’Empire romain. On reconnaît encore les vestiaires, les bassins chauds et froids et, sous les sols, les fours et les conduits par où passait l’air chaud. Ici, on se baignait, on discutait, on concluait des affaires et on cancanait.',
    workingHours: '10:00–17:00 (mar–dim)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'De vieux murs habitués à la mousse et aux commérages',
    fullDescription:
      'Tu entres, tu laisses tes vêtements, tu traverses la salle tiède, puis la chaude, et enfin tu sautes dans la froide. C’est ainsi qu’on se baignait à Odessos il y a dix-huit siècles, et personne n’était pressé de rentrer, car à la maison il n’y avait pas de bain. Du bâtiment se dressent d’énormes murs, mais le plus intelligent est en bas : les fours d’où partait la chaleur.',
    history: [
      {
        title: 'Un bain pour toute une ville',
        year: 'Fin du IIe siècle',
        text: 'Les Romains construisent des thermes grands comme un petit quartier. Dedans brillent le marbre, les statues et les mosaïques. Pauvres et riches partagent le même bassin, mais le riche a quelqu’un pour porter sa serviette.',
      },
      {
        title: 'L’eau coûte cher',
        year: 'IIIe siècle',
        text: 'Des milliers d’arbres brûlent pour que les sols soient chauds, et l’entretien pèse sur la ville. Quelques générations plus tard, les grands bains s’arrêtent, et l’on s’en construit de plus petits.',
      },
      {
        title: 'Les briques changent d’adresse',
        text: 'Le bâtiment abandonné devient une carrière. Les gens de Varna y prennent pierre et brique pour leurs maisons et leurs églises. Un morceau des thermes se cache donc peut-être dans un mur tout à fait ordinaire.',
      },
      {
        title: 'Les archéologues font entrer la lumière',
        text: 'Longtemps, on appelle une haute ruine « la Tour romaine ». Les fouilles montrent que ce n’est pas une tour, c’est un coin d’immenses bains. Puis apparaissent les salles, les canaux et les entrées de service.',
      },
      {
        title: 'Un été entre les colonnes',
        year: 'Aujourd’hui',
        text: 'Plus personne ne s’y baigne, mais les soirs d’été on y entend parfois de la musique. L’acoustique est bonne : des milliers de Romains l’ont vérifiée en chantant dans leur bain.',
      },
    ],
    relatedPeople: [
      {
        name: 'L’empereur Septime Sévère',
        role: 'Souverain de Rome (193–211)',
        connection: 'Les monnaies de son règne aident à dater les thermes.',
      },
      {
        name: 'Karel Škorpil',
        role: 'Archéologue (1859–1944)',
        connection: 'Il étudie les ruines alors que seule une partie en dépasse entre les maisons.',
      },
    ],
    nearbySites: [
      { name: 'La salle des bassins chauds', distance: '50 m', description: 'Trouve les bouches d’air' },
      {
        name: 'L’église de la Vierge',
        distance: '30 m',
        description: 'Une petite église contre des murs immenses',
      },
    ],
    nearbyAttractions: [
      { distance: '300 m', description: 'Un navire de guerre dans le jardin' },
      { distance: '1,1 km', description: 'Statues et lampes d’Odessos' },
      { distance: '16 km', description: 'Des cellules sans la moindre salle de bains' },
    ],
    restaurants: [
      {
        name: 'Restaurant « La Serviette du sénateur »',
        description: 'Cuisine légère après une lourde histoire',
      },
      { name: 'Boulangerie « Le Sol chauffé »', description: 'Des petits pains tout droit sortis du four' },
      { name: 'Café « Le savon se tait »', description: 'Un café avec beaucoup de mousse' },
      { name: 'Hôtel « Odessos en peignoir »', distance: '350 m', description: 'L’eau chaude est comprise' },
    ],
    mission: {
      title: 'Mission : un Romain au bain',
      description: 'Traverse les thermes dans le bon ordre.',
      tasks: [
        { text: 'Trouve les piliers sur lesquels reposait le sol chauffé' },
        { text: 'Photographie le plus haut mur des thermes' },
        { text: 'Choisis une salle et devine si elle était chaude ou froide' },
        {
          text: 'Réponds : qu’est-ce qui passait sous les sols ?',
          quizQuestion: 'Que faisait-on passer sous les sols des thermes romains pour les chauffer ?',
          quizAnswer: 'De l’air chaud',
          quizHint: 'C’est lui qui fait monter les montgolfières dans le ciel.',
        },
      ],
      reward: { badge: 'Propre comme un Romain', title: 'Citoyen d’Odessos' },
    },
    funFact:
      'Les Romains n’avaient pas de savon comme le nôtre. Ils s’enduisaient d’huile d’olive et la raclaient avec une cuillère de métal recourbée, en même temps que toute la poussière de la journée.',
    quiz: { answers: ['', 'De l’eau froide', 'Du sable chaud', 'Du plomb fondu'] },
  },
  gallery: [
    { caption: 'Les hauts murs des thermes romains de Varna' },
    { caption: 'Les murets entre lesquels passait l’air chaud' },
    { caption: 'Un flacon à huile : sans lui, personne n’entrait au bain' },
    { caption: 'Les colonnes de marbre entre lesquelles Odessos se promenait' },
  ],
};
