-- Battles told call by call, as a server's report is. The client computes nothing of them: here is who fights, what each
-- hit does, and who wins. Add an actor, a skill, a line-up or a moment, and it takes part.
local Clock = Native.Engine.Clock
local Basic, Own = 'art/skills/basic/', 'art/effects/timeline_battle/'
local Buffs, Signs = 'art/effects/prefabs/buffs/', 'art/effects/prefabs/characters_common/'
local isChinese = require('texts').language == 'zh'
local Dim, Streak = Native.Ostrel.Battle.EpisodeDim.Operation, 'art/effects/prefabs/characters_common/streak.prefab'
local demo = {}

local function say(en, zh) return isChinese and zh or en end

-- What they are called, what they shout, and how their skills are called: the usual one and the special one.
demo.actors = {
  bram = { name = say('Bram', '布拉姆'), hp = 1700, power = 280, faction = 'ziran', skills = { 'attack', 'attack', 'skill' },
    word = say('Behind me!', '到我身后来！'), alone = say('For the picnic!', '为了野餐！'), calls = say('Star Charge', '星盾冲锋'), colors = { '#1b1650', '#ffffff', '#8fd0ff' }, ribbon = 'ribbon' },
  toro = { name = say('Toro', '托罗'), hp = 1890, power = 270, faction = 'chaoren', skills = { 'attack', 'attack', 'skill' },
    word = say('Warm-up is over.', '热身结束。'), calls = say('Hot Knuckles', '烈焰铁拳'), colors = { '#5a1a10', '#fff2c8', '#ffb050' }, ribbon = 'ribbon-red' },
  kip = { name = say('Kip', '基普'), hp = 1050, power = 330, faction = 'jixie', skills = { 'attack', 'flurry', 'skill' },
    word = say('Too slow!', '太慢啦！'), calls = say('Twin Fangs', '双牙'), colors = { '#5a1a10', '#fff2c8', '#ffb050' }, ribbon = 'ribbon-red' },
  fenn = { name = say('Fenn', '芬恩'), hp = 1000, power = 300, faction = 'lvzhe', skills = { 'attack', 'volley' },
    word = say('Hold still, please.', '请别动。'), calls = say('Three Feathers', '三羽连珠'), colors = { '#0c3a2a', '#ffffff', '#9ff0b0' }, ribbon = 'ribbon-green' },
  ilva = { name = say('Ilva', '伊尔娃'), hp = 1000, power = 270, faction = 'duoluo', skills = { 'attack', 'volley' },
    word = say('Mind your eyebrows.', '小心你的眉毛。'), calls = say('Third Star', '第三颗星'), colors = { '#1b1650', '#ffffff', '#c8a0ff' }, ribbon = 'ribbon' },
  mia = { name = say('Mia', '米娅'), hp = 1100, power = 190, faction = 'shenming', skills = { 'attack', 'heal' },
    word = say('Who wants a plaster?', '谁要创可贴？'), calls = say('Morning Light', '晨光'), colors = { '#5a2a1e', '#ffffff', '#ffe28a' }, ribbon = 'ribbon-gold' },
  grum = { name = say('Grum', '格鲁姆'), hp = 13000, power = 750, skills = { 'attack', 'skill' }, boss = true,
    word = say('GRUM SMASH PICNIC!', '格鲁姆要踩烂野餐！'), full = say('GRUM … FULL. OUCH.', '格鲁姆……撑了。哎哟。'), calls = say('Landslide', '山崩地裂'), colors = { '#4a1206', '#ffe9a0', '#ff9a3c' }, ribbon = 'ribbon-gold' },
}

-- Three in front, then three behind; false leaves a place free.
demo.lineups = {
  -- Not straight behind each other, or the near one hides the far one.
  duel = { lower = { 'bram' }, upper = { false, false, 'toro' }, background = 'meadow' },
  trios = { lower = { 'bram', false, 'kip', false, 'mia' }, upper = { 'toro', 'ilva', 'fenn' }, background = 'moonlight' },
  hill = { lower = { 'bram', 'toro', 'kip', 'fenn', 'ilva', 'mia' }, upper = { false, 'grum' }, background = 'meadow', stage = 7 },
  -- Nobody wins here: what counts is how much is dealt in so many rounds.
  contest = { lower = { 'toro', false, 'kip', false, 'fenn' }, upper = { false, 'grum' }, background = 'moonlight', stage = 7, rounds = 3 },
}

