import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '7-1': {
    text: 'În dimineața asta, oamenii așteaptă răsăritul pe malul mării, cu chitare. „July Morning” a fost inventat în Bulgaria.',
    cta: 'Vezi Caliacra',
  },
  '7-2': {
    text: 'Știai că la Mănăstirea Kuklen erau aduși bolnavi la tratament? Sfinții doctori fără de arginți nu luau bani.',
    cta: 'Vezi mănăstirea',
  },
  '7-3': {
    text: 'Pepenii din Liubimeț crapă singuri, cum îi atinge cuțitul. Cine mănâncă mai mult de doi doarme la umbră.',
    cta: 'Descoperă un loc gustos',
  },
  '7-4': {
    text: 'La Mănăstirea Aladja călugării dormeau în odăi săpate în stâncă. Pe caniculă, e răcoare și azi.',
    cta: 'Vezi Aladja',
  },
  '7-5': {
    text: 'În fiecare sat e o cișmea care „e cea mai rece”. Certurile se rezolvă doar cu paharul.',
    cta: 'Alege următoarea oprire',
  },
  '7-6': {
    text: 'Știai că cel mai înalt vârf din Balcani e Musala? Până la el treci pe lângă lacuri glaciare.',
    cta: 'Vezi Musala',
  },
  '7-7': {
    text: 'În ziua asta, în 1877, generalul Gurko intră în Tărnovo. Oamenii îl întâmpină cu flori, încă înainte să le vină a crede.',
    cta: 'Vezi Țarevets',
  },
  '7-8': {
    text: 'În iulie 1877 se naște la Bailovo Elin Pelin. El l-a născocit pe Ian Bibiian, băiatul care s-a împrietenit cu un drăcușor.',
    cta: 'Vezi casa lui',
  },
  '7-9': {
    text: 'În ziua asta, în 1850, se naște la Sopot Ivan Vazov. „Sub jug” l-a scris departe de casă și de aceea cu atâta drag.',
    cta: 'Vezi casa lui Vazov',
  },
  '7-10': {
    text: 'La Melnik vinul așteaptă în tuneluri săpate sub casă. Pivnița Casei Kordopulov intră adânc în deal.',
    cta: 'Vezi Casa Kordopulov',
  },
  '7-11': {
    text: 'Taratorul e o supă care se amestecă, nu se fierbe. Iaurt, castraveți, mărar, usturoi și nimic în plus.',
  },
  '7-12': {
    text: 'Știai că lângă Tiulenovo trăiau cândva foci? Pescarii le țin minte, iar peșterile lor sunt și acum acolo.',
    cta: 'Vezi Tiulenovo',
  },
  '7-13': {
    text: 'Albinele din Strandja fac miere închisă la culoare, de stejar. Nu vine din flori, ci din roua dulce de pe frunze.',
    cta: 'Vezi muzeul din Țarevo',
  },
  '7-14': {
    text: 'Stâncile din Pădurea de piatră de lângă Varna sunt goale pe dinăuntru. Au vreo cincizeci de milioane de ani.',
    cta: 'Vezi Pădurea de piatră',
  },
  '7-15': {
    text: 'Încep Goreștnițele, cele trei zile fierbinți ale anului. Pe câmp nu se lucrează, ca să nu ia foc lanul de mânie.',
    cta: 'Alege un loc răcoros',
  },
  '7-16': {
    text: 'Știai că la Ledenika sunt iarna țurțuri de gheață, iar vara vreo opt grade? Puloverul intră primul.',
    cta: 'Vezi Ledenika',
  },
  '7-17': {
    text: 'În ziua asta, în 1393, după un asediu de trei luni, cade capitala Tărnovo. Cetatea încă își păzește locul.',
    cta: 'Vezi Trapezița',
  },
  '7-18': {
    text: 'În ziua asta, în 1837, se naște la Karlovo Vasil Levski. Mama lui, Ghina, vopsea lână ca să-i hrănească pe toți.',
    cta: 'Vezi casa în care s-a născut',
  },
  '7-19': {
    text: 'Șoimilor le plac aceleași stânci ca și călugărilor. Și unii, și alții căutau priveliște și liniște.',
    cta: 'Alege o stâncă',
  },
  '7-20': {
    text: 'De Sfântul Ilie, tunetele sunt carul lui. Pescarii bătrâni spun: azi nu se intră în mare.',
    cta: 'Alege următoarea oprire',
  },
  '7-21': {
    text: 'Știai că la Zlatograd cafeaua se fierbe pe nisip fierbinte? Încet, la ibric, fără să dea în foc.',
    cta: 'Vezi Zlatograd',
  },
  '7-22': {
    text: 'Deasupra Rojenului sunt atâtea stele, că e greu să le găsești pe cele cunoscute. Cel mai întuneric e când nu e lună.',
    cta: 'Vezi observatorul',
  },
  '7-23': {
    text: 'La muzeul din Pomorie sarea se face ca acum câteva secole. Marea intră, soarele lucrează, omul strânge.',
    cta: 'Vezi muzeul',
  },
  '7-24': {
    text: 'Afinele de pe Vitoșa și din Rila se coc acum. Limba rămâne albastră până seara, așa că secrete nu există.',
    cta: 'Pornește în sus',
  },
  '7-25': {
    text: 'Știai că la Lacul Pomorie trăiește o pasăre pe picioroange? Piciorongul umblă prin apă fără să-și ude burta.',
    cta: 'Vezi lacul',
  },
  '7-26': {
    text: 'În ziua asta, în 811, hanul Krum îl zdrobește pe împăratul Nichifor într-o trecătoare de munte.',
    cta: 'Fă cunoștință cu hanul Krum',
  },
  '7-27': {
    text: 'De Sfântul Pantelimon Călătorul, păsările se strâng în stoluri. Berzele hotărăsc primele că e vremea hărții Africii.',
    cta: 'Uită-te în sus',
  },
  '7-28': {
    text: 'Piramidele de la Melnik nu încetează să se schimbe. Fiecare ploaie torențială le cioplește din nou.',
    cta: 'Vezi piramidele',
  },
  '7-29': {
    text: 'În ziua asta, în 1014, lângă Kliuci, oastea lui Samuil cade într-o capcană. Cetatea lui îi păstrează amintirea.',
    cta: 'Vezi Cetatea lui Samuil',
  },
  '7-30': {
    text: 'În ziua asta, în 1868, Hadji Dimitar dă ultima lui luptă, la Buzludja. Botev a scris că un astfel de om „nu moare”.',
    cta: 'Vezi Buzludja',
  },
  '7-31': {
    text: 'În ziua asta, în 1877, lângă Stara Zagora, voluntarii bulgari salvează Steagul de la Samara. Trei stegari cad pentru el.',
    cta: 'Vezi orașul antic',
  },
};
