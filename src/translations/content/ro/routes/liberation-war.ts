import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Cinci opriri între Pleven și Șipka povestesc despre războiul care aduce Bulgaria înapoi pe hartă.',
  outcome: 'Titlu „Eliberator”',
  stages: [
    {
      title: 'Mausoleul Sfântul Gheorghe Purtătorul de Biruință',
      subtitle: 'Pleven, 1907',
      description:
        'Mausoleul stă în mijlocul orașului Pleven și adună oasele unor ostași ruși și români căzuți lângă oraș. Înăuntru e semiîntuneric, iar lumina cade drept pe sarcofag. În jurul pieței curge viața, iar aici se vorbește încet.',
      keyFacts: [
        'E ridicat din donații la începutul secolului al XX-lea',
        'Arhitectul e Pencio Koicev',
        'E închinat Sfântului Gheorghe Purtătorul de Biruință',
        'Silueta lui e pe stema orașului',
      ],
      interactiveIdeas: ['AR: scrisoarea unui soldat către ai lui'],
    },
    {
      title: 'Panorama „Epopeea Plevnei”',
      subtitle: 'Al treilea asalt',
      description:
        'Intri într-o sală rotundă și dintr-odată ești în mijlocul câmpului de luptă. Orizontul e pictat, pământul din fața ta e adevărat, iar granița dintre ele nu se găsește. Așa arată al treilea atac asupra Plevnei, în septembrie 1877.',
      keyFacts: [
        'E deschisă în decembrie 1977, la o sută de ani după victorie',
        'Pânza cea mare are 115 m lungime și 15 m înălțime',
        'O pictează treisprezece artiști bulgari și ruși',
        'Asediul Plevnei ține vreo cinci luni',
      ],
      interactiveIdeas: ['Ascultă bătălia din patru direcții'],
    },
    {
      title: 'Muzeul Regional de Istorie — Pleven',
      subtitle: 'În vechea cazarmă',
      description:
        'Clădirea e făcută pentru soldați, iar azi se înșiră în ea douăzeci și patru de săli. Una dintre poveștile lor e despre Osman Pașa, care iese rănit din orașul asediat și își predă sabia. Învingătorii i-o dau înapoi.',
      keyFacts: [
        'Plevna cade pe 10 decembrie 1877, pe stil nou',
        'Muzeul e printre cele mai mari din țară',
        'Păstrează mozaicuri din orașul roman Ulpia Oescus',
        'Parcul Skobelev, la câteva minute de aici, e chiar pe câmpul de luptă',
      ],
      interactiveIdeas: ['Linia timpului: cinci luni de asediu'],
    },
    {
      title: 'Biserica-memorial Nașterea Domnului',
      subtitle: 'Turlele de aur',
      description:
        'Turlele strălucesc deasupra pădurii cu mult înainte să ajungi la biserică. Sub ele se odihnesc cei căzuți pentru Șipka, iar clopotele de deasupra lor sunt turnate din tuburile de cartușe strânse de pe câmpul de luptă.',
      keyFacts: [
        'E sfințită pe 27 septembrie 1902',
        'Clopotele sunt șaptesprezece',
        'Cel mai greu are aproape 12 tone',
        'Numele regimentelor și ale ofițerilor căzuți stau pe plăci de marmură',
      ],
      interactiveIdeas: ['Trage clopotul cel mare'],
    },
    {
      title: 'Monumentul Libertății — vârful Șipka',
      subtitle: '1.394 m, 1934',
      description:
        'În august 1877, o mână de voluntari bulgari și de soldați ruși țin trecătoarea fără apă și aproape fără gloanțe. La urmă aruncă pietre. Azi duc până în vârf aproape nouă sute de trepte, iar sus așteaptă un leu uriaș de bronz.',
      keyFacts: [
        'Monumentul e construit din donațiile întregului popor',
        'E deschis în august 1934',
        'Leul are opt metri lungime',
        'Vazov le închină oda „Apărătorii de la Șipka”',
      ],
      interactiveIdeas: ['AR: cele trei zile din Cuibul Vulturului', 'Final: titlul „Eliberator”'],
    },
  ],
};
