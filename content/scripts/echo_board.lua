-- The board of Echo. GameLuaBehaviour_3 makes it with the template's object and calls its functions.
local screen, texts = require 'screen', require 'texts'
local Engine, MiniGame = Native.Engine, Native.vusk.MiniGameBase
local Vector2, Vector3, Color, Clock = Engine.Vector2, Engine.Vector3, Engine.Color, Engine.Clock
local Board = {}
Board.__index = Board

local Touched = 7001 -- the event that a bird sends with its number
local Lives = 3

-- A tune grows by one note each round, from two on. In some levels it comes back from its end, or the birds change their places.
local levels = {
  { birds = 4, note = 0.55, tune = { 1, 2, 4, 3 } },
  { birds = 4, note = 0.5, tune = { 2, 2, 1, 3, 4 } },
  { birds = 5, note = 0.45, tune = { 4, 5, 1, 1, 2, 3 } },
  { birds = 4, note = 0.55, tune = { 1, 3, 4, 2 }, backwards = true },
  { birds = 6, note = 0.42, tune = { 6, 4, 5, 1, 2, 2, 3 } },
  { birds = 4, note = 0.5, tune = { 3, 1, 2, 4, 1 }, moves = true },
  { birds = 5, note = 0.5, tune = { 2, 5, 3, 1, 4 }, backwards = true },
  { birds = 6, note = 0.45, tune = { 1, 6, 2, 5, 3, 4 }, moves = true },
}
local pitches = { 1, 1.125, 1.25, 1.5, 1.6875, 2 }

-- Column and wire of each bird, by how many there are.
local seats = {
  [4] = { { 0, 1 }, { -1, 2 }, { 1, 2 }, { 0, 3 } },
  [5] = { { -1, 1 }, { 1, 1 }, { 0, 2 }, { -1, 3 }, { 1, 3 } },
  [6] = { { -1, 1 }, { 1, 1 }, { -1, 2 }, { 1, 2 }, { -1, 3 }, { 1, 3 } },
}
local wires = { 240, -120, -480 }    -- drawn in the picture behind them
local Feet, Column = 152, 235

local words = ({
  en = { listen = 'Listen …', play = 'Your turn!', back = 'Now backwards!', right = 'Lovely!', wrong = 'Oops! Once more', lost = 'What a pity!' },
  zh = { listen = '仔细听……', play = '轮到你了！', back = '倒着弹回来！', right = '真好听！', wrong = '哎呀！再来一次', lost = '真可惜！' },
})[texts.language]

function Board:New() return setmetatable({ birds = {} }, Board) end

local function place(seat) return Vector2(seat[1] * Column, wires[seat[2]] + Feet) end

-- A bird sings for a moment, or is sad for one, and calms down by itself.
local function bird(number, object)
  local self = { song = 0, sorrow = 0, object = object, target = nil }
  local where, body, note = object.transform, object.transform:Find('Body'), object.transform:Find('Note')
  local picture = note:GetComponent(Engine.Image)
  local faces = {}
  for _, name in ipairs { 'rest', 'sing', 'sad' } do faces[name] = body:Find(name).gameObject end

  function self.Update()
    local passed = Clock.deltaTime
    self.song, self.sorrow = math.max(0, self.song - passed * 2.4), math.max(0, self.sorrow - passed * 1.4)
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
    if self.target then where.anchoredPosition = Vector2.Lerp(where.anchoredPosition, self.target, math.min(1, passed * 9)) end
  end
  local function nothing() end
  self.OnEnable, self.OnDisable, self.FixedUpdate, self.LateUpdate, self.OnDestroy = nothing, nothing, nothing, nothing, nothing
  MiniGame.GameObjectComs.AddOrGetLuaContainer(object):BindLuaGameObject(self)
  object:GetComponent(Engine.Button).onClick:AddListener(function() MiniGame.EventMessager.SendEvent(Touched, number) end)
  return self
end

