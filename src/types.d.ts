declare module '*.css';
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}
/** On the web alone, where it is the file's address. */
declare module '*.ttf' {
  const source: string;
  export default source;
}
