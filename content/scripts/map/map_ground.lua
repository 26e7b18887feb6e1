-- Makes the land's ground of points and triangles: coasts that slope into the water, meadows, woods, roads.
local land = require 'map_land'
local Engine = Native.Engine
local Vector3, floor, min, max = Engine.Vector3, math.floor, math.min, math.max
local ground = {}

local Cell, Beyond = 6, 60
local Water = -2.2     -- lies a cell from where the land begins to slope, so that coasts are smooth
local Shades = 12

local function mix(from, to)
  local shades, a, b = {}, Engine.Palette.Get(from), Engine.Palette.Get(to)
  for i = 0, Shades do
    local function byte(name) return floor((a[name] + (b[name] - a[name]) * i / Shades) * 255) end
    shades[i] = Engine.Color32(byte('r'), byte('g'), byte('b'), 255)
  end
  return shades
end

local function pick(shades, share) return shades[floor(min(max(share, 0), 1) * Shades + 0.5)] end

local function show(parent, name, builder, shader)
  local renderer = Engine.GameObject(name):AddComponent(Engine.MeshRenderer)
  renderer.transform:SetParent(parent.transform, false)
  renderer.sharedMesh, renderer.sharedMaterial = builder:ToMesh(name), Engine.Material(shader or 'Lit')
  renderer.shadowCasting = Engine.ShadowCasting.Off
  return renderer
end

local function makeLand(parent)
  local builder, up, uv = Engine.MeshBuilder(), Vector3(0, 1, 0), Engine.Vector2(0, 0)
  local meadow, wood, beach, shore = mix('lime', 'green'), mix('green', 'green-dark'), mix('orange-light', 'cream'), mix('cream', 'lime')
  local columns = floor((land.width + 2 * Beyond) / Cell)
  local rows = floor((land.depth + 2 * Beyond) / Cell)
  local before
  for row = 0, rows do
    local now = {}
    for column = 0, columns do
      local x, z = column * Cell - Beyond, row * Cell - Beyond
      local inland = land.inland(x, z)
      -- Nothing to see where the sea is deep.
      if inland > -30 then
        local trees = land.wood(x, z)
        builder.color = inland < -1 and pick(beach, (inland + 9) / 8)
          or inland < 9 and pick(shore, (inland + 1) / 10) or trees > 0 and pick(wood, 0.15 + trees * 3)
          or pick(meadow, land.noise(x, z, 37) * 0.6 + land.noise(x, z, 11) * 0.3 + trees)
        now[column] = builder:Point(Vector3(x, min(0, inland * 0.4), z), up, uv)
      end
      if before and before[column - 1] and before[column] and now[column - 1] and now[column] then
        builder:Quad(before[column - 1], before[column], now[column], now[column - 1])
      end
    end
    before = now
  end
  return show(parent, 'Land', builder)
end

local function makeRoads(parent)
  local builder, up, uv = Engine.MeshBuilder(), Vector3(0, 1, 0), Engine.Vector2(0, 0)
  local earth, planks = mix('orange-light', 'cream'), mix('brown', 'brown')
  for _, road in ipairs(land.roads) do
    local left, right, wasWet
    for i, point in ipairs(road.points) do
      local from, to = road.points[max(i - 1, 1)], road.points[min(i + 1, #road.points)]
      local u, v = to.x - from.x, to.z - from.z
      local long, isWet = math.sqrt(u * u + v * v), land.inland(point.x, point.z) < -2
      local wide = (isWet and 2.1 or 1.6 + land.noise(point.x, point.z, 9) * 0.5) / long
      local a, b = Vector3(point.x - v * wide, 0.05, point.z + u * wide), Vector3(point.x + v * wide, 0.05, point.z - u * wide)
      if left then
        -- Over water it is a bridge, and shows where that ends.
        builder.color = (isWet or wasWet) and planks[0] or pick(earth, land.noise(point.x, point.z, 20))
        builder:Quad(builder:Point(left, up, uv), builder:Point(right, up, uv), builder:Point(b, up, uv), builder:Point(a, up, uv))
      end
      left, right, wasWet = a, b, isWet
    end
  end
  for _, town in ipairs(land.towns) do
    builder.color = earth[6]
    local middle, last = builder:Point(Vector3(town.x, 0.04, town.z), up, uv), nil
    for i = 0, 20 do
      local angle, far = i * math.pi / 10, 15 + land.noise(i % 20 * 7 + town.x, town.z, 10) * 5
      builder.color = earth[2]
      local point = builder:Point(Vector3(town.x + math.cos(angle) * far, 0.04, town.z + math.sin(angle) * far), up, uv)
      if last then builder:Triangle(middle, last, point) end
      last = point
    end
  end
  return show(parent, 'Roads', builder)
end

local function makeWater(parent)
  local builder, up, uv = Engine.MeshBuilder(), Vector3(0, 1, 0), Engine.Vector2(0, 0)
  local far = 3000
  local a, b = builder:Point(Vector3(-far, Water, -far), up, uv), builder:Point(Vector3(far, Water, -far), up, uv)
  builder:Quad(a, b, builder:Point(Vector3(far, Water, far), up, uv), builder:Point(Vector3(-far, Water, far), up, uv))
  local water = show(parent, 'Water', builder, 'Water')
  water.sharedMaterial:SetFloat('_Size', 3)
  return water.sharedMaterial
end

--- Returns the water's material: its waves grow with the distance from which they are seen.
function ground.make(parent)
  makeLand(parent)
  makeRoads(parent)
  return makeWater(parent)
end

return ground