local Catapult, Pebble = 13, 15
local Cake = 0.7 -- what is left of a boss who was offered some

local Fight = {}
Fight.__index = Fight

local function ids(actors)
  local found = {}
  for i, actor in ipairs(actors) do found[i] = actor.id end
  return found
end

-- A skill decides whom it meets, and says what happens at each hit.
demo.skills = {
  attack = function(fight, caster)
    local target = fight:pick(caster.foes)
    fight:use(caster, Own .. caster.kind .. '_attack', { target })
    fight:hurt(target, caster.power, 0)
  end,
  skill = function(fight, caster)
    local target = fight:pick(caster.foes)
    fight:use(caster, Own .. caster.kind .. '_skill', { target })
    fight:hurt(target, caster.power * 1.5, 0)
    fight:buff(target, 1, 'defence_down', 0)
  end,
  flurry = function(fight, caster)
    local target = fight:pick(caster.foes)
    fight:use(caster, Basic .. 'flurry', { target }, { target }, { target })
    fight:count(caster, { target, target, target }, 0.55)
  end,
  volley = function(fight, caster)
    local targets = { fight:pick(caster.foes), fight:pick(caster.foes), fight:pick(caster.foes) }
    fight:use(caster, Own .. caster.kind .. '_skill', { targets[1] }, { targets[2] }, { targets[3] })
    fight:count(caster, targets, 0.6)
  end,
  special = function(fight, caster)
    local targets = caster.kind == 'ilva' and fight:living(caster.foes) or { fight:pick(caster.foes) }
    fight:use(caster, Own .. caster.kind .. '_special', targets)
    fight.player:AppendDimEffect(caster.id, ids(targets), Dim.Light, 0)
    for _, target in ipairs(targets) do fight:hurt(target, caster.power * (#targets > 1 and 1.2 or 2.2), 0) end
  end,
  -- First those who have fallen, once for each; then the weakest.
  heal = function(fight, caster)
    for _, friend in ipairs(caster.friends) do
      if friend.hp <= 0 and not friend.hasRisen then return fight:raise(caster, friend) end
    end
    local target = fight:weakest(caster.friends)
    fight:use(caster, Basic .. 'heal', { target })
    fight:heal(target, caster.power * 2.4, 0)
  end,
}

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

--- The fighter of a kind who still stands, or nothing.
function Fight:find(kind)
  for _, side in ipairs({ self.lower, self.upper }) do
    for _, actor in ipairs(side) do if actor.kind == kind and actor.hp > 0 then return actor end end
  end
end

--- Begins a skill: its timeline, then whom each hit meets. All that is said until the next one belongs to it.
function Fight:use(caster, timeline, first, ...)
  self.entry = self.entry + 1
  self.player:BeginSkill(caster.id, ids(first), timeline .. '.timeline', self.entry)
  for _, targets in ipairs({ ... }) do self.player:AppendSegmentTarget(ids(targets)) end
  self.caster = caster
end

function Fight:energy(actor, change, hit)
  change = math.max(-actor.energy, math.min(100 - actor.energy, change))
  if change == 0 then return end
  actor.energy = actor.energy + change
  self.player:AppendHud(actor.id, 0, change, 0, hit, actor.id, 0)
end

--- A hit meets somebody, who flinches or falls. Returns what it took.
function Fight:hurt(target, amount, hit, style)
  if target.hp <= 0 then return 0 end
  local player, from = self.player, self.caster.id
  local isStrong = not style and self:draw(6) == 1
  amount = math.min(target.hp, math.floor(amount * (isStrong and 1.6 or 1) * (85 + self:draw(30)) / 100))
  target.hp = target.hp - amount
  local reaction = player:AppendAction(target.id, Basic .. (target.hp > 0 and 'hurt' or 'die') .. '.timeline', hit)
  if self.score and target.foes == self.lower then
    self.score = self.score + amount
    self.caster.dealt = (self.caster.dealt or 0) + amount
  end
  if target.hp == 0 then
    reaction:SetSkillProperty('die', 1)
    self.fallen = self.fallen + 1
    self.caster.felled = (self.caster.felled or 0) + 1
    if self.caster.felled > 1 then player:AppendWinningStreak(from, target.id, Streak, 0.5, 0, 0, hit) end
  end
  player:AppendCountDamage(target.id, from, amount, hit)
  player:AppendHud(target.id, -amount, 0, 0, hit, from, amount)
  player:AppendFloatText(target.id, style or isStrong and 'crit' or 'normal', '-' .. amount, 0, style and hit * 46 - 46 or 0, style and hit * 24 - 60 or 0, hit, '')
  if target.hp > 0 then self:energy(target, 12, hit) end
  return amount
end

--- Several hits of one skill, and a text that adds them up.
function Fight:count(caster, targets, share)
  local sum, text = 0, self.player:AppendMultiSegmentFloatText()
  for i, target in ipairs(targets) do
    sum = sum + self:hurt(target, caster.power * share, i - 1, 'hits')
    self.player:AppendMultiSegmentFloatTextInfo(targets[1].id, 'total', '-' .. sum, 0, 0, 70, text, i - 1, 'total')
  end
end

function Fight:heal(target, amount, hit)
  amount = math.floor(math.min(target.most - target.hp, amount))
  target.hp = target.hp + amount
  self.player:AppendHud(target.id, amount, 0, 0, hit, self.caster.id, 0)
  self.player:AppendFloatText(target.id, 'heal', '+' .. amount, 0, 0, 0, hit, '')
end

function Fight:raise(caster, friend)
  friend.hasRisen = true
  self:use(caster, Basic .. 'heal', { friend })
  self.player:AppendReviveEpisode(caster.id, { friend.id }, 0)
  self:heal(friend, friend.most * 0.5, 0)
  self.player:AppendTalkingBubble(caster.id, say('Up you get!', '起来吧！'), 0, 0)
end

local signs = {
  attack_up = say('attack up', '攻击提升'), defence_up = say('guard up', '防御提升'), speed_up = say('faster', '加速'),
  defence_down = say('guard down', '防御下降'), burn = say('on fire', '燃烧'),
}

--- An icon at the bars, and what it means.
function Fight:buff(target, id, icon, hit)
  if target.hp <= 0 then return end
  self.player:AppendAddBuff(target.id, id, icon, hit)
  self.player:AppendFloatText(target.id, 'buff_en', signs[icon], 0.35, 0, 0, hit, icon:find('up') and 'fff6c0-ffc83c-5a2600' or 'ffffff-ff9ae6-4a0a4c')
end

-- What else happens, by line-up and round: functions that get the fight after the round was announced.
demo.moments = {
  duel = {
    [2] = function(fight)
      local bram = fight:find('bram')
      if bram then fight:buff(bram, 2, 'attack_up', 0) end
    end,
  },
  trios = {
    [2] = function(fight)
      local fenn, kip = fight:find('fenn'), fight:find('kip')
      if fenn then fight.player:AppendTalkingBubble(fenn.id, demo.actors.fenn.word, 0, 0) end
      if kip then fight:buff(kip, 3, 'speed_up', 0) end
    end,
    [3] = function(fight)
      local toro = fight:find('toro')
      if toro then fight.player:AppendAddSustainedBuffFx(toro.id, 4, 1, Buffs .. 'rage.prefab', 0, 0) end
    end,
  },
  hill = {
    -- First they talk. Then the machine at the edge waits for a tap.
    [1] = function(fight)
      local player, grum = fight.player, fight:find('grum')
      if not fight.isFed then player:SetupCutscene('art/battle/cutscenes/dialogue.prefab') end
      player:AppendTalkingBubble(grum.id, fight.isFed and demo.actors.grum.full or demo.actors.grum.word, 0, 0)
      player:WeaponPowerChange(Catapult, 1, 100, 0)
      player:SetupSuspend(Catapult, Signs .. 'suspend.prefab')
      fight:use({ id = Catapult }, Basic .. 'catapult', { grum })
      fight:hurt(grum, 900, 0)
      player:AppendAddSustainedBuffFx(grum.id, 5, 1, Buffs .. 'burning.prefab', 0, 0)
      player:AppendAddBuffArray(grum.id, 5, 'burn', 0)
      player:AppendBuffFx(grum.id, Buffs .. 'embers.prefab', 0)
      player:AppendRolePropChange(grum.id, 0, 1, 900, 0, 0)
      player:EndSkill()
    end,
    -- He breaks a piece off himself, which fights too.
    [2] = function(fight)
      local player, grum = fight.player, fight:find('grum')
      if not grum then return end
      player:AppendRemoveSustainedBuffFx(grum.id, 5, 1, 0)
      player:AppendRemoveBuffArray(grum.id, 5, 'burn', 0)
      fight:use(grum, Basic .. 'summon', { grum })
      player:AppendTalkingBubble(grum.id, say('LITTLE GRUM HELP!', '小格鲁姆来帮忙！'), -1, 0)
      player:EndSkill()
      fight.pebble = { id = Pebble, kind = 'grum', hp = 1, most = 1, energy = 0, power = 160, friends = grum.friends, foes = grum.foes }
    end,
    -- Everybody looks at the witch.
    [3] = function(fight)
      local player, ilva = fight.player, fight:find('ilva')
      if not ilva then return end
      player:AppendTalkingBubble(ilva.id, demo.actors.ilva.word, 0, 0)
      player:InsertHightLight(ilva.id, true)
      player:InsertHightLight(ilva.id, false)
      local targets = fight:living(ilva.foes)
      fight:use(ilva, Basic .. 'ultimate', targets)
      player:AppendDimEffect(ilva.id, ids(targets), Dim.Light, 0)
      for _, target in ipairs(targets) do fight:hurt(target, ilva.power * 4, 0) end
      player:EndSkill()
    end,
    [4] = function(fight)
      local player, grum, kip = fight.player, fight:find('grum'), fight:find('kip')
      if grum then
        -- He needs a moment to be this angry.
        local over, halt
        player:SetupSuspendNew(grum.id, Signs .. 'suspend.prefab', function()
          over = over or Clock.time + 1
          local lasts = player.playingAction == halt and Clock.time < over
          if not lasts then over = nil end
          return lasts
        end)
        halt = player.currentAction
        player:EndSkill()
        grum.power = grum.power * 1.3
      end
      if kip then
        fight:use(kip, Basic .. 'change', { kip })
        fight:buff(kip, 6, 'attack_up', 0)
        kip.power, kip.most = kip.power * 1.4, kip.most + 400
        kip.hp = kip.most
        player:AppendModifyMaxHp(kip.id, kip.most, 0)
        player:AppendModifyHp(kip.id, kip.hp, 0)
        player:EndSkill()
      end
    end,
  },
}

function Fight:enter(names, firstPlace)
  local side, player = {}, self.player
  for i, name in ipairs(names) do
    local kind = name and demo.actors[name]
    if kind then
      local hp = kind.boss and self.isFed and kind.hp * Cake or kind.hp
      local actor = { id = firstPlace + i, kind = name, hp = hp, most = kind.hp, energy = 40, power = kind.power, turn = 0 }
      side[#side + 1] = actor
      player:RegisterActor(actor.id, firstPlace + i - 1, 'art/heroes/' .. name .. '.prefab')
      player:SetActorHudData(actor.id, hp, actor.energy, kind.hp, 100, 30 + #side, kind.faction or '', false, kind.boss and 5 or 1, false)
      player:SetActorBubbleData(actor.id, kind.name, kind.boss and 14 or 4 + #side, kind.calls, kind.boss and say('Slept here first', '先在这儿睡的') or say('Fights for this picnic', '为野餐而战'), #side, kind.word)
      player:InsertSkillDetail(actor.id, kind.calls, demo.colors(kind.colors), kind.ribbon)
      player:GetRole(actor.id, false).isBoss = kind.boss == true
    end
  end
  return side
end

function demo.colors(names)
  local found = {}
  for i, name in ipairs(names) do found[i] = select(2, Native.Engine.Color.TryParse(name)) end
  return found
end

function Fight:act(actor)
  actor.turn = actor.turn + 1
  local skills = demo.actors[actor.kind].skills
  local isReady = actor.energy >= 100
  demo.skills[isReady and 'special' or skills[(actor.turn - 1) % #skills + 1]](self, actor)
  self:energy(actor, isReady and -100 or 28, 0)
  self.player:EndSkill()
  if #self:living(actor.foes) > 0 then return end
  self.winner, self.decided = actor.friends == self.lower and 'lower' or 'upper', actor
  self.by = isReady and demo.actors[actor.kind].calls or nil
end

--- Fills a battle player that is new or cleared. Then Load it, and Play it when all is there.
-- @param lineup a name in demo.lineups
-- @param layout the stage's template; nil lets the player choose, false takes none
-- @param isFed the talk before the battle is over, and the boss has eaten the cake
-- @return the fight; its winner is 'lower', 'upper' or nil, decided is who struck last, by the name of the skill if it was special
function demo.fill(player, lineup, seed, layout, isFed)
  local told = demo.lineups[lineup]
  if layout then player:BattleBegin(layout) elseif told.stage then player:BattleBegin(told.stage, 0) else player:BattleBegin(0) end
  if layout == false then player:SetLayout(nil, -1)
  else
    require('battle_stage').install()
    player:SetBackground('art/maps/battle/background/' .. told.background .. '.prefab', 0)
  end
  player:InitializeRandom(seed)
  local fight = setmetatable({ player = player, entry = 0, fallen = 0, round = 0, isFed = isFed }, Fight)
  local lower, upper = fight:enter(told.lower, 0), fight:enter(told.upper, 6)
  for _, actor in ipairs(lower) do actor.friends, actor.foes = lower, upper end
  for _, actor in ipairs(upper) do actor.friends, actor.foes = upper, lower end
  fight.lower, fight.upper, fight.score = lower, upper, told.rounds and 0

  if layout ~= false then
    player:SetupPrelude(Basic .. 'prelude.timeline')
    if lineup == 'hill' then
      player:RegisterWeapon(Catapult)
      player:RegisterSummoned(Pebble, upper[1].id, 'art/heroes/pebble.prefab')
      if not isFed then player:SetupPreludeCutscene('art/battle/cutscenes/cartoon.prefab') end
    end
  end

  for round = 1, told.rounds or 12 do
    fight.entry, fight.round = fight.entry + 1, round
    local moment = layout ~= false and (demo.moments[lineup] or {})[round]
    local isFirst = round == 1 and layout ~= false and lineup ~= 'hill'
    -- Who talks stays where his words are until they have been read.
    player:RoundStart(round, fight.entry, isFirst and 2 or moment and 1.4 or 0.6)
    if isFirst then
      for _, side in ipairs({ lower, upper }) do
        local first = demo.actors[side[1].kind]
        player:AppendTalkingBubble(side[1].id, #side == 1 and first.alone or first.word, 0, 0)
      end
    end
    if moment then moment(fight) end
    for place = 1, 6 do
      for _, side in ipairs({ lower, upper }) do
        local actor = side[place]
        if actor and actor.hp > 0 and not fight.winner then fight:act(actor) end
      end
    end
    local pebble = fight.pebble
    if pebble and upper[1].hp > 0 and not fight.winner then
      local target = fight:pick(pebble.foes)
      fight:use(pebble, Basic .. 'strike', { target })
      fight:hurt(target, pebble.power, 0)
      player:EndSkill()
    end
    fight.entry = fight.entry + 1
    player:RoundEnd(fight.entry)
    if fight.winner then break end
  end
  if layout ~= false then
    -- Who struck last is cheered: the postlude's timeline knows him by this name.
    local hero = fight.decided or lower[1]
    player:SetupContainer(function()
      player.eventDirector:SetReference('hero', player:GetRole(hero.id, true).roleGO)
      require('battle_stage').measure(player)
    end)
    player:SetupPostlude(Basic .. 'postlude.timeline')
    if lineup == 'hill' and fight.winner == 'lower' then player:SetupPostludeCutscene('art/battle/cutscenes/ending.prefab') end
  end
  player:EndSkill()
  return fight
end

return demo
