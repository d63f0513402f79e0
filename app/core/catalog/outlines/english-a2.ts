export const englishA2 = {
  units: [
    {
      title: { ru: 'Прошлое и планы', uz: 'O‘tmish va rejalar', en: 'Прошлое и планы' },
      lessons: [
        {
          ru: 'Вчерашний день: was и were',
          uz: 'Kechagi kun: was va were',
          en: 'Вчерашний день: was и were',
        },
        {
          ru: 'Что произошло: worked и went',
          uz: 'Nima bo‘ldi: worked va went',
          en: 'Что произошло: worked и went',
        },
        {
          ru: 'Планы и прогнозы: going to и will',
          uz: 'Reja va taxmin: going to va will',
          en: 'Планы и прогнозы: going to и will',
        },
        {
          ru: 'Прямо сейчас: is raining',
          uz: 'Ayni hozir: is raining',
          en: 'Прямо сейчас: is raining',
        },
      ],
    },
    {
      title: { ru: 'На каждый день', uz: 'Har kunlik ishlar', en: 'На каждый день' },
      lessons: [
        {
          ru: 'Сравниваем: cheaper, better, the best',
          uz: 'Taqqoslaymiz: cheaper, better, the best',
          en: 'Сравниваем: cheaper, better, the best',
        },
        { ru: 'У врача', uz: 'Shifokor qabulida', en: 'У врача' },
        {
          ru: 'В поездке и в гостинице',
          uz: 'Safarda va mehmonxonada',
          en: 'В поездке и в гостинице',
        },
        {
          ru: 'В магазине: much, many, some, any',
          uz: 'Do‘konda: much, many, some, any',
          en: 'В магазине: much, many, some, any',
        },
        {
          ru: 'Что происходило в тот момент',
          uz: 'O‘sha paytda nima bo‘layotgan edi',
          en: 'Что происходило в тот момент',
        },
      ],
    },
  ],
  lessonCount: 9,
  exercises: 76,
};
