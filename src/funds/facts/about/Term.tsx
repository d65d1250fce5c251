import { createContext, type ReactNode, use, useState } from 'react';
import { Pressable } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { AlertModal } from '../../kit/AlertModal';
import { Text } from '../../kit/base';
import { SvgIcons } from '../../kit/icons';
import { meanings } from './terms';

const ExplainContext = createContext<(term: string) => void>(() => {});

/** Shows what a term means when it is pressed. `own` are the meanings that belong to the fund. */
export function Explained({ own, children }: { own: Record<string, string>; children: ReactNode }) {
  const [term, setTerm] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  function explain(next: string) {
    setTerm(next);
    setIsOpen(true);
  }

  return (
    <ExplainContext value={explain}>
      {children}
      <AlertModal
        isModalVisible={isOpen}
        title={term}
        message={own[term] ?? meanings[term]}
        msgTextAlign="left"
        btnLabel="OK"
        onBtnPress={() => setIsOpen(false)}
      />
    </ExplainContext>
  );
}

/** A term with its info icon. */
export function Term({ name, isCentred }: { name: string; isCentred?: boolean }) {
  const explain = use(ExplainContext);
  return (
    <Pressable
      role="button"
      aria-label={`About ${name}`}
      hitSlop={12}
      onPress={() => explain(name)}
      style={[row, isCentred && { justifyContent: 'center' }]}
    >
      <Text variant="cardHeader" flexShrink={1} textAlign={isCentred ? 'center' : 'left'}>
        {name}
      </Text>
      <SvgXml xml={SvgIcons.infoIcon} width={14} height={14} />
    </Pressable>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 5 } as const;
