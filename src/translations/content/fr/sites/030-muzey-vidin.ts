import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le konak (siège du pouvoir ottoman) de Vidin est construit pour des gouverneurs ottomans, mais ses encorbellements et ses avant-toits courbes rappellent plutôt la Renaissance nationale bulgare. Ses salles réunissent la partie la plus ancienne de l’histoire de la ville : les villes romaines de Bononia et de Ratiaria, des statues de marbre, des bijoux et des monnaies d’Ivan Sratsimir. Ratiaria a été la capitale de toute une province, et voici quelques-unes des rares richesses sauvées des pilleurs.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La maison où Rome porte un fez',
    fullDescription:
      'Le musée de Vidin vit dans un vieux konak (siège du pouvoir ottoman), comme si Rome, le sultan et un bâtisseur bulgare avaient partagé un même toit. Dès l’entrée, c’est le Danube qui t’accueille, avec des ancres, des amphores et des villes que le fleuve a nourries puis mangées. Viennent ensuite les dieux de marbre de Ratiaria et les pièces d’argent du dernier tsar qui a régné ici.',
    history: [
      {
        title: 'Le port de Bononia',
        year: 'Ier siècle',
        text: 'Les Romains bâtissent une forteresse là où se trouve Vidin et l’appellent Bononia. Des bateaux en partent avec du blé et des nouvelles. Le nom se répète si longtemps qu’il finit par devenir « Bdin », puis « Vidin ».',
      },
      {
        title: 'Un tsar avec sa propre monnaie',
        year: 'v. 1356–1396',
        text: 'Ivan Sratsimir gouverne Vidin comme un royaume à part et frappe sa monnaie. Quand Tarnovo est déjà tombée, il y a encore ici un tsar bulgare. Pour quelques années seulement.',
      },
      {
        title: 'De la police au musée',
        year: 'XVIIIe–XXe siècle',
        text: 'Le konak abrite des gouverneurs ottomans, puis des gendarmes bulgares. Sa tour et sa galerie sont refaites dans le goût de la Renaissance nationale, et le bâtiment a enfin l’air plus débonnaire que ses maîtres.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Sratsimir',
        role: 'Tsar de Vidin (v. 1324–1397)',
        connection:
          'Ses monnaies sont parmi les plus petites choses du musée. Ce sont elles qui prouvent combien la ville était grande.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'Le château sur le fleuve, qui gardait la ville' },
      {
        name: 'Les portes fortifiées',
        distance: '300 m',
        description: 'Une ville qui entre et sort toujours par ses remparts',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Le parc du Danube',
        distance: '400 m',
        description: 'De vieux arbres et un fleuve large et lent',
      },
      { distance: '47 km', description: 'Des chasseurs et des danseurs sur les parois d’une grotte' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le silure paie l’impôt »',
        distance: '250 m',
        description: 'Soupe de poisson avec beaucoup de citron',
      },
      {
        name: 'Mehana « Deux rives, une assiette »',
        description: 'Feuilles de chou farcies et poisson grillé',
      },
      { name: 'Café « Konak et kaïmak »', description: 'Un café fort sous une ombre épaisse' },
      {
        name: 'Hôtel « Le fleuve passe en premier »',
        distance: '600 m',
        description: 'Fenêtres sur le Danube et petit-déjeuner tranquille',
      },
    ],
    mission: {
      title: 'Mission : le visiteur de Bononia',
      description: 'Imagine que tu débarques d’un navire romain et que tu cherches un visage connu.',
      tasks: [
        { text: 'Trouve un dieu ou un héros à qui il manque quelque chose et décris ce qu’il tenait' },
        { text: 'Photographie la galerie courbe du konak' },
        { text: 'Compare la plus petite monnaie à ton ongle' },
        {
          text: 'Dis le nom du héros qui se repose',
          quizQuestion: 'Quel héros se repose, appuyé sur sa massue, dans le marbre de Ratiaria ?',
          quizAnswer: 'Hercule',
          quizHint: 'Avant de se reposer, il a accompli douze durs travaux.',
        },
      ],
      reward: { badge: 'Citoyen de Bononia', title: 'Visa romain en poche' },
    },
    funFact:
      'Ratiaria portait le titre de « colonie » et avait des ateliers d’armes. Il en reste un champ, quelques murs et des noms gravés dans la pierre. Presque tout ce que nous en avons encore de beau est dans cette maison.',
    quiz: { answers: ['', 'Achille', 'Ulysse', 'Persée'] },
  },
  gallery: [
    { caption: 'Le vieux konak de Vidin, devenu musée' },
    { caption: 'Une amphore qui descendait autrefois le Danube avec son chargement' },
    { caption: 'Un pot de vieilles monnaies : toute une histoire dans une poignée' },
  ],
};
