/**
 * What a hero says to whoever comes to the page: only words that are handed down, Orpheus' by Ovid. The marks belong
 * to them.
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
