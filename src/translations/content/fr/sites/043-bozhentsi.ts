import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bojentsi est à une forêt de Gabrovo et à deux cents ans d’aujourd’hui. Une centaine de maisons aux lourds toits de pierre, aux galeries de bois et aux pavés sont restées comme les ont laissées les marchands de laine, de miel et de cire. La tradition parle de Bojana, une noble qui trouve refuge ici après la chute de Tarnovo. Le village est une réserve, et le neuf n’y vient qu’en visite.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (maisons-musées payantes)',
    tips: 'Laisse la voiture avant le village et prends les pavés avec de bonnes semelles. Assieds-toi devant une tisane : ici, se presser ne sert à rien.',
  },
  content: {
    heroSubtitle: 'Un village aux toits de pierre',
    fullDescription:
      'Les dalles des toits de Bojentsi pèsent des tonnes et tiennent les maisons au sol même par le plus fort vent. Dessous vivaient des marchands qui couraient le monde en semaine et arrosaient leurs géraniums le dimanche. Les pavés sont inégaux exprès : ainsi l’eau file, et toi, tu marches lentement et tu vois davantage.',
  },
};
