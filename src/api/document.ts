import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, Kind, parse } from 'graphql';

/** A definition, followed by those of the fragments that it spreads, each once. */
export function parseDocument<Data, Variables>(source: string, ...fragments: DocumentNode[]) {
  const documents = [parse(source, { noLocation: true }), ...fragments];
  const definitions = [...new Set(documents.flatMap((document) => document.definitions))];
  return { kind: Kind.DOCUMENT, definitions } as TypedDocumentNode<Data, Variables>;
}
