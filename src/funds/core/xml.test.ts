import { expect, test } from 'vitest';
import { getParsedData, readXml } from './xml';

const reply =
  '<Reply><Body><Name>Asha D&#39;Souza &amp; Co</Name><Note><![CDATA[A < B]]></Note></Body></Reply>';

test('a part of a reply is passed on with every sign as the bank wrote it', () => {
  expect(getParsedData(reply, 'Body')).toBe(
    '<Body><Name>Asha D&#39;Souza &amp; Co</Name><Note><![CDATA[A < B]]></Note></Body>',
  );
  expect(() => getParsedData(reply, 'Header')).toThrow();
});

test('the texts of a reply are read with their signs', () => {
  const read = readXml(reply);
  expect([read('Name'), read('Note')]).toEqual(["Asha D'Souza & Co", 'A < B']);
});
