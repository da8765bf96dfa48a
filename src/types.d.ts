declare module '*.css';
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}
/** The file's address on the web, a number on phones: only `useFonts` takes both. */
declare module '*.ttf' {
  const source: string;
  export default source;
}
/** The package brings no types. */
declare module 'react-native-razorpay' {
  const checkout: { open(options: object): Promise<{ razorpay_payment_id?: string }> };
  export default checkout;
}
