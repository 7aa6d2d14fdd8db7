import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub vârful Okolcița, în munții de lângă Vrața, se încheie drumul cetei lui Botev. Spre seara zilei de 20 mai 1876, pe stil vechi, voievodul e împușcat și moare la douăzeci și opt de ani. Monumentul de piatră din vârf se vede din câmpie de la zeci de kilometri, iar în fiecare an, pe 2 iunie, se adună aici oameni porniți pe jos din Kozlodui, pe urmele cetei.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Până la monument duce un drum asfaltat din Vrața. Sus bate vântul aproape mereu, iar din poiană se vede până la Dunăre, dacă aerul e limpede.',
  },
  content: {
    heroSubtitle: 'Ultimul bivuac al lui Botev',
    fullDescription:
      'De aici, câmpia pare netedă până la Dunăre. Cetașii au văzut același lucru când știau deja că ajutorul nu va veni. Drumul lor ține doar câteva zile, dar se reface pe jos de mai bine de un secol. Oprește-te lângă monumentul alb și privește în jos: distanța se înțelege mai bine cu ochii decât în kilometri.',
  },
};
