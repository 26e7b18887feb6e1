-- Armies that march along the roads, and fight where they meet. Their ways stand in the movement system's table.
local land = require 'map_land'
local bit = require 'bit'
local floor, min, max, sqrt = math.floor, math.min, math.max, math.sqrt
local draw = land.draw
local armies = {}

local Generation, Held = 100000, 0x200000
local LongestWay = 90                    -- nodes
local Pace, Meeting, Fight = 4.5, 9, 6   -- metres a second, metres, seconds
armies.Room = 2 + 2 * LongestWay         -- slots of the table for each

local tables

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

-- Along two to four roads, neither straight back nor in a ring to where it set out.
local function order(army, now)
  local town, way, came = army.home, {}, nil
  for _ = 1, 2 + floor(draw() * 3) do
    local roads = {}
    for _, road in ipairs(town.roads) do
      if road ~= came and road.from ~= army.home and road.to ~= army.home or town == army.home then roads[#roads + 1] = road end
    end
    if #roads == 0 then break end
    local road = roads[1 + floor(draw() * #roads)]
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
  tables.states[army.row] = bit.bor(tables.states[army.row], Held)
end

local function part(army, now, isBeaten)
  army.foe, army.isTurned, army.rest = nil, true, now + 12
  tables.states[army.row] = bit.band(tables.states[army.row], bit.bnot(Held))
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
  for i, army in ipairs(armies.all) do
    if army.foe then
      if now >= army.ends and army.number < army.foe.number then
        local foe, isBeaten = army.foe, draw() < 0.5
        part(army, now, isBeaten)
        part(foe, now, not isBeaten)
      end
    elseif now > army.rest and land.toTown(place(army)) > 24 then
      local x, z = place(army)
      for j = i + 1, #armies.all do
        local other = armies.all[j]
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

--- Sets so many armies on their ways, from the towns in turn.
-- @param add, label make rows as the map does
function armies.muster(into, most, add, label)
  tables, armies.all = into, {}
  for number = 1, most do
    local town = land.towns[1 + (number - 1) % #land.towns]
    local army = { number = number, side = town.side, home = town, pace = Pace * (0.85 + draw() * 0.3), rest = 0,
      start = 1 + (number - 1) * armies.Room, men = floor(3 + draw() * 30) * 100 }
    army.row = add(army.side == 1 and 'army_blue' or 'army_red', town.x, town.z, 1, 1, 4)
    army.label = label(army.side == 1 and 'banner_blue' or 'banner_red', army.row, 3, 6, 26)
    armies.all[number], tables.starts[number] = army, army.start
    order(army, 0)
    -- They are on their way already, each somewhere else.
    local gone = draw() * 60
    for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] - gone end
  end
end

--- Each frame: names the next node to those who passed one, gives new orders, and lets enemies fight.
function armies.command(now)
  for i = 2, tables.passed[1] + 1 do
    local army = armies.all[tables.passed[i]]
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

--- Which way an army looks, in degrees; where it fights, to its foe.
function armies.facing(army)
  local x, z = place(army)
  local u, v
  if army.foe then u, v = place(army.foe) else u, v = army.way[army.at].x, army.way[army.at].z end
  return math.deg(math.atan2(u - x, v - z))
end

return armies
