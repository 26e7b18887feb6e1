-- The board of Echo. GameLuaBehaviour_3 makes it with the template's object and calls its functions.
local Engine, MiniGame = Native.Engine, Native.vusk.MiniGameBase
local Vector3 = Engine.Vector3
local Board = {}
Board.__index = Board

local Tapped = 7001 -- the event that a pad sends with its number
local Note, Pause = 0.55, 0.8
local pitches = { 1, 1.26, 1.5, 2 }
local tunes = { { 1, 2, 4, 3 }, { 2, 2, 1, 3, 4 }, { 4, 3, 1, 1, 2, 4, 3 } }

function Board:New() return setmetatable({ pads = {} }, Board) end

-- A pad shines when it sounds and calms down by itself.
local function pad(number, object)
  local self = { shine = 0 }
  local image = object:GetComponent(Engine.Image)
  local color = image.color
  function self.Update()
    self.shine = math.max(0, self.shine - Engine.Clock.deltaTime * 2.5)
    image.color = Engine.Color.Lerp(color, Engine.Color.white, self.shine * 0.75)
    local size = 1 + self.shine * 0.06
    object.transform.localScale = Vector3(size, size, 1)
  end
  local function nothing() end
  self.OnEnable, self.OnDisable, self.FixedUpdate, self.LateUpdate, self.OnDestroy = nothing, nothing, nothing, nothing, nothing
  MiniGame.GameObjectComs.AddOrGetLuaContainer(object):BindLuaGameObject(self)
  object:GetComponent(Engine.Button).onClick:AddListener(function() MiniGame.EventMessager.SendEvent(Tapped, number) end)
  return self
end

function Board:Awake(component)
  local data = component.luaData
  for i = 1, 4 do self.pads[i] = pad(i, data['pad' .. i]) end
  self.sign, self.listen, self.play, self.count = data.sign, data.listen, data.play, data.count
  self.music = data.music
  self.heard = function(_, number) self:tapped(number) end
  MiniGame.EventMessager.Instance:Register(Tapped, self.heard)
end

function Board:OnDestroy()
  self.isGone = true
  MiniGame.EventMessager.Instance:UnRegister(Tapped, self.heard)
end

--- False when there is no such level.
function Board:begin(level, finished)
  self.tune, self.finished, self.length = tunes[level], finished, 2
  if self.tune then self:show() end
  return self.tune ~= nil
end

-- The timer outlives a board that is replaced by a new one.
function Board:later(seconds, run)
  MiniGame.Timer.Instance:Post2Scale(function()
    if not self.isGone then run() end
  end, seconds)
end

function Board:sound(number)
  self.pads[number].shine = 1
  local source = self.music.FX_AS[0]
  source.pitch = pitches[number]
  source:Play()
end

function Board:show()
  self.next = nil
  self.listen:SetActive(true)
  self.play:SetActive(false)
  self.count.text = self.length - 2 .. '<size=44> / ' .. #self.tune - 1 .. '</size>'
  for i = 1, self.length do self:later(Pause + (i - 1) * Note, function() self:sound(self.tune[i]) end) end
  self:later(Pause + self.length * Note, function()
    self.next = 1
    self.listen:SetActive(false)
    self.play:SetActive(true)
    self.waiting = 0
  end)
end

--- In the first round the right pad invites the finger.
function Board:Update()
  if not self.next or self.length > 2 then return end
  self.waiting = self.waiting + Engine.Clock.deltaTime
  if self.waiting % 1.2 > 1 then self.pads[self.tune[self.next]].shine = 0.5 end
end

function Board:tapped(number)
  if not self.next then return end
  self.waiting = 0
  self:sound(number)
  if self.tune[self.next] ~= number then return self:over(false, 'lose') end
  self.next = self.next + 1
  if self.next <= self.length then return end
  self.length = self.length + 1
  if self.length <= #self.tune then return self:show() end
  self.count.text = #self.tune - 1 .. '<size=44> / ' .. #self.tune - 1 .. '</size>'
  self:over(true, 'win')
end

function Board:over(won, sound)
  self.next = nil
  self.play:SetActive(false)
  self:later(0.4, function() self.music:PlayUI(sound) end)
  self:later(1.4, function() self.finished(won) end)
end

return Board
