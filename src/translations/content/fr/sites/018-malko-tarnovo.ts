import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Malko Tarnovo garde la mémoire de la Strandja dans plusieurs maisons de la Renaissance nationale réunies autour d’une même cour. Dans l’une, les trouvailles thraces de Michkova Niva ; dans l’autre, des costumes, des tissus et des cornemuses ; dans la troisième, l’insurrection de la Transfiguration de 1903, quand la montagne a pendant une vingtaine de jours sa propre république. Au musée, on parle des insurgés comme de parents, et cela sonne juste.',
    workingHours: 'Été : 08:00–17:00, Hiver : 08:00–12:00, 13:00–16:00',
    admission: '3–5 leva (1,50–2,50 €)',
  },
  content: {
    heroSubtitle: 'La Strandja rangée dans quelques maisons',
    fullDescription:
      'D’abord vient la forêt, puis encore la forêt, et la ville tout à la fin. À Malko Tarnovo, les maisons sont habillées de planches et leurs histoires se racontent à voix basse, près du poêle. Le musée mène des Thraces aux insurgés et passe en chemin par des sonnailles de moutons, des inscriptions sur pierre et des costumes bariolés comme la Strandja en automne.',
  },
};
