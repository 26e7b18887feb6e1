-- The land of the map: where water lies, towns with their names, roads, woods, and what nobody has seen yet.
-- Numbers alone, and the same ones each time. Metres; x to the east, z to the north.
local floor, min, max, abs, sqrt = math.floor, math.min, math.max, math.abs, math.sqrt
local land = { width = 640, depth = 1000, towns = {}, roads = {} }

local state = 7
--- A number from 0 to below 1.
function land.draw()
  state = state * 16807 % 2147483647
  return state / 2147483647
end
local draw = land.draw

--- What is drawn from now on follows from this number.
function land.seed(number) state = number end

-- Where the map opens: at the border, as near to the middle as may be.
local function first()
  local found, nearest
  for _, town in ipairs(land.towns) do
    local far = abs(town.x - 330) + abs(town.z - 430) + (town.side == 1 and 0 or 4000)
    for _, road in ipairs(town.roads) do if (road.from == town and road.to or road.from).side ~= town.side then far = far - 2000 break end end
    if not found or far < nearest then found, nearest = town, far end
  end
  return found
end

--- As at the first opening: what is drawn from now on is the same, and blue holds the north and red the south.
-- @param sides who holds each town, where that was kept
function land.again(sides)
  land.seed(4711)
  for i, town in ipairs(land.towns) do
    town.origin = town.z < 440 and 2 or 1
    town.side = sides and sides[i] or town.origin
  end
  land.first = first()
end

local Cells = 64
local heights = {}
for i = 0, Cells * Cells - 1 do heights[i] = draw() end

local function soft(t) return t * t * (3 - 2 * t) end

--- Hills from 0 to 1, so many metres apart.
function land.noise(x, z, size)
  -- Bent, so that nothing looks like squares.
  x, z = x / size, z / size
  x, z = x * 0.8 + z * 0.6 + 0.3 * math.sin(z * 2.1), z * 0.8 - x * 0.6 + 0.3 * math.sin(x * 2.3)
  local column, row = floor(x), floor(z)
  local u, v = soft(x - column), soft(z - row)
  local left, right, near, far = column % Cells, (column + 1) % Cells, row % Cells * Cells, (row + 1) % Cells * Cells
  local low = heights[near + left] * (1 - u) + heights[near + right] * u
  return low * (1 - v) + (heights[far + left] * (1 - u) + heights[far + right] * u) * v
end
local noise = land.noise

local lakes = { { 430, 610, 50 }, { 205, 330, 38 } }

local function river(z) return 330 + 55 * math.sin(z / 83) + 16 * math.sin(z / 29) end

--- About how far inland a place is; below 0 lies water.
function land.inland(x, z)
  local u, v = abs(x - land.width / 2) / 300, abs(z - land.depth / 2) / 475
  local shore = (1 - (u * u * u + v * v * v) ^ (1 / 3)) * 230 + (noise(x, z, 95) - 0.5) * 100 + (noise(x, z, 31) - 0.5) * 34
  for _, lake in ipairs(lakes) do
    local dx, dz = x - lake[1], z - lake[2]
    shore = min(shore, sqrt(dx * dx + dz * dz) - lake[3] + (noise(x, z, 24) - 0.5) * 26)
  end
  -- It springs in the hills and grows towards the south.
  if z < 640 then shore = min(shore, abs(x - river(z)) - 10 - (640 - z) * 0.015) end
  return shore
end

--- Above 0 where nobody has been.
function land.unknown(x, z) return (z - 800) / 90 + (x - 320) / 420 + (noise(x, z, 110) - 0.5) * 2.2 end

local borders = {}
--- How far to the north the known land goes.
function land.border(x)
  local column = floor(x / 10)
  if not borders[column] then
    local z = 500
    while z < land.depth and land.unknown(column * 10, z) < 0 do z = z + 5 end
    borders[column] = z
  end
  return borders[column]
end

--- From 0 on there are woods.
function land.wood(x, z) return noise(x + 900, z, 70) * 0.7 + noise(x, z + 500, 26) * 0.3 - 0.5 end

