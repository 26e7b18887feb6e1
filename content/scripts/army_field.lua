-- The battlefield of the army shooter. The finger leads the archers to the left and right; they shoot at whoever is before them. The client
-- finds everybody's target, moves the arrows and draws the crowd; who stands where and what happens is told here.
local Native, Engine = Native, Native.Engine
local Game, Helper = Native.RiveraDazo.lib_Fendral.Vorrik.VorqGame, Native.ruvezuzezir.LuaApiHelper
local Vector3, Rotation, Clock, Input, Objects = Engine.Vector3, Engine.Rotation, Engine.Clock, Engine.Input, Engine.Objects
local abs, min, max, random, sin = math.abs, math.min, math.max, math.random, math.sin
local Field = {}
Field.__index = Field

local Stand, Run, Attack, Dead = Engine.Animator.Hash('Stand'), Engine.Animator.Hash('Run'), Engine.Animator.Hash('Attack'), Engine.Animator.Hash('Dead')
local Side, Far = 5.2, 36        -- metres to the edge of the clearing, and to where raiders come from
local Gate, Rush = 28, 3         -- down to here raiders run in, so many times faster: nothing is to be seen of them yet
local Reach, Arrow, Chest = 17, 26, 0.8
local Lane = 1.1                 -- metres to each side in which an archer shoots
local Close = 4                  -- whoever is nearer than this threatens all, so everybody shoots at him, also beside his lane
local Catch = 1.7                -- metres to each side in which a friend sees an archer and joins
local Columns, Gap = 5, 1.05
local MostArchers = 30

-- hp, metres a second, size
local raiders = { kip = { 1, 3.2, 1 }, toro = { 3, 2.6, 1.15 }, grum = { 16, 1.9, 1.6 } }

-- Each line comes at its second: how many of whom, and on which side (0 is the whole width); the last number is where, if they are
-- to be seen already. Friends who want to join wear the archers' shield over their heads.
local levels = {
  { archers = 2, light = 'day', { 0, 2, 'friend', 3.6, 15 }, { 0, 4, 'kip', 3.6, 24 }, { 2, 6, 'kip', -3.6 }, { 4, 3, 'friend', -3.8 }, { 7, 10, 'kip', 3.6 },
    { 10, 12, 'kip', -3.6 }, { 12, 30, 'kip', 0 } },
  { archers = 3, light = 'day', { 0, 6, 'kip', -3.6, 24 }, { 1, 3, 'friend', 4 }, { 4, 10, 'kip', 3.6 }, { 7, 3, 'friend', -4 }, { 8, 12, 'kip', 3.6 }, { 11, 14, 'kip', -3.6 },
    { 14, 4, 'toro', 3.6 }, { 16, 30, 'kip', 0 } },
  { archers = 4, light = 'evening', { 0, 8, 'kip', 3.6, 24 }, { 2, 4, 'toro', -3.6 }, { 4, 4, 'friend', 4 }, { 6, 16, 'kip', -3.6 }, { 8, 5, 'toro', 3.6 }, { 10, 4, 'friend', -4 },
    { 12, 24, 'kip', 3.6 }, { 14, 6, 'toro', -3.6 }, { 17, 44, 'kip', 0 }, { 18, 5, 'toro', 0 } },
  { archers = 4, light = 'evening', { 0, 10, 'kip', -3.6, 24 }, { 1, 4, 'friend', 4 }, { 3, 1, 'grum', -3 }, { 6, 24, 'kip', 3.6 }, { 9, 4, 'friend', -4 }, { 10, 10, 'toro', 3.6 },
    { 13, 1, 'grum', -3 }, { 14, 30, 'kip', 3.6 }, { 17, 60, 'kip', 0 }, { 18, 1, 'grum', 3 } },
  { archers = 2, light = 'night', { 0, 3, 'friend', -4, 20 }, { 0, 5, 'kip', 3.6, 24 }, { 3, 4, 'friend', 4 }, { 4, 18, 'kip', -3.6 }, { 7, 4, 'friend', 4 }, { 8, 9, 'toro', -3.6 },
    { 11, 30, 'kip', 3.6 }, { 13, 12, 'toro', -3.6 }, { 16, 70, 'kip', 0 }, { 18, 8, 'toro', 3.6 } },
  { archers = 5, light = 'night', { 0, 8, 'toro', 3.6, 24 }, { 2, 4, 'friend', -4 }, { 4, 28, 'kip', 3.6 }, { 7, 1, 'grum', -3 }, { 9, 5, 'friend', 4 }, { 10, 30, 'kip', -3.6 },
    { 13, 14, 'toro', 3.6 }, { 15, 2, 'grum', -3 }, { 18, 80, 'kip', 0 }, { 19, 1, 'grum', 3 } },
  { archers = 3, light = 'morning', { 0, 6, 'kip', 3.6, 24 }, { 1, 4, 'friend', -4 }, { 3, 14, 'kip', 3.6 }, { 5, 4, 'friend', -4 }, { 7, 8, 'toro', 3.6 }, { 9, 24, 'kip', -3.6 },
    { 11, 5, 'friend', 4 }, { 13, 1, 'grum', -3 }, { 15, 32, 'kip', 3.6 }, { 18, 76, 'kip', 0 }, { 19, 10, 'toro', 0 } },
  { archers = 5, light = 'morning', { 0, 14, 'kip', -3.6, 24 }, { 1, 5, 'friend', 4 }, { 3, 12, 'toro', -3.6 }, { 6, 2, 'grum', 3 }, { 8, 5, 'friend', -4 }, { 9, 40, 'kip', 3.6 },
    { 12, 16, 'toro', -3.6 }, { 14, 5, 'friend', 4 }, { 15, 3, 'grum', -3 }, { 17, 40, 'kip', 3.6 }, { 20, 100, 'kip', 0 }, { 21, 4, 'grum', 0 } },
}

