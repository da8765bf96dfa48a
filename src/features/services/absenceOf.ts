/** The dialog for a provider who takes no bookings now. */
export const absenceOf = (providerName?: string) => ({
  title: 'Provider Unavailable',
  message: `We're sorry, but ${providerName || 'this provider'} is currently not available for work. Please check back later or contact the provider directly for more information.`,
  buttonText: 'OK',
});
