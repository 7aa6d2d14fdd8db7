import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mica biserică din Dobărsko e pictată în 1614 și închinată sfinților ostași Teodor Tiron și Teodor Stratilat. Pe dinafară e joasă și modestă, iar înăuntru nu e o palmă goală: sute de chipuri, în culori care țin de patru veacuri. Cele mai multe întrebări le stârnește lumina din jurul lui Hristos, care aduce cu o rachetă. Tradiția leagă satul de ostașii orbiți ai lui Samuil, care și-au spălat ochii la izvorul de aici.',
    admission: '2 leve (1 €)',
    tips: 'Fotografiază fără bliț, fiindcă strică picturile. Dacă ușa e încuiată, întreabă prin sat: de obicei cheia e pe aproape.',
  },
  content: {
    heroSubtitle: 'Un cer din 1614 într-o biserică joasă',
    fullDescription:
      'Pleacă fruntea ca să intri, apoi ridic-o și uită s-o mai cobori. Fiecare perete al bisericii vorbește: sfinți călare, ospețe, minuni, furtuni. Meșterii n-au semnat, dar au lăsat sute de chipuri. Au ochi atât de vii, că îți vine fără să vrei să spui „Bună ziua”.',
  },
};
