/** Both values are there before the choice: for those that cost nothing. */
export const safeTernaryOperator = <First, Second>(
  condition: unknown,
  first: First,
  second: Second,
): First | Second => (condition ? first : second);
