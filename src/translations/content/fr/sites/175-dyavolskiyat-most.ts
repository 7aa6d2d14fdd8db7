import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Trois arcs de pierre enjambent l’Arda près d’Ardino depuis le début du XVIe siècle et n’ont pas encore bougé. Le pont est long de 56 m, et le plus grand arc s’élève à presque douze mètres au-dessus de l’eau. On raconte que le bâtisseur acheva l’œuvre de son père en emmurant l’ombre de sa bien-aimée ; une autre tradition voit dans la pierre l’empreinte du diable en personne. À midi, le reflet referme l’arc en un cercle parfait.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'D’Ardino, il y a environ 10 km, les derniers par une étroite piste de terre. Près du pont, la rivière est peu profonde et bonne pour patauger : prends des chaussures de rechange.',
  },
  content: {
    heroSubtitle: 'Un arc qui devient cercle à midi',
    fullDescription:
      'Le pont sur l’Arda a un demi-millénaire et se passe de parapet. La rivière lui sert de miroir : par eau calme, les trois arcs se ferment en cercles. Les uns assurent qu’il y a dans la pierre une empreinte du diable. D’autres cherchent l’ombre emmurée par le bâtisseur. Tous descendent barboter.',
    history: [
      {
        title: 'Une route pour caravanes',
        year: 'Début du XVIe siècle',
        text: 'Le sultan Selim Ier ordonne de lancer un pont sur la route qui relie la côte égéenne à la Haute-Thrace. Des caravanes de chevaux et d’ânes le franchissent, et son parapet de pierre n’a que douze centimètres de haut.',
      },
      {
        title: 'Sans clou, sans fer',
        year: 'XVIe siècle',
        text: 'Les pierres sont des coins qui se soutiennent toutes seules. La plus haute, la clé de voûte, tient toutes les autres en refusant simplement de tomber.',
      },
      {
        title: 'L’empreinte',
        year: 'Aujourd’hui',
        text: 'Les gens d’ici te montreront un trou que le diable n’a toujours pas expliqué. Le pont est monument culturel, et le diable se tait.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar de Nédélino',
        role: 'Bâtisseur de la légende',
        connection:
          'Il achève le pont de son père. Son nom n’est resté que dans les contes, le pont est resté pour de vrai.',
      },
    ],
    nearbySites: [
      {
        name: 'L’eau basse sous le pont',
        distance: '50 m',
        description: 'Glacée à la cheville, joyeuse au genou',
      },
      {
        name: 'L’empreinte du diable',
        distance: '0 m',
        description: 'Demande à quelqu’un d’ici, elle se cache bien',
      },
    ],
    nearbyAttractions: [
      { distance: '24 km', description: 'Une forteresse dans le ciel' },
      { distance: '27 km', description: 'Un musée dont même le pont envierait les arcades' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le diable a oublié sa chaussure »',
        distance: '8 km',
        description: 'Agneau à la broche',
      },
      { name: 'Mehana « La Clé de voûte »', description: 'Sans elle, le menu s’écroule' },
      { name: 'Salon de thé « De l’ombre au miel »', description: 'Thé de montagne et galettes' },
      {
        name: 'Maison d’hôtes « Chut, le pont dort »',
        distance: '9 km',
        description: 'L’Arda berce gratuitement',
      },
    ],
    mission: {
      title: 'Mission : le fil du bâtisseur',
      description: 'Surveille ton ombre. Ici, on s’y connaît.',
      tasks: [
        { text: 'Passe par le beau milieu du pont sans faire d’ombre à personne' },
        { text: 'Photographie l’arche et son reflet' },
        { text: 'Trouve la clé de voûte de la plus grande arche' },
        {
          text: 'Dis ce que le bâtisseur a emmuré',
          quizQuestion: 'Selon la tradition, qu’est-ce que le bâtisseur a emmuré dans le pont ?',
          quizAnswer: 'L’ombre de sa bien-aimée',
          quizHint: 'Tu en as une quand il y a du soleil.',
        },
      ],
      reward: { badge: 'Passage sans ombre', title: 'Ami de l’Arda' },
    },
    funFact:
      'Les maçons croyaient que si l’on mesure l’ombre de quelqu’un avec un fil et qu’on emmure le fil, le bâtiment ne tombera pas. On passait donc vite près des chantiers, en évitant d’avoir le soleil dans le dos.',
    quiz: { answers: ['Une pièce d’or', 'Une fronde et une pierre', 'Les cornes d’un bélier'] },
  },
  gallery: [
    { caption: 'Le Pont du Diable sur l’Arda dans le soir calme' },
    { caption: 'Par eau calme, les arches et leurs reflets deviennent des cercles' },
    { caption: 'Un cheval sur la vieille route : seuls les braves passaient le pont' },
  ],
};
