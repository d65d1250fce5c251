import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const ink = '#20446C';
const orange = '#E77817';
const yellow = '#F2C94C';
const sky = '#CFE0EF';
const skin = '#F2B98A';
const white = '#fff';

/** Where a piece stands in its drawing, and how large. Each is 48 wide and high by itself. */
interface Place {
  at?: [x: number, y: number];
  size?: number;
}

function Piece({ at = [0, 0], size = 48, children }: Place & { children: ReactNode }) {
  return (
    <G transform={`translate(${at[0]} ${at[1]}) scale(${size / 48})`} fill="none">
      {children}
    </G>
  );
}

function House(place: Place) {
  return (
    <Piece {...place}>
      <Path d="M9 21v19a3 3 0 0 0 3 3h24a3 3 0 0 0 3-3V21L24 8z" fill={sky} />
      <Path d="M20 43V32a4 4 0 0 1 8 0v11z" fill={ink} />
      <Path
        d="M5 23.5 24 7l19 16.5"
        stroke={orange}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Piece>
  );
}

function Person({ coat = ink, ...place }: Place & { coat?: string }) {
  return (
    <Piece {...place}>
      <Path d="M7 44a17 17 0 0 1 34 0z" fill={coat} />
      <Circle cx={24} cy={16} r={10} fill={skin} />
      <Path d="M14 15a10 10 0 0 1 20 0c-7 1-9-3-11-4-1 2-5 4-9 4z" fill={coat} />
    </Piece>
  );
}

function Key(place: Place) {
  return (
    <Piece {...place}>
      <Circle cx={15} cy={24} r={9} stroke={orange} strokeWidth={6} />
      <Path
        d="M25 24h19M36 24v8M43 24v6"
        stroke={orange}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Piece>
  );
}

function Coin(place: Place) {
  return (
    <Piece {...place}>
      <Circle cx={24} cy={24} r={21} fill={yellow} stroke={white} strokeWidth={3} />
      <Path
        d="M16 14h16M16 21h16M16 14h4c9 0 9 14 0 14h-3l10 8"
        stroke={ink}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Piece>
  );
}

function Phone({ children, ...place }: Place & { children?: ReactNode }) {
  return (
    <Piece {...place}>
      <Rect x={11} y={2} width={26} height={44} rx={5} fill={ink} />
      <Rect x={14} y={7} width={20} height={33} rx={2} fill={white} />
      <Rect x={20} y={42} width={8} height={1.8} rx={0.9} fill={white} />
      {children}
    </Piece>
  );
}

function Tick(place: Place) {
  return (
    <Piece {...place}>
      <Circle cx={24} cy={24} r={21} fill="#5BBF2D" stroke={white} strokeWidth={3} />
      <Path
        d="m15 25 6.5 6.5L34 18"
        stroke={white}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Piece>
  );
}

function Bell(place: Place) {
  return (
    <Piece {...place}>
      <Path d="M18 38a6 6 0 0 0 12 0z" fill={ink} />
      <Path
        d="M24 6a13 13 0 0 1 13 13c0 10 4 14 4 17H7c0-3 4-7 4-17A13 13 0 0 1 24 6z"
        fill={yellow}
      />
      <Path d="M24 3v4" stroke={yellow} strokeWidth={5} strokeLinecap="round" />
    </Piece>
  );
}

function Sheet({ lines = sky, ...place }: Place & { lines?: string }) {
  return (
    <Piece {...place}>
      <Path d="M9 3h30v41l-5-4-5 4-5-4-5 4-5-4-5 4z" fill={white} />
      <Path
        d="M15 13h18M15 20h18M15 27h10"
        stroke={lines}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
    </Piece>
  );
}

function Calendar(place: Place) {
  return (
    <Piece {...place}>
      <Rect x={5} y={8} width={38} height={35} rx={5} fill={white} />
      <Path d="M5 19v-6a5 5 0 0 1 5-5h28a5 5 0 0 1 5 5v6z" fill={ink} />
      <Path d="M15 4v8M33 4v8" stroke={ink} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="m17 31 5 5 9-10"
        stroke={orange}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Piece>
  );
}

