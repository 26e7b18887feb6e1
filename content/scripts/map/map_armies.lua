-- Two sides at war: armies march along the roads, fight where they meet, and take towns. Men fall one for one, so the larger
-- number wins, and the difference is left. Who is beaten is gone. Their ways stand in the movement system's table.
local land, try = require 'map_land', require 'try'
local bit = require 'bit'
local floor, min, max, sqrt = math.floor, math.min, math.max, math.sqrt
local draw = land.draw
local armies = {}

local Generation, Held = 100000, 0x200000
local LongestWay = 200                    -- nodes
local Pace, Meeting = 6, 9                -- metres a second, metres
local Blow, Blows = 0.4, 9                -- seconds from blow to blow, and how many decide a fight
local Survivors = 10                      -- who are left of the winner at least
local Spare = { 4, 0 }                     -- armies beyond the number of its towns that a side can raise, one for each town at most
local Fallen, Away = 1.6, { 14, 16 }      -- seconds until the beaten vanish, and until others set out in their stead
local Guards = 900                        -- men of a town
local Recruits, Rest = 12, 6              -- who join a town each second, and an army that rests in one
local Most = 2400                         -- men of an army
local First = 1800                        -- men of the army that the player sees first: enough for a town
local Raids, MostRaids = 2, 4             -- armies that march on the player's towns at a time: first, and after a long war
local Growth = 80                         -- seconds until there is one more
local Doubling = 480                      -- seconds until the other side's armies are twice as large
local Truce = 60                          -- seconds
local Spared = 10                         -- towns up to which those who come home keep the truce, too
local Peace = 40                          -- seconds until the other side attacks by itself
local Hurry = 1.8                         -- whoever is sent marches so much faster
local Look = 0.2                          -- seconds from look to look at who is near whom, and who comes and goes
local Few = 3                             -- towns with which the other side gives up
armies.Room = 2 + 2 * LongestWay          -- slots of the table for each
armies.Player = 1                         -- whose armies stay in their towns until somebody leads them

local tables, show
local fights, nextLook
local began        -- seconds of the clock; the war itself begins with the player's first order, or when the peace is over

local function isWar(now) return now > began + Peace end

local function pack(point) return floor(point.z * 10000 + 0.5) * 100000000 + floor(point.x * 10000 + 0.5) end

