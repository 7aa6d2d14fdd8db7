import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vârful Botev e punctul cel mai înalt din Stara Planina, iar de pe el, într-o zi senină, privirea ajunge din Câmpia Dunării până la Rila și Rodopi. Numele vechi e Iumrukceal, iar pe cel nou îl poartă din 1950. La 2.376 de metri sunt o stație meteorologică, ai cărei oameni iernează în nori, și un turn care se vede din toată Tracia. Sub pereții din sud cade Raisko Prăskalo.',
    workingHours: 'Tot anul (iunie–septembrie pentru urcare)',
    admission: 'Gratuit',
    tips: 'De la cabana Rai sunt vreo 3 ore, pe o coastă abruptă, pe alocuri asigurată. Ceața vine în câteva minute: urmează marcajul de iarnă și nu merge de unul singur.',
  },
  content: {
    heroSubtitle: 'Un vârf cu două fețe și o antenă',
    fullDescription:
      'Vârful Botev are 2.376 de metri și obiceiul să dispară în nori exact când scoți sandvișul. Pe vreme senină primești însă dintr-odată jumătate din Bulgaria: câmpia până la Dunăre de o parte, Tracia și Rodopii de alta. La nord coasta e înierbată și răbdătoare, la sud pereții cad brusc. Apoi ceața se întoarce și antena rămâne iar singură.',
  },
};
