import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Aproape de Slivnița, la Aldomirovți, stă micul monument de piatră de la care începe obiceiul bulgăresc de a ține minte soldații pe nume. E închinat celor căzuți în războiul sârbo-bulgar din 1885, când tânăra armată fără ofițeri superiori învinge în două săptămâni. În jur sunt dealurile pe care, în ceață și frig, se hotărăște războiul.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vezi-l împreună cu memorialul de lângă Slivnița, la câțiva kilometri. Povestește-le copiilor de ce războiul acesta e ținut minte ca războiul căpitanilor împotriva generalilor.',
  },
  content: {
    heroSubtitle: 'Piatra de la care începe un obicei',
    fullDescription:
      'Monumentul din Aldomirovți nu e înalt și nu încearcă să te impresioneze. E ridicat pentru soldați căzuți în noiembrie 1885 pe dealurile de lângă Slivnița. Mai târziu, aproape fiecare sat bulgăresc va avea placa lui de piatră cu nume. Obiceiul începe aici, într-un loc pe care mulți îl văd doar pe fereastra trenului. Coboară și citește.',
  },
};
