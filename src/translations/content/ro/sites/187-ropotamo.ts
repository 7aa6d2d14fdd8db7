import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Râul pe care se grăbesc doar peștișorii',
    fullDescription:
      'Bărcile pornesc de la pod, iar după primul cot marea e deja uitată. De copaci atârnă liane, țestoasele se usucă pe crengi căzute, iar peste apă trece o scânteie albastră: pescărelul albastru. Vărsarea e la doar câțiva kilometri. Dar Ropotamo e un râu căruia nimeni nu i-a spus să se grăbească.',
  },
};
