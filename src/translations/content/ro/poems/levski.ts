import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'obesvaneto-na-levski': {
    excerptBg:
      'O, maica mea, tu, patrie dragă,\nde ce plângi atât de jalnic, de blând?\nȘi tu, corbule, pasăre blestemată,\npe-al cui mormânt croncănești atât de crunt?',
    contextBg:
      'Ultima poezie a lui Botev, tipărită într-un calendar pentru 1876, sub portretul lui Levski. Cei doi au fost prieteni și au împărțit o iarnă fără pâine și fără foc.',
    fullTextBg:
      'O, maica mea, tu, patrie dragă,\nde ce plângi atât de jalnic, de blând?\nȘi tu, corbule, pasăre blestemată,\npe-al cui mormânt croncănești atât de crunt?\n\nVai, știu, știu bine, tu plângi, măicuță,\nfiindcă ești neagră roabă, și fiindcă\nglasul tău cel sfânt, măicuță, e glas\nfără de-ajutor, e un glas în pustiu.\n\nPlângi! La marginea orașului Sofia\nse-nalță, am văzut, o neagră spânzurătoare,\nși unul din fiii tăi, Bulgarie,\natârnă în ea cu cumplită putere.\n\nCorbul croncănește urât, a rău,\ncâini și lupi urlă peste ogoare,\nbătrânii se roagă fierbinte la Domnul,\nfemeile plâng, copiii țipă.\n\nIarna își cântă cântecul rău,\nvârtejuri gonesc ciulini pe câmpie,\nși frig, și ger, și plâns fără speranță\nîți suflă jale în inimă ție.',
  },
  'levski-pismo': {
    excerptBg: 'Și noi suntem oameni și vrem să trăim omenește: să fim liberi pe deplin în țara noastră.',
    contextBg:
      'Levski îi scrie lui Karavelov, care scoate la București ziarul „Svoboda”. În câteva rânduri își strânge tot visul: un stat în care nimeni să nu fie mai prejos decât altul. Aici e fragmentul cel mai cunoscut.',
    fullTextBg:
      'Și noi suntem oameni și vrem să trăim omenește: să fim liberi pe deplin în țara noastră, acolo unde trăiește bulgarul: în Bulgaria, în Tracia și în Macedonia.\n\nDe orice neam ar fi cei care trăiesc în raiul acesta al nostru, vor fi egali în drepturi cu bulgarul, în toate.\n\nVom avea un singur steag, pe care va scrie: „Republică sfântă și curată”.',
  },
  'koga-zashumyat': {
    excerptBg:
      'Când foșnesc frunzele, fagii,\ncând foșnesc frunzele, fagii.\nCând foșnesc frunzele,\nîl plâng pe voievod, căpitane.',
    contextBg:
      'Un cântec despre un voievod care nu s-a mai întors din munte. Oamenii din Pirin și din Macedonia îl cântă rar, cu capetele plecate. În înregistrarea ta, melodia e nouă și o cântă doar un caval, un cimpoi și o tambură.',
    fullTextBg:
      'Când foșnesc frunzele, fagii,\ncând foșnesc frunzele, fagii.\nCând foșnesc frunzele,\nîl plâng pe voievod, căpitane.\n\nHaiducii plecau în munte de Sfântul Gheorghe, când pădurea înfrunzește și are cine să-i ascundă. Se împrăștiau de Sfântul Dumitru, când cade frunza. De aceea, în atâtea cântece foșnește mai întâi frunzișul și abia apoi se aude glasul omului.\n\nCântecul are multe strofe și în fiecare sat se cântă puțin altfel. Dacă bunica sau bunicul tău îl știe, roagă-i să-ți cânte restul.',
  },
};
