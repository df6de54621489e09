/** The list of all goals; the page of one has its id behind this. */
export const goalsBasePath = '/financial-wellness/dashboard/goals';

export const goalPath = (id: number): string => `${goalsBasePath}/${id}`;
