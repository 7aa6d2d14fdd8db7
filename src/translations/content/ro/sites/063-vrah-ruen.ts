import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ruen e cel mai înalt vârf din munții Osogovo și stă exact pe granița cu Macedonia de Nord. De la 2.251 de metri se văd Rila, Pirin, Vitoșa și vârfuri macedonene îndepărtate. Creasta e înierbată și rotunjită, ușoară la mers, dar deschisă vântului și ceții, care vin repede. În iulie sunt pe coaste atâtea afine, cât să întârzii la prânz.',
    workingHours: 'Tot anul (vara pentru urcare)',
    admission: 'Gratuit',
    tips: 'Pornește de la cabana Osogovo sau de la locul numit Trite Buki. Ia cartea de identitate, fiindcă creasta merge pe granița de stat.',
  },
  content: {
    heroSubtitle: 'Un vârf, două maluri de cer',
    fullDescription:
      'Ruen nu se arată din prima. Drumul trece prin păduri, apoi prin ienupăr, apoi prin ceva ce crezi că e vârful și nu e. La urmă muntele se termină și începe cerul a două țări. Iarba e la fel de ambele părți, iar vântul n-are acte. Tu ia-le pe ale tale. Și o haină groasă, fiindcă Osogovo își face singur vremea.',
  },
};
