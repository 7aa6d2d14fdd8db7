import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Țarul Ioan Asan al II-lea ridică Biserica Sfinții 40 de Mucenici în cinstea victoriei de la Klokotnița, câștigată chiar de ziua acestor sfinți, pe 9 martie 1230. Înăuntru stau coloane de piatră cu inscripții mai vechi decât biserica: hanul Omurtag cugetă în piatră că omul, și bine de trăiește, moare, iar altul se naște. Lângă a lui e coloana lui Ioan Asan, care înșiră pământurile cucerite. Pe 22 septembrie 1908 e proclamată aici Independența Bulgariei, iar sub podea se odihnește un domnitor în care mulți îl văd pe țarul Caloian.',
    workingHours: 'Vara: 09:00–18:00. Iarna: 09:00–17:00.',
    admission: '6 leve (3 €). Ghid: 10 leve.',
    tips: 'Caută inscripția lui Omurtag și roagă pe cineva să ți-o traducă. Biserica e la poalele cetății Țarevets, în cartierul Asenov, și cobori la ea de la cetate în vreo zece minute.',
  },
  content: {
    heroSubtitle: 'Coloane care vorbesc la persoana întâi',
    fullDescription:
      'De obicei, coloanele doar țin tavanul. Acestea povestesc. Una e pusă de hanul Omurtag, alta, de țarul Ioan Asan al II-lea, și între ele sunt patru veacuri diferență, dar stau ca doi oameni la vorbă. În aceeași biserică, Bulgaria ajunge din nou independentă. Puține locuri au auzit vorbe atât de importante sub un acoperiș atât de jos.',
  },
};
