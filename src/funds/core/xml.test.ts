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

test('a part keeps the prefixes that its reply declares, also below a blank line', () => {
  const xsi = 'xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance"';
  const message = `\n<?xml version="1.0"?><A xmlns:s="urn:s" ${xsi}><Header><Zone xsi:nil="true"/></Header></A>`;
  expect(getParsedData(message, 'Header')).toBe(
    `<Header ${xsi}><Zone xsi:nil="true"></Zone></Header>`,
  );
});

test('the texts of a reply are read with their signs', () => {
  const read = readXml(reply);
  expect([read('Name'), read('Note')]).toEqual(["Asha D'Souza & Co", 'A < B']);
});
