import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În vârful unei stânci de lângă satul Tatul e săpat un mormânt deschis spre cer. În el zăcea cândva un rege sau un preot trac, cinstit ca semizeu, iar mulți recunosc în locul acesta descrierile mormântului lui Orfeu. În jurul stâncii sunt trepte, nișe și jgheaburi pentru vinul de jertfă, iar mai jos, un zid solid din blocuri mari, ridicat în secolele IV–III înainte de Hristos. În ziua cea mai lungă a anului, lumea vine încă pe întuneric, ca să întâmpine soarele lângă sarcofag.',
    workingHours: 'Vara: zilnic 09:00–19:00. Iarna: zilnic 09:00–17:00.',
    admission: '3 leve (1,50 €)',
    tips: 'De la parcare mergi vreo zece minute pe o potecă dreaptă. Cel mai bine e dimineața devreme, când nu e nimeni și se aud doar ciocârliile. Până la Momcilgrad sunt vreo 15 km.',
  },
  content: {
    heroSubtitle: 'Un pat de piatră deschis spre răsărit',
    fullDescription:
      'Stânca de la Tatul are trepte, nișe și, în vârf, un pat pentru un om pe care ceilalți voiau să-l vadă mai aproape de soare. Numele lui lipsește. Localnicii îi zic Orfeu, savanții sunt mai prudenți, iar ciocârliile cântă de parcă întrebarea ar fi lămurită de mult. Rămâi jos și lasă vântul să intre în vorbă.',
  },
};
