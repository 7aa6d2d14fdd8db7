import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Doi frați au îngropat în peșteră un aur străin și au jurat să tacă. „Aici nu ne vede nimeni”, a zis cel mare. Stânca de deasupra lor a crăpat în două locuri, foarte încet. Cel mic a ridicat capul și a văzut că tavanul se uită la el. Și-a dat partea înapoi încă înainte de răsărit. Cel mare a rămas s-o păzească pe cealaltă. Se povestește că nu l-a mai văzut nimeni. Dar după ploaie ochii plâng, iar picăturile cad mereu în același loc.',
  historyBg:
    'Prohodna, de lângă Karlukovo, are două intrări, iar cea mai mare e înaltă de vreo patruzeci și cinci de metri. Oamenii se adăposteau aici încă din preistorie. Cele două deschizături din boltă sunt lucrarea apei.',
  funFactBg:
    'Sub Ochi s-au filmat scene din „Vreme despărțită”. Iar de pe marginea intrării mari, cei curajoși sar cu coarda elastică.',
  folkTaleBg:
    'Un zmeu s-a mutat în peșteră, dar nu putea închide un ochi: doi îl priveau de sus. L-a chemat pe Hitar Petar să-i închidă. „Spune-le ceva rușinos despre ei”, a zis Petar. Zmeul s-a gândit trei zile. Îi tot veneau în minte lucruri rușinoase, dar erau ale lui. S-a rușinat și și-a închis el ochii. Se spune că doarme și azi undeva după cotitură. Iar Petar și-a luat plata și s-a scărpinat în cap: „E prima oară când păcălesc pe cineva cu adevărul.”',
  beliefsBg:
    'Stai sub cei doi ochi și mărturisește în gând un lucru pe care l-ai tăcut. Dacă îi închizi pe ai tăi și ți se face lumină, ți s-a iertat. Dacă ți se face ud, înseamnă că doar a plouat.',
};