function Board:Awake(component)
  self.parts = component.luaData
  self.heard = function(_, number) self:touched(number) end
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
  self.game, self.level, self.length, self.lives = game, level, 2, Lives
  self.seats = {}
  for number = 1, level.birds do
    local object = self.parts['bird' .. number]
    object:SetActive(true)
    self.birds[number], self.seats[number] = bird(number, object), seats[level.birds][number]
    object.transform.anchoredPosition = place(self.seats[number])
  end
  game.goal = #level.tune - 1
  self.rounds, self.hearts = row(self.parts.rounds, 'circle', game.goal, 40, 62), row(self.parts.lives, 'heart', Lives, 60, 76)
  self:count()
  self:show(0.9)
  return true
end

function Board:count()
  for i, dot in ipairs(self.rounds) do dot.color = i <= self.game.reached and Engine.Palette.Get('yellow') or Color(1, 1, 1, 0.3) end
  for i, heart in ipairs(self.hearts) do heart.color = i <= self.lives and Color.white or Color(0.1, 0.1, 0.2, 0.4) end
end

-- The timer outlives a board that is replaced by a new one.
function Board:later(seconds, run)
  MiniGame.Timer.Instance:Post2Scale(function()
    if not self.isGone then run() end
  end, seconds)
end

function Board:sing(number)
  self.birds[number].song = 1
  local source = self.parts.music.FX_AS[0]
  source.pitch = pitches[number]
  source:Play()
end

function Board:say(text, isTurn)
  self.parts.words.text = text
  self.parts.listen:SetActive(not isTurn)
  self.parts.play:SetActive(isTurn)
  self.parts.sign.color = isTurn and Engine.Palette.Get('yellow') or Color.white
end

--- The birds sing what is known of the tune; then it is the player's turn.
function Board:show(wait)
  self.next = nil
  self.parts.hint:SetActive(false)
  local level, tune = self.level, self.level.tune
  self:later(wait, function() self:say(words.listen, false) end)
  for i = 1, self.length do self:later(wait + i * level.note, function() self:sing(tune[i]) end) end
  self:later(wait + (self.length + 1) * level.note, function()
    self.next, self.waiting = 1, 0
    self:say(level.backwards and words.back or words.play, true)
  end)
end

function Board:wanted() return self.level.tune[self.level.backwards and self.length + 1 - self.next or self.next] end

--- In the first round of a game that brings something new, a hand shows who is next.
function Board:Update()
  if not self.next or self.length > 2 or not (self.game.level == 1 or self.level.backwards) then return end
  self.waiting = self.waiting + Clock.deltaTime
  local hint = self.parts.hint
  local isShown = self.waiting > 0.5
  if isShown then hint.transform.anchoredPosition = place(self.seats[self:wanted()]) + Vector2(30, -50) end
  if isShown ~= hint.activeSelf then hint:SetActive(isShown) end
end

function Board:touched(number)
  if not self.next then return end
  self.waiting = 0
  self.parts.hint:SetActive(false)
  if self:wanted() ~= number then return self:miss(number) end
  self:sing(number)
  self.next = self.next + 1
  if self.next <= self.length then return end
  self.length, self.game.reached = self.length + 1, self.game.reached + 1
  self:count()
  if self.length > #self.level.tune then return self:win() end
  self:say(words.right, false)
  if self.level.moves then self:later(0.5, function() self:swap() end) end
  self:show(self.level.moves and 1.5 or 1)
end

--- All move on by one seat.
function Board:swap()
  table.insert(self.seats, 1, table.remove(self.seats))
  for number, one in ipairs(self.birds) do one.target = place(self.seats[number]) end
end

function Board:miss(number)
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

--- All birds sing together.
function Board:win()
  self.next = nil
  self:say(words.right, false)
  for i = 1, 6 do
    self:later(0.4 + i * 0.22, function()
      for number, one in ipairs(self.birds) do if (number + i) % 2 == 0 then one.song = 1 end end
    end)
  end
  self:later(0.4, function() self.parts.music:PlayUI('win') end)
  self.game:finish(true, 1.9)
end

return Board
