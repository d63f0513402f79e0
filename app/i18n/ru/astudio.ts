export const astudio = {
  // Platform settings
  gStudio: 'Студия и доли',
  studioEnabled: 'Студия и магазин курсов включены',
  studioAutoApprove: 'Публиковать курсы без проверки',
  studioSalePct: 'Доля автора с продажи, %',
  studioLessonRate: 'Автору за пройденный урок, сум',
  studioPoolPct: 'Доля авторов с подписчика, не больше, %',
  studioMinPayout: 'Минимальная выплата автору, сум',
  studioMinPrice: 'Минимальная цена курса, сум',
  studioMaxPrice: 'Максимальная цена курса, сум',
  studioMaxCourses: 'Курсов у одного автора, не больше',
  studioMaxVideoMb: 'Размер одного видео, не больше, МБ',
  studioQuotaMb: 'Место для видео у автора, МБ',
};
