-- The map's entities, all in tables that the client's systems read and write in place: what stands, who marches, what is near.
-- It shows nothing itself: make(kind, row) brings a thing for a row, drop(kind, thing) takes it back.
local land = require 'map_land'
local bit = require 'bit'
local Native, Engine = Native, Native.Engine
local floor, min, max, abs, sqrt = math.floor, math.min, math.max, math.abs, math.sqrt
local band, bor, bxor, bnot = bit.band, bit.bor, bit.bxor, bit.bnot
local draw = land.draw
local demo = {}

-- Bits of a row's state.
local Wanted, Loaded, Dirty, Hud, InRange, Inner, Child, Held = 0x1, 0x2, 0x8, 0x30, 0x40, 0x80, 0x400, 0x200000
local Generation, Free = 100000, 0.001   -- the size of what is not to be seen
local Armies, Points, LongestWay = 50, 5000, 90
local Pace, Meeting, Fight = 4.5, 9, 6   -- metres a second, metres, seconds
local Behind = 9                         -- metres from a town's square to its castle
local Grow, Shrink = 4, 2                -- whole sizes a second: what leaves waits for what takes its place

local tables, pins, systems
local kinds, sizes, things, shown, growing, owners
local count, level, isFirst

local function room(n, value)
  local t = {}
  for i = 1, n do t[i] = value or 0 end
  return t
end

--- A row of its own for a thing that is seen from one level of detail to another.
local function add(kind, x, z, size, low, high, state, height)
  local n = count + 1
  count = n
  local t = tables
  t.positions[3 * n - 2], t.positions[3 * n - 1], t.positions[3 * n] = x, height or 0, z
  t.scales[n], t.radius[n], t.parents[n], t.hud[n] = Free, size, 0, 0
  -- A level more at both ends leaves time to shrink away.
  t.lod[n] = max(low - 1, 1) + 10 * min(high + 1, 6) + 100 * low + 1000 * high
  t.states[n] = bor(Wanted, state or 0)
  t.indexer[n] = Generation + n
  kinds[n], sizes[n], shown[n] = kind, size, 0
  return n
end

-- Pixels to the right and upwards on the screen, at every level.
local function offset(x, y) return (x < 0 and 1 or 0) + (y < 0 and 2 or 0) + 7 * 64 + abs(x) * 2 ^ 10 + abs(y) * 2 ^ 20 end

local function label(kind, row, low, high, up)
  local t = tables
  local n = add(kind, t.positions[3 * row - 2], t.positions[3 * row], 1, low, high, bor(Hud, Child))
  t.parents[n], t.hud[n], owners[n] = Generation + row, offset(0, up), row
  return n
end

-- Ways of armies -----------------------------------------------------------------------------------------------------------

local function pack(point) return floor(point.z * 10000 + 0.5) * 100000000 + floor(point.x * 10000 + 0.5) end

