-- The board of Echo. GameLuaBehaviour_3 makes it with the template's object and calls its functions.
local screen, texts = require 'screen', require 'texts'
local Engine, MiniGame = Native.Engine, Native.vusk.MiniGameBase
local Vector2, Vector3, Color, Clock, Tweens = Engine.Vector2, Engine.Vector3, Engine.Color, Engine.Clock, Engine.TransformTweens
local Board = {}
Board.__index = Board

local Touched = 7001 -- the event that a bird sends with its number
local Lives = 3
local Night = Color(0.5, 0.55, 0.9)

-- A tune grows by one step each round, from its first few steps on; a step is a bird, or two that sing together. In some levels
-- it comes back from its end, or the birds change their places. Where something is new a hand shows the first round.
local levels = {
  { birds = 4, note = 0.55, first = 2, tune = { 1, 2, 4, 3 }, isNew = true },
  { birds = 4, note = 0.5, first = 3, tune = { 2, 2, 1, 3, 4 } },
  { birds = 5, note = 0.45, first = 3, tune = { 4, 5, 1, 1, 2, 3 } },
  { birds = 4, note = 0.5, first = 2, tune = { 1, 3, 4, 2, 2 }, backwards = true, isNew = true },
  { birds = 4, note = 0.55, first = 2, tune = { { 1, 4 }, 2, { 2, 3 }, 1, { 3, 4 } }, isNew = true },
  { birds = 6, note = 0.42, first = 4, tune = { 6, 4, 5, 1, 2, 2, 3 } },
  { birds = 4, note = 0.5, first = 3, tune = { 3, 1, 2, 4, 1, 2 }, moves = true },
  { birds = 6, note = 0.5, first = 3, tune = { 1, { 3, 4 }, 6, { 1, 2 }, { 5, 6 }, 3 } },
  { birds = 5, note = 0.45, first = 3, tune = { 2, 5, 3, 1, 4, 4 }, backwards = true },
  { birds = 8, note = 0.42, first = 4, tune = { 4, 1, 7, 8, 5, 2, 6 } },
  { birds = 6, note = 0.45, first = 4, tune = { 1, 6, 2, 5, 3, 4, 4 }, moves = true },
  { birds = 5, note = 0.5, first = 3, tune = { { 1, 2 }, 3, { 4, 5 }, 3, { 1, 5 }, 2 }, moves = true },
  { birds = 8, note = 0.34, first = 5, tune = { 8, 7, 5, 5, 3, 1, 2, 4 } },
  { birds = 6, note = 0.45, first = 3, tune = { 2, { 1, 6 }, 4, 4, { 3, 5 }, 1 }, backwards = true },
  { birds = 6, note = 0.45, first = 4, tune = { 5, 3, 6, 1, 4, 2, 2 }, backwards = true, moves = true },
  { birds = 8, note = 0.42, first = 5, tune = { 1, { 4, 5 }, 8, 3, { 2, 7 }, 6, { 1, 3 }, 5 } },
}
local hues = { 'red', 'yellow', 'sky', 'green', 'pink', 'violet', 'orange', 'teal' }
local pitches = { 1, 1.125, 1.25, 1.5, 1.6875, 2, 2.25, 2.5 }

-- Column and wire of each bird, by how many there are.
local seats = {
  [4] = { { 0, 1 }, { -1, 2 }, { 1, 2 }, { 0, 3 } },
  [5] = { { -1, 1 }, { 1, 1 }, { 0, 2 }, { -1, 3 }, { 1, 3 } },
  [6] = { { -1, 1 }, { 1, 1 }, { -1, 2 }, { 1, 2 }, { -1, 3 }, { 1, 3 } },
  [8] = { { -1.4, 1 }, { 0, 1 }, { 1.4, 1 }, { -0.8, 2 }, { 0.8, 2 }, { -1.4, 3 }, { 0, 3 }, { 1.4, 3 } },
}
local wires = { 240, -120, -480 }    -- drawn in the picture behind them
local Feet, Column, NoteGap = 152, 235, 56
local Flight = 0.8    -- seconds from one seat to another

local words = ({
  en = { listen = 'Listen …', play = 'Your turn!', back = 'Now backwards!', both = 'Two at once!', right = 'Lovely!', wrong = 'Oops! Once more', lost = 'What a pity!', heart = 'All by heart!' },
  zh = { listen = '仔细听……', play = '轮到你了！', back = '倒着弹回来！', both = '两只一起！', right = '真好听！', wrong = '哎呀！再来一次', lost = '真可惜！', heart = '全凭记忆！' },
})[texts.language]

