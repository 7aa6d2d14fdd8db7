import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': {
      region: 'Dobrogea',
      descriptionBg: 'Capul de pe care patruzeci de fete au ales marea.',
      teaserBg:
        'Patruzeci de fete și-au împletit cozile una de alta și au sărit de pe cap. Vântul le mai știe cântecul.',
    },
    begliktash: {
      region: 'Strandja',
      descriptionBg: 'Ceasul de piatră al tracilor, în pădurea de lângă mare.',
    },
    'dyavolsko-garlo': {
      nameBg: 'Gâtlejul Diavolului',
      descriptionBg: 'Peștera prin care Orfeu a coborât în lumea de dincolo.',
    },
    perperikon: {
      descriptionBg: 'Orașul de stâncă în care focul ghicea soarta țarilor.',
      teaserBg: 'Aici tracii se rugau lui Dionisos, iar vinul din foc spunea cine va stăpâni lumea.',
    },
    belinatash: { descriptionBg: 'Un platou de stâncă cu gropi rotunde, întoarse spre stele.' },
    'pobiti-kamani': {
      nameBg: 'Pietrele Înfipte',
      descriptionBg: 'O pădure de stâlpi de piatră pe care nicio mână de om n-a ridicat-o.',
      teaserBg: 'Uriașii au înfipt coloanele astea de piatră sau doar marea le-a crescut?',
    },
    'karadzhov-kamak': {
      nameBg: 'Karadjov Kamăk',
      descriptionBg: 'O stâncă atârnată deasupra hăului și povestea unei comori.',
    },
    'tsarevets-taen': {
      nameBg: 'Boierul din Țarevets',
      descriptionBg: 'Sub dealul țarilor încă rătăcește duhul unui boier.',
      teaserBg: 'Noaptea, pe zidurile din Țarevets umblă un boier pe care niciun om viu nu l-a chemat.',
    },
    'rupite-vanga': {
      descriptionBg: 'Izvoare fierbinți în craterul unui vulcan adormit de mult.',
      teaserBg:
        'O lamie păzea izvoarele acestea fierbinți. Câteva veacuri mai târziu, lângă ele s-a așezat o prorociță.',
    },
    'madara-portal': {
      nameBg: 'Portalul din Madara',
      descriptionBg: 'Un călăreț de piatră păzește stânca în care se ghicește o ușă fără cheie.',
      teaserBg: 'Călărețul de pe stâncă păzește o ușă care se deschidea doar pentru zmei. O vei găsi?',
    },
    'pliska-proklyatie': {
      nameBg: 'Blestemul Pliskăi',
      descriptionBg: 'Vechea capitală care s-a răzbunat pe cel ce i-a dat foc.',
    },
    'sedemte-rilski-ezera': { descriptionBg: 'Lacrimile unei uriașe îndrăgostite, strânse în șapte lacuri.' },
    'rila-manastir-chudesa': {
      nameBg: 'Minunile Mănăstirii Rila',
      descriptionBg: 'O mănăstire pe lângă care până și duhurile pădurii calcă încet.',
    },
    'belogradchik-skali': {
      nameBg: 'Stâncile de la Belogradcik',
      descriptionBg: 'Stânci în care se văd o călugăriță, un călăreț și un urs.',
      teaserBg:
        'O călugăriță, un călăreț și o mănăstire împietrită: stâncile acestea păstrează o iubire interzisă.',
    },
    'shiroka-laka': { descriptionBg: 'Un sat de cimpoaie și kukeri, pe care yudele îl ocoleau.' },
    'sozopol-apolionia': {
      nameBg: 'Apollonia',
      descriptionBg: 'Un oraș antic în care morții erau țintuiți cu fier.',
    },
    'nesebar-potanali': {
      nameBg: 'Nesebărul scufundat',
      descriptionBg: 'O parte din orașul vechi doarme sub apă, cu străzi cu tot.',
    },
    bolata: { descriptionBg: 'Un golf roșu în care pescarii vedeau un șarpe de mare.' },
    'etara-legendi': {
      nameBg: 'Legendele din Etăr',
      descriptionBg: 'Mori vechi în care, după lăsarea întunericului, măcina un talasam.',
    },
    'troyanski-manastir': {
      nameBg: 'Mănăstirea de la Troian',
      descriptionBg: 'O mănăstire cu o icoană făcătoare de minuni, care și-a ales singură casa.',
    },
    'baba-vida-legenda': {
      nameBg: 'Legenda Babei Vida',
      descriptionBg: 'Cetatea unei boieroaice care și-a ales poporul, nu nunta.',
    },
    uzana: { descriptionBg: 'O poiană în inima Bulgariei, deasupra căreia se ceartă vânturile.' },
    buzludzha: { descriptionBg: 'Un vârf deasupra căruia halele se luptă cu norii negri.' },
    'shipka-duhove': {
      nameBg: 'Duhurile de la Șipka',
      descriptionBg: 'În ceața de deasupra trecătorii încă se aude ecoul bătăliei.',
    },
    tatul: { descriptionBg: 'Un mormânt pe vârf de stâncă, despre care se spune că e al lui Orfeu.' },
    'saeva-dupka': { descriptionBg: 'Peștera în care doi frați s-au ascuns de poteră.' },
    'krepost-cherven': { descriptionBg: 'Un oraș mort pe o stâncă, al cărui turn încă stă de strajă.' },
    'rayskoto-praskalo': { descriptionBg: 'O cascadă care cade de pe stânci ca o apă din cer.' },
    'gluhite-kamani': {
      nameBg: 'Pietrele surde',
      descriptionBg: 'Stânci cu firide pentru suflete, din care ecoul nu se întoarce.',
    },
    'kromleh-dolni-glavanak': {
      nameBg: 'Cromlehul de la Dolni Glavanak',
      descriptionBg: 'Un cerc de piatră în care cei vechi întâmpinau soarele.',
    },
    vratsata: {
      nameBg: 'Vratțata',
      descriptionBg: 'O poartă de stâncă pe care un zmeu a deschis-o dintr-o lovitură.',
    },
    'krushunski-vodopadi': {
      nameBg: 'Cascadele de la Krușuna',
      descriptionBg: 'Terase albe și ochiuri verzi de apă în care se scaldă samodivele.',
    },
    'vihren-duh': {
      nameBg: 'Duhul Vihrenului',
      descriptionBg: 'Un vârf de marmură pe care locuia Perun, stăpânul tunetelor.',
    },
    'magura-peshtera': {
      nameBg: 'Desenele din Magura',
      descriptionBg: 'Vânători și dansatoare, desenați acum mii de ani.',
    },
    prohodna: { descriptionBg: 'Doi ochi în bolta peșterii, care se uită drept la tine.' },
    trapezitsa: {
      nameBg: 'Stafia din Trapezița',
      descriptionBg: 'Dealul unor boieri ale căror umbre încă se așază la masă.',
    },
    'patriarshia-tarnovo': {
      nameBg: 'Patriarhia din Tărnovo',
      descriptionBg: 'De aici a pornit ultimul patriarh pe drumul exilului.',
    },
    'asenova-krepost': { descriptionBg: 'O cetate pe buza stâncii, păzită de un talasam bătrân.' },
    ovech: { descriptionBg: 'O corabie de stâncă cu o fântână adâncă cât legenda ei.' },
    peristera: { descriptionBg: 'Cetatea porumbeilor, sub care necheza Șarkolia.' },
    'kamenata-svatba': { descriptionBg: 'Nuntași împietriți în mijlocul drumului pentru o singură privire.' },
    'kamenite-gabi': { descriptionBg: 'Patru ciuperci de piatră, rămase de la patru surori.' },
    ropotamo: {
      nameBg: 'Duhul râului Ropotamo',
      descriptionBg: 'Un râu cu nuferi, peste care veghează un leu de piatră.',
    },
    'maslen-nos': {
      nameBg: 'Capul Maslen',
      descriptionBg: 'Capul lângă care se sfărâmau corăbii pline cu ulei.',
    },
    tyulenovo: { descriptionBg: 'Peșteri în stâncă unde focile și yudele împărțeau țărmul.' },
    'aladja-manastir': {
      nameBg: 'Mănăstirea Aladja',
      descriptionBg: 'Chilii în stâncă și un călugăr care păzește și azi pădurea.',
    },
    'melnishki-piramidi': {
      nameBg: 'Piramidele de la Melnik',
      descriptionBg: 'Turnuri de nisip care par un oraș pentru zmei.',
    },
    'stobski-piramidi': {
      nameBg: 'Piramidele de la Stob',
      descriptionBg: 'Nuntași de pământ, încremeniți cu căciuli de piatră.',
    },
    'chudnite-mostove': { descriptionBg: 'Bolți de marmură sub care a dispărut un zmeu.' },
    'orfeevi-skali': { descriptionBg: 'Stâncile de pe care Orfeu cânta întregului munte.' },
    'kaleto-mezdra': {
      nameBg: 'Duhul de la Kaleto',
      descriptionBg: 'Cetatea multor popoare, în care a rămas un singur paznic.',
    },
    'bozhiya-most': {
      nameBg: 'Podul lui Dumnezeu',
      descriptionBg: 'Un pod de stâncă pe care niciun meșter nu l-a zidit.',
    },
  },
  creatures: {
    zmey: { nameBg: 'Zmeu' },
    lamya: { nameBg: 'Lamie' },
    samodiva: { nameBg: 'Samodiva (zână a pădurii)' },
    karakondjul: { nameBg: 'Karakondjul' },
    talasam: { nameBg: 'Talasam (stafie)' },
    vampir: { nameBg: 'Vampir (obur)' },
    yuda: { nameBg: 'Yuda' },
    'sura-lamia': { nameBg: 'Lamia sură' },
    zmeyitsa: { nameBg: 'Zmeoaică' },
    hala: { nameBg: 'Hala (balaurul furtunii)' },
    bolyarin: { nameBg: 'Duhul boierului' },
    hades: { nameBg: 'Hades' },
    'cherniq-starec': { nameBg: 'Bătrânul în negru' },
    nav: { nameBg: 'Nav (suflet fără odihnă)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'Lira lui Orfeu' },
    'mechut-na-krali-marko': { nameBg: 'Buzduganul lui Krali Marko' },
    'amulet-madarski-konnik': { nameBg: 'Amuleta Călărețului din Madara' },
    'chesankov-nozhche': { nameBg: 'Cuțitaș frecat cu usturoi' },
    'oganyat-na-perperikon': { nameBg: 'Focul de la Perperikon' },
    'samodivska-riza': { nameBg: 'Cămașă de samodivă' },
    'zhiva-voda': { nameBg: 'Apă vie' },
    'martva-voda': { nameBg: 'Apă moartă' },
    'vampirski-kol': { nameBg: 'Țăruș pentru vampiri' },
    'yudino-ogledalo': { nameBg: 'Oglinda yudei' },
    'zduhachov-poyas': { nameBg: 'Brâul zduhaciului' },
    'navyashka-lyulka': { nameBg: 'Leagănul navului' },
  },
  cards: {
    'myth-evridika': { name: 'Euridice' },
    'myth-dionysus': { name: 'Dionisos' },
    'myth-krali-marko': { name: 'Krali Marko' },
    'myth-hitar-petar': { name: 'Hitar Petar' },
    'myth-nastardin': { name: 'Nastradin Hogea' },
    'myth-sharkolia': { name: 'Calul Șarkolia' },
    'myth-bozdugan': { name: 'Buzduganul lui Marko' },
    'myth-bonus-marko': { name: 'Krali Marko — Legenda' },
    'myth-hp-dqvola': { name: 'Hitar Petar și Diavolul' },
    'myth-hp-gostilnichar': { name: 'Hitar Petar și Hangiul' },
    'myth-zmej-goryanin': { name: 'Zmeul codrului' },
    'myth-lamya': { name: 'Lamia' },
    'myth-sura-lamia': { name: 'Lamia sură' },
    'myth-bolyarin': { name: 'Boierul Talasam' },
    'myth-kaliakra': { name: 'Cele 40 de fecioare' },
    'myth-patriarshia': { name: 'Blestemul patriarhului' },
    'myth-krushunski': { name: 'Duhul cascadei' },
    'myth-begliktash': { name: 'Sanctuarul trac' },
    'myth-bolata': { name: 'Taina Bolatei' },
    'myth-aladja': { name: 'Duhurile de la Aladja' },
    'myth-rilski-manastir': { name: 'Minunile Rilei' },
    'myth-troyanski': { name: 'Taina mănăstirii' },
  },
  figures: { 'narodni-prikazki': 'Povești populare' },
  films: { orpheus: 'Legenda lui Orfeu', tsarevets: 'Tainele din Țarevets' },
};