-- Writes an army's way from now on: it stands at the first point and heads for the second.
local function march(army, way, now)
  local nodes, start, time = tables.nodes, army.start, now
  army.way, army.at, army.last = way, 2, min(#way, LongestWay)
  nodes[start] = Generation + army.row
  for i = 1, army.last do
    if i > 1 then time = time + max(sqrt((way[i].x - way[i - 1].x) ^ 2 + (way[i].z - way[i - 1].z) ^ 2) / army.pace, 0.01) end
    nodes[start + 2 * i], nodes[start + 2 * i + 1] = time, pack(way[i])
  end
  nodes[start + 1] = army.last * 10000 + army.at
  army.isTurned = true
end

-- Along two to four roads, and not straight back.
local function order(army, now)
  local town, way, came = army.home, {}, nil
  for _ = 1, 2 + floor(draw() * 3) do
    local roads = town.roads
    local road = roads[1 + floor(draw() * #roads)]
    if road == came then road = roads[1 + floor(draw() * #roads)] end
    if #way + #road.points > LongestWay then break end
    local isAhead = road.from == town
    for i = 1, #road.points do
      local point = road.points[isAhead and i or #road.points + 1 - i]
      if #way == 0 or i > 1 then way[#way + 1] = point end
    end
    town, came = isAhead and road.to or road.from, road
  end
  army.from, army.to, army.home = army.home, town, town
  march(army, way, now)
end

local function place(army) return tables.positions[3 * army.row - 2], tables.positions[3 * army.row] end

local function hold(army, other, now)
  army.foe, army.ends, army.since, army.isTurned = other, now + Fight, now, true
  tables.states[army.row] = bor(tables.states[army.row], Held)
end

local function part(army, now, isBeaten)
  army.foe, army.isTurned, army.rest = nil, true, now + 12
  tables.states[army.row] = band(tables.states[army.row], bnot(Held))
  if not isBeaten then
    -- The clock went on while it stood.
    for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] + now - army.since end
    return
  end
  local x, z = place(army)
  local back = { { x = x, z = z } }
  for i = army.at - 1, 1, -1 do back[#back + 1] = army.way[i] end
  army.home, army.from, army.to = army.from, army.to, army.from
  if #back > 1 then march(army, back, now) else order(army, now) end
end

local function fight(now)
  local armies = demo.armies
  for i, army in ipairs(armies) do
    if army.foe then
      if now >= army.ends and army.number < army.foe.number then
        local foe, isBeaten = army.foe, draw() < 0.5
        part(army, now, isBeaten)
        part(foe, now, not isBeaten)
      end
    elseif now > army.rest and land.toTown(place(army)) > 24 then
      local x, z = place(army)
      for j = i + 1, #armies do
        local other = armies[j]
        if other.side ~= army.side and not other.foe and now > other.rest then
          local u, v = place(other)
          if (u - x) ^ 2 + (v - z) ^ 2 < Meeting * Meeting then
            hold(army, other, now)
            hold(other, army, now)
            break
          end
        end
      end
    end
  end
end

-- What stands on the land --------------------------------------------------------------------------------------------------

local function settle()
  for _, town in ipairs(land.towns) do
    -- The castle looks down on the square where the roads meet.
    local castle = town.side == 1 and 'castle_blue' or 'castle_red'
    town.row = add(castle, town.x, town.z + Behind, 1, 1, 4)
    add(castle, town.x, town.z + Behind, 2.6, 5, 6)
    town.label = label('town', town.row, 2, 6, 74)
    owners[town.label] = town
    for i = 1, 12 + floor(town.people / 500) do
      local angle, far = i * 2.4, 7.5 + i * 0.6
      local x, z = town.x + math.cos(angle) * far, town.z + math.sin(angle) * far
      local isFree = not land.isRoad(x, z) and max(abs(x - town.x), abs(z - town.z - Behind)) > 7
      if isFree then add(i % 5 == 0 and 'hut_cream' or town.side == 1 and 'hut_blue' or 'hut_red', x, z, 0.9 + draw() * 0.25, 1, 4) end
    end
  end
end

local function muster(armies)
  demo.armies = {}
  for number = 1, armies do
    local town = land.towns[1 + (number - 1) % #land.towns]
    local army = { number = number, side = town.side, home = town, pace = Pace * (0.85 + draw() * 0.3), rest = 0,
      start = 1 + (number - 1) * (2 + 2 * LongestWay), men = floor(3 + draw() * 30) * 100 }
    army.row = add(army.side == 1 and 'army_blue' or 'army_red', town.x, town.z, 1, 1, 4)
    army.label = label(army.side == 1 and 'banner_blue' or 'banner_red', army.row, 3, 6, 26)
    owners[army.row], owners[army.label] = army, army
    demo.armies[number], tables.starts[number] = army, army.start
    order(army, 0)
    -- They are on their way already, each somewhere else.
    local gone = draw() * 60
    for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] - gone end
  end
end

local function plant(rows)
  for x = 8, land.width, 15 do
    for z = 8, land.depth, 15 do
      local u, v = x + draw() * 8, z + draw() * 8
      if land.unknown(u, v) < 0.2 and land.wood(u, v) > 0.02 and land.isFree(u, v) and land.isFree(u - 7, v) and land.isFree(u + 7, v) and land.isFree(u, v - 7) and land.isFree(u, v + 7) then add('grove', u, v, 0.9 + draw() * 0.5, 4, 6) end
    end
  end
  for x = -60, land.width + 60, 30 do
    for z = 500, land.depth + 90, 26 do
      local u, v = x + draw() * 20, z + draw() * 20
      local unknown = land.unknown(u, v)
      if unknown > draw() * 0.3 and land.toTown(u, v - 35) > 88 then add('cloud', u, v, 1 + min(unknown, 0.8) * 0.8 + draw() * 0.8, 1, 6, 0, 8 + draw() * 9) end
    end
  end
  for _ = 1, 90 do
    local x, z = draw() * land.width, draw() * land.depth
    if land.isFree(x, z) and land.inland(x, z) > 22 and land.unknown(x, z) < 0 and land.wood(x, z) < -0.04 then
      add(draw() < 0.3 and 'camp' or 'hill', x, z, 0.8 + draw() * 0.5, 1, 6)
    end
  end
  -- Trees take what is left.
  for _ = 1, rows * 60 do
    if count >= rows then break end
    local x, z = draw() * land.width, draw() * land.depth
    local wood = land.wood(x, z)
    if (wood > 0 or draw() < 0.05) and land.isFree(x, z) and land.unknown(x, z) < 0.2 then
      add(land.noise(x, z, 55) + draw() * 0.2 > 0.6 and 'pine' or 'oak', x, z, 0.75 + draw() * 0.6, 1, 3)
    end
  end
end

-- Small things on a grid of metres, seen from near; each group of points has layers, one for each thing.
local layers = { 'flowers', 'rock', 'sheep', 'wheat', 'grass' }
local function scatter()
  local t = tables
  for p = 1, Points do
    local x, z
    repeat x, z = floor(draw() * land.width), floor(draw() * land.depth) until land.isFree(x, z) and land.unknown(x, z) < 0
    local lot = draw()
    local group = lot < 0.45 and 5 or lot < 0.8 and 1 or lot < 0.93 and 2 or 3
    -- Fields lie around the towns, in rows.
    if lot < 0.8 and land.toTown(x, z) < 48 and land.noise(x, z, 19) > 0.5 then x, z, group = x - x % 4, z - z % 4, 4 end
    t.points[p], t.pointSizes[p], t.groups[p] = x + z * 10000, 10000, group
  end
  for group = 1, #layers do
    for l = 1, 3 do t.wanted[(group - 1) * 6 + l] = 2 ^ group end
    -- Beyond the third box nothing small is asked for.
    for l = 2, 4 do t.far[(group - 1) * 6 + l] = 2 ^ group end
  end
  for l = 1, 6 do
    local across = ({ 16, 30, 54, 70, 90, 120 })[l]
    t.boxes[6 + l] = 2 * across + 2 * floor(across * 1.7) * 10000
    t.boxes[l] = l < 4 and 70 + 115 * 10000 or 0
  end
end

-- The systems --------------------------------------------------------------------------------------------------------------

local function pin(name)
  local access = Native.LuaArrAccessAPI.CreateLuaShareAccess()
  lua_safe_pin_bind(tables[name], access)
  pins[name] = access
end

local function start(world)
  local p = pins
  -- In any order: the world sorts them.
  local transforms = world:GetOrCreateSystem(Native.LuaEntityTransformUpdate)
  local culling = world:GetOrCreateSystem(Native.LuaEntityCulling)
  local points = world:GetOrCreateSystem(Native.LuaPointCloudProcessor)
  local movement = world:GetOrCreateSystem(Native.LuaEntityMovementSystem)
  systems = { transforms, culling, points, movement }
  demo.transforms = transforms
  things = Engine.TransformArray(count)
  for _ = 1, count do things:Add(nil) end
  culling:PinLuaTable(p.positions, p.scales, p.radius, p.lod, p.states, p.parents, p.indexer, function()
    tables.params[1], tables.params[3], tables.params[4] = count, level, 1
  end, p.load, p.unload, p.changed, p.params)
  movement:PinLuaTable(p.nodes, p.starts, p.positions, p.states, p.indexer, function()
    tables.march[1], tables.march[2], tables.march[3], tables.march[4] = #demo.armies, level, 1, 6
  end, p.march, p.passed)
  transforms:PinLuaTable(p.positions, p.states, p.scales, p.hud, p.parents, p.indexer, things)
  points:PinLuaTable(p.points, p.pointSizes, p.groups, p.layersLoaded, p.wanted, p.far, p.boxes, p.near, p.loadPoints, p.unloadPoints, function()
    tables.near[1], tables.near[2] = Points, level
  end, function() demo.havePoints = true end)
end

--- Fills all tables and starts the systems.
-- @param stage make(kind, row, owner) returns an object, drop(kind, object) takes it back
function demo.open(world, stage, rows, armies)
  rows, armies = rows or 20000, armies or Armies
  demo.stage, demo.owners, isFirst, level, count = stage, {}, true, 6, 0
  kinds, sizes, shown, growing, owners = {}, {}, {}, {}, demo.owners
  demo.objects, demo.pointObjects = {}, {}
  tables, pins = {
    positions = room(rows * 3), scales = room(rows), radius = room(rows), lod = room(rows), states = room(rows), parents = room(rows), hud = room(rows),
    indexer = room(rows), load = room(rows + 2), unload = room(rows + 2), changed = room(rows + 2), params = room(4),
    nodes = room(armies * (2 + 2 * LongestWay) + 2), starts = room(armies), march = room(4), passed = room(armies + 2),
    points = room(Points), pointSizes = room(Points), groups = room(Points), layersLoaded = room(Points), wanted = room(30), far = room(30), boxes = room(12),
    near = room(4), loadPoints = room(1 + 16 * 66), unloadPoints = room(1 + 16 * 80),
  }, {}
  demo.tables = tables
  settle()
  muster(armies)
  plant(rows)
  scatter()
  Native.LuaArrAccessAPI.Init(true)
  for name in pairs(tables) do pin(name) end
  start(world)
  demo.count = count
end

--- Before the world ends: gives the tables back.
function demo.close()
  if not tables then return end
  for _, system in ipairs(systems) do system:Clear() end
  for _, access in pairs(pins) do access:OnGC() end
  tables, pins, systems, things, demo.tables, demo.objects, demo.pointObjects, demo.owners = nil, nil, nil, nil, nil, nil, nil, nil
end

-- Each frame ---------------------------------------------------------------------------------------------------------------

local function isInner(n)
  local inner = floor(tables.lod[n] / 100)
  return inner % 10 <= level and level <= floor(inner / 10)
end

local function free(n)
  local object = demo.objects[n]
  if not object then return end
  demo.stage.drop(kinds[n], object, n)
  demo.objects[n], growing[n], shown[n] = nil, nil, 0
  things:Set(n - 1, nil)
  tables.scales[n] = Free
  tables.states[n] = bor(band(tables.states[n], bnot(bor(7, Inner))), Wanted)
end

local function load(budget)
  local queue, states = tables.load, tables.states
  for i = 2, queue[1] + 1 do
    local n = queue[i]
    if budget == 0 then return end
    if isInner(n) then
      local object = demo.stage.make(kinds[n], n, owners[n])
      demo.objects[n] = object
      things:Set(n - 1, object.transform)
      states[n] = bor(band(states[n], bnot(7)), Loaded, Dirty, Inner)
      growing[n] = true
      if isFirst then shown[n] = 0.99 end
      if owners[n] and owners[n].row == n then owners[n].isTurned = true end
      budget = budget - 1
    end
  end
  isFirst = false
end

-- Things grow out of the ground and sink back, so that nothing pops.
local function grow(seconds)
  local states, scales = tables.states, tables.scales
  for i = 2, tables.changed[1] + 1 do
    local n = tables.changed[i]
    states[n] = bxor(states[n], Inner)
    growing[n] = true
  end
  local gone = {}
  for n in pairs(growing) do
    local isWanted = band(states[n], Inner) > 0
    local share = isWanted and min(shown[n] + seconds * Grow, 1) or max(shown[n] - seconds * Shrink, 0)
    shown[n], scales[n] = share, max(share * (2 - share) * sizes[n], Free)
    states[n] = bor(states[n], Dirty)
    if share == 1 then growing[n] = nil elseif share == 0 then gone[#gone + 1] = n end
  end
  for _, n in ipairs(gone) do free(n) end
end

local function command(now)
  for i = 2, tables.passed[1] + 1 do
    local army = demo.armies[tables.passed[i]]
    if not army.foe then
      local nodes, at = tables.nodes, army.at
      while at < army.last and nodes[army.start + 2 * at] < now do at = at + 1 end
      if at == army.last and nodes[army.start + 2 * at] < now then order(army, now)
      elseif at ~= army.at then
        army.at, army.isTurned = at, true
        nodes[army.start + 1] = army.last * 10000 + at
      end
    end
  end
  fight(now)
end

local function movePoints()
  if not demo.havePoints then return end
  demo.havePoints = false
  local queue, at = tables.loadPoints, 2
  for _ = 1, queue[1] do
    local p, layersHere = queue[at], queue[at + 1]
    for i = 1, layersHere do
      local object = demo.stage.make(layers[queue[at + 1 + i]], 0)
      local where = tables.points[p]
      object.transform.localPosition = Engine.Vector3(where % 10000, 0, floor(where / 10000))
      object.transform.localScale = Engine.Vector3(1, 1, 1)
      demo.pointObjects[p] = { object, layers[queue[at + 1 + i]] }
      tables.layersLoaded[p] = tables.layersLoaded[p] + 2 ^ queue[at + 1 + i]
    end
    at = at + 2 + layersHere
  end
  for i = 2, tables.unloadPoints[1] + 1 do
    local p = tables.unloadPoints[i]
    local one = demo.pointObjects[p]
    if one then demo.stage.drop(one[2], one[1]) end
    demo.pointObjects[p], tables.layersLoaded[p] = nil, 0
  end
end

--- Reads what the systems found since the last frame, and writes what is to happen.
-- @param now the game's time  @param view the level of detail, 1 near to 6 far  @param x, z the middle of the view
function demo.update(seconds, now, view, x, z)
  level = view
  tables.near[3], tables.near[4] = floor(x), floor(z)
  load(isFirst and 4000 or 60)
  for i = 2, tables.unload[1] + 1 do free(tables.unload[i]) end
  grow(seconds)
  command(now)
  movePoints()
end

--- How many pixels above their places the names of towns and the signs of armies stand, and how big the signs are.
function demo.lift(towns, armies, size, now)
  local hud = tables.hud
  for _, town in ipairs(land.towns) do hud[town.label] = offset(0, min(towns, 1023)) end
  for _, army in ipairs(demo.armies) do
    local n = army.label
    hud[n] = offset(0, min(armies, 1023))
    -- Where there is a fight, the signs beat.
    local wanted = army.foe and size * (1.25 + 0.25 * math.sin(now * 9 + army.side * 3)) or size
    if sizes[n] ~= wanted then
      sizes[n] = sizes[n] + (wanted - sizes[n]) * 0.3
      if abs(sizes[n] - wanted) < 0.01 then sizes[n] = wanted end
      if demo.objects[n] then growing[n] = true end
    end
  end
end

--- Which way an army looks, in degrees; where it fights, to its foe.
function demo.facing(army)
  local x, z = place(army)
  local u, v
  if army.foe then u, v = place(army.foe) else u, v = army.way[army.at].x, army.way[army.at].z end
  return math.deg(math.atan2(u - x, v - z))
end

return demo
