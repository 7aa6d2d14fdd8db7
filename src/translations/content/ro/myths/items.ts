import type { ItemTaleTexts } from '../../language';

export const texts: ItemTaleTexts = {
  'lirata-na-orfey': {
    descriptionBg: 'Șapte coarde pentru care râurile încetineau, iar pietrele se aplecau să audă.',
    loreBg:
      'Apollo i-a dat lui Orfeu lira, iar muzele i-au arătat unde să-și pună degetele. Restul l-a învățat de la munte. Când începea să cânte, lupul se culca lângă miel și amândoi se făceau că nu se cunosc. Cu ea a coborât în țara morților și cu ea a ieșit de acolo, doar că singur. Apoi menadele l-au sfâșiat și au aruncat lira în Hebros, Marița de azi. A plutit până la mare și nu s-a oprit din cântat. La urmă au ridicat-o printre stele, unde e și acum. În Rodopi însă se povestește că pe cer e doar oglindirea ei. De aceea, noaptea, lângă o apă repede se aud uneori șapte note, deși râul știe doar șase.',
    powerBg: 'Îmblânzește fiarele; adoarme străjile; deschide lumea de jos',
  },
  'mechut-na-krali-marko': {
    descriptionBg:
      'Un buzdugan cu șase aripi, greu cât o piatră de moară, pe care Marko îl învârtea ca pe niște mătănii.',
    loreBg:
      'O samodivă l-a alăptat pe Krali Marko și de atunci nimic nu i s-a mai părut greu. Doar buzduganul era greu, și asta tocmai cât trebuie. Cu el a deschis voinicul izvoarele încuiate, a eliberat trei șiruri de robi în lanțuri și a ieșit împotriva unei lamii culcate de-a curmezișul drumului, lungă de trei zile de mers. Într-o zi a întâlnit un flăcău cu pușcă. „Ce face asta?”, a întrebat Marko și și-a întins mâna. Glonțul a trecut prin ea. Voinicul s-a uitat îndelung la gaură. „Acum și cel mai fricos îl va ucide pe cel mai viteaz, și încă de departe”, a zis și a aruncat buzduganul în mare. „Când vei ieși la suprafață, mă voi întoarce și eu.” De atunci, pescarii sunt atenți ce li se îngreunează în plasă.',
    powerBg: 'Sfarmă stânci; descuie izvoare; îi atârnă greu fricosului',
  },
  'amulet-madarski-konnik': {
    descriptionBg: 'Un căluț de bronz, mic cât o nucă, care știe mereu încotro e casa.',
    loreBg:
      'Vechii bulgari purtau la brâu căluți de bronz. Arheologii îi găsesc și azi. Se povestește că hanul Asparuh le-a dat câte unul primilor care au trecut Dunărea și le-a spus: „Dacă te rătăcești, lasă-l în iarbă și închide ochii.” Când deschidea ochii, omul găsea căluțul întors spre tabără. Mult mai târziu, un meșter s-a atârnat cu funii deasupra Madarei, ca să cioplească în stâncă un călăreț mare. Ca model și-a luat căluțul lui. A ieșit atât de viu, că noaptea călărețul cobora să-și adape calul. De aceea meșterul a adăugat și un câine. El nu-l păzește pe călăreț de dușmani. Îl duce înapoi pe stâncă înainte să se lumineze.',
    powerBg: 'Îl păzește pe călăreț la drum; arată încotro e casa',
  },
  'chesankov-nozhche': {
    descriptionBg: 'Un cuțitaș cu mâner negru, care se freacă cu usturoi în Ajunul Crăciunului.',
    loreBg:
      'În Ajunul Crăciunului, bunica scotea cuțitașul din grindă, îl freca cu usturoi și făcea cu el semnul crucii peste prag și peste horn. Cu el nu se taie pâine. Taie doar ce n-are chip. La Belogradcik se povestește despre un băiat pornit în miez de noapte s-o cheme pe moașă pentru mama lui, care năștea. Pe pod, ceva greu i-a sărit în spate. Băiatul ținea felinarul într-o mână și nu se putea lupta. A scos cuțitașul și l-a întins peste umăr: „Ține-l puțin, că n-am mână.” Karakondjulul l-a apucat, a urlat și a căzut în apă. Moașa a ajuns la timp. Copilul a primit numele fratelui, iar lama miroase de atunci a blană arsă, oricât ar spăla-o.',
    powerBg: 'Alungă karakondjulii; taie frica; păzește până la primii cocoși',
  },
  'oganyat-na-perperikon': {
    descriptionBg: 'O flacără care bea vin și răspundea cu soarta altora.',
    loreBg:
      'Vinul se vărsa peste jar și toți ridicau ochii. Cu cât zbura flacăra mai sus, cu atât omul avea să ajungă mai departe. În fața unui mincinos, focul se strângea ca un câine bătut. În fața lui Orfeu, se spune, s-a înclinat, fiindcă și-a recunoscut un frate. Când a venit în munte credința cea nouă, ultimul preot n-a stins focul. Se povestește că a pus un cărbune într-un corn și l-a ascuns în stâncă. L-au căutat mulți, și toți cu târnăcoape. Dar cărbunele nu luminează pentru cel care sapă, ci pentru cel care întreabă. Dacă stai pe vârf după apus și piatra de sub palmă e mai caldă decât ar trebui, nu spune nimic. Ți s-a răspuns deja.',
    powerBg: 'Arată viitorul; îl încălzește pe cel cinstit; se stinge în fața minciunii',
  },
  'samodivska-riza': {
    descriptionBg: 'O cămașă fără nicio cusătură, țesută la lumina lunii și întinsă pe un păducel.',
    loreBg:
      'Nu e cusută, fiindcă acul nu trece prin lumina lunii. Samodivele o țes când ceața e cea mai lungă și o spală într-un izvor din care n-a băut încă nicio pasăre. Cât o au pe umeri, sunt grele cât o răsuflare. Dacă ascunzi cămașa, samodiva vine după tine, dar nu din dragoste. Tu îi duci cerul la subsuoară. Se povestește despre un gospodar care a încuiat-o în nouă lăzi, una într-alta. În primul an a deschis-o doar pe cea de afară, să vadă dacă e acolo. În al nouălea le deschidea în fiecare noapte, până la ultima, iar soția lui privea din prag și număra broaștele. Într-o dimineață lăzile erau încuiate, cheile atârnau la locul lor, iar casa părea tare, tare goală.',
    powerBg: 'Face trupul ușor; ascunde în ceață; își ține minte stăpâna',
  },
  'zhiva-voda': {
    descriptionBg: 'Trei picături dintr-un izvor aflat între doi munți care se bat cap în cap.',
    loreBg:
      'La capătul lumii, doi munți se bat cap în cap zi și noapte. Doar la amiază se opresc, cât să răsufle, și atunci se vede între ei un izvor. O lamie îl păzește dincoace, o lamie îl păzește și dincolo. În poveste, fratele cel mic trece în galop, ia apă și țâșnește afară, iar munții îi rup calului doar vârful cozii. Cu trei picături își trezește frații, care îl părăsiseră. Ei se ridică, se freacă la ochi și spun: „Ce mult am dormit!” „Mult”, răspunde el și pune deoparte ulciorașul. Altceva nu le mai povestește. Apă e pentru toți, dar puțini se întorc cu ea. Greu nu e să treci printre munți. Greu e să hotărăști pentru cine.',
    powerBg: 'Dă viața înapoi; îi trezește pe cei împietriți; deschide ochii',
  },
  'martva-voda': {
    descriptionBg: 'O apă fără gust și fără oglindire, care adună la loc ce a fost sfâșiat.',
    loreBg:
      'Fără ea, apa vie nu ajută. Întâi apa moartă adună ce e tăiat și închide rana și abia apoi apa vie dă înapoi răsuflarea. Dacă încurci ordinea, trezești o durere care n-are unde să se ducă. Se povestește că apa moartă se strânge pe fundul unui lac din Rila, sub gheața care așteaptă umbra și în august. O păzește o zmeoaică. Odată a băut chiar ea din apă, când iubitul ei a îmbătrânit, iar ea nu. De atunci nu o mai doare nimic și tocmai asta nu-și poate ierta. Cine îi aduce o amintire frumoasă primește un ulcioraș plin. Cine îi aduce o minciună își vede chipul în apă. Iar apa asta nu-i oglindește pe cei vii.',
    powerBg: 'Închide răni; lipește ce e tăiat; adoarme durerea',
  },
  'vampirski-kol': {
    descriptionBg: 'Un țăruș de păducel, tăiat fără o vorbă și ascuțit din trei lovituri.',
    loreBg:
      'Păducelul trebuie să fi crescut la o răscruce și să fie tăiat sâmbăta, fără să vorbească nimeni. Trei lovituri fac vârful: una pentru nume, una pentru casă și una pentru drum. Vânătorul de vampiri nu-l înfige din răutate. Întâi îl întreabă pe mort ce n-a apucat să le spună celor vii și abia apoi îi dă drumul să plece. La Sozopol, arheologii au găsit un om din Evul Mediu țintuit prin piept cu un fier. Vecinii lui au vrut pesemne să fie siguri. Ce a făcut cât a trăit nu știe nimeni. Poate ceva îngrozitor. Sau poate doar a trecut o pisică pe unde nu trebuie.',
    powerBg: 'Îl oprește pe obur; păzește pragul; nu putrezește',
  },
  'yudino-ogledalo': {
    descriptionBg: 'Un argint rotund pe care răsuflarea rămâne pe partea dinăuntru.',
    loreBg:
      'Yuda nu se oglindește în ea. Privește prin ea. La Șiroka Lăka se povestește despre o fată care a găsit lângă pod o oglindă de argint, rece ca un pește. În prima zi s-a văzut mai frumoasă. În a doua s-a văzut și mai frumoasă, dar cu un pas mai înăuntru. În a treia, în oglindă era doar o odaie, iar în odaie cineva îi pieptăna părul. Au salvat-o kukerii. Au intrat în curte cu tălăngile și au făcut atâta zgomot, că argintul s-a aburit și a arătat o clipă pe toți cei care s-au oglindit vreodată în el. Fata era cea mai din față. Au tras-o afară de coadă. De atunci, înainte de sărbătoare, oglinzile din sat se întorc cu fața la perete.',
    powerBg: 'Arată pe cine aștepți; minte în ceață; nu se sparge',
  },
  'zduhachov-poyas': {
    descriptionBg: 'Un brâu roșu cu care zduhaciul se leagă de pământ înainte să adoarmă.',
    loreBg:
      'Zduhaciul nu se cunoaște. Ară ca toți ceilalți, doar că tace mai mult și se culcă imediat ce se întunecă dinspre munte. Atunci nevasta îl încinge cu brâul roșu și leagă capătul de copacul din curte, ca să știe sufletul pe unde să se întoarcă. Sus, el se bate cu hala pentru grâul întregului sat. Jos, trupul lui asudă și strânge pumnii. În cătunele de lângă Gabrovo se povestește cum un copil a văzut brâul întinzându-se în sus ca sfoara unui zmeu de hârtie și, din inimă bună, l-a dezlegat. Grindina n-a căzut. Ogoarele au scăpat. Doar zduhaciul nu s-a mai trezit. Și azi, când toți norii de deasupra Uzanei pornesc spre răsărit, unul mic rămâne să se rotească pe loc și caută capătul sforii.',
    powerBg: 'Lasă sufletul la nori; îl aduce înapoi; oprește grindina',
  },
  'navyashka-lyulka': {
    descriptionBg: 'Un leagăn de salcie care se leagănă și când în odaie nu e nimeni.',
    loreBg:
      'Un meșter de lângă Gabrovo l-a făcut pentru primul lui copil, dar leagănul a rămas gol. Nu l-a ars și nu l-a dat. L-a pus lângă vatră, iar seara, în timp ce cioplea, îl împingea ușor cu piciorul. Se povestește că în zilele necurate a început să plângă sub streașină un nav. Plângea ca o pasăre care nu știe că e pasăre. Meșterul a deschis fereastra, a împins leagănul și a zis: „Nu e ocupat.” Plânsul a intrat și s-a potolit. Până la Bobotează leagănul s-a legănat singur, zi și noapte. Apoi s-a oprit, iar pe pernuță era o adâncitură cât o nucă mică. În anul următor s-a născut în casă o fetiță. Noaptea nu plângea niciodată. Spunea că are cine s-o legene.',
    powerBg: 'Potolește plânsul; păzește nou-născutul; se leagănă singur',
  },
};
