import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Peștera care te privește de sus',
    fullDescription:
      'În tavanul Prohodnei sunt două deschizături la fel, una lângă alta, iar lumina cade prin ele ca o privire. Lumea le zice Ochii lui Dumnezeu. Peștera e străpunsă la ambele capete, așa că treci prin ea ca printr-o poartă de uriași. Vino după ploaie. Atunci ochii lăcrimează.',
  },
};