-- Colour and strength of the sun, and the colour of the ground.
local lights = {
  day = { { 1, 1, 1 }, 0.9, { 1, 1, 1 } }, evening = { { 1, 0.8, 0.55 }, 1, { 1.15, 0.92, 0.7 } },
  night = { { 0.66, 0.76, 1 }, 0.8, { 0.8, 0.82, 0.92 } }, morning = { { 1, 0.9, 0.88 }, 1, { 1.08, 0.98, 1 } },
}

function Field:New()
  return setmetatable({ soldiers = {}, enemies = {}, friends = {}, fallen = {}, shots = {}, units = {}, made = 0 }, Field)
end

function Field:Awake(component)
  self.parts = component.luaData
  -- The parts below find each other through it.
  component:GetComponent(Game):SetAsInstance()
end

-- Everybody on the field ----------------------------------------------------------------------------------------------------

function Field:add(kind, x, z, angle, size, color)
  self.made = self.made + 1
  local place = Engine.GameObject(tostring(self.made)).transform
  place:SetParent(self.parts.units.transform, false)
  local unit = { place = place, x = x, z = z, size = size, wait = 0, kind = kind }
  self.units[tostring(self.made)] = unit
  local batches = self.parts.batches
  batches:AddInstance(place, true, 0, Engine.ShadowCasting.On, true, self.parts[kind])
  batches:SetScale(place, Vector3(size, size, size))
  batches:SetColor(place, color[1], color[2], color[3], 1)
  self:turn(unit, angle)
  self:show(unit, 0)
  self:play(unit, Stand)
  return unit
end

function Field:show(unit, height)
  Helper.SetTransformPositionXYZ(unit.place, unit.x, height or 0, unit.z)
  self.parts.batches:SetWorldPos(unit.place, Vector3(unit.x, height or 0, unit.z))
end

function Field:turn(unit, angle) self.parts.batches:SetRotation(unit.place, Rotation.Euler(0, angle, 0)) end

function Field:play(unit, state, isAnew)
  if unit.state == state and not isAnew then return end
  unit.state = state
  self.parts.batches:PlayAnimation(unit.place, state, 1, state == Run and random() or 0)
end

