import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'jovkov-shibil': {
    excerptBg:
      'Șibil, groaznicul haiduc pe care zaptii și potere îl căutau și în gaură de șarpe, cobora din munte și se ducea să se predea.',
    contextBg:
      'Prima dintre „Legendele din Stara Planina”. Un haiduc întâlnește în munte o fată care nu se sperie de el. De atunci, muntele îi e strâmt. Iovkov a luat povestea dintr-un vechi cântec popular.',
    fullTextBg:
      'Șibil, groaznicul haiduc pe care zaptii și potere îl căutau și în gaură de șarpe, cobora din munte și se ducea să se predea. Mâine vestea avea să se afle peste tot, cine avea s-o creadă? Șibil nu-și bătea capul cu asta. Se grăbea și se gândea la altceva.\n\nSe gândea cum, cu o lună-două în urmă, de pe piscurile înalte de la Sinite Kamăni, unde printre cuiburile vulturilor era și cuibul lui de haiduc, văzuse că jos, pe drum, vin femei. Nu era în legea haiducească să te legi de femei, nici nu era loc de femei în inima haiducului. Dar Șibil călcase multe legi și nu mai știa, nici nu voia să știe ce e păcat și ce nu. „Femei, aici, în mijlocul Djendemelor”, s-a gândit el, „și asta e pradă bună!” Și s-a ridicat, fără să-i pese câtuși de puțin încotro îl trage curiozitatea.',
  },
  'jovkov-po-zhitsata': {
    excerptBg:
      'Încă de când îl apăra de câini, Petăr Mokanina pricepuse că țăranul acesta necunoscut nu s-a abătut la el așa, într-o doară, ci că îl mână vreun necaz.',
    contextBg:
      'O fată bolnavă a auzit că într-un sat s-a ivit o rândunică albă și că cine o vede se vindecă. Tatăl ei înhamă calul și pornesc s-o caute. Drumul li-l arată un cioban care n-a văzut niciodată o rândunică albă.',
    fullTextBg:
      'Încă de când îl apăra de câini, Petăr Mokanina pricepuse că țăranul acesta necunoscut nu s-a abătut la el așa, într-o doară, ci că îl mână vreun necaz. De aceea se și supărase pe câini, îi ocărâse și se uitase iar la țăran: după ilicul roșu se cunoștea că e torlac, de prin Deliorman. Era un om înalt, voinic; dar că e sărac și că parcă sărac s-a și născut, și asta se vedea: cămașa îi era numai petice, cusute mare și fără pricepere, brâul, zdrențuit, poturii, la fel. Era desculț. Altfel, să-l vezi, un munte de om, dar Mokanina l-a cântărit repede în minte și a hotărât că e dintre oamenii aceia moi, lăsători, despre care se zice că nici furnicii nu-i taie calea.\n\nȚăranul a dat binețe, a bolborosit ceva de felul „ce faceți, sunteți bine”, dar era limpede că se gândește la altceva și că altă grijă are în ochi. Și, privind undeva înainte și arătând cu mâna, a întrebat dacă nu cumva în partea aceea e satul Mandjilari și cât drum o fi până acolo. Mokanina i-a explicat și abia acum a băgat de seamă că pe șosea se oprise o căruță cu un cal. Căruța aceasta o lăsase țăranul ca să vină la el.',
  },
};
