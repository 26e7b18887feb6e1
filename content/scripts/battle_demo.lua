-- A battle told call by call, as a server's report is. The client computes nothing of it: here is who fights, what each
-- hit does, and who wins. Add an actor, a skill, a line-up or a moment, and it takes part.
local Skills = 'art/skills/basic/'
-- Each actor has these skills of its own, by its name.
local OwnSkills, own = 'art/effects/timeline_battle/', { attack = true, skill = true, special = true }
local demo = {}

demo.actors = {
  bram = { hp = 1600, power = 280, skills = { 'strike', 'flurry' } },
  toro = { hp = 1650, power = 260, skills = { 'strike', 'flurry' } },
  kip = { hp = 950, power = 350, skills = { 'flurry', 'strike' } },
  fenn = { hp = 900, power = 330, skills = { 'strike', 'flurry' } },
  ilva = { hp = 900, power = 250, skills = { 'storm', 'strike' } },
  mia = { hp = 950, power = 180, skills = { 'heal', 'strike' } },
  grum = { hp = 8500, power = 560, boss = true, skills = { 'strike', 'storm', 'flurry' } },
}

-- Three in front, then three behind; false leaves a place free.
demo.lineups = {
  duel = { lower = { false, 'bram' }, upper = { false, 'toro' } },
  trios = { lower = { 'bram', false, 'kip', false, 'mia' }, upper = { 'toro', false, 'fenn', false, 'ilva' } },
  hill = { lower = { 'bram', 'toro', 'kip', 'fenn', 'ilva', 'mia' }, upper = { false, 'grum' } },
}

local Fight = {}
Fight.__index = Fight

-- A skill decides whom it meets, and says what happens at each hit.
demo.skills = {
  strike = function(fight, caster)
    local target = fight:pick(caster.foes)
    fight:use(caster, 'attack', { target })
    fight:hurt(target, caster.power, 0)
  end,
  flurry = function(fight, caster)
    local targets = { fight:pick(caster.foes), fight:pick(caster.foes), fight:pick(caster.foes) }
    fight:use(caster, 'flurry', { targets[1] }, { targets[2] }, { targets[3] })
    for i, target in ipairs(targets) do fight:hurt(target, math.floor(caster.power * 0.5), i - 1) end
  end,
  storm = function(fight, caster)
    local targets = fight:living(caster.foes)
    fight:use(caster, 'cast', targets)
    for _, target in ipairs(targets) do fight:hurt(target, math.floor(caster.power * 0.7), 0) end
  end,
  heal = function(fight, caster)
    local target = fight:weakest(caster.friends)
    fight:use(caster, 'heal', { target })
    fight:heal(target, caster.power * 2, 0)
  end,
}

-- What else happens, by round: functions that get the fight, after the round was announced.
demo.moments = {}

--- A number from 1 to n, the same for the same seed.
function Fight:draw(n) return self.player:RandomRange(1, n + 1) end

function Fight:living(side)
  local found = {}
  for _, actor in ipairs(side) do if actor.hp > 0 then found[#found + 1] = actor end end
  return found
end

--- The one in front who stands, mostly.
function Fight:pick(side)
  local found = self:living(side)
  return found[math.min(self:draw(#found), self:draw(#found))] or side[1]
end

function Fight:weakest(side)
  local found = self:living(side)
  table.sort(found, function(a, b) return a.hp / a.most < b.hp / b.most or a.hp / a.most == b.hp / b.most and a.id < b.id end)
  return found[1]
end

local function ids(actors)
  local found = {}
  for i, actor in ipairs(actors) do found[i] = actor.id end
  return found
end

--- Begins a skill: its timeline, then whom each hit meets. All that is said until the next one belongs to it.
function Fight:use(caster, timeline, first, ...)
  self.entry = self.entry + 1
  self.player:BeginSkill(caster.id, ids(first), (own[timeline] and OwnSkills .. caster.name .. '_' or Skills) .. timeline .. '.timeline', self.entry)
  for _, targets in ipairs({ ... }) do self.player:AppendSegmentTarget(ids(targets)) end
  self.caster = caster
end

--- A hit meets somebody, who flinches or falls.
function Fight:hurt(target, amount, hit)
  if target.hp <= 0 then return end
  amount = math.min(target.hp, math.floor(amount * (80 + self:draw(40)) / 100))
  target.hp = target.hp - amount
  local player, from = self.player, self.caster.id
  local reaction = player:AppendAction(target.id, Skills .. (target.hp > 0 and 'hurt' or 'die') .. '.timeline', hit)
  if target.hp == 0 then reaction:SetSkillProperty('die', 1) end
  player:AppendCountDamage(target.id, from, amount, hit)
  player:AppendHud(target.id, -amount, 0, 0, hit, from, amount)
  player:AppendFloatText(target.id, 'normal', tostring(amount), 0, 0, 0, hit, '')
end

function Fight:heal(target, amount, hit)
  amount = math.min(target.most - target.hp, amount)
  target.hp = target.hp + amount
  self.player:AppendHud(target.id, amount, 0, 0, hit, self.caster.id, 0)
  self.player:AppendFloatText(target.id, 'heal', '+' .. amount, 0, 0, 0, hit, '')
end

function Fight:enter(names, firstPlace)
  local side = {}
  for i, name in ipairs(names) do
    local kind = name and demo.actors[name]
    if kind then
      local actor = { id = firstPlace + i, name = name, hp = kind.hp, most = kind.hp, power = kind.power, skills = kind.skills }
      side[#side + 1] = actor
      self.player:RegisterActor(actor.id, firstPlace + i - 1, 'art/heroes/' .. name .. '.prefab')
      self.player:SetActorHudData(actor.id, kind.hp, 0, kind.hp, 100, 1, '', false, 1, kind.boss == true)
      self.player:GetRole(actor.id, false).isBoss = kind.boss == true
    end
  end
  return side
end

--- Fills a battle player that is new or cleared. Then Load it, and Play it when all is there.
-- @param lineup a name in demo.lineups
-- @param layout the stage's template; nil lets the player choose, false takes none
-- @return the fight; its winner is 'lower', 'upper' or nil, and decided names who struck last
function demo.fill(player, lineup, seed, layout)
  if layout then player:BattleBegin(layout) else player:BattleBegin(0) end
  if layout == false then player:SetLayout(nil, -1) end
  player:InitializeRandom(seed)
  local fight = setmetatable({ player = player, entry = 0 }, Fight)
  local lower = fight:enter(demo.lineups[lineup].lower, 0)
  local upper = fight:enter(demo.lineups[lineup].upper, 6)
  for _, actor in ipairs(lower) do actor.friends, actor.foes = lower, upper end
  for _, actor in ipairs(upper) do actor.friends, actor.foes = upper, lower end
  fight.lower, fight.upper = lower, upper

  for round = 1, 12 do
    fight.entry = fight.entry + 1
    player:RoundStart(round, fight.entry, 0.6)
    for _, moment in ipairs(demo.moments[round] or {}) do moment(fight) end
    for place = 1, 6 do
      for _, side in ipairs({ lower, upper }) do
        local actor = side[place]
        if actor and actor.hp > 0 and not fight.winner then
          demo.skills[actor.skills[(round - 1) % #actor.skills + 1]](fight, actor)
          player:EndSkill()
          if #fight:living(actor.foes) == 0 then
            fight.winner, fight.decided = side == lower and 'lower' or 'upper', actor.name
          end
        end
      end
    end
    fight.entry = fight.entry + 1
    player:RoundEnd(fight.entry)
    if fight.winner then break end
  end
  return fight
end

return demo
