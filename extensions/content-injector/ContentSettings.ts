export interface ContentSettings {
  /** A regular expression for the route. */
  page: string;
  /** Selector of the element that the content goes to. */
  path?: string;
  /** Where it goes, as `insertAdjacentElement` names the places; without one it takes the place of what is there. */
  position?: string;
  filter?: { sourceProductIds?: string[] };
  content?: string;
}
