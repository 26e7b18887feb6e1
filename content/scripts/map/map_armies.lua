-- Two sides at war: armies march along the roads, fight where they meet, and take towns. Who is beaten is gone.
-- Their ways stand in the movement system's table.
local land = require 'map_land'
local bit = require 'bit'
local floor, min, max, sqrt = math.floor, math.min, math.max, math.sqrt
local draw = land.draw
local armies = {}

local Generation, Held = 100000, 0x200000
local LongestWay = 200                    -- nodes
local Pace, Meeting = 6, 9                -- metres a second, metres
local Blow, Loss = 0.4, 0.055             -- seconds from blow to blow, and what one costs of all who fight
local Fallen, Away = 1.6, { 14, 16 }      -- seconds until the beaten vanish, and until others set out in their stead
local Guards = { 1400, 900 }              -- men of a town: the player's hold out by themselves, mostly
local Recruits, Most = 12, { 3300, 1500 } -- who join a town each second, and men of an army
local First = 1800                        -- men of the army that the player sees first: enough for a town
local Raids, MostRaids = 2, 5             -- armies that march on the player's towns at a time: first, and after a long war
local Growth = 80                         -- seconds until there is one more
local Truce = 60                          -- seconds
local Peace = 40                          -- seconds until the other side attacks by itself
local Hurry = 1.8                         -- whoever is sent marches so much faster
local Look = 0.2                          -- seconds from look to look at who is near whom, and who comes and goes
armies.Room = 2 + 2 * LongestWay          -- slots of the table for each
armies.Player = 1                         -- this side only keeps what it has, unless somebody leads it

local tables, show
local fights, nextLook
local isWar        -- from the player's first order on, or after a while; before it everybody stays in his own land
local began        -- seconds of the clock

local function pack(point) return floor(point.z * 10000 + 0.5) * 100000000 + floor(point.x * 10000 + 0.5) end

