import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Stânci, peșteri, lacuri și vârfuri: paisprezece locuri la care natura a lucrat milioane de ani.',
  outcome: 'Titlu „Explorator al Naturii”',
  stages: [
    {
      subtitle: 'Uriașii de piatră',
      description:
        'Vântul și apa au cioplit stâncile astea roșii atât de mult, că oamenii le-au dat nume ca unor vecini: Adam și Eva, Madona, Călărețul. Cele mai frumoase sunt spre seară, când soarele le aprinde dintr-o parte.',
      keyFacts: [
        'Stâncile au peste două sute de milioane de ani',
        'Culoarea roșie vine de la oxizii de fier',
        'Brâul de stânci are vreo treizeci de kilometri',
        'Între ele se ascunde o cetate încă de pe vremea romanilor',
      ],
      interactiveIdeas: ['Concurs: ghicește stânca după umbră'],
    },
    {
      subtitle: 'Șapte ochi albaștri',
      description:
        'Ghețarii pleacă, iar în Rila rămân șapte lacuri, așezate ca niște trepte. Numele lor spun tot: Lacrima e cea mai limpede, Ochiul e cel mai adânc, iar Rinichiul chiar seamănă cu un rinichi.',
      keyFacts: [
        'Lacul cel mai înalt e la 2.535 m',
        'Ochiul are peste treizeci și șapte de metri adâncime',
        'Cel mai întins e Geamănul',
        'În august, lângă lacuri se dansează paneuritmie',
      ],
      interactiveIdeas: ['Panorama celor șapte lacuri'],
    },
    {
      subtitle: 'Arcul de marmură al Rodopilor',
      description:
        'Cândva era aici o peșteră. Tavanul i se prăbușește, râul duce dărâmăturile și rămân două poduri de marmură sub care ar încăpea un bloc. Tradiția vorbește despre un zmeu care a trăit între ele.',
      keyFacts: [
        'Podul Mare are vreo 45 m înălțime',
        'Sunt la vreo 1.450 m deasupra mării',
        'Râul curge și azi sub bolta de piatră',
        'Stâncile fac parte din masivul de marmură al Rodopilor',
      ],
      interactiveIdeas: ['AR: peștera înainte să se prăbușească'],
    },
    {
      title: 'Peștera Devetașka',
      subtitle: 'O catedrală cu ferestre spre cer',
      description:
        'Intri și șoptești fără să te fi rugat nimeni. Deasupra capului ai șapte deschizături prin care lumina cade în mănunchiuri pe jos, iar sus, în întuneric, dorm mii de lilieci.',
      keyFacts: [
        'Intrarea are vreo 35 m lățime și vreo 30 m înălțime',
        'Oamenii au trăit aici încă din epoca de piatră',
        'În iunie și iulie peștera se odihnește, pentru puii de liliac',
        'Aici s-a filmat o scenă din „Eroi de sacrificiu 2”',
      ],
      interactiveIdeas: ['Lumina din peșteră de-a lungul zilei'],
    },
    {
      subtitle: 'Pădurea de piatră de lângă Varna',
      description:
        'Stau în nisip ca niște coloane ale unui templu pe care nu l-a construit nimeni. Savanții se ceartă de mult cum s-au făcut, iar copiii rezolvă mai repede: uriașii. Spre seară, umbrele lor sunt de două ori mai lungi decât pietrele.',
      keyFacts: [
        'Coloanele au vreo cincizeci de milioane de ani',
        'Cele mai înalte ajung la câțiva metri',
        'Cele mai multe sunt scobite și pline cu nisip',
        'Aici cresc ierburi obișnuite cu nisipul și seceta',
      ],
      interactiveIdeas: ['Construiește-ți un templu din coloane de piatră'],
    },
    {
      subtitle: '2.914 m — Pirin',
      description:
        'Vihren e de marmură și de aceea strălucește chiar și după ce s-a dus zăpada. De la cabana Vihren mergi până sus vreo trei ore, iar de acolo Pirinul arată ca un val oprit chiar înainte să se spargă.',
      keyFacts: [
        'Al doilea vârf ca înălțime din Bulgaria',
        'Al treilea ca înălțime din Peninsula Balcanică',
        'În parcul național crește pinul secular al lui Baikușev',
        'Pe stânci întâlnești flori-de-colț și capre negre',
      ],
      interactiveIdeas: ['Model 3D al vârfului de marmură'],
    },
    {
      subtitle: 'O nuntă de piatră deasupra satului Stob',
      description:
        'Ploaia desenează piramidele astea și le corectează în fiecare primăvară. Legenda e despre o nuntă: nașul a sărutat mireasa și de rușine s-au făcut toți piatră, nuntași, muzicanți și cai.',
      keyFacts: [
        '„Căciulile” de piatră apără de ploaie lutul de dedesubt',
        'Culoarea lor trece de la galben la roșu',
        'Poteca pornește de la marginea satului',
        'Culorile sunt cele mai vii când soarele e jos',
      ],
      interactiveIdeas: ['Ghicește nuntașii după siluetă'],
    },
    {
      description:
        'Acum mii de ani, cineva a desenat pe peretele ăsta femei care dansează, vânători și un soare, iar în loc de vopsea a folosit guano de liliac. Desenele se citesc și azi ca o bandă desenată căreia îi lipsește doar ultima pagină.',
      keyFacts: [
        'Desenele sunt peste șapte sute',
        'Printre ele e și ceva ca un calendar solar',
        'Peștera are vreo doi kilometri și jumătate',
        'Într-una dintre galerii se învechește vin',
      ],
      interactiveIdeas: ['Descifrează calendarul solar'],
    },
    {
      subtitle: 'Șaptezeci de metri deasupra mării',
      description:
        'Stepa se termină dintr-odată. Sub picioare ai stânci roșii și mare, iar la poalele lor trec uneori delfini. Primăvara și toamna zboară pe aici mii de păsări pentru care capul e un semn de drum.',
      keyFacts: [
        'Rezervația păzește și uscat, și fund de mare',
        'Pe stânci cuibărește cormoranul moțat',
        'Bujorii înfloresc în mai',
        'Pe aproape e golful Bolata, cu o plajă de nisip',
      ],
      interactiveIdeas: ['Ascultă marea de sub cap'],
    },
    {
      subtitle: 'Un mic canion lângă graniță',
      description:
        'Erma e un râu foarte blând, până ajunge la stânci. Acolo se strecoară printr-o crăpătură atât de îngustă, că cerul se face panglică. Poteca trece pe podețe și printr-un tunel deasupra apei.',
      keyFacts: [
        'Pereții cheilor au peste o sută de metri înălțime',
        'E declarat monument al naturii',
        'Râul începe în Serbia, trece prin Trăn și se întoarce iar acolo',
      ],
      interactiveIdeas: ['Treci prin tunel în AR'],
    },
    {
      subtitle: 'Basmul de gheață',
      description:
        'Prima sală din Ledenika se umple de gheață când afară deja înflorește. Apoi vin Sala de Concerte și lacul cel mic, în care îți moi mâna și îți pui o dorință. Una singură.',
      keyFacts: [
        'Gheața e cea mai frumoasă la sfârșitul iernii și începutul primăverii',
        'Peștera e la vreo 830 m deasupra mării',
        'În sala mare încap sute de ascultători',
      ],
    },
    {
      subtitle: 'Cea mai veche din Europa',
      description:
        'Aici savanții găsesc rămășițe ale unora dintre primii oameni din specia noastră care au călcat în Europa, acum vreo 45.000 de ani. Purtau coliere din dinți de urs, deci și lor le plăcea să se gătească.',
      keyFacts: [
        'Poartă numele lui Bacio Kiro, participant la Răscoala din Aprilie',
        'Galeriile au peste trei kilometri',
        'Mănăstirea e la câteva minute de mers',
      ],
    },
    {
      subtitle: 'Un labirint subteran',
      description:
        'Cei doi frați, Săiu și Seio, se ascund aici de poteră și îi dau peșterii numele lor. Cele cinci săli sunt atât de bogate în stalactite, că într-un loc lumea cântă doar ca să audă cum îi răspunde piatra.',
      keyFacts: [
        'Peștera are vreo 200 m',
        'În peșteră s-au găsit monede romane',
        'E locuită încă din Antichitate',
      ],
    },
    {
      subtitle: '2.016 m — Stara Planina',
      description:
        'De la Kom începe cel mai lung drum de munte din Bulgaria: pe creastă, tocmai până la capul Emine, la mare. Ivan Vazov, pe atunci judecător la Berkovița, urcă aici și apoi povestește priveliștea în versuri.',
      keyFacts: [
        'Drumul Kom–Emine are peste șase sute de kilometri',
        'Vazov îi închină poezia „Pe Kom”',
        'Pe vreme senină se văd Rila și Câmpia Dunării',
      ],
    },
  ],
};
