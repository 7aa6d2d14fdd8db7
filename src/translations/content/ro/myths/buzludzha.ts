import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Hadji Dimitar zăcea rănit pe vârf, iar deasupra lui stătea o hală și îi aștepta ultima răsuflare, ca s-o bea cum bea grâul. Dar ziua îi ținea umbră o vulturoaică și un lup îi lingea rana, iar noaptea îi cântau samodivele. Hala a rămas să asculte. În a treia dimineață răsuflare nu mai era, iar cântecul mergea înainte. Se povestește că ea s-a tras înapoi. Într-un loc de sus, iarba nu se apleacă nici pe cel mai tare vânt.',
  historyBg:
    'În 1868 cade lângă vârf ceata lui Hadji Dimitar. În 1891 se pun aici bazele partidului socialist din Bulgaria, iar monumentul de beton e deschis în 1981.',
  funFactBg:
    'Buzludja vine de la cuvântul turcesc pentru gheață. Din 1942 vârful se numește Hadji Dimitar, dar la munte numele noi urcă încet.',
  folkTaleBg:
    'Un cioban alerga după o oaie pierdută și a intrat într-un nor. Înăuntru era uscat și liniște, iar în mijlocul ceții stătea o hală și plângea: un vultur îi secase un gâtlej. „Câte ți-au rămas?” „Nouă sute nouăzeci și nouă.” „Te descurci”, a zis omul și i-a dat basmaua lui. În vara aceea grindina i-a ocolit stâna de departe. Doar oaia, jura el, s-a întors puțin dusă și până la sfârșitul vieții a behăit la nori.',
  beliefsBg:
    'Pe vârf nu se fluieră împotriva vântului, fiindcă hala crede că o strigă cineva. Pentru cetașii căzuți se lasă o pietricică, nu o floare ruptă: acolo au căzut deja destui tineri.',
};
