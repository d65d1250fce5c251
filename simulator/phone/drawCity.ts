import {
  type Area,
  city,
  distanceOf,
  type NamedSpot,
  type Spot,
  type Street,
  type StreetKind,
} from '../servers/maps/city';

/** What a map shows: the spot in its middle, and how many metres a point of the screen stands for. */
export interface MapView {
  centre: Spot;
  scale: number;
}

export interface Size {
  width: number;
  height: number;
}

const colors = {
  ground: '#f1eee8',
  park: '#cfe6c3',
  water: '#a9cee6',
  edge: '#dcd7cc',
  street: '#ffffff',
  main: '#fde3a0',
  mainEdge: '#eec365',
};

/** Metres across, and the points that it never falls below. */
const widths: Record<StreetKind, [metres: number, least: number]> = {
  lane: [16, 2.5],
  road: [26, 7],
  main: [34, 10],
};

/** Where a spot lies on the screen. */
export function placeOn({ centre, scale }: MapView, { width, height }: Size, spot: Spot) {
  return {
    x: width / 2 + (spot.east - centre.east) / scale,
    y: height / 2 + (spot.south - centre.south) / scale,
  };
}

/** Draws streets, river, parks and names. All lines lie ready in metres; a view only scales them. */
export function drawCity(canvas: HTMLCanvasElement, view: MapView, size: Size) {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const sharpness = window.devicePixelRatio;
  canvas.width = size.width * sharpness;
  canvas.height = size.height * sharpness;
  pen.fillStyle = colors.ground;
  pen.fillRect(0, 0, canvas.width, canvas.height);

  const { x, y } = placeOn(view, size, { east: 0, south: 0 });
  const zoom = sharpness / view.scale;
  pen.setTransform(zoom, 0, 0, zoom, x * sharpness, y * sharpness);
  drawLines(pen, view.scale);
  pen.setTransform(sharpness, 0, 0, sharpness, 0, 0);
  drawNames(pen, view, size);
}

interface Lines {
  parks: Path2D;
  lakes: Path2D;
  river: Path2D;
  streets: Record<StreetKind, Path2D>;
}
let ready: Lines | undefined;

function lines(): Lines {
  const streets = (kind: StreetKind) =>
    pathOf(city.streets.filter(street => street.kind === kind).map(({ course }) => course));
  const areas = (all: Area[]) =>
    pathOf(all.map(({ corners }) => [...corners, ...corners.slice(0, 1)]));
  ready ??= {
    parks: areas(city.parks),
    lakes: areas(city.lakes),
    river: pathOf([city.river.course]),
    streets: { lane: streets('lane'), road: streets('road'), main: streets('main') },
  };
  return ready;
}

function pathOf(courses: Spot[][]): Path2D {
  const path = new Path2D();
  for (const [start, ...others] of courses) {
    if (start) path.moveTo(start.east, start.south);
    for (const { east, south } of others) path.lineTo(east, south);
  }
  return path;
}

function drawLines(pen: CanvasRenderingContext2D, scale: number) {
  const { parks, lakes, river, streets } = lines();
  const stroke = (path: Path2D, color: string, metres: number) => {
    pen.strokeStyle = color;
    pen.lineWidth = metres;
    pen.stroke(path);
  };
  // A thick round line around an area rounds its corners.
  const fill = (path: Path2D, color: string) => {
    pen.fillStyle = color;
    pen.fill(path);
    stroke(path, color, 60);
  };
  const street = (kind: StreetKind, color: string, edge: string) => {
    const [metres, least] = widths[kind];
    const across = Math.max(metres, least * scale);
    stroke(streets[kind], edge, across + 2 * scale);
    stroke(streets[kind], color, across);
  };
  pen.lineJoin = 'round';
  pen.lineCap = 'round';
  fill(parks, colors.park);
  fill(lakes, colors.water);
  street('lane', colors.street, colors.edge);
  stroke(river, colors.water, city.river.width);
  street('road', colors.street, colors.edge);
  street('main', colors.main, colors.mainEdge);
}

function drawNames(pen: CanvasRenderingContext2D, view: MapView, size: Size) {
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.lineJoin = 'round';
  const on = (spot: Spot) => placeOn(view, size, spot);
  const isNear = ({ x, y }: { x: number; y: number }) =>
    x > -80 && y > -80 && x < size.width + 80 && y < size.height + 80;
  const write = (text: string, color: string, y = 0) => {
    pen.lineWidth = 3;
    pen.strokeStyle = '#ffffffd9';
    pen.strokeText(text, 0, y);
    pen.fillStyle = color;
    pen.fillText(text, 0, y);
  };

  pen.font = '11px "Liberation Sans", sans-serif';
  for (const { spot, name, slope } of streetNames(view.scale)) {
    const place = on(spot);
    if (!isNear(place)) continue;
    pen.save();
    pen.translate(place.x, place.y);
    pen.rotate(slope);
    write(name, '#6b6557');
    pen.restore();
  }

  pen.font = '600 12px "Liberation Sans", sans-serif';
  const named = [
    ...city.places.map(place => ({ ...place, color: '#35496b' })),
    ...city.parks.map(park => ({ ...middleOf(park), color: '#3c7a35' })),
  ];
  for (const { name, color, ...spot } of named) {
    const place = on(spot);
    if (!isNear(place) || view.scale > 9) continue;
    pen.save();
    pen.translate(place.x, place.y);
    pen.beginPath();
    pen.arc(0, 0, 4, 0, 2 * Math.PI);
    pen.fillStyle = color;
    pen.fill();
    write(name, color, 14);
    pen.restore();
  }
}

function middleOf({ name, corners }: Area): NamedSpot {
  const mean = (side: keyof Spot) =>
    corners.reduce((sum, corner) => sum + corner[side], 0) / corners.length;
  return { name, east: mean('east'), south: mean('south') };
}

/** Each name stands along its street, again and again; those of lanes only when they are large. */
function streetNames(scale: number) {
  const blocks = Math.max(2, Math.round((360 * scale) / 220));
  return city.streets
    .filter(({ kind }) => kind !== 'lane' || scale < 1.3)
    .flatMap(({ name, course }: Street, street) =>
      course.flatMap((spot, index) => {
        const next = course[index + 1];
        if (!next || (index + 2 * street) % blocks !== 0 || distanceOf(spot, next) < 1) return [];
        const [east, south] = [next.east - spot.east, next.south - spot.south];
        const middle = { east: spot.east + east / 2, south: spot.south + south / 2 };
        const slope = Math.atan2(south, east);
        return [{ name, spot: middle, slope: slope > 1 ? slope - Math.PI : slope }];
      }),
    );
}
