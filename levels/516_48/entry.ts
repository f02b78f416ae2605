export const iconTitle = '哪个是妖怪变的';
export const level = '试探他俩，点出假扮的那个';
export const hint = '真人怕痒，妖怪怕照镜子。';
export const result = '九个妖怪，都说会改。';