function Field:remove(unit)
  self.parts.batches:RemoveInstance(unit.place)
  self.units[unit.place.name] = nil
  Objects.Destroy(unit.place.gameObject)
end

function Field:fall(unit, all)
  for i, one in ipairs(all) do
    if one == unit then table.remove(all, i) break end
  end
  unit.isDead, unit.wait, unit.slide = true, 1.4, all == self.enemies and 5 / unit.size or 0
  self:play(unit, Dead)
  table.insert(self.fallen, unit)
end

local function heading(from, x, z) return math.deg(math.atan2(x - from.x, z - from.z)) end

function Field:recruit(x, z)
  if #self.soldiers >= MostArchers then return end
  local unit = self:add('fenn', x, z, 0, 1, { 0.8, 0.95, 1.2 })
  unit.wait = 0.3 + random() * 0.8
  table.insert(self.soldiers, unit)
  self.parts.targets:RegisterSoldier(unit.place, Reach)
end

-- The run -------------------------------------------------------------------------------------------------------------------

--- False when there is no such level.
function Field:begin(game)
  local level = levels[game.level]
  if not level then return false end
  math.randomseed(game.level)
  self.game, self.level, self.time, self.next, self.x, self.wanted = game, level, 0, 1, 0, 0
  for _, line in ipairs(level) do
    if line[3] ~= 'friend' then game.goal = game.goal + line[2] end
  end
  local light = lights[level.light]
  self.parts.sun.color, self.parts.sun.intensity = Engine.Color(light[1][1], light[1][2], light[1][3], 1), light[2]
  self.parts.ground.material.color = Engine.Color(light[3][1], light[3][2], light[3][3], 1)
  Game.WarmPool('bolt', self.parts.arrow, 40)
  for i = 1, level.archers do self:recruit(i - (level.archers + 1) / 2, 0) end
  self:count()
  return true
end