-- What keeps trees away, in squares of four metres.
local Square, taken, roads = 4, {}, {}
local function square(x, z) return floor(x / Square) + floor(z / Square) * 1000 end
local function take(x, z, radius, isRoad)
  for dx = -radius, radius, Square do
    for dz = -radius, radius, Square do
      if dx * dx + dz * dz <= radius * radius + 1 then (isRoad and roads or taken)[square(x + dx, z + dz)] = true end
    end
  end
end

function land.isRoad(x, z) return roads[square(x, z)] end

--- Dry, and neither road nor town; so many metres around it, too, if that is said.
function land.isFree(x, z, around)
  local here = not taken[square(x, z)] and not land.isRoad(x, z) and land.inland(x, z) > 4
  if not here or not around then return here end
  return land.isFree(x - around, z) and land.isFree(x + around, z) and land.isFree(x, z - around) and land.isFree(x, z + around)
end

local names = {
  { 'Ambermoor', '琥珀原' }, { 'Greyhaven', '灰港' }, { 'Thornfield', '荆野' }, { 'Willowford', '柳渡' }, { 'Highmere', '高湖' },
  { 'Copperhill', '铜丘' }, { 'Dawnbridge', '晨桥' }, { 'Oakrest', '橡栖' }, { 'Saltmarsh', '盐泽' }, { 'Ravenscar', '鸦崖' },
  { 'Brightwater', '明水' }, { 'Stonewick', '石村' }, { 'Larkmeadow', '云雀草地' }, { 'Redgate', '赤门' }, { 'Foxhollow', '狐谷' },
  { 'Windle', '风里' }, { 'Cinderfall', '落烬' }, { 'Moonbarrow', '月冢' },
}

local function distance(a, b) return sqrt((a.x - b.x) ^ 2 + (a.z - b.z) ^ 2) end

for _ = 1, 4000 do
  if #land.towns == #names then break end
  local town = { x = 62 + draw() * (land.width - 124), z = 40 + draw() * (land.depth - 80) }
  local isGood = land.inland(town.x, town.z) > 26 and land.unknown(town.x, town.z) < -0.6
  -- The names keep apart, too.
  for _, other in ipairs(land.towns) do
    isGood = isGood and distance(town, other) > 92 and (abs(town.x - other.x) > 118 or abs(town.z - other.z) > 46)
  end
  if isGood then
    local number = #land.towns + 1
    town.number, town.names, town.people = number, names[number], floor(8 + draw() * 60) * 100
    land.towns[number] = town
    take(town.x, town.z, 22)
  end
end

function land.toTown(x, z)
  local nearest = 1 / 0
  for _, town in ipairs(land.towns) do nearest = min(nearest, (town.x - x) ^ 2 + (town.z - z) ^ 2) end
  return sqrt(nearest)
end

-- Points of a road from one town to another, a few metres apart, without the last one.
local function road(from, to)
  local long = distance(from, to)
  local steps, points = max(floor(long / 9), 2), {}
  local bend, acrossX, acrossZ = (draw() - 0.5) * long * 0.24, (to.z - from.z) / long, (from.x - to.x) / long
  for i = 0, steps do
    local t = i / steps
    local side = math.sin(t * math.pi) * bend + math.sin(t * math.pi * 3) * bend * 0.25
    points[i + 1] = { x = from.x + (to.x - from.x) * t + acrossX * side, z = from.z + (to.z - from.z) * t + acrossZ * side }
    take(points[i + 1].x, points[i + 1].z, 4, true)
  end
  from.roads, to.roads = from.roads or {}, to.roads or {}
  local one = { from = from, to = to, points = points }
  table.insert(from.roads, one)
  table.insert(to.roads, one)
  land.roads[#land.roads + 1] = one
end

local function isJoined(a, b)
  for _, one in ipairs(a.roads or {}) do if one.from == b or one.to == b then return true end end
  return false
end

-- Each town leads to the nearest of those before it, so that all hang together, and to its nearest neighbour of all.
for _, later in ipairs({ false, true }) do
  for number, town in ipairs(land.towns) do
    local nearest
    for other, target in ipairs(land.towns) do
      if other ~= number and (later or other < number) and not isJoined(town, target)
        and (not nearest or distance(town, target) < distance(town, nearest)) then nearest = target end
    end
    if nearest and (not later or distance(town, nearest) < 170) then road(town, nearest) end
  end
end

return land
