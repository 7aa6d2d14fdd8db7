/**
 * The quotes on the pages of the heroes, with their quotation marks. All of them are historical, and that of Orpheus is
 * from Ovid.
 */
export const HERO_QUOTES: Readonly<Record<string, string>> = {
  orpheus: '„Опитах да го понеса. Няма да отрека: любовта победи."',
  paisiy: '„Ти, българино, не се мами, знай своя род и език!"',
  levski: '„Времето е в нас и ние сме във времето."',
  botev: '„Тоз, който падне в бой за свобода, той не умира."',
  vazov: '„Отечество любезно, как хубаво си ти!"',
  stambolov: '„Не щеме ний богатство, не щеме ний пари!"',
  konstantinov: '„Разни хора, разни идеали!"',
  jovkov: '„Боже, колко мъка има по тоя свят, боже!"',
  benkovski: '„Моята цел е постигната вече!"',
};
