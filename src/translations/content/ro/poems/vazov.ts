import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'az-sam-balgarche': {
    excerptBg:
      'Sunt un copil bulgar: o mamă\nputernică m-a născut;\ne dragă, bogată, frumoasă\nțara în care-am crescut.',
    contextBg:
      'Vazov o scrie pentru copii când el însuși are deja mustața albă. De atunci nu e școală în Bulgaria în care poezia să nu fi fost spusă cu glas tare.',
    fullTextBg:
      'Sunt un copil bulgar: o mamă\nputernică m-a născut;\ne dragă, bogată, frumoasă\nțara în care-am crescut.\n\nSunt un copil bulgar. Mi-s dragi\nmunții noștri înverziți,\nși că mă pot numi bulgar\nmi-e cea dintâi din bucurii.\n\nSunt un copil bulgar și liber,\nîn țară liberă trăiesc;\ntot ce-i al nostru și de-acasă\neu prețuiesc, îndrăgesc, iubesc.\n\nSunt un copil bulgar și cresc\nîn zile mari, de faimă pline,\nsunt fiul unei țări frumoase\nși neam viteaz trăiește-n mine.',
  },
  opulchentsite: {
    excerptBg:
      'Fie să mai purtăm rușinea pe frunte,\nvânătăi de la bici și urme de jug;\nfie ca amintirea zilelor de-ocară\nsă ne-atârne în zare ca norul cel negru;',
    contextBg:
      'În august 1877, câteva mii de ruși și de voluntari bulgari apără trei zile trecătoarea Șipka în fața unei armate mult mai mari. Când se termină gloanțele, se bat cu pietre. Vazov povestește lupta în ultimul cânt din „Epopeea uitaților”. Aici sunt cele mai cunoscute versuri din el.',
    fullTextBg:
      'Fie să mai purtăm rușinea pe frunte,\nvânătăi de la bici și urme de jug;\nfie ca amintirea zilelor de-ocară\nsă ne-atârne în zare ca norul cel negru;\nfie să ne renege istoria, veacul,\nfie-ne numele tragic; fie ca\nbătrâna Belasița și noul Batak\npeste trecutul nostru umbra să-și lase;\nfie să ne arate, râzând jignitor,\ncătușele rupte și urma rușinii\nrămasă pe ceafă din vechiul nostru jug;\nfie ca libertatea aceasta un dar să ne fie!\n\nFie. Dar știm că-n trecutul de ieri\nlucește ceva nou, e ceva plin de slavă\nce face mândru inima să ne bată\nși simțiri mari și puternice-n noi zămislește;\ncăci undeva-acolo, pe creasta de munte\nce ține pe umeri albastrul din cer,\nse-nalță un pisc sălbatic, vestit,\nsub oase albe și mușchi însângerat,\nuriaș monument al unei fapte fără moarte;\ncăci e în Balcan o amintire anume,\ne-un nume ce-n veci va trăi printre noi\nși ca o legendă ne luminează istoria,\nun nume nou, mare ca numele antice,\nca Termopilele slăvit, fără margini,\ncare răspuns dă și spală rușinea\nși-i sfarmă clevetirii dinții din gură.\n\nO, Șipka!\nDe trei zile tinerele cete\napără trecătoarea. Văile din codri\nrepetă-nfiorate al luptei vuiet.\nCe atacuri cumplite! A douăsprezecea oară\nhoarde dese se cațără pe râpa sălbatică,\nși trupuri o-aștern, și sânge o scaldă.\n\n…\n\nAtunci Stoletov, generalul nostru,\nstrigă ca tunetul: „Tineri voluntari,\npuneți Bulgariei cunună de lauri!\nputerii voastre țarul i-a-ncredințat\ntrecătoarea, războiul și chiar pe sine!”\n\n…\n\n„Bulgaria toată la noi se uită acum,\npiscul acesta-i înalt: ne va zări\nde-am da să fugim: mai bine să murim!”\n\n…\n\neroii noștri, ca stânca de tari,\nîntâmpină fierul cu piepturi de fier\nși cântând se aruncă în cruntul măcel\ncând văd limpede că acum vor muri…\n\n…\n\nO clipă, și dealul cel sfânt va cădea.\nDeodată sosește Radețki, tunând.\n\nȘi azi Balcanul, când furtuna se-ncinge,\nîși amintește ziua aceea, vuiește și trimite\nminunata ei slavă, ca pe un ecou,\ndin râpă în râpă, din veac în veac!',
  },
  'paisiy-vazov': {
    excerptBg:
      'O sută douăzeci de ani… Ce bezne adânci!\nAcolo, în fundul codrilor înalți din Athos,\nrefugii ascunse de lumea mincinoasă,\nloc de rugăciune, de tihnă și pace,',
    contextBg:
      'Una dintre cele douăsprezece ode din „Epopeea uitaților”. Vazov privește peste veacuri într-o chilie strâmtă de la Sfântul Munte. Acolo, un călugăr palid scrie cu pana de gâscă o carte cu care va începe totul. Aici sunt fragmente din odă.',
    fullTextBg:
      'O sută douăzeci de ani… Ce bezne adânci!\nAcolo, în fundul codrilor înalți din Athos,\nrefugii ascunse de lumea mincinoasă,\nloc de rugăciune, de tihnă și pace,\nunde se-aude doar vuietul mării\nsau șoapta eternă a frunzelor din codru,\nsau clopotul greu cu evlaviosul lui glas,\nîntr-o chilie modestă, cufundată în somn,\nun călugăr întunecat, neștiut și palid\nscria aplecat lângă-o lampă ce clipea.\n\nCe tot zgâria el acolo, singur, pe gânduri?\nO nouă viață de sfânt, noi cuvinte de-nvățătură,\nîncepute de mult, întrerupte, lăsate\nși reluate la candelă, în puterea nopții?\nSemne de la Domnul nota el acolo?\nCuvinte de suflet ticluia de unul singur\nîn cinstea vreunui vestit făcător de minuni,\negiptean, elin sau de la Sfântul Munte?\n\n…\n\nDe astăzi înainte, neamul bulgăresc\nare istorie și devine popor!\n\n…\n\nAșa murmura omul ascuns în chilie,\nprivind gânditor, cu ochii-n viitor,\nel, care multe privegheri și utrenii pierdut-a,\ndar pana de gâscă din mână n-a lăsat-o\nși, împotriva canonului și-a clopotului,\na lucrat fără preget, odihnă și somn.\nAșa murmura, acum o sută douăzeci de ani,\nacest sihastru sălbatic, nevrednic de rai,\nși-arunca pe ascuns, prin bezna de-atunci,\nîntâia scânteie în cugetul poporului.',
  },
  'ot-batak-sam': {
    excerptBg:
      'Sunt din Batak, nene. Știi unde-i Batak?\nHei, după păduri… e departe de-aici,\nn-am tată, n-am mamă: orfan am rămas\nși tremur puțin, a venit iarna, e frig.',
    contextBg:
      'În 1876, Batakul e ars din cauza răscoalei și cei mai mulți oameni de acolo sunt uciși. Vazov lasă un copil să povestească ce a văzut. Titlul adevărat e „Amintiri din Batak (povestirea unui copil)”. Aici e începutul povestirii. E înfricoșătoare. Dacă ai copii mici lângă tine, citește-o întâi tu. În înregistrarea ta, melodia e nouă.',
    fullTextBg:
      'Sunt din Batak, nene. Știi unde-i Batak?\nHei, după păduri… e departe de-aici,\nn-am tată, n-am mamă: orfan am rămas\nși tremur puțin, a venit iarna, e frig.\nTu n-ai auzit de Batak, dar eu sunt de-acolo:\nțin minte măcelul și vremea cumplită.\nEram nouă frați, și-am rămas numai eu.\nDe ți-aș povesti, te-ar cuprinde spaima.\n\nCând i-au tăiat, nene, eu am văzut…\nCu toporul, uite-așa… pe butuc;\nși eu tot plângeam și-mi era frică.\nDoar nenea Peniu a strigat tare de tot…\nȘi s-a stins nenea… Și un tâlhar\npe bunica a-njunghiat-o sub streașina veche\nși sângele-a curs pe jgheabul nostru…\nIar eu eram mic, pe mine nu m-au tăiat.\n\nAtunci tata a ieșit din casă,\ncu securea în mâini, și-a spus ceva…\nDar ei erau mulți: au tras pe dată\nși el a căzut pe spate, l-a omorât glonțul.\nIar mama a ieșit, nu știu de unde,\nși-a început peste tata să strige, să plângă…\nDar au tăiat-o cu un cuțit mare,\nde-aceea sunt, nene, acum orfan.',
  },
  'levski-epopeya': {
    excerptBg:
      'Mănăstirea e strâmtă pentru sufletul meu.\nCând vine omul aici să se pocăiască,\ntrebuie să uite de lumea păcătoasă,\nsă fugă de ispite și să caute pace.',
    contextBg:
      'Așa își închipuie Vazov gândurile diaconului Ignatie în noaptea dinainte să plece din mănăstire. Dimineața, rasa atârnă în cui, iar pe drum merge Vasil Levski. Sunt primele versuri ale odei.',
    fullTextBg:
      'Mănăstirea e strâmtă pentru sufletul meu.\nCând vine omul aici să se pocăiască,\ntrebuie să uite de lumea păcătoasă,\nsă fugă de ispite și să caute pace.\nDar azi altfel îmi vorbește mie cugetul.\nRasa aceasta neagră pe care o port\nnu mă împacă deloc cu cerurile-acestea\nși, când în biserică îmi înalț glasul\nși cânt imn Domnului, să dobândesc raiul,\ngândesc că El îi ascultă pe cei care plâng\nîn valea plângerii, în viața de neîndurat.\nȘi ruga mea se pierde ca fumul,\niar Domnul, mânios, își astupă urechea\nla cântarea sfântă și la heruvic.\n\nCred că porțile raiului din ceruri\nnimeni nu știe încotro privesc,\ncă nu chilia asta duce-ntr-acolo,\ncă prin lumea cu larmă e drumul mai scurt,\ncă lacrima curată, că plânsul de văduvă,\ncă sudoarea cinstită a plugarului simplu,\ncă vorba cea bună, că fapta cea dreaptă,\ncă adevărul sfânt, spus fără teamă,\ncă mâna de frate, fără trufie, fără strigăt,\nîntinsă pe-ascuns vreunui om amărât\nîi sunt mult mai dragi lui Dumnezeu din cer\ndecât toate imnurile și troparele-n plus.',
  },
  'pod-igoto': {
    excerptBg:
      'În seara aceea răcoroasă de mai, ciorbagiul Marko, cu capul gol și în halat, cina cu ai lui în curte.',
    contextBg:
      'Romanul începe ca o seară acasă: o viță-de-vie, un felinar, copii gălăgioși și apă rece. Peste puțin, cineva o să sară gardul și din toată liniștea asta n-o să mai rămână nimic. Vazov îl scrie la Odessa, departe de Sopotul în care s-a născut.',
    fullTextBg:
      'În seara aceea răcoroasă de mai, ciorbagiul Marko, cu capul gol și în halat, cina cu ai lui în curte.\n\nMasa stăpânilor era pusă, ca de obicei, sub viță, între țâșnitoarea limpede și rece a pârâului, care cânta ca o rândunică zi și noapte, și tufele înalte și bogate de cimișir care se întunecau lângă zid, verzi iarna și vara. Felinarul lumina, atârnat de o rămurică a unui liliac tânăr, care își apleca prietenos florile parfumate peste capetele familiei.\n\nIar familia era numeroasă.\n\nÎn jurul mesei, lângă bai Marko, lângă bătrâna lui mamă și lângă soția lui, ședea un roi de copii, mari și mici, care, înarmați cu cuțite și furculițe, pustiau într-o clipă pâini și farfurii. Își meritau din plin vorba turcească: somun dușmanlar, dușmanii pâinii.\n\nTatăl arunca din când în când priviri blânde spre lucrătorii aceștia gâfâind, cu dinți ascuțiți și mori neobosite în stomac, zâmbea și zicea vesel:\n\n– Mâncați, puii tatei, să creșteți mari! Peno, mai umple o dată strachina!\n\nSlujnica se ducea la țâșnitoare, unde se răcea vinul rumen, turna și aducea o strachină adâncă de porțelan.',
  },
  'vazov-edna-bulgarka': {
    excerptBg:
      'Pe malul stâng al Iskărului, în fața satului Liutibrod, stăteau o mulțime de femei din sat. Așteptau la rând să treacă râul cu luntrea.',
    contextBg:
      'Vazov aude întâmplarea asta adevărată în satul Celopek, în 1899. Baba Iliița își duce nepoțelul bolnav la mănăstire și întâlnește în pădure un cetaș flămând de-al lui Botev. Îl ascunde, deși știe ce o așteaptă dacă o prind. Așa începe povestirea.',
    fullTextBg:
      'În după-amiaza zilei de 20 mai 1876, ziua în care ceata lui Botev a fost zdrobită la Vola, în Balcanul Vraței, și însuși Botev a căzut străpuns de glonțul poterei de cerchezi conduse de cruntul fruntaș cerchez Djambalaz, pe malul stâng al Iskărului, în fața satului Liutibrod, stăteau o mulțime de femei din sat. Așteptau la rând să treacă râul cu luntrea.\n\nCele mai multe știau prea puțin ce se întâmplă, iar unora nici nu le păsa. Forfota poterelor gălăgioase, care de două zile umblau dincolo de Vrața, nu le atingea, și ele își vedeau mai departe de treburile câmpului. Ce-i drept, aici erau numai femei: bărbații nu îndrăzneau să iasă.',
  },
  'vazov-otechestvo-ljubezno': {
    excerptBg:
      'Scumpă patrie, ce frumoasă ești!\nCe minunat ți-albăstrește cerul fără margini!\nCe vrăjite ți se schimbă priveliștile!',
    contextBg:
      'Scrisă la Hisaria, în 1882. Vazov colindă munții și văile și de fiecare dată se întoarce cu caietul plin. Aici întreabă: de ce ne cunoaștem noi înșine atât de puțin pământul?',
    fullTextBg:
      'Scumpă patrie, ce frumoasă ești!\nCe minunat ți-albăstrește cerul fără margini!\nCe vrăjite ți se schimbă priveliștile!\nLa orice privire, altele, și mai frumoase:\nici văi vesele, dincolo munți uriași,\npământul plin de flori, cerul, de diamante…\nScumpă patrie, ce frumoasă ești!\n\nCe țară-i mai bogată-n culori decât tine?\nTu strângi laolaltă toate darurile lumii:\npâine, mătase, roze, nectar, flori și fructe,\nlumina Răsăritului, a Sudului mireasmă;\npădurile ți-s pline de cântec și răcoare,\nvăile, de trandafiri, sânul tău, de har.\nCe țară-i mai bogată-n culori decât tine?\n\nPatrie, oare nu ești vrednică de iubire?\nCe drumeț te-a putut lăsa fără un oftat?\nCine are puterea să-ți uite priveliștile?\nCe n-ai tu? Ce lipsește sub albastrul tău văl,\nde-ar vrea cumva Domnul să-și mute Edenul\nși raiul lui minunat lângă Hemus să-l pună?\nPatrie, oare nu ești vrednică de iubire?\n\nRai ești, da; dar cine te prețuiește cum se cuvine?\nNu te cunosc nici chiar copiii tăi\nși nu rareori numele tău sfânt îi rușinează!\nCe lume minunată se mai ascunde în tine?\nCe taine, comori, frumuseți dormitează\nprin văile tale, pe câmpii și-nălțimi?\nRai ești, da; dar cine te prețuiește cum se cuvine?\n\nAh, noi trăim în tine ca niște străini\nși chipul tău măreț nu ne mișcă, nu ne cheamă.\nCerbul din munți te iubește mai mult,\nmai bine te știu cântăreții cu aripi,\ndar noi nu vedem nimic, de nimic n-avem nevoie,\nne-ajunge că ne dai un acoperiș și-o pâine,\nși-n tine, maică, străini vom muri!',
  },
  'tih-byal-dunav': {
    excerptBg:
      'Tăcută, alba Dunăre se-nvolbură,\nvesel murmurând,\nși „Radetzky” mândru trece\npe-aur lunecând.',
    contextBg:
      'Vazov scrie poezia în 1876, imediat ce aude că Botev a trecut Dunărea cu vaporul „Radetzky”. Mai târziu, primele strofe devin un marș pe care îl știe toată Bulgaria. În înregistrarea ta, melodia e nouă: apă care leagănă un vapor.',
    fullTextBg:
      'Tăcută, alba Dunăre se-nvolbură,\nvesel murmurând,\nși „Radetzky” mândru trece\npe-aur lunecând.\n\nDar când țărmul, la Kozlodui,\nse zărește, drag,\npe vapor un corn răsună,\nfâlfâie un steag.\n\nTineri și viteji, bulgarii\nies acum în rând,\nlei le strălucesc pe frunte,\nochii lor arzând.\n\nMândru, Botev stă în față,\ntânăr voievod,\nși îi zice căpitanului,\ncu cuțitul scos:\n\n„Voievod bulgar sunt eu,\niar ei, ai mei flăcăi;\npentru libertate zburăm,\nsânge-om da și noi.\n\nNoi la Bulgaria zburăm,\najutor să-i dăm\nși din greaua tiranie\ns-o eliberăm.”',
  },
};
