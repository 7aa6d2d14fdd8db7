import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’iconostase de l’église de la Vierge, à Pazardjik, ressemble à un jardin découpé au couteau. Des sculpteurs de Debar ont tiré du noyer des grappes, des oiseaux, des anges et des scènes bibliques entières où les figures sont grandes comme une paume. L’église est achevée en 1837 ; dehors, elle est de pierre sévère et garde toute sa beauté pour l’intérieur. Une partie des icônes est de Stanislav Dospevski.',
    admission: 'Gratuit',
    tips: 'Place-toi de côté pour voir la profondeur de la sculpture. Cherche la danse de Salomé : elle est habillée en fille du pays.',
  },
  content: {
    heroSubtitle: 'Un bosquet de noyer taillé au ciseau',
    fullDescription:
      'Au-dehors, l’église est une maison de pierre réservée, basse et sévère. Ouvre la porte et tu entres dans un jardin de bois. Des grappes pendent, des oiseaux picorent, des anges se penchent et, au milieu de tout cela, une fille de roi danse en habits de la Renaissance nationale bulgare. Les sculpteurs y ont mis des années. Donne-leur au moins un quart d’heure.',
    history: [
      {
        title: 'Une église taillée dans une peau de bœuf',
        year: 'Avant 1837',
        text: 'La tradition raconte que le gouverneur permit une église grande comme une peau de bœuf. Les gens la découpèrent en fines lanières et en entourèrent tout le terrain. Puis ils enfoncèrent l’église dans la terre, pour qu’elle ne dépasse pas la mosquée.',
      },
      {
        title: 'La lumière du noyer',
        year: 'XIXe siècle',
        text: 'Des sculpteurs du pays de Debar taillent l’iconostase morceau par morceau. Si tu te places de côté, le bois prend soudain de la profondeur et les figures se détachent du fond.',
      },
      {
        title: 'Les nouvelles icônes',
        year: 'Milieu du XIXe siècle',
        text: 'Stanislav Dospevski peint des saints au visage de gens que tu croiserais au marché. Il a étudié en Russie, et les visages de ses icônes ont des ombres, des joues et du caractère.',
      },
    ],
    relatedPeople: [
      {
        name: 'Makri Negriev',
        role: 'Sculpteur sur bois du pays de Debar (XIXe s.)',
        connection: 'On lui attribue les scènes de bois d’ici. Son couteau racontait plus vite qu’une plume.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'La maison du peintre de ces visages' },
      { distance: '100 m', description: 'Le récit de toute la ville' },
    ],
    nearbyAttractions: [
      { name: 'Le parc de l’Île', distance: '1 km', description: 'Une ombre tachetée au bord de la Maritsa' },
      { distance: '23 km', description: 'Des murs au-dessus de la ville de Péchtera' },
    ],
    restaurants: [
      {
        name: 'Auberge « Bois de noyer, cuillère de bois »',
        description: 'Du maigre et du gras, dans des poêles séparées',
      },
      {
        name: 'Mehana « La grappe ne se touche pas »',
        distance: '250 m',
        description: 'Brochettes, et du raisin pour dessert',
      },
      { name: 'Café « Un copeau de vanille »', description: 'Un cake dont il ne reste rien' },
      {
        name: 'Hôtel « Le Clocher discret »',
        distance: '400 m',
        description: 'Il ne te réveille pas plus tôt qu’il ne faut',
      },
    ],
    mission: {
      title: 'Mission : un jardin sans jardinier',
      description: 'Rien ne pousse, et tout est en fleur.',
      tasks: [
        { text: 'Trouve un oiseau qui picore un fruit' },
        { text: 'Photographie les boiseries de côté, pour qu’on voie leur profondeur' },
        { text: 'Si tu sculptais le bois, quel animal cacherais-tu ici ? Cherche s’il y est' },
        {
          text: 'Trouve qui danse',
          quizQuestion: 'Quelle danseuse de la Bible est habillée en fille du pays ?',
          quizAnswer: 'Salomé',
          quizHint: 'Le roi Hérode regrette beaucoup de l’avoir regardée.',
        },
      ],
      reward: { badge: 'Jardinier du noyer', title: 'Connaisseur du ciseau et de la feuille' },
    },
    funFact:
      'Le jardin de bois a coûté environ soixante-dix mille piastres. La ville n’avait pas tant d’argent et l’a emprunté. La dette est remboursée depuis longtemps, et les grappes pendent toujours.',
    quiz: { answers: ['', 'Ruth', 'Esther', 'Rébecca'] },
  },
  gallery: [
    { caption: 'L’église de la Vierge à Pazardjik' },
    { caption: 'Le jardin de bois des sculpteurs de Debar' },
    { caption: 'La Vierge à l’Enfant, patronne de l’église' },
  ],
};
