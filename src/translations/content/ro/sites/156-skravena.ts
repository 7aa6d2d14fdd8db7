import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În curtea tăcută de lângă Skravena sunt așezate oasele unor cetași ai lui Botev, căzuți în munte în 1876. După moartea voievodului, ceata se împarte în grupuri mici și urmăritorii le ajung unul câte unul. Oamenii locului le strâng oasele pe ascuns și le păzesc ani la rând. Azi osuarul e modest, iar numele se citesc încet, fiindcă în spatele fiecăruia stau vreo douăzeci de ani de viață.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Lasă o floare, dacă ai. Locul e aproape de drumul spre Botevgrad; fă-ți timp vreo douăzeci de minute.',
  },
  content: {
    heroSubtitle: 'O curte în care se citește încet',
    fullDescription:
      'Osuarul de lângă Skravena e modest și tocmai asta i se potrivește. Aici se odihnesc cetași ai lui Hristo Botev care în mai 1876 trec Dunărea și nu mai apucă vara. Erau croitori, învățători, studenți, negustori. Unii au douăzeci de ani. Intră încet, găsește un nume și spune-l. Mai mult nu se cere.',
  },
};