-- Writes an army's way from now on: it stands at the first point and heads for the second.
local function march(army, way, now)
  local nodes, start, time = tables.nodes, army.start, now
  army.way, army.at, army.last, army.behind = way, 2, min(#way, LongestWay), nil
  nodes[start] = Generation + army.row
  for i = 1, army.last do
    local pace = army.pace * (army.isLed and Hurry or 1)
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

local function mayRaid(now)
  local count = 0
  for _, army in ipairs(armies.all) do
    if army.side ~= armies.Player and not army.isGone and army.to.side == armies.Player then count = count + 1 end
  end
  return isWar(now) and count < min(Raids + floor((now - began) / Growth), MostRaids)
end

-- Where the other side's armies go: along two to four roads, neither straight back nor in a ring to where it set out. Enemy towns stop whoever comes.
local function order(army, now)
  local town, way, came = army.home, {}, nil
  army.to = town
  local isRaid = mayRaid(now)
  for _ = 1, 2 + floor(draw() * 3) do
    local roads = {}
    for _, road in ipairs(town.roads) do
      local next = road.from == town and road.to or road.from
      if next.side ~= army.side then
        -- A town that can be taken is worth more than a walk.
        if isRaid and army.men > next.men and now >= next.safe then
          roads = { road }
          break
        end
      elseif road ~= came and next ~= army.home or town == army.home then roads[#roads + 1] = road end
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

-- It stands in its town, before the castle, and guards it until it is sent somewhere. Several stand side by side.
local function wait(army, now)
  local town, taken, x, z = army.home, {}, place(army)
  for _, other in ipairs(armies.all) do if other ~= army and other.isWaiting and other.home == town then taken[other.spot] = true end end
  army.spot = 0
  while taken[army.spot] do army.spot = army.spot + 1 end
  local u, v = town.x + 4 + floor((army.spot + 1) / 2) * (army.spot % 2 == 0 and 12 or -12), town.z - Meeting
  army.from, army.to, army.isWaiting, army.isLed = town, town, true, nil
  march(army, { { x = x, z = z }, { x = u, z = v, town = town }, { x = u, z = v - 1, town = town } }, now)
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
  local best, shortest, other
  -- Either on to the next town of its way, or back to the last one.
  for _, step in ipairs({ 1, -1 }) do
    local way, i = { { x = x, z = z } }, step == 1 and army.at or army.at - 1
    while army.way[i] and i <= army.last do
      way[#way + 1] = army.way[i]
      if army.way[i].town then break end
      i = i + step
    end
    -- Who has turned round on the road can do so again.
    if i == 0 then for j = 2, #(army.behind or {}) do way[#way + 1] = army.behind[j] end end
    local town = way[#way].town
    if town and (not best or #way + far[town] < shortest) then best, shortest, other = way, #way + far[town], best else other = way end
  end
  if not best then return false end
  local town = best[#best].town
  while town ~= target do town = follow(best, back[town], town) end
  army.from, army.to, army.home, army.isLed, army.isWaiting = army.home, target, target, true, nil
  began = min(began, now - Peace - 1)
  if #best == 1 then best[2] = best[1] end
  march(army, best, now)
  army.behind = other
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

-- The town whose guard fights beside an army: where it waits.
local function guarded(army) return army.isWaiting and army.home.side == army.side and army.home or nil end

local function strength(one)
  local town = guarded(one)
  return one.men + (town and town.men or 0)
end

local function meet(a, b, now)
  hold(a, b, now)
  if b.people then b.foe = a else hold(b, a, now) end
  fights[#fights + 1] = { a = a, b = b, next = now + Blow, blow = min(strength(a), strength(b)) / Blows }
end

-- The army that fights for a town first, where there is one: the largest.
local function guardian(town)
  local found
  for _, army in ipairs(armies.all) do
    local mayFight = army.isWaiting and army.home == town and army.side == town.side and not army.foe and not army.isGone
    if mayFight and (not found or army.men > found.men) then found = army end
  end
  return found
end

local function attack(army, town, now)
  try(armies.alarm, town)
  meet(army, guardian(town) or town, now)
end

local function lose(army, now)
  army.men, army.foe, army.isGone, army.isTurned = 0, nil, true, true
  army.hides, army.returns = now + Fallen, now + Fallen + Away[1] + draw() * Away[2]
end

-- With so few towns left there is nothing to win any more.
local function surrender(side, winner, now)
  for _, army in ipairs(armies.all) do
    if army.side == side and not army.isGone then lose(army, now) elseif army.foe then go(army, now) end
  end
  for _, town in ipairs(land.towns) do
    if town.side == side then
      town.side, town.foe = winner.side, nil
      try(armies.news, winner, town)
    end
  end
end

local function finish(winner, loser, now)
  winner.foe, loser.foe = nil, nil
  winner.men = max(floor(winner.men), Survivors)
  if loser.people then
    -- Some of them stay as the town's new guard.
    loser.side, loser.men = winner.side, floor(winner.men * 0.3)
    winner.men = winner.men - loser.men
    loser.safe = winner.side == armies.Player and now + Truce or 0
  else lose(loser, now) end
  if not winner.people then go(winner, now) end
  try(armies.news, winner, loser)
  -- Behind the army that fought for a town there are others, and its guard.
  local town = loser.isWaiting and loser.home
  if town and town.side == loser.side and not town.foe then meet(winner, guardian(town) or town, now) end
  if winner.side == armies.Player and loser.people and armies.towns(3 - winner.side) <= Few then surrender(3 - winner.side, winner, now) end
end

-- The guard falls first.
local function hurt(one, blow)
  local town = guarded(one)
  if town then
    local fallen = min(town.men, blow)
    town.men, blow = town.men - fallen, blow - fallen
  end
  one.men = max(one.men - blow, 0)
end

-- Blow by blow, until one side has nobody left. Equals can't take a town or beat who was there first.
local function strike(now)
  for i = #fights, 1, -1 do
    local one = fights[i]
    local a, b = one.a, one.b
    if a.foe ~= b or b.foe ~= a then table.remove(fights, i) -- One of them gave up.
    elseif now >= one.next then
      one.next = now + Blow
      hurt(a, one.blow)
      hurt(b, one.blow)
      if min(a.men, b.men) < 1 then
        table.remove(fights, i)
        finish(a.men > b.men and a or b, a.men > b.men and b or a, now)
      end
    end
  end
end

local function encounter(now)
  if not isWar(now) then return end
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

--- How many towns a side holds.
function armies.towns(side)
  local count = 0
  for _, town in ipairs(land.towns) do if town.side == side then count = count + 1 end end
  return count
end

-- A side's newly raised armies, and how large they may get: the longer the war, the larger those of the other side.
local function raise(side, now)
  local share = side == armies.Player and 1 or 1 + max(now - began, 0) / Doubling
  return floor((4 + draw() * 12) * share) * 100, Most * share
end

-- In the stead of a beaten army another one sets out, as long as its side has more towns than armies.
local function replace(army, now)
  local towns, living = {}, 0
  for _, other in ipairs(armies.all) do if other.side == army.side and not other.isGone then living = living + 1 end end
  local held = armies.towns(army.side)
  if living >= held + min(held, Spare[army.side]) then return end
  for _, town in ipairs(land.towns) do if town.side == army.side and not town.foe then towns[#towns + 1] = town end end
  local town = towns[1 + floor(draw() * #towns)]
  if not town then return end
  army.isGone, army.hides, army.returns = false, nil, nil
  army.home, army.men, army.rest = town, raise(army.side, now), now + 3
  tables.positions[3 * army.row - 2], tables.positions[3 * army.row] = town.x, town.z
  tables.states[army.row] = bit.band(tables.states[army.row], bit.bnot(Held))
  if army.side == armies.Player then wait(army, now) else order(army, now) end
  show(army.row, true)
  show(army.label, true)
end

-- The player's first win is not undone at once: while he holds few towns there is a truce around one that he just took,
-- and who comes home there turns back to the town he left.
local function turnBack(army, now)
  if armies.towns(armies.Player) > Spared then return false end
  local way, i = army.way, army.at
  while i < army.last and not way[i].town do i = i + 1 end
  local lost = way[i].town
  if not lost or lost.side == army.side or now >= lost.safe then return false end
  local x, z = place(army)
  local back = { { x = x, z = z } }
  for j = army.at - 1, 1, -1 do
    back[#back + 1] = way[j]
    if way[j].town then break end
  end
  local town = back[#back].town
  if not town or town.side ~= army.side then return false end
  army.from, army.to, army.home = lost, town, town
  march(army, back, now)
  return true
end

local function arrive(army, now)
  local town = army.to
  if town.side ~= army.side then
    if not town.foe then attack(army, town, now) end
  elseif army.side ~= armies.Player then
    local _, most = raise(army.side, now)
    army.men = max(min(army.men + Recruits * 10, most), army.men)
    order(army, now)
  elseif not army.isWaiting then wait(army, now) end
end

-- What was kept of a war comes back number by number, in the order in which it was written. It fails for a war from another land.
local function restore(kept, now)
  local at = #land.towns
  local function read()
    at = at + 1
    return assert(kept[at], 'numbers are missing')
  end
  local function readTown() return assert(land.towns[read()], 'there is no such town') end
  assert(read() == #land.towns and read() == #armies.all, 'there were other towns or armies')
  began = now - read()
  for _, town in ipairs(land.towns) do town.men, town.safe = read(), now + read() end
  for _, army in ipairs(armies.all) do
    army.men, army.home, army.from, army.to = read(), readTown(), readTown(), readTown()
    army.isLed, army.spot = read() == 1, read()
    army.isWaiting = army.spot >= 0
    local gone, way = read(), {}
    for i = 1, read() do way[i] = { x = read(), z = read(), town = land.towns[read()] } end
    march(army, way, now - gone)
    if army.men == 0 then
      army.isGone, army.returns = true, now + Away[1]
      show(army.row, false)
      show(army.label, false)
    end
    while army.at < army.last and tables.nodes[army.start + 2 * army.at] < now do army.at = army.at + 1 end
    tables.nodes[army.start + 1] = army.last * 10000 + army.at
    -- Whoever fights stands still, so nothing else brings him to his place.
    local before, next, time = way[army.at - 1], way[army.at], army.start + 2 * army.at
    local share = min(max((now - tables.nodes[time - 2]) / (tables.nodes[time] - tables.nodes[time - 2]), 0), 1)
    tables.positions[3 * army.row - 2], tables.positions[3 * army.row] = before.x + (next.x - before.x) * share, before.z + (next.z - before.z) * share
  end
  while kept[at + 1] do
    local a, b = armies.all[read()], read()
    meet(a, b < 0 and land.towns[-b] or armies.all[b], now)
  end
end

--- The whole war in numbers, for muster: who holds each town, how many towns and armies there are, then all else. Times count from now.
function armies.keep(now)
  local kept = {}
  local function write(...) for _, number in ipairs({ ... }) do kept[#kept + 1] = floor(number + 0.5) end end
  for _, town in ipairs(land.towns) do write(town.side) end
  write(#land.towns, #armies.all, now - began)
  for _, town in ipairs(land.towns) do write(town.men, max(town.safe - now, 0)) end
  for _, army in ipairs(armies.all) do
    write(army.men, army.home.number, army.from.number, army.to.number, army.isLed and 1 or 0, army.isWaiting and army.spot or -1)
    write((army.foe and army.since or now) - tables.nodes[army.start + 2], army.last)
    for i = 1, army.last do write(army.way[i].x, army.way[i].z, army.way[i].town and army.way[i].town.number or 0) end
  end
  for _, one in ipairs(fights) do write(one.a.number, one.b.people and -one.b.number or one.b.number) end
  return kept
end

--- Sets so many armies on their ways, from the towns in turn.
-- @param add, label make rows as the map does
-- @param shows(row, isShown) lets a row appear and vanish
-- @param kept a war to go on with
function armies.muster(into, most, now, add, label, shows, kept)
  tables, show, armies.all, fights, nextLook, began = into, shows, {}, {}, 0, now
  armies.news, armies.alarm = function() end, function() end
  for _, town in ipairs(land.towns) do town.men, town.foe, town.safe = Guards, nil, 0 end
  for number = 1, most do
    local town = land.towns[1 + (number - 1) % #land.towns]
    -- Each side keeps its armies, whoever holds the towns by now.
    local side = town.origin
    local army = { number = number, side = side, home = town, to = town, pace = Pace * (0.85 + number * 0.618 % 1 * 0.3), rest = 0,
      start = 1 + (number - 1) * armies.Room, men = floor(4 + draw() * 12) * 100 }
    army.row = add(side == 1 and 'army_blue' or 'army_red', town.x, town.z, 1, 1, 4)
    army.label = label(side == 1 and 'banner_blue' or 'banner_red', army.row, 1, 6, 26)
    armies.all[number], tables.starts[number] = army, army.start
  end
  if kept then return restore(kept, now) end
  for _, army in ipairs(armies.all) do
    if army.side == armies.Player then
      if army.home == land.first and army.number <= #land.towns then army.men = First end
      wait(army, now - 60)
    else
      order(army, now)
      -- They are on their way already, each somewhere else.
      local gone = draw() * 40
      for i = 1, army.last do tables.nodes[army.start + 2 * i] = tables.nodes[army.start + 2 * i] - gone end
    end
  end
end

local function pass(army, now)
  if army.foe or army.isGone or turnBack(army, now) then return end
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

--- Each frame: names the next node to those who passed one, gives new orders, and lets enemies fight.
function armies.command(now)
  -- An army that fails is told again in each frame. The war goes on without it.
  for i = 2, tables.passed[1] + 1 do try(pass, armies.all[tables.passed[i]], now) end
  strike(now)
  if now < nextLook then return end
  nextLook = now + Look
  for _, army in ipairs(armies.all) do
    if army.hides and now > army.hides then
      army.hides = nil
      show(army.row, false)
      show(army.label, false)
    elseif army.returns and now > army.returns then replace(army, now) end
    -- Nobody joins a guard that fights.
    local town = army.foe and guarded(army)
    if town then town.fights = now end
  end
  for _, town in ipairs(land.towns) do
    if not town.foe and town.fights ~= now then town.men = max(town.men, min(town.men + Recruits * Look, Guards)) end
  end
  for _, army in ipairs(armies.all) do
    if army.isWaiting and not army.foe and not army.isGone then army.men = max(army.men, min(army.men + Rest * Look, Most)) end
  end
  encounter(now)
end

--- Whether an army that is there now would take a town: it has to beat the guard and all armies that wait there.
function armies.canTake(army, town)
  local men = town.men
  for _, other in ipairs(armies.all) do if other.isWaiting and other.home == town and other.side == town.side then men = men + other.men end end
  return army.men > men
end

--- Which way an army looks, in degrees; where it fights, to its foe.
function armies.facing(army)
  local x, z = place(army)
  if army.isWaiting and not army.foe then return 180 end
  local u, v = army.way[army.at].x, army.way[army.at].z
  if army.foe and army.foe.people then u, v = army.foe.x, army.foe.z + 9 elseif army.foe then u, v = place(army.foe) end
  return math.deg(math.atan2(u - x, v - z))
end

return armies
