// Phones have emoji of their own.
export {};