function Board:New() return setmetatable({ birds = {} }, Board) end

local function place(seat) return Vector2(seat[1] * Column, wires[seat[2]] + Feet) end

-- A bird sings for a moment, or is sad for one, and calms down by itself. One that waits for its partner holds its note.
local function bird(number, object)
  local self = { song = 0, sorrow = 0, object = object, target = nil, holds = false }
  local where, body, note = object.transform, object.transform:Find('Body'), object.transform:Find('Note')
  local picture = note:GetComponent(Engine.Image)
  local faces, wings = {}, { body:Find('left').gameObject, body:Find('right').gameObject }
  for _, name in ipairs { 'rest', 'sing', 'sad' } do faces[name] = body:Find(name).gameObject end

  function self.Update()
    local passed = Clock.deltaTime
    self.song, self.sorrow = math.max(self.holds and 0.6 or 0, self.song - passed * 2.4), math.max(0, self.sorrow - passed * 1.4)
    local look = self.sorrow > 0 and 'sad' or self.song > 0.2 and 'sing' or 'rest'
    if look ~= self.look then
      for name, face in pairs(faces) do face:SetActive(name == look) end
      self.look = look
    end
    local hop = math.sin(self.song * math.pi)
    body.localScale = Vector3(1 + hop * 0.06, 1 + hop * 0.16, 1)
    body.localEulerAngles = Vector3(0, 0, self.sorrow > 0 and math.sin(self.sorrow * 40) * 9 * math.min(1, self.sorrow) or 0)
    note.anchoredPosition = Vector2(95 + (1 - self.song) * 40, 130 + (1 - self.song) * 110)
    picture.color = Color(1, 1, 1, self.song)
    if self.target then self.fly(passed) end
  end

  -- In a bow, so that two who change places pass each other.
  function self.fly(passed)
    self.way = math.min(1, self.way + passed / Flight)
    local share = self.way * self.way * (3 - 2 * self.way)
    local across = self.target - self.from
    local bow = math.sin(share * math.pi) * 0.22
    where.anchoredPosition = self.from + across * share + Vector2(-across.y, across.x) * bow
    for side, wing in ipairs(wings) do
      wing:SetActive(self.way < 1)
      wing.transform.localEulerAngles = Vector3(0, 0, (side == 1 and -1 or 1) * (10 + 50 * math.sin(self.way * 38)))
    end
    if self.way == 1 then self.target = nil end
  end

  function self.flyTo(place) self.from, self.target, self.way = where.anchoredPosition, place, 0 end

  for _, wing in ipairs(wings) do wing:GetComponent(Engine.Image).color = Engine.Palette.Get(hues[number] .. '-dark') end
  local function nothing() end
  self.OnEnable, self.OnDisable, self.FixedUpdate, self.LateUpdate, self.OnDestroy = nothing, nothing, nothing, nothing, nothing
  MiniGame.GameObjectComs.AddOrGetLuaContainer(object):BindLuaGameObject(self)
  object:GetComponent(Engine.Button).onClick:AddListener(function() MiniGame.EventMessager.SendEvent(Touched, number) end)
  return self
end

function Board:Awake(component)
  self.parts = component.luaData
  self.hints = { self.parts.hint, self.parts.hint2 }
  self.heard = function(_, number) self:touched(number) end
  self.parts.again:GetComponent(Engine.Button).onClick:AddListener(function() self:repeatTune() end)
  MiniGame.EventMessager.Instance:Register(Touched, self.heard)
end

function Board:OnDestroy()
  self.isGone = true
  MiniGame.EventMessager.Instance:UnRegister(Touched, self.heard)
end

-- A row of small pictures in the middle of its parent.
local function row(parent, sprite, count, size, gap)
  local all = {}
  for i = 1, count do all[i] = screen.picture(parent, sprite, 'white', (i - (count + 1) / 2) * gap, 0, size, size) end
  return all
end