-- Writes an army's way from now on: it stands at the first point and heads for the second.
local function march(army, way, now)
  local nodes, start, time = tables.nodes, army.start, now
  army.way, army.at, army.last = way, 2, min(#way, LongestWay)
  nodes[start] = Generation + army.row
  for i = 1, army.last do
    local pace = army.isWaiting and i > 2 and 0.01 or army.pace * (army.isLed and Hurry or 1)
    if i > 1 then time = time + max(sqrt((way[i].x - way[i - 1].x) ^ 2 + (way[i].z - way[i - 1].z) ^ 2) / pace, 0.01) end
    nodes[start + 2 * i], nodes[start + 2 * i + 1] = time, pack(way[i])
  end
  nodes[start + 1] = army.last * 10000 + army.at
  army.isTurned = true
end

-- Adds a road's points to a way that has come to one of its ends. Points in towns know their town.
local function follow(way, road, town)
  local isAhead = road.from == town
  local other = isAhead and road.to or road.from
  for i = 1, #road.points do
    local point = road.points[isAhead and i or #road.points + 1 - i]
    if #way == 0 or i > 1 then way[#way + 1] = { x = point.x, z = point.z, town = i == 1 and town or i == #road.points and other or nil } end
  end
  return other
end

local function mayRaid(side, now)
  if not isWar or side == armies.Player then return false end
  local count = 0
  for _, army in ipairs(armies.all) do if army.side == side and not army.isGone and army.to.side ~= side then count = count + 1 end end
  return count < min(Raids + floor((now - (began or now)) / Growth), MostRaids)
end

-- Along two to four roads, neither straight back nor in a ring to where it set out. Enemy towns stop whoever comes.
local function order(army, now)
  local town, way, came = army.home, {}, nil
  army.to, army.isLed, army.isWaiting = town, nil, nil
  local isRaid = mayRaid(army.side, now)
  for _ = 1, 2 + floor(draw() * 3) do
    local roads = {}
    for _, road in ipairs(town.roads) do
      local next = road.from == town and road.to or road.from
      local mayGo = next.side == army.side or isRaid
      if mayGo and (road ~= came and next ~= army.home or town == army.home) then roads[#roads + 1] = road end
    end
    local road = roads[1 + floor(draw() * #roads)]
    if not road or #way + #road.points > LongestWay then break end
    town, came = follow(way, road, town), road
    if town.side ~= army.side then break end
  end
  -- Nowhere to go: it looks around in its town, and tries again.
  if #way == 0 then way = { { x = town.x, z = town.z, town = town }, { x = town.x + 4, z = town.z - 4 }, { x = town.x, z = town.z, town = town } } end
  army.from, army.to, army.home = army.home, town, town
  march(army, way, now)
end

local function place(one)
  if one.people then return one.x, one.z end
  return tables.positions[3 * one.row - 2], tables.positions[3 * one.row]
end

-- It stands before its town and guards it, until it is sent somewhere.
local function wait(army, now)
  local town, x, z = army.home, place(army)
  army.from, army.to, army.isWaiting, army.isLed = town, town, true, nil
  march(army, { { x = x, z = z }, { x = town.x + 4, z = town.z - 15, town = town }, { x = town.x + 4, z = town.z - 16, town = town } }, now)
end

-- The shortest ways from a town to all others: metres, and the road that leads back.
local function search(from)
  local far, back, open = { [from] = 0 }, {}, { from }
  while #open > 0 do
    local town = table.remove(open, 1)
    for _, road in ipairs(town.roads) do
      local next, long = road.from == town and road.to or road.from, far[town] + #road.points
      if not far[next] or long < far[next] then
        far[next], back[next] = long, road
        open[#open + 1] = next
      end
    end
  end
  return far, back
end

--- Sends an army to a town, by the shortest way from where it is. False when it can't: it fights, or is beaten.
function armies.send(army, target, now)
  if army.foe or army.isGone then return false end
  local far, back = search(target)
  local x, z = place(army)
  local best, shortest
  -- Either on to the next town of its way, or back to the last one.
  for _, step in ipairs({ 1, -1 }) do
    local way, i = { { x = x, z = z } }, step == 1 and army.at or army.at - 1
    while army.way[i] and i <= army.last do
      way[#way + 1] = army.way[i]
      if army.way[i].town then break end
      i = i + step
    end
    local town = way[#way].town
    if town and (not best or #way + far[town] < shortest) then best, shortest = way, #way + far[town] end
  end
  if not best then return false end
  local town = best[#best].town
  while town ~= target do town = follow(best, back[town], town) end
  army.from, army.to, army.home, army.isLed, army.isWaiting = army.home, target, target, true, nil
  isWar = true
  if #best == 1 then best[2] = best[1] end
  march(army, best, now)
  return true
end

local function hold(army, foe, now)
  army.foe, army.since, army.isTurned = foe, now, true
  tables.states[army.row] = bit.bor(tables.states[army.row], Held)
end

local function go(army, now)
  army.foe, army.isTurned, army.rest = nil, true, now + 3
  tables.states[army.row] = bit.band(tables.states[army.row], bit.bnot(Held))
  -- The clock went on while it stood.
  for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] + now - army.since end
end

local function meet(a, b, now)
  hold(a, b, now)
  if b.people then b.foe = a else hold(b, a, now) end
  fights[#fights + 1] = { a = a, b = b, next = now + Blow, blow = (a.men + b.men) * Loss }
end

-- Whoever guards the town fights first. One that the player has just taken is left alone for a while.
local function attack(army, town, now)
  if now < town.safe then
    army.home = town
    return order(army, now)
  end
  armies.alarm(town)
  for _, other in ipairs(armies.all) do
    if other.isWaiting and other.home == town and other.side == town.side and not other.foe and not other.isGone then return meet(army, other, now) end
  end
  meet(army, town, now)
end

local function lose(army, now)
  army.men, army.foe, army.isGone, army.isTurned = 0, nil, true, true
  army.hides, army.returns = now + Fallen, now + Fallen + Away[1] + draw() * Away[2]
end

local function finish(fight, winner, loser, now)
  winner.foe, loser.foe = nil, nil
  if loser.people then
    -- Some of them stay as the town's new guard.
    loser.side, loser.men = winner.side, floor(winner.men * 0.3)
    winner.men = winner.men - loser.men
    loser.safe = winner.side == armies.Player and now + Truce or 0
    go(winner, now)
  else
    lose(loser, now)
    if not winner.people then go(winner, now) end
  end
  armies.news(winner, loser)
end

-- Blow by blow: the more of all men one side has, the likelier the other one bleeds.
local function strike(now)
  for i = #fights, 1, -1 do
    local one = fights[i]
    if now >= one.next then
      one.next = now + Blow
      local isB = draw() * (one.a.men + one.b.men) < one.a.men
      local hit, other = isB and one.b or one.a, isB and one.a or one.b
      hit.men = floor(hit.men - one.blow * (0.6 + draw() * 0.8))
      if hit.men <= 0 then
        table.remove(fights, i)
        finish(one, other, hit, now)
      end
    end
  end
end

local function encounter(now)
  if not isWar then return end
  for i, army in ipairs(armies.all) do
    if not army.foe and not army.isGone and now > army.rest and land.toTown(place(army)) > 12 then
      local x, z = place(army)
      for j = i + 1, #armies.all do
        local other = armies.all[j]
        if other.side ~= army.side and not other.foe and not other.isGone and now > other.rest then
          local u, v = place(other)
          if (u - x) ^ 2 + (v - z) ^ 2 < Meeting * Meeting then
            meet(army, other, now)
            break
          end
        end
      end
    end
  end
end

-- In the stead of a beaten army another one sets out, as long as its side has a town.
local function replace(army, now)
  local towns = {}
  for _, town in ipairs(land.towns) do if town.side == army.side and not town.foe then towns[#towns + 1] = town end end
  local town = towns[1 + floor(draw() * #towns)]
  if not town then return end
  army.isGone, army.hides, army.returns = false, nil, nil
  army.home, army.men, army.rest = town, floor(4 + draw() * 12) * 100, now + 3
  tables.positions[3 * army.row - 2], tables.positions[3 * army.row] = town.x, town.z
  tables.states[army.row] = bit.band(tables.states[army.row], bit.bnot(Held))
  order(army, now)
  show(army.row, true)
  show(army.label, true)
end

local function arrive(army, now)
  local town = army.to
  if town.side == army.side then
    if isWar then army.men = min(army.men + Recruits * 10, Most[army.side]) end
    if army.isWaiting or army.isLed then wait(army, now) else order(army, now) end
  elseif not town.foe then attack(army, town, now) end
end

--- Sets so many armies on their ways, from the towns in turn.
-- @param add, label make rows as the map does
-- @param shows(row, isShown) lets a row appear and vanish
function armies.muster(into, most, add, label, shows)
  tables, show, armies.all, fights, nextLook, isWar, began = into, shows, {}, {}, 0, false, nil
  armies.news, armies.alarm = function() end, function() end
  for _, town in ipairs(land.towns) do town.men, town.foe, town.safe = Guards[town.side], nil, 0 end
  local hasFirst = false
  for number = 1, most do
    local town = land.towns[1 + (number - 1) % #land.towns]
    local army = { number = number, side = town.side, home = town, pace = Pace * (0.85 + draw() * 0.3), rest = 0,
      start = 1 + (number - 1) * armies.Room, men = floor(4 + draw() * 12) * 100 }
    army.row = add(army.side == 1 and 'army_blue' or 'army_red', town.x, town.z, 1, 1, 4)
    army.label = label(army.side == 1 and 'banner_blue' or 'banner_red', army.row, 3, 6, 26)
    armies.all[number], tables.starts[number] = army, army.start
    order(army, 0)
    -- They are on their way already, each somewhere else.
    local gone = draw() * 40
    for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] - gone end
    if town == land.first and not hasFirst then
      hasFirst, army.home, army.men = true, town, First
      wait(army, 0)
    end
  end
end

--- Each frame: names the next node to those who passed one, gives new orders, and lets enemies fight.
function armies.command(now)
  for i = 2, tables.passed[1] + 1 do
    local army = armies.all[tables.passed[i]]
    if not army.foe and not army.isGone then
      local nodes, at = tables.nodes, army.at
      while at < army.last and nodes[army.start + 2 * at] < now do at = at + 1 end
      if at == army.last and nodes[army.start + 2 * at] < now then arrive(army, now)
      elseif at ~= army.at then
        local town = army.way[at - 1].town
        army.at, army.isTurned = at, true
        nodes[army.start + 1] = army.last * 10000 + at
        -- Nobody passes through an enemy town.
        if town and town.side ~= army.side and not town.foe then attack(army, town, now) end
      end
    end
  end
  strike(now)
  if now < nextLook then return end
  nextLook, began = now + Look, began or now
  isWar = isWar or now > began + Peace
  for _, army in ipairs(armies.all) do
    if army.hides and now > army.hides then
      army.hides = nil
      show(army.row, false)
      show(army.label, false)
    elseif army.returns and now > army.returns then replace(army, now) end
  end
  for _, town in ipairs(land.towns) do
    if not town.foe then town.men = min(town.men + Recruits * Look, Guards[town.side]) end
  end
  encounter(now)
end

--- How many towns a side holds.
function armies.towns(side)
  local count = 0
  for _, town in ipairs(land.towns) do if town.side == side then count = count + 1 end end
  return count
end

--- Which way an army looks, in degrees; where it fights, to its foe.
function armies.facing(army)
  local x, z = place(army)
  local u, v = army.way[army.at].x, army.way[army.at].z
  if army.foe and army.foe.people then u, v = army.foe.x, army.foe.z + 9 elseif army.foe then u, v = place(army.foe) end
  return math.deg(math.atan2(u - x, v - z))
end

return armies
