/**
 * The properties of a text or a mark that a control beside it says already. Other than a hidden one, test tools still
 * find it.
 */
export const silent = { accessible: false, importantForAccessibility: 'no' } as const;
