-- The map's entities, all in tables that the client's systems read and write in place: what stands, who marches, what is near.
-- It shows nothing itself: make(kind, row) brings a thing for a row, drop(kind, thing) takes it back.
local land, armies, try = require 'map_land', require 'map_armies', require 'try'
local bit = require 'bit'
local Native, Engine = Native, Native.Engine
local floor, min, max, abs = math.floor, math.min, math.max, math.abs
local band, bor, bxor, bnot = bit.band, bit.bor, bit.bxor, bit.bnot
local draw = land.draw
local demo = {}

-- Bits of a row's state.
local Wanted, Loaded, Dirty, Hud, Inner, Child = 0x1, 0x2, 0x8, 0x30, 0x80, 0x400
local Generation, Free = 100000, 0.001   -- the size of what is not to be seen
local Armies, Points = 26, 5000
local Hidden = 9900                      -- inner levels that there are not
local Behind = 9                         -- metres from a town's square to its castle
local Grow, Shrink = 4, 2                -- whole sizes a second: what leaves waits for what takes its place

local tables, pins, systems
local kinds, sizes, things, shown, growing, owners
local ranges           -- the levels of what is hidden, for its return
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

-- What is hidden shrinks away and is not loaded any more: no level shows it.
local function show(n, isShown)
  local lod = tables.lod[n]
  if (lod >= Hidden) == isShown then
    ranges[n] = isShown and ranges[n] or lod
    tables.lod[n] = isShown and ranges[n] or Hidden + lod % 100
  end
end

-- What stands on the land --------------------------------------------------------------------------------------------------