function Field:count()
  self.parts.count.text = tostring(self.game.goal - self.game.reached)
  self.parts.archers.text = tostring(#self.soldiers)
end

-- The hand shows to which side friends come by; nil takes it away.
function Field:point(isRight)
  self.parts.right:SetActive(isRight == true)
  self.parts.left:SetActive(isRight == false)
end

-- The next lines of the level come out of the wood.
function Field:send()
  local line = self.level[self.next]
  while line and self.time >= line[1] do
    local _, many, kind, x, from = unpack(line)
    from = from or Far
    if kind == 'friend' and self.game.level == 1 then self:point(x > 0) end
    for i = 1, many do
      if kind == 'friend' then
        local unit = self:add('fenn', x + (i % 2 - 0.5) * 0.9, from + i * 1.1, 180, 1, { 1.25, 1.15, 0.6 })
        unit.ring = Objects.Copy(self.parts.friend, unit.place)
        self:play(unit, Run)
        table.insert(self.friends, unit)
      else
        local facts = raiders[kind]
        local unit = self:add(kind, x + (random() - 0.5) * (x == 0 and 2 * Side or 2.4), from + i * (x == 0 and 0.2 or 0.3), 180, facts[3], { 1.15, 0.85, 0.78 })
        unit.hp, unit.due, unit.pace = facts[1], 0, facts[2] * (0.9 + random() * 0.2)
        table.insert(self.enemies, unit)
        self.parts.targets:RegisterEnemy(unit.place, 100)
      end
    end
    self.next = self.next + 1
    line = self.level[self.next]
  end
end

-- A drag moves the archers as far as the finger, wherever it went down.
function Field:lead(seconds)
  if Input.GetMouseButton(0) then
    local at = Input.mousePosition.x / Engine.Screen.width * 16
    if Input.GetMouseButtonDown(0) then self.held = at - self.wanted
    elseif self.held then
      local before = self.wanted
      local room = Side + 1 - min(#self.soldiers, Columns) / 2 * Gap
      self.wanted = max(-room, min(room, at - self.held))
      if abs(self.wanted - before) > 0.01 then self:point(nil) end
    end
  else self.held = nil end
  self.x = self.x + max(-14 * seconds, min(14 * seconds, self.wanted - self.x))
  local columns = min(#self.soldiers, Columns)
  -- The light before them shows how far to the sides they shoot.
  local lane = self.parts.lane.transform
  lane.position, lane.localScale = Vector3(self.x, 0.18, Reach / 2 + 0.6), Vector3((columns - 1) * Gap + 2 * Lane, Reach, 1)
  for i, unit in ipairs(self.soldiers) do
    local row = math.floor((i - 1) / Columns)
    local x, z = self.x + ((i - 1) % Columns - (columns - 1) / 2) * Gap + row % 2 * 0.4, -row * 1.1
    local way = x - unit.x
    unit.x, unit.z = unit.x + way * min(1, seconds * 12), unit.z + (z - unit.z) * min(1, seconds * 6)
    self:show(unit)
    if unit.state ~= Attack or unit.wait < 0.3 then self:play(unit, abs(way) > 0.12 and Run or Stand) end
  end
end

-- Whom an archer can hit: the nearest of all, as the client knows him, or else the nearest of those before the archer or close to him.
function Field:aim(unit)
  local function distance(one) return ((one.x - unit.x) ^ 2 + (one.z - unit.z) ^ 2) ^ 0.5 end
  local function isFree(one) return not one.isDead and one.due < one.hp and (abs(one.x - unit.x) < Lane or distance(one) < Close) end
  local found = self.parts.targets:GetSoldierTarget(unit.place)
  local nearest = found and not Objects.IsNone(found) and self.units[found.name]
  if nearest and isFree(nearest) then return nearest end
  nearest = nil
  local least = Reach
  for _, one in ipairs(self.enemies) do
    local far = distance(one)
    if far < least and isFree(one) then nearest, least = one, far end
  end
  return nearest
end

function Field:shoot(unit, seconds)
  unit.wait = unit.wait - seconds
  if unit.wait > 0 then return end
  local target = self:aim(unit)
  if not target then return end
  -- Every arrow meets its mark, so who has enough on their way is left to them.
  target.due = target.due + 1
  if target.due >= target.hp then self.parts.targets:UnregisterEnemey(target.place) end
  -- Aimed at where he will be.
  local far = ((target.x - unit.x) ^ 2 + (target.z - unit.z) ^ 2) ^ 0.5
  local flight = far / Arrow
  local x, z = target.x, target.z - target.pace * flight
  local turn = Rotation.LookRotation(Vector3(x - unit.x, 0, z - unit.z))
  self.parts.batches:SetRotation(unit.place, turn)
  self:play(unit, Attack, true)
  unit.wait = 0.7 + random() * 0.25
  local from = Vector3(unit.x, Chest, unit.z)
  local bolt = Game.PoolObject('bolt', from, turn).transform
  self.parts.batches:AddInstance(bolt, true, 0, Engine.ShadowCasting.Off, false, self.parts.bolt)
  self.parts.batches:SetScale(bolt, Vector3(0.3, 0.3, 1.7))
  self.parts.batches:SetRotation(bolt, turn)
  self.parts.batches:SetWorldPos(bolt, from)
  -- A number that the client's shorter floats hold exactly, too: both must end the flight in the same frame.
  local ends = math.floor((Clock.time + flight) * 64 + 0.5) / 64
  self.parts.bullets:RegisterBullet(bolt, bolt, Arrow, ends)
  table.insert(self.shots, { bolt = bolt, target = target, ends = ends })
end

function Field:hit()
  for i = #self.shots, 1, -1 do
    local shot = self.shots[i]
    -- The client takes the arrow back at the end of the frame in which its time is over.
    if shot.isOver then
      self.parts.bullets:UnregisterBullet(shot.bolt)
      table.remove(self.shots, i)
    elseif Clock.time > shot.ends then
      shot.isOver = true
      local target = shot.target
      if not target.isDead then
        target.hp, target.due = target.hp - 1, target.due - 1
        -- The arrow throws him back.
        target.z = target.z + 0.5 / target.size
        self.parts.hits.transform.position = Vector3(target.x, Chest * target.size, target.z - 0.4)
        self.parts.hits:Emit(9)
        if target.hp <= 0 then
          self:fall(target, self.enemies)
          self.parts.music:PlayUI('fall')
          self.game.reached = self.game.reached + 1
          self:count()
        end
      end
    end
  end
end

function Field:march(unit, seconds)
  unit.look = (unit.look or random() * 0.3) - seconds
  if unit.look <= 0 then
    unit.look = 0.3
    local found = self.parts.targets:GetEnemyTarget(unit.place)
    unit.foe = found and not Objects.IsNone(found) and self.units[found.name] or nil
  end
  local foe = unit.foe
  if not foe or foe.isDead then return end
  local dx, dz = foe.x - unit.x, foe.z - unit.z
  local far = (dx * dx + dz * dz) ^ 0.5
  if far > 1.1 * unit.size then
    -- Straight on at first, so that they come as a line.
    if unit.z > 12 then dx = dx * 0.15 end
    local length = (dx * dx + dz * dz) ^ 0.5
    local way = unit.pace * (unit.z > Gate and Rush or 1) * seconds
    unit.x, unit.z = unit.x + dx / length * way, unit.z + dz / length * way
    self:show(unit)
    self:play(unit, Run)
    -- Shorter than an archer takes to run past him: nobody escapes the blow by running back and forth.
    unit.wait = 0.15
  else
    self:play(unit, Attack)
    unit.wait = unit.wait - seconds
    if unit.wait <= 0 then
      unit.wait, unit.look = 0.9, 0
      self.parts.targets:UnregisterSoldier(foe.place)
      self:fall(foe, self.soldiers)
      self.parts.music:PlayUI('fall')
      self:count()
    end
  end
  self:turn(unit, heading(unit, foe.x, foe.z))
end

-- They run past, unless archers stand where they come by.
function Field:join(unit, index, seconds)
  unit.z = unit.z - 5 * seconds
  self:show(unit)
  for _, soldier in ipairs(self.soldiers) do
    if abs(soldier.x - unit.x) < Catch and abs(soldier.z - unit.z) < 1 then
      table.remove(self.friends, index)
      self.parts.sparks.transform.position = Vector3(unit.x, 1, unit.z)
      self.parts.sparks:Play()
      self.parts.music:PlayUI('join')
      self:recruit(unit.x, unit.z)
      self:remove(unit)
      return self:count()
    end
  end
  if unit.z > -14 then return end
  self:point(nil)
  table.remove(self.friends, index)
  self:remove(unit)
end

function Field:decide()
  local won = self.game.reached == self.game.goal
  if not won and #self.soldiers > 0 then return end
  self.winners = won and self.soldiers or self.enemies
  for _, unit in ipairs(self.winners) do
    self:turn(unit, 180)
    self:play(unit, Stand)
  end
  self:point(nil)
  self.parts.music:PlayUI(won and 'win' or 'lose')
  if won then self.parts.confetti:Play() end
  self.game:finish(won, won and 2 or 1.6)
end

function Field:Update()
  if not self.game then return end
  local seconds = Clock.deltaTime
  if seconds == 0 then return end
  self.time = self.time + seconds
  self:hit()
  for i = #self.fallen, 1, -1 do
    local unit = self.fallen[i]
    unit.wait = unit.wait - seconds
    if unit.slide > 0.1 then
      unit.z, unit.slide = unit.z + unit.slide * seconds, unit.slide * max(0, 1 - 7 * seconds)
      self:show(unit)
    end
    if unit.wait <= 0 then
      table.remove(self.fallen, i)
      self:remove(unit)
    end
  end
  if self.winners then
    for i, unit in ipairs(self.winners) do self:show(unit, abs(sin(self.time * 7 + i)) * 0.7) end
    return
  end
  self:send()
  self:lead(seconds)
  for _, unit in ipairs(self.soldiers) do self:shoot(unit, seconds) end
  for i = #self.enemies, 1, -1 do self:march(self.enemies[i], seconds) end
  for i = #self.friends, 1, -1 do self:join(self.friends[i], i, seconds) end
  self:decide()
end

return Field
