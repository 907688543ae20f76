/** What the member reads when a description could not be analysed. */
export function getErrorMessageForReason(reason: string, source: string): string {
  // The comparison is exact, so source must be spelled as in the reason: "OpenAI" matches "Could
  // not get response from OpenAI", "OpenAi" would not.
  if (reason === 'Polling timeout exceeded' || reason === `Could not get response from ${source}`)
    return 'Analyzing your description is taking too long. Please try again in a moment, or describe fewer items at once.';
  if (reason === 'Network request failed')
    return 'Your meal could not be analyzed. Please check your connection and try again.';
  // Any other reason ends here, an empty one included.
  return 'Something went wrong while analyzing your description. Please try again later, or try rephrasing it.';
}
