/** The backend answers such questions with 1 or with true. */
export const isYes = (answer: unknown): boolean => answer === 1 || answer === true;
