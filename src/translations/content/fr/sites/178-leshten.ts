import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lechten est un petit village des Rhodopes aux toits de pierre, avec une vue sur le Pirin pour laquelle on vient de loin. Les maisons ont été sauvées une à une et accueillent aujourd’hui des hôtes. L’église Sainte-Paraskeva date de la première moitié du XIXe siècle et, un peu à l’écart, se tient la Maison d’argile toute ronde, comme façonnée par un enfant avec un très gros tas d’argile.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Laisse la voiture à l’entrée du village : les rues sont étroites et raides. Kovatchévitsa est à environ 8 km sur la même route et vaut le détour.',
  },
  content: {
    heroSubtitle: 'Un village qui se rallume maison par maison',
    fullDescription:
      'À Lechten, rien ne presse : la grand-rue se parcourt en cinq minutes si tu ne t’arrêtes pas, et tu t’arrêteras. Des dalles de pierre sur les toits, des portes de bois, une treille, un chat. Au siècle dernier, les gens descendent vers les villes et les fenêtres s’éteignent. Puis quelqu’un allume une lampe dans la première maison réparée, un autre dans la voisine, et le village décide de rester.',
    history: [
      {
        title: 'Des maisons de ce qu’il y a',
        year: 'XIXe siècle',
        text: 'En bas, on bâtit en pierre, en haut en bois et en brique crue, et par-dessus on pose de lourdes dalles. Ce n’est pas la mode, c’est simplement ce que donne la montagne. Aujourd’hui, on vient de l’autre bout du monde photographier cela.',
      },
      {
        title: 'Une église pour la sainte du vendredi',
        year: 'Première moitié du XIXe siècle',
        text: 'Le village élève une église à sainte Paraskeva, que le peuple appelle Petka. Modeste au-dehors, elle a dedans un plafond de bois et une iconostase sculptée. Les artisans n’ont pas signé.',
      },
      {
        title: 'Les fenêtres s’éteignent',
        text: 'Les jeunes partent travailler, l’école ferme, les mauvaises herbes entrent sans invitation. À un moment, les maîtres de maison qui passent l’hiver ici sont moins nombreux que les doigts des mains.',
      },
      {
        title: 'Lechten se réveille',
        year: 'Depuis les années 1990',
        text: 'On se met à réparer les vieilles maisons avec de vraies dalles et de vraies poutres, et elles ouvrent aux visiteurs. Un peu à l’écart du village en surgit même une toute neuve : ronde, en argile et en paille. On dirait un champignon qui a lu un livre d’architecture.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sainte Paraskeva',
        role: 'Sainte, appelée Petka',
        connection:
          'La vieille église du village lui est dédiée. Le peuple voit en elle la protectrice des femmes et des travaux de la maison.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église Sainte-Paraskeva',
        distance: '100 m',
        description: 'Un plafond de bois et de fraîches dalles de pierre',
      },
      { name: 'La Maison d’argile', distance: '500 m', description: 'Pas un seul angle pointu' },
    ],
    nearbyAttractions: [
      {
        name: 'Kovatchévitsa',
        distance: '8 km',
        description: 'De hautes maisons qui se tendent leurs avant-toits',
      },
      { distance: '14 km', description: 'Les sonnailles et les foires de la vieille Nevrokop' },
      { name: 'La Mesta', distance: '6 km', description: 'Elle serpente entre le Pirin et les Rhodopes' },
    ],
    restaurants: [
      {
        name: 'Mehana « La poêle connaît le chemin »',
        description: 'Du patatnik (galette de pommes de terre) à la croûte croustillante',
      },
      {
        name: 'Auberge « Des lentilles, pour une fois »',
        description: '« Lechta », c’est la lentille : à Lechten, pas moyen d’y échapper',
      },
      { name: 'Café « Le Pirin sur la chaise d’en face »', description: 'Confiture de figues vertes' },
      {
        name: 'Maison d’hôtes « Dalle après dalle »',
        distance: '150 m',
        description: 'Des murs épais et un long sommeil',
      },
      {
        name: 'Maison d’hôtes « Sans télé, avec grillons »',
        distance: '250 m',
        description: 'Le programme du soir commence à la nuit tombée',
      },
    ],
    mission: {
      title: 'Mission : allumeur de lanternes d’un jour',
      description: 'Fais le tour du village et apprends quelle fenêtre s’est allumée la première.',
      tasks: [
        { text: 'Trouve trois portes différentes et choisis celle où tu frapperais' },
        { text: 'Photographie un toit de pierre avec la montagne derrière' },
        { text: 'Assieds-toi une minute sans parler et compte les sons différents que tu entends' },
        {
          text: 'Réponds : en quoi est la maison ronde ?',
          quizQuestion: 'De quel matériau est faite la maison tout en rondeurs, près de Lechten ?',
          quizAnswer: 'Argile',
          quizHint: 'On en fait aussi des pots.',
        },
      ],
      reward: { badge: 'Fenêtre allumée', title: 'Voisin de Lechten' },
    },
    funFact:
      'Les dalles de pierre d’un tel toit pèsent autant que plusieurs voitures. On choisit donc d’abord les poutres, et ensuite la couleur des rideaux.',
    quiz: { answers: ['Verre', '', 'Marbre', 'Métal'] },
  },
  gallery: [
    { caption: 'La maison d’argile de Lechten au couchant, au-dessus de la Mesta' },
    { caption: 'La modeste église Sainte-Paraskeva au bord du village' },
    { caption: 'Un feu dans l’âtre de l’une des maisons réparées' },
  ],
};
