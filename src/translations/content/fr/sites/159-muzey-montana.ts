import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deux divinités gardent la ville qui s’appelle aujourd’hui Montana : Diane et Apollon, dont le sanctuaire était à la source, sous la forteresse. Le musée en réunit les pierres, avec des prières, des remerciements et des noms de soldats venus de l’autre bout de l’empire. Une inscription parle même d’une chasse aux ours et aux bisons pour les spectacles de Rome. Après les Romains viennent la vieille Koutlovitsa et la ville avec tous ses noms plus récents.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des lettres à Diane gravées dans la pierre',
    fullDescription:
      'Ici, les gens ne chuchotaient pas leurs prières, ils les gravaient. Soldats, esclaves et gouverneurs demandaient à Diane et Apollon la santé, la victoire, une bonne chasse. Les pierres ont survécu, ceux qui priaient non. Promène-toi entre elles comme entre des boîtes aux lettres. L’une des lettres raconte comment on attrapait des ours vivants dans la forêt.',
    history: [
      {
        title: 'La ville « Montagne »',
        year: 'IIe siècle',
        text: 'Les Romains appellent la petite ville tout simplement « Montagne ». Près de la source, ils installent un sanctuaire et, au-dessus, une forteresse. L’eau sert aux dieux comme aux pieds fatigués.',
      },
      {
        title: 'Le marché de Koutlovitsa',
        year: 'XVe–XIXe siècle',
        text: 'La ville change de nom et de maîtres, mais le marché reste. Les vieux marbres entrent dans les clôtures sans que personne les lise.',
      },
      {
        title: 'Les pierres rentrent à la maison',
        text: 'Les archéologues découvrent le sanctuaire et rangent les dédicaces. On s’aperçoit soudain qu’ici ont vécu des gens aux noms venus de trois continents.',
      },
    ],
    relatedPeople: [
      {
        name: 'Tiberius Claudius Ulpianus',
        role: 'Commandant romain (IIe s.)',
        connection: 'Il a donné l’ordre d’attraper des ours. La pierre s’en souvient.',
      },
    ],
    nearbySites: [
      { name: 'La cour aux inscriptions', distance: '0 m', description: 'La poste de pierre d’une déesse' },
      { name: 'La forteresse antique', distance: '1 km', description: 'De là, on voit toute la ville' },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'Un âtre et de la vaisselle bariolée' },
      { distance: '30 km', description: 'Un monastère qui a brûlé et ressuscité' },
    ],
    restaurants: [
      {
        name: 'Auberge « Diane rentre tard de la chasse »',
        description: 'Du gibier en image seulement, du veau dans l’assiette',
      },
      { name: 'Grill « L’ours s’est échappé »', distance: '250 m', description: 'Dieu merci. Kébaptché' },
      { name: 'Café « Apollon sort de répétition »', description: 'Des tables au soleil' },
      {
        name: 'Hôtel « Trois noms plus tôt »',
        distance: '600 m',
        description: 'Les clés ne portent qu’un numéro',
      },
    ],
    mission: {
      title: 'Mission : une demande à la pierre',
      description: 'Les dieux sont à la retraite, mais l’adresse est toujours bonne.',
      tasks: [
        { text: 'Découvre une inscription avec un nom que tu saurais prononcer' },
        { text: 'Photographie une plaque de pierre en lettres latines' },
        { text: 'Imagine une demande de cinq mots qui vaille la peine d’être gravée' },
        {
          text: 'Apprends où partaient les ours',
          quizQuestion: 'Pourquoi attrapait-on des ours et des bisons vivants près de Montana ?',
          quizAnswer: 'Pour les spectacles de Rome',
          quizHint: 'Dans cette ville, il y a le Colisée.',
        },
      ],
      reward: { badge: 'Facteur de pierre', title: 'Ami de Diane' },
    },
    funFact:
      'L’inscription de la chasse date de 147. Soldats et marins parcouraient les forêts et attrapaient des bêtes sans les tuer. Il n’est écrit nulle part ce que pensait l’ours en route vers Rome.',
    quiz: {
      answers: ['', 'Pour le travail des champs', 'Pour les offrir à Diane', 'Pour un jardin zoologique'],
    },
  },
  gallery: [
    { caption: 'Un relief de marbre avec les dieux que la ville priait' },
    { caption: 'Un ours : l’une des inscriptions raconte une chasse aux ours vivants' },
    { caption: 'Les murs de la forteresse antique au-dessus de la ville' },
  ],
};
