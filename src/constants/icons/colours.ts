/** Own colours of the drawings, used where a screen gives no colour. */
export const ink = '#424242';
export const black = '#212121';
export const grey = '#9E9E9E';
export const pale = '#CFD8DC';
export const white = '#FFFFFF';
export const blue = '#0073D8';
export const lightBlue = '#E5F1FB';
export const green = '#20A15C';
export const lightGreen = '#DEF1E7';
export const darkGreen = '#017C07';
export const red = '#D64B40';
export const lightRed = '#F9E4E2';
export const orange = '#F7812F';
export const lightOrange = '#FFEDE0';
export const gold = '#F5A624';
export const silver = '#9AA5AB';
export const bronze = '#AD5211';
