/** Names the calendar day so long before today, where the browser tests take place. */
export const nameOf = (daysAgo, options) => {
  const [year, month, day] = new Date()
    .toLocaleDateString('sv', { timeZone: 'America/New_York' })
    .split('-')
    .map(Number);
  return new Date(year, month - 1, day - daysAgo).toLocaleDateString('en-US', options);
};
