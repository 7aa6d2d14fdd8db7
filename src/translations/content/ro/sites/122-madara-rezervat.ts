import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În jurul Călărețului din Madara e o lume întreagă pe care cei grăbiți o ratează. Sub stânci e Peștera Mare, unde tracii cinsteau nimfele, iar în jur se văd o vilă romană, un templu păgân, biserici și chilii de pustnici. Pe scări abrupte de piatră ieși pe platou, unde sunt zidurile unei cetăți și o priveliște până la Pliska. Acustica din peșteră e minunată și uneori se țin acolo concerte.',
    admission: 'Cu biletul pentru Călărețul din Madara',
  },
  content: {
    heroSubtitle: 'Stânca la care se roagă toți',
    fullDescription:
      'Cei mai mulți fotografiază Călărețul din Madara și pleacă. Rămâi. La câteva minute de mers e Peștera Mare, în care tracii căutau nimfe, romanii aveau o moșie pe aproape, iar bulgarii aduceau jertfe zeului cerului. Apoi vin călugării și își sapă chilii.',
  },
};