--- False when there is no such level.
function Board:begin(game)
  local level = levels[game.level]
  if not level then return false end
  self.game, self.level, self.length, self.lives = game, level, level.first, Lives
  self.seats = {}
  for number = 1, level.birds do
    local object = self.parts['bird' .. number]
    object:SetActive(true)
    self.birds[number], self.seats[number] = bird(number, object), seats[level.birds][number]
    object.transform.anchoredPosition = place(self.seats[number])
    -- Three on a wire sit close together.
    if level.birds == 8 then object.transform.sizeDelta = Vector2(320, 350) end
  end
  game.goal = #level.tune - level.first + 1
  self.rounds, self.hearts, self.notes = row(self.parts.rounds, 'circle', game.goal, 40, 62), {}, {}
  for voice = 1, 2 do self.notes[voice] = row(self.parts.notes, 'circle', #level.tune, 34, NoteGap) end
  for i = 1, Lives do self.hearts[i] = self.parts.lives.transform:GetChild(i - 1):GetComponent(Engine.Image) end
  self:count()
  self:say(words.listen, false)
  self:countNotes(0)
  -- Who plays for the first time looks around before the birds begin.
  self:show(game.level == 1 and 2 or 0.9)
  return true
end

function Board:count()
  for i, dot in ipairs(self.rounds) do dot.color = i <= self.game.reached and Engine.Palette.Get('yellow') or Color(1, 1, 1, 0.3) end
  for i, heart in ipairs(self.hearts) do heart.color = i <= self.lives and Color.white or Color(0.1, 0.1, 0.2, 0.4) end
end

-- The step that is heard or asked for as the i-th.
function Board:step(i)
  local step = self.level.tune[self.next and self.level.backwards and self.length + 1 - i or i]
  return type(step) == 'table' and step or { step }
end

-- As many notes as the tune has now, two above each other where two birds sing, and how many of them were heard or came back.
function Board:countNotes(done, half)
  self.parts.notes.transform.sizeDelta = Vector2(self.length * NoteGap + 34, 88)
  for voice, notes in ipairs(self.notes) do
    for i, note in ipairs(notes) do
      local count = i <= self.length and #self:step(i) or 0
      note.gameObject:SetActive(voice <= count)
      note.transform.anchoredPosition = Vector2((i - (self.length + 1) / 2) * NoteGap, count == 2 and 57 - voice * 38 or 0)
      note.color = (i <= done or i == done + 1 and voice <= (half or 0)) and Engine.Palette.Get('yellow') or Color(1, 1, 1, 0.3)
    end
  end
end

-- The timer outlives a board that is replaced by a new one.
function Board:later(seconds, run)
  MiniGame.Timer.Instance:Post2Scale(function()
    if not self.isGone then run() end
  end, seconds)
end

--- Two that sing together need a voice each.
function Board:sing(number, voice)
  self.birds[number].song = 1
  local source = self.parts.music.FX_AS[voice == 2 and 4 or 0]
  source.pitch = pitches[number]
  source:Play()
end

function Board:say(text, isTurn)
  self.parts.words.text = text
  self.parts.listen:SetActive(not isTurn)
  self.parts.play:SetActive(isTurn)
  self.parts.again:SetActive(isTurn)
  self.parts.sign.color = isTurn and Engine.Palette.Get('yellow') or Color.white
end

--- The birds sing what is known of the tune; then it is the player's turn.
function Board:show(wait)
  self.next = nil
  self:letGo()
  for _, hint in ipairs(self.hints) do hint:SetActive(false) end
  local level = self.level
  self:later(wait, function()
    self:say(words.listen, false)
    self:countNotes(0)
  end)
  for i = 1, self.length do
    self:later(wait + i * level.note, function()
      for voice, number in ipairs(self:step(i)) do self:sing(number, voice) end
      self:countNotes(i)
    end)
  end
  -- Who answers in time with the tune may be a little early. Up to that beat a wrong touch still belongs to the last bird.
  self:later(wait + (self.length + 0.5) * level.note, function()
    self:ask(1)
    self.waiting = -0.5 * level.note
  end)
end

--- Waits for a step of the tune: for one bird, or for two, at once or in any order.
function Board:ask(step)
  self.next, self.waiting, self.wanted = step, 0, {}
  local birds = self:step(step)
  for _, number in ipairs(birds) do self.wanted[number] = true end
  self:say(#birds == 2 and words.both or self.level.backwards and words.back or words.play, true)
  self:countNotes(step - 1)
end

--- Nobody waits for a partner any more.
function Board:letGo() for _, one in ipairs(self.birds) do one.holds = false end end

--- Who has not listened may hear it again, as often as they like; who never does is told so in the end.
function Board:repeatTune()
  if not self.next then return end
  self.hasHeardAgain = true
  self:show(0.1)
end

--- Night falls while the tune grows. In the first round of a game that brings something new, hands show who is next; later the
--- loudspeaker offers itself to who hesitates.
function Board:Update()
  if not self.game then return end
  local sky = self.parts.sky
  sky.color = Color.Lerp(sky.color, Color.Lerp(Color.white, Night, self.game.reached / self.game.goal), Clock.deltaTime)
  if not self.next then return end
  self.waiting = self.waiting + Clock.deltaTime
  local isShown, number = self.waiting > 0.5 and self.level.isNew and self.length == self.level.first, nil
  for _, hint in ipairs(self.hints) do
    number = isShown and next(self.wanted, number) or nil
    if number then hint.transform.anchoredPosition = place(self.seats[number]) + Vector2(30, -50) end
    if (number ~= nil) ~= hint.activeSelf then hint:SetActive(number ~= nil) end
    isShown = number ~= nil
  end
  local size = self.waiting > 4 and 1 + 0.12 * math.sin((self.waiting - 4) * 6) or 1
  self.parts.again.transform.localScale = Vector3(size, size, 1)
end

function Board:touched(number)
  if not self.next or self.waiting < 0 and not self.wanted[number] then return self:waitPlease() end
  self.waiting = 0
  for _, hint in ipairs(self.hints) do hint:SetActive(false) end
  if not self.wanted[number] then return self:miss(number) end
  self.wanted[number] = nil
  if next(self.wanted) then
    self:sing(number)
    self.birds[number].holds = true
    return self:countNotes(self.next - 1, 1)
  end
  self:sing(number, #self:step(self.next))
  self:letGo()
  if self.next < self.length then return self:ask(self.next + 1) end
  self:countNotes(self.length)
  self.length, self.game.reached = self.length + 1, self.game.reached + 1
  self:count()
  if self.length > #self.level.tune then return self:win() end
  self:say(words.right, false)
  if self.level.moves then self:later(0.5, function() self:swap() end) end
  self:show(self.level.moves and 1.5 or 1)
end

--- It is not the player's turn: the sign that says so shakes its head.
function Board:waitPlease()
  local sign = self.parts.sign.transform
  if self.game.isDecided or self.nod and self.nod.isPlaying then return end
  self.nod = Tweens.PunchScale(sign, Vector3(0.08, 0.08, 0), 0.3, 3)
end

--- All move on by one seat.
function Board:swap()
  table.insert(self.seats, 1, table.remove(self.seats))
  for number, one in ipairs(self.birds) do one.flyTo(place(self.seats[number])) end
end

function Board:miss(number)
  self:letGo()
  self.birds[number].sorrow = 1
  self.parts.music:PlayUI('wrong')
  self.lives = self.lives - 1
  self:count()
  if self.lives > 0 then
    self:say(words.wrong, false)
    return self:show(1.2)
  end
  self.next = nil
  self:say(words.lost, false)
  for _, one in ipairs(self.birds) do one.sorrow = 3 end
  self:later(0.4, function() self.parts.music:PlayUI('lose') end)
  self.game:finish(false, 1.5)
end

--- All birds sing together, with a star in the sky for each heart that is left, and two small ones for a good memory.
function Board:win()
  self.next = nil
  self:say(self.hasHeardAgain and words.right or words.heart, false)
  for side = -1, self.hasHeardAgain and -2 or 1, 2 do
    local star = screen.picture(self.parts.rounds, 'star', 'white', side * 300, -90, 90, 90)
    star.transform.localScale = Vector3.zero
    self:later(1.6, function() Tweens.TweenScale(star.transform, 1, 0.4):Ease(Engine.Ease.BackOut) end)
  end
  for i = 1, 9 do
    self:later(0.4 + i * 0.22, function()
      for number, one in ipairs(self.birds) do if (number + i) % 2 == 0 then one.song = 1 end end
    end)
  end
  self:later(0.4, function() self.parts.music:PlayUI('win') end)
  for i = 1, Lives do
    local star = screen.picture(self.parts.rounds, 'star', 'white', (i - 2) * 170, i == 2 and -110 or -130, 150, 150)
    star.transform.localScale = Vector3.zero
    if i > self.lives then star.color = Color(0.1, 0.1, 0.2, 0.4) end
    self:later(0.2 + i * 0.3, function() Tweens.TweenScale(star.transform, 1, 0.4):Ease(Engine.Ease.BackOut) end)
  end
  self.game:finish(true, 2.6)
end

return Board
