export const kidsGate = {
  title: 'title',
  text: 'text',
  back: 'back',
};