function Locker(place: Place) {
  return (
    <Piece {...place}>
      <Path d="M13 40v4M35 40v4" stroke={ink} strokeWidth={5} strokeLinecap="round" />
      <Rect x={4} y={5} width={40} height={36} rx={5} fill={ink} />
      <Rect x={9} y={10} width={30} height={26} rx={2} fill={white} />
      <Circle cx={24} cy={23} r={7} stroke={orange} strokeWidth={4} />
    </Piece>
  );
}

function Card(place: Place) {
  return (
    <Piece {...place}>
      <Rect x={2} y={9} width={44} height={30} rx={5} fill={orange} />
      <Rect x={2} y={16} width={44} height={6} fill={ink} />
      <Rect x={8} y={29} width={13} height={4} rx={2} fill={white} />
    </Piece>
  );
}

/** Small pictures, each 48 wide and high. */
const small = {
  person: <Person at={[0, 4]} />,
  homes: (
    <>
      <House at={[19, 0]} size={29} />
      <House at={[0, 12]} size={36} />
    </>
  ),
  upi: (
    <>
      <Phone />
      <Coin at={[15, 15]} size={18} />
    </>
  ),
  calendar: <Calendar />,
  card: <Card />,
  locker: <Locker />,
  statement: <Sheet lines={ink} />,
  owner: (
    <>
      <House size={46} />
      <Coin at={[26, 26]} size={22} />
    </>
  ),
  tenant: (
    <>
      <Person at={[-2, 0]} size={44} />
      <Key at={[22, 24]} size={25} />
    </>
  ),
  both: (
    <>
      <House at={[2, -4]} size={44} />
      <Person at={[-2, 21]} size={27} />
      <Person at={[23, 21]} size={27} coat={orange} />
    </>
  ),
};

export type DrawingName = keyof typeof small;

export function Drawing({ name, size = 42 }: { name: DrawingName; size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48">
      {small[name]}
    </Svg>
  );
}

/** What stands at the right of a banner, 120 wide and high. */
const scenes = {
  home: (
    <>
      <House at={[10, 22]} size={88} />
      <Bell at={[78, 8]} size={36} />
    </>
  ),
  phone: (
    <>
      <Phone at={[8, 14]} size={96}>
        <Coin at={[16, 14]} size={16} />
      </Phone>
      <Tick at={[72, 66]} size={38} />
    </>
  ),
  receipt: (
    <>
      <Sheet at={[12, 10]} size={88} />
      <Card at={[54, 62]} size={58} />
    </>
  ),
  landlord: (
    <>
      <House at={[2, 12]} size={80} />
      <Person at={[56, 52]} size={62} />
    </>
  ),
  collect: (
    <>
      <Phone at={[0, 14]} size={96}>
        <House at={[16, 14]} size={16} />
      </Phone>
      <Coin at={[70, 22]} size={36} />
      <Coin at={[76, 62]} size={40} />
    </>
  ),
};

export type SceneName = keyof typeof scenes;

export function Scene({ name, size = 120 }: { name: SceneName; size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120">
      {scenes[name]}
    </Svg>
  );
}

/** What stands beside a row of houses. */
const streets = {
  locker: <Locker at={[256, 20]} size={68} />,
  rented: <Key at={[256, 20]} size={68} />,
  owned: (
    <>
      <Coin at={[250, 26]} size={44} />
      <Coin at={[284, 44]} size={44} />
    </>
  ),
  landlord: <Person at={[252, 25]} size={78} />,
  tenants: (
    <>
      <Person at={[232, 29]} size={73} />
      <Person at={[274, 29]} size={73} coat={orange} />
    </>
  ),
};

export type StreetName = keyof typeof streets;

/** Fills the width and the height that it is given, at best 350 by 96. */
export function Street({ name }: { name: StreetName }) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 350 96" preserveAspectRatio="xMidYMax slice">
      <Path d="M-200 96V78q90-34 190-14t190-6 190 8 180-4v34z" fill="#fff" opacity={0.5} />
      <House at={[22, 42]} size={60} />
      <House at={[72, 8]} size={98} />
      <House at={[160, 36]} size={66} />
      {streets[name]}
    </Svg>
  );
}
