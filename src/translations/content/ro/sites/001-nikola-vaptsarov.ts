import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 7 decembrie 1909, în casa aceasta se naște Nikola Vapțarov, poetul care scrie despre mașini, despre mare și despre oameni obișnuiți. Odăile păstrează viața de zi cu zi a familiei, iar scrisorile, fotografiile și lucrurile lui îi urmează drumul până la execuția din Sofia, în iulie 1942. Ultimele versuri, scrise în orele dinaintea sfârșitului, se citesc aici încet.',
    workingHours: '09:00–13:00, 14:00–17:00 (lun–dum)',
    admission: '3 leve (1,50 €) / 2 leve (1 €) redus',
    tips: 'Muzeul Neofit Rilski și Casa lui Velian sunt la câteva minute de mers pe jos, așa că le vezi pe toate trei într-o dimineață.',
  },
  content: {
    heroSubtitle: 'Poetul care crede în om',
    fullDescription:
      'Casa de piatră din inima orașului Bansko e locul unde s-a născut Nikola Vapțarov. Aici, un voievod de ceată și o învățătoare cresc un băiat care mai târziu ajunge la mașinile din fabrică și scrie despre ele ca despre niște ființe vii. Vatra, covoarele și curtea tăcută sunt cele din care a pornit. De obicei, lumea pleacă de aici cu poftă să deschidă o carte.',
  },
};
