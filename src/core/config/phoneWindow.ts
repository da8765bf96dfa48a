// A phone's window is as wide as the phone.
export {};
