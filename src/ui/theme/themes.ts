const common = { font: { family: { regular: 'Inter-Regular', medium: 'Inter-Medium' } } };

export const light = {
  ...common,
  name: 'light' as 'light' | 'dark',
  backgroundColor: '#fff',
  general: { textColor: '#000000', textColorLight: '#868589' },
  colors: { purple: '#6238EB', white: '#ffffff' },
};
export type Theme = typeof light;

export const dark: Theme = {
  ...light,
  name: 'dark',
  backgroundColor: '#000',
  general: { textColor: '#e4e4e7', textColorLight: '#868589' },
};
