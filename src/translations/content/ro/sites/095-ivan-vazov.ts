import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ivan Vazov se naște în casa aceasta din Sopot și încă de copil îi întâlnește pe oamenii care mai târziu vor intra în „Sub jug”. Curtea cu viță, vatra, prăvălia tatălui și raftul cu primele lui cărți sunt refăcute după incendiul orașului din 1877. În sălile vecine sunt manuscrisele lui și traducerile în zeci de limbi. Din curte se văd munții despre care scrie o viață întreagă.',
    admission: '5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Casa din care pornește „Sub jug”',
    fullDescription:
      'Înainte să ajungă scriitor, Ivan Vazov e un băiat care ar trebui să ajute în prăvălia tatălui și în loc de asta citește. Casa din Sopot îi ține minte pe amândoi: jos sunt mărfurile și socotelile, sus, cărțile. În curte sunt o viță, o fântână și exact atâta liniște cât îți trebuie ca să auzi cum scârțâie poarta din „Sub jug”. Apoi uită-te la vecini. Poate că sunt personaje de roman.',
  },
};
