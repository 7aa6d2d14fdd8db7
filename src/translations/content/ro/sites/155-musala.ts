import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mai înalt decât Musala nu e nimic în Balcani: 2.925 de metri, cu doar câțiva mai mult decât Olimpul. Vârful de piatră al Rilei e gol și vântos, iar de pe el recunoști aproape toți munții Bulgariei. Sub el sunt șapte lacuri glaciare, iar cel mai înalt, Lacul de Gheață, uneori nu se dezgheață până în iulie. Observatorii de la stația meteorologică de sus măsoară vremea din 1932.',
    workingHours: 'Tot anul (iunie–septembrie pentru urcare)',
    admission: 'Telescaun: 30 leve (15 €) dus-întors',
    tips: 'De la Boroveț ia telegondola până la Iastrebeț; de acolo până pe vârf sunt vreo 3 ore. Verifică prognoza: furtunile de după-amiază vin aici aproape după orar.',
  },
  content: {
    heroSubtitle: 'Punctul cel mai înalt dintre două mări',
    fullDescription:
      'Ești la 2.925 de metri și mai sus n-ai unde. Tot ce mai e în Balcani e mai jos: cele șapte lacuri de sub vârf, pinii de la Boroveț, orașele în care acum e cald. Drumul e lung, dar nu e pentru alpiniști, iar ultimii metri se fac pe lângă o balustradă de fier. Sus bate vântul, așa că întâi pune-ți geaca și abia apoi privește.',
  },
};
