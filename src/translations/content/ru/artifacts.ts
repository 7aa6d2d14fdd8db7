import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'pechat-BRCK': { nameBg: 'Печать Революционного комитета' },
    'chereshova-topka': { nameBg: 'Черешневая пушка' },
    'trakijski-jrec': { nameBg: 'Фракийский жрец' },
    'narodna-nosiya-etara': { nameBg: 'Народный костюм из Этыра' },
    'trakiyski-riton': { nameBg: 'Золотой ритон' },
    'radetzky-korab': { nameBg: 'Пароход «Радецкий»' },
    'bust-sevt-iii': { nameBg: 'Бюст Севта III' },
    'rev-orajia': { nameBg: 'Революционное оружие' },
    'botev-sabya': { nameBg: 'Сабля Ботева' },
    'vazov-pero': { nameBg: 'Перо Вазова' },
    'shipka-zname': { nameBg: 'Знамя Шипки' },
  },
};
