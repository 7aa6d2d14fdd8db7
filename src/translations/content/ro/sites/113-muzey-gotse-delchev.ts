import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Până în 1951, Goțe Delcev se numește Nevrokop, iar muzeul ține minte orașul cu amândouă numele. Povestea începe de la Nicopolis ad Nestum al romanilor, ale cărui ruine sunt la câțiva kilometri, și ajunge la iarmaroacele, meșteșugurile și luptele pentru libertate de la sfârșitul secolului al XIX-lea. Un loc aparte îl au clopoțeii și tălăngile: după sunet își recunoșteau ciobanii turma în ceață.',
    admission: '3 leve (1,50 €)',
    tips: 'Mergi mai departe la ruinele de la Nicopolis ad Nestum, lângă Gărmen, la vreo zece minute cu mașina. De acolo drumul duce spre Leșten și Kovacevița.',
  },
  content: {
    heroSubtitle: 'Un oraș cu clopoței, iarmaroace și două nume',
    fullDescription:
      'O oaie cu un clopoțel bun nu poate lua pe nimeni prin surprindere. La muzeul din Goțe Delcev afli de ce ciobanii își alegeau sunetele ca pentru o orchestră și vezi de unde venea larma vestitului iarmaroc din Nevrokop. Printre arămuri, stofe și fotografii stau oamenii care voiau nu doar să facă negoț, ci și să fie liberi.',
  },
};