local function settle()
  for _, town in ipairs(land.towns) do
    -- The castle looks down on the square where the roads meet.
    local castle = town.side == 1 and 'castle_blue' or 'castle_red'
    town.row = add(castle, town.x, town.z + Behind, 1, 1, 4)
    town.parts = { town.row, add(castle, town.x, town.z + 3.4 * Behind, 2.2, 5, 6) }
    town.label = label('town', town.row, 2, 6, 74)
    owners[town.label] = town
    for i = 1, 12 + floor(town.people / 500) do
      local angle, far = i * 2.4, 7.5 + i * 0.6
      local x, z = town.x + math.cos(angle) * far, town.z + math.sin(angle) * far
      local isFree = not land.isRoad(x, z) and max(abs(x - town.x), abs(z - town.z - Behind)) > 7
      if isFree then town.parts[#town.parts + 1] = add(i % 5 == 0 and 'hut_cream' or town.side == 1 and 'hut_blue' or 'hut_red', x, z, 0.9 + draw() * 0.25, 1, 4) end
    end
  end
end

local function plant(rows)
  for x = 8, land.width, 15 do
    for z = 8, land.depth, 15 do
      local u, v = x + draw() * 8, z + draw() * 8
      if land.unknown(u, v) < 0.2 and land.wood(u, v) > 0.02 and land.isFree(u, v, 7) then
        add('grove', u, v, 0.9 + draw() * 0.5, 4, 6)
      end
    end
  end
  for x = -60, land.width + 60, 30 do
    for z = 500, land.depth + 90, 26 do
      local u, v = x + draw() * 20, z + draw() * 20
      local unknown = land.unknown(u, v)
      -- The names of towns stand to the north of them.
      if unknown > draw() * 0.3 and land.toTown(u, v - 35) > 88 then
        add('cloud', u, v, 1 + min(unknown, 0.8) * 0.8 + draw() * 0.8, 1, 6, 0, 8 + draw() * 9)
      end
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
-- @param kept a war that armies.keep told, to go on with
function demo.open(world, stage, rows, most, kept)
  rows, most = rows or 20000, most or Armies
  land.again(kept)
  demo.stage, demo.owners, isFirst, level, count = stage, {}, true, 6, 0
  kinds, sizes, shown, growing, ranges, owners = {}, {}, {}, {}, {}, demo.owners
  demo.objects, demo.pointObjects = {}, {}
  tables, pins = {
    positions = room(rows * 3), scales = room(rows), radius = room(rows), lod = room(rows), states = room(rows), parents = room(rows), hud = room(rows),
    indexer = room(rows), load = room(rows + 2), unload = room(rows + 2), changed = room(rows + 2), params = room(4),
    nodes = room(most * armies.Room + 2), starts = room(most), march = room(4), passed = room(most + 2),
    points = room(Points), pointSizes = room(Points), groups = room(Points), layersLoaded = room(Points), wanted = room(30), far = room(30), boxes = room(12),
    near = room(4), loadPoints = room(1 + 16 * 66), unloadPoints = room(1 + 16 * 80),
  }, {}
  demo.tables = tables
  settle()
  armies.muster(tables, most, Engine.Clock.time, add, label, show, kept)
  demo.armies = armies.all
  for _, army in ipairs(armies.all) do owners[army.row], owners[army.label] = army, army end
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
  -- An opening may have failed before there were any.
  for _, system in ipairs(systems or {}) do system:Clear() end
  for _, access in pairs(pins) do access:OnGC() end
  tables, pins, systems, things, demo.tables, demo.objects, demo.pointObjects, demo.owners = nil, nil, nil, nil, nil, nil, nil, nil
end

-- Each frame ---------------------------------------------------------------------------------------------------------------

local function isInner(n)
  local inner = floor(tables.lod[n] / 100)
  return inner % 10 <= level and level <= floor(inner / 10)
end

-- What can't be put away is of no more use.
local function drop(kind, object, row)
  if not try(demo.stage.drop, kind, object, row) then Engine.Objects.Destroy(object) end
end

-- Also a row whose thing could not be made: that is tried again when the row comes back into view.
local function free(n)
  local object = demo.objects[n]
  if object then drop(kinds[n], object, n) end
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
      local _, object = try(demo.stage.make, kinds[n], n, owners[n])
      demo.objects[n] = object
      things:Set(n - 1, object and object.transform)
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

local function movePoints()
  if not demo.havePoints then return end
  demo.havePoints = false
  local queue, at = tables.loadPoints, 2
  for _ = 1, queue[1] do
    local p, layersHere = queue[at], queue[at + 1]
    for i = 1, layersHere do
      local _, object = try(demo.stage.make, layers[queue[at + 1 + i]], 0)
      if object then
        local where = tables.points[p]
        object.transform.localPosition = Engine.Vector3(where % 10000, 0, floor(where / 10000))
        object.transform.localScale = Engine.Vector3(1, 1, 1)
        demo.pointObjects[p] = { object, layers[queue[at + 1 + i]] }
      end
      tables.layersLoaded[p] = tables.layersLoaded[p] + 2 ^ queue[at + 1 + i]
    end
    at = at + 2 + layersHere
  end
  for i = 2, tables.unloadPoints[1] + 1 do
    local p = tables.unloadPoints[i]
    local one = demo.pointObjects[p]
    if one then drop(one[2], one[1]) end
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
  armies.command(now)
  movePoints()
end

--- The clouds go, and the whole land is seen.
function demo.clear()
  for n = 1, count do if kinds[n] == 'cloud' then show(n, false) end end
end

--- A town that has changed hands is built again in its new colours.
function demo.paint(town)
  for _, n in ipairs(town.parts) do
    free(n)
    kinds[n] = kinds[n]:gsub('_red$', '_'):gsub('_blue$', '_'):gsub('_$', town.side == 1 and '_blue' or '_red')
  end
  free(town.label)
end

--- How many pixels above their places the names of towns and the signs of armies stand, and how big the signs are.
function demo.lift(towns, armies, size, now)
  local hud = tables.hud
  for _, town in ipairs(land.towns) do hud[town.label] = offset(0, min(towns, 1023)) end
  for _, army in ipairs(demo.armies) do
    local n = army.label
    hud[n] = offset(0, min(armies, 1023))
    -- Where there is a fight, the signs beat, and the one that has more men left is the larger one.
    local wanted = army.foe and size * (0.9 + 0.5 * army.men / (army.men + army.foe.men) + 0.1 * math.sin(now * 9 + army.side * 3)) or size
    if sizes[n] ~= wanted then
      sizes[n] = sizes[n] + (wanted - sizes[n]) * 0.3
      if abs(sizes[n] - wanted) < 0.01 then sizes[n] = wanted end
      if demo.objects[n] then growing[n] = true end
    end
  end
end

return demo
