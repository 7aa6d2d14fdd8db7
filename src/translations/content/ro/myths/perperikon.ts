import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Preotul nu întreba cine vine. Vărsa vin în foc și se uita până unde sare flacăra. Cele mai multe flăcări doar oftau. În fața tânărului Alexandru, focul a trecut peste acoperiș și a luminat muntele. Aproape trei veacuri nimeni n-a mai văzut altul la fel. Apoi a venit un roman să întrebe de fiul lui. Preotul a înclinat cupa și cerul s-a înroșit din nou. „El va ține lumea”, a șoptit bătrânul. Mai târziu, băiatului i s-a zis Augustus.',
  historyBg:
    'Oamenii urcă pe dealul acesta de mii de ani. Tracii taie în stâncă săli, scări și altare, iar mai târziu crește deasupra o cetate. Dacă aici a fost vestitul oracol al lui Dionisos, savanții încă discută.',
  funFactBg:
    'Numele Perperikon e legat de perperă, o monedă de aur bizantină. Cuvântul înseamnă „trecut prin foc”, fiindcă așa se curăța aurul.',
  folkTaleBg:
    'Un căutător de comori a săpat trei nopți sub tronul de piatră. În prima a auzit un cal fornăind sub pământ. În a doua a văzut lumină în crăpături. În a treia, stânca s-a deschis și înăuntru stătea un zmeu înhămat la un car de aur. „Ia-l”, a zis zmeul, „dar intri tu în ham în locul meu.” Se povestește că omul a coborât în sat cu părul alb și n-a mai ridicat cazmaua. Carul e și azi acolo. Zmeul, la fel.',
  beliefsBg:
    'În noaptea de Sânziene nu se aprinde foc pe vârf, fiindcă atunci arde unul care nu se vede. Cu apa de ploaie din scobiturile stâncii îți speli ochii pentru o privire limpede, dar nimeni nu bea: cupa e a altcuiva.',
};
