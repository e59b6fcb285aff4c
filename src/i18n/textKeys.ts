import type { english } from './en/english';
import type { PageUrls } from './pageUrls';

type Texts = typeof english & { readonly urls: { readonly [Name in keyof PageUrls]: string } };

type Name<Tree> = keyof Tree & (string | number);

/** A text, or a set of texts from which the option `count` picks one. */
type TextPath<Tree> = {
  [Key in Name<Tree>]: Tree[Key] extends string
    ? `${Key}`
    : Tree[Key] extends readonly string[]
      ? never
      :
          | `${Key}.${TextPath<Tree[Key]>}`
          | (Tree[Key] extends { one: string; other: string } ? `${Key}` : never);
}[Name<Tree>];

type ListPath<Tree> = {
  [Key in Name<Tree>]: Tree[Key] extends string
    ? never
    : Tree[Key] extends readonly string[]
      ? `${Key}`
      : `${Key}.${ListPath<Tree[Key]>}`;
}[Name<Tree>];

/** A branch that holds nothing but texts, such as the choices of a setting. */
type ChoicesPath<Tree> = {
  [Key in Name<Tree>]: Tree[Key] extends string | readonly string[]
    ? never
    :
        | `${Key}.${ChoicesPath<Tree[Key]>}`
        | (Tree[Key] extends Readonly<Record<string, string>> ? `${Key}` : never);
}[Name<Tree>];

export type TextKey = TextPath<Texts>;
export type TextListKey = ListPath<Texts>;
export type ChoicesKey = Exclude<ChoicesPath<Texts>, TextKey>;

/** The branches whose members are named by the service or typed by a person. */
export type TextFamily =
  | 'countries'
  | 'events.occasion'
  | 'gifting.occasion'
  | 'gifting.relationship'
  | Extract<ChoicesKey, `frameSettings.${string}`>;

type Lines<List extends readonly string[]> = { readonly [Index in keyof List]: string };

/** A catalogue of another language: the English tree, with no key more and none less. */
export type Translation<Tree = typeof english> = {
  readonly [Key in keyof Tree]: Tree[Key] extends string
    ? string
    : Tree[Key] extends readonly string[]
      ? Lines<Tree[Key]>
      : Translation<Tree[Key]>;
};
