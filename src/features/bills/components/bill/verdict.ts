/** How the backend's sentence about an account is meant. "Invalid" holds "valid" too, so it comes first. */
export function verdictOf(message?: string | null): 'alert' | 'verified' | 'neutral' {
  const text = message?.toLowerCase() ?? '';
  if (text.includes('invalid')) return 'alert';
  return text.includes('valid') ? 'verified' : 'neutral';
}
