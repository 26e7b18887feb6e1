-- Animal tiles: open tiles are taken off a pile into a bar of seven, and three alike vanish there. DadUderu knows which tile lies on which.
local texts = require 'texts'
local Engine = Native.Engine
local Vector3, Color, Input, Tweens = Engine.Vector3, Engine.Color, Engine.Input, Engine.Tweens
local Motion, Ease = Engine.TransformTweens, Engine.Ease
local Folder = 'riveradazo/daduderu/'
local Stack = require 'game_entry' { name = 'Animal tiles', template = Folder .. 'game.prefab' }

local Slots, Pitch, Small = 7, 1.3, 0.7 -- of the bar: how many places, how far apart, how large tiles are there
local InBar, Flying = 5100, 6000        -- drawing order; on the board it follows the layers
local Width, Height, Largest = 4.55, 6.1, 1.45 -- half the room for the pile, in metres, and how much a small one may grow
local TileLayers = 4096                 -- layer 12
local Finger = 0.25                     -- metres around a touch in which a tile still feels it
local Open, Covered = Color.white, Color(0.7, 0.64, 0.72, 1)

local words = ({
  en = { full = 'The bar is full!', room = 'Take one back, or mix!' },
  zh = { full = '槽满啦！', room = '撤回一个，或者打乱！' },
})[texts.language]

function Stack:part(path) return self.object.transform:Find(path) end
function Stack:sound(name) self:part('Sound'):GetComponent(Native.vusk.MiniGameBase.MusicController):PlayUI(name) end

--- Runs later, unless the level is gone by then.
function Stack:later(seconds, run)
  local object = self.object
  Tweens.Later(seconds, function() if self.object == object then run() end end)
end

function Stack:begin(object)
  local Kit = Native.RiveraDazo.DadUderu
  local level, template, pictures
  self.loader(Folder .. 'level' .. self.level .. '.txt', function(text) level = text and Kit.ZM_LevelCsvConvert.CsvToLevelLua(text) end)
  self:play()
  if not level then return self:refuse() end
  self.loader(Folder .. 'tile.prefab', function(found) template = found end)
  self.loader(Folder .. 'sprites.spriteatlas', function(found) pictures = found end)
  self:part('Camera/Ground/' .. level.bgName).gameObject:SetActive(true)

  -- In the bar by their places; those that vanish are still shown for a moment.
  self.tiles, self.byCard, self.bar, self.shown, self.past = {}, {}, {}, {}, {}
  self.map = object:GetComponent(Kit.ZM_CardStrucureMap)
  -- Later the bar may just be shaking.
  self.middle = self:part('Bar').position
  local board = self:part('Board')
  for i = 0, #level.cardDataList - 1 do
    local tile = self:place(Engine.Objects.Copy(template, board), level.cardDataList[i])
    self.tiles[i + 1], self.byCard[tile.card] = tile, tile
    self.map:InitAddLua(tile.card)
  end
  self.map:InitEndLua()
  self.map:SetChainsLua()
  if level.isRndAllWhenLevelBegin then self.map:RandomMap(0) end
  self:fit(board)
  self.paint = function(tile) tile.animal.sprite = pictures:GetSprite(level.eCardSpriteTypeArr[tile.card.eType]) end
  for _, tile in ipairs(self.tiles) do
    self.paint(tile)
    self:lean(tile)
    self:arrive(tile)
  end
  self:shade()
  self.goal = #self.tiles

  Kit.Script.MonoUpdateHelper.AddOrGetHelper(object):SetLuaUpdate(function() self:update() end)
  self.undo, self.mix = self:tool('Undo', 3, self.takeBack), self:tool('Mix', 1, self.shuffle)
  self:part('Screen/Full/Text'):GetComponent(Engine.Label).text = words.full
  self:part('Screen/Room'):GetComponent(Engine.Label).text = words.room
  self:count()
  if self.level == 1 then self:later(0.9, function() self:hint() end) end
end

--- Ends what still moves a tile's face: a hop or a shake would take where that has just come to for its place of rest.
local function still(tile)
  Tweens.Stop(tile.face, true)
  return tile.face
end

function Stack:place(object, data)
  local Kit = Native.RiveraDazo.DadUderu
  local where, config = object.transform, Kit.ZM_Config
  local face = where:Find('Face')
  local tile = {
    object = object, where = where, face = face, card = object:GetComponent(Kit.ZM_CardMono), group = face:GetComponent(Engine.SortingGroup),
    wood = face:Find('Tile'):GetComponent(Engine.SpriteRenderer), animal = face:Find('Animal'):GetComponent(Engine.SpriteRenderer),
    shadow = face:Find('Shadow').gameObject,
  }
  tile.card.cardData = data
  local at = data.coord
  tile.home, tile.order = Vector3(at.x * config.modifierX, at.y * config.modifierY, at.z * config.modifierZ), at.y * 100 + 50 - at.z
  where.localPosition, tile.group.sortingOrder = tile.home, tile.order
  return tile
end

--- A small pile is shown larger.
function Stack:fit(board)
  local wide, high = 0, 0
  for _, tile in ipairs(self.tiles) do wide, high = math.max(wide, math.abs(tile.home.x)), math.max(high, math.abs(tile.home.z)) end
  self.scale = math.min(Largest, Width / (wide + 0.85), Height / (high + 1.1))
  board.localScale = Vector3(self.scale, self.scale, self.scale)
end

--- Columns that stand alone lean back, so that one sees how high they are.
function Stack:lean(tile)
  local card = tile.card
  if not card.isChain then return end
  tile.home = tile.home + Vector3(0, 0, card.structLayer * card.structureModifier)
  tile.where.localPosition = tile.home
end

--- The pile comes down layer by layer.
function Stack:arrive(tile)
  local coord = tile.card.coord
  tile.face.localPosition = Vector3(0, 0, 14)
  Motion.TweenLocalPosition(tile.face, Vector3.zero, 0.32):Ease(Ease.QuadOut):Delay(coord.y * 0.07 + (coord.x + 6) * 0.008)
end

--- What lies under others is dark. What has just come free hops.
function Stack:shade()
  for _, tile in ipairs(self.tiles) do
    local isOpen = not (tile.card.isEnabled and tile.card.structure.isCovered)
    if isOpen ~= tile.isOpen then
      if isOpen and tile.isOpen == false then Motion.PunchScale(still(tile), Vector3(0.07, 0.07, 0), 0.3, 3) end
      tile.isOpen = isOpen
      tile.wood.color, tile.animal.color = isOpen and Open or Covered, isOpen and Open or Covered
    end
  end
end

function Stack:tool(name, left, use)
  local where = self:part('Screen/' .. name)
  local tool = { where = where, left = left, label = where:Find('Badge/Left'):GetComponent(Engine.Label), group = where:GetComponent(Engine.CanvasGroup) }
  where:GetComponent(Engine.Button).onClick:AddListener(function()
    if self.isDecided or self.state ~= 2 then return end
    if tool.left > 0 and use(self) then
      tool.left = tool.left - 1
      Motion.PunchScale(where, Vector3(0.15, 0.15, 0), 0.3, 3)
      self:count()
    else
      self:sound 'no'
      Motion.PunchPosition(where, Vector3(14, 0, 0), 0.3)
    end
  end)
  return tool
end

--- Shows what the tools have left, and how near the bar is to being full.
function Stack:count()
  for _, tool in ipairs { self.undo, self.mix } do tool.label.text = tostring(tool.left) end
  self.undo.group.alpha = self.undo.left > 0 and #self.past > 0 and 1 or 0.45
  self.mix.group.alpha = self.mix.left > 0 and 1 or 0.45
  self:part('Bar/Warning').gameObject:SetActive(#self.bar >= Slots - 2)
  if #self.bar == Slots - 1 then
    self:sound 'heart'
    if self.undo.left > 0 then Motion.PunchScale(self.undo.where, Vector3(0.2, 0.2, 0), 0.9, 4) end
  end
end

function Stack:update()
  if self.isDecided or self.state ~= 2 or not Input.GetMouseButtonDown(0) then return end
  local events = Engine.EventSystem.current
  if not Engine.Objects.IsNone(events) and events:IsPointerOver() then return end
  local tile = self:touched(Input.mousePosition)
  if not tile then return end
  if #self.bar >= Slots then return self:refuseMore() end
  if tile.card.structure.isCovered then self:refuseTile(tile) else self:take(tile) end
end

function Stack:touched(point)
  point = Vector3(point.x, point.y, 0)
  local ray = self:part('Camera'):GetComponent(Engine.Camera):ScreenPointToRay(point)
  local isHit, hit = Engine.Physics.Raycast(ray, 100, TileLayers)
  if not isHit then isHit, hit = Engine.Physics.Sweep(Engine.Probe.Sphere(ray.origin, Finger), ray.direction, 100, TileLayers) end
  return isHit and self.byCard[hit.collider:GetComponent(Native.RiveraDazo.DadUderu.ZM_CardMono)]
end

--- It shakes its head, and those that lie on it show themselves.
function Stack:refuseTile(tile)
  self:sound 'no'
  Motion.PunchPosition(still(tile), Vector3(0.09, 0, 0), 0.3)
  local above = tile.card.parents
  for i = 0, #above - 1 do
    if above[i].isEnabled then Motion.PunchScale(still(self.byCard[above[i]]), Vector3(0.1, 0.1, 0), 0.35, 3) end
  end
end

local function copy(list)
  local all = {}
  for i, one in ipairs(list) do all[i] = one end
  return all
end

--- Puts a tile beside the last one of its kind, or at the end.
local function join(list, tile)
  local at = #list + 1
  for i, one in ipairs(list) do if one.card.eType == tile.card.eType then at = i + 1 end end
  table.insert(list, at, tile)
end

local function remove(list, tile)
  for i, one in ipairs(list) do if one == tile then return table.remove(list, i) end end
end

function Stack:take(tile)
  self:part('Screen/Hint').gameObject:SetActive(false)
  self.past[#self.past + 1] = copy(self.bar)
  self.map:GenNewState(false)
  self.moves = self.moves + 1
  tile.card:SetInSlot()
  tile.card:SetColliderActive(false)
  join(self.bar, tile)
  join(self.shown, tile)
  self:sound 'take'
  self:lift(tile)
  self:arrange()

  local alike = {}
  for _, one in ipairs(self.bar) do if one.card.eType == tile.card.eType then alike[#alike + 1] = one end end
  if #alike == 3 then
    for _, one in ipairs(alike) do
      one.card:SetOutSlot()
      remove(self.bar, one)
    end
    self.reached = self.reached + 3
    self:later(0.3, function() self:vanish(alike) end)
  end
  self:shade()
  self:count()
  if self.reached == self.goal then self:win()
  elseif #self.bar >= Slots then
    if self.undo.left + self.mix.left == 0 then self:lose() else self:askForRoom() end
  elseif self.level == 1 and self.moves < 3 then self:later(0.35, function() self:hint() end) end
end

--- As long as the bar is full, whatever makes room calls for a finger.
function Stack:askForRoom()
  local isAsked = #self.bar >= Slots and self.undo.left + self.mix.left > 0
  self:part('Screen/Room').gameObject:SetActive(isAsked)
  if not isAsked then return end
  for _, tool in ipairs { self.undo, self.mix } do
    if tool.left > 0 then Motion.PunchScale(tool.where, Vector3(0.25, 0.25, 0), 0.9, 4) end
  end
  self:later(1.2, function() self:askForRoom() end)
end

function Stack:refuseMore()
  self:sound 'no'
  Motion.PunchPosition(self:part('Bar'), Vector3(0.12, 0, 0), 0.3)
end

-- The newest one counts, or what is taken back in time would go on shrinking.
local function resize(tile, steps)
  if tile.sizing then tile.sizing:Stop() end
  tile.sizing = steps
end

--- Up towards the eye, then down into the bar.
function Stack:lift(tile)
  tile.group.sortingOrder = Flying + self.moves
  tile.shadow:SetActive(false)
  resize(tile, Tweens.Sequence():Append(Motion.TweenScale(tile.where, 1.15, 0.07)):Append(Motion.TweenScale(tile.where, Small / self.scale, 0.2)):OnEnd(function() tile.group.sortingOrder = InBar end))
end

function Stack:arrange()
  for i, tile in ipairs(self.shown) do
    Motion.TweenPosition(tile.where, self.middle + Vector3((math.min(i, Slots) - 4) * Pitch, 0, 0.04), 0.26):Ease(Ease.QuadInOut)
  end
end

function Stack:vanish(alike)
  local stars
  for _, tile in ipairs(alike) do
    -- It may have been taken back.
    if not tile.card.isShow then
      remove(self.shown, tile)
      stars = self:part('Stars')
      stars.position = tile.where.position
      stars:GetComponent(Engine.ParticleSystem):Emit(7)
      resize(tile, Tweens.Sequence():Append(Motion.TweenScale(tile.where, Small * 1.25 / self.scale, 0.09)):Append(Motion.TweenScale(tile.where, 0, 0.14)):OnEnd(function() tile.object:SetActive(false) end))
    end
  end
  if not stars then return end
  self:sound 'match'
  self:later(0.16, function() self:arrange() end)
end

--- The last tile goes back to where it lay, and with it all that it made vanish.
function Stack:takeBack()
  if #self.past == 0 then return false end
  self.bar = table.remove(self.past)
  local wasGone = {}
  for _, tile in ipairs(self.tiles) do wasGone[tile] = not tile.card.isShow end
  self.map:RevertState(false)
  self.shown = copy(self.bar)
  self.reached = 0
  for _, tile in ipairs(self.tiles) do
    local card = tile.card
    if not card.isShow then self.reached = self.reached + 1
    elseif wasGone[tile] or card.isEnabled ~= card.col.enabled then
      tile.object:SetActive(true)
      tile.shadow:SetActive(card.isEnabled)
      card:SetColliderActive(card.isEnabled)
      tile.group.sortingOrder = card.isEnabled and tile.order or InBar
      resize(tile, Motion.TweenScale(tile.where, card.isEnabled and 1 or Small / self.scale, 0.2))
      if card.isEnabled then Motion.TweenPosition(tile.where, self:part('Board'):TransformPoint(tile.home), 0.26) end
    end
  end
  self:sound 'back'
  self:arrange()
  self:shade()
  return true
end

--- Deals the animals on the board anew, so that there is a way. There is none without room for three: the last tiles go back first.
function Stack:shuffle()
  local isFuller = #self.bar > Slots - 3
  while #self.bar > Slots - 3 and self:takeBack() do end
  local before = {}
  for i, tile in ipairs(self.tiles) do before[i] = tile.card.eType end
  self.map:RandomMap(0)
  local isNew = false
  for i, tile in ipairs(self.tiles) do
    if tile.card.eType ~= before[i] then
      isNew = true
      Tweens.Sequence():Append(Motion.TweenScaleAxis(tile.face, 0, 0, 0.12)):Call(function() self.paint(tile) end):Append(Motion.TweenScaleAxis(tile.face, 0, 1, 0.16)):TiedTo(tile.face)
    end
  end
  if not isNew and not isFuller then return false end
  -- What lay there before is gone.
  self.past = {}
  self:sound 'mix'
  return true
end

--- The hand taps the tile that helps most, until three have come together.
function Stack:hint()
  if self.moves > 2 then return end
  local card = self.map:PriorityRandom()
  if not card then return end
  local point = self:part('Camera'):GetComponent(Engine.Camera):WorldToScreenPoint(card.transform.position)
  local hand = self:part('Screen/Hint')
  hand.anchoredPosition = Engine.Vector2(point.x, point.y)
  hand.gameObject:SetActive(true)
end

--- Everybody comes back to dance in a ring.
function Stack:win()
  self:finish(true, 2.6)
  self:later(0.75, function()
    self:sound 'win'
    self:part('Camera/Confetti').gameObject:SetActive(true)
    for _, tool in ipairs { self.undo, self.mix } do tool.where.gameObject:SetActive(false) end
    local guests, known = {}, {}
    for _, tile in ipairs(self.tiles) do
      if not known[tile.card.eType] then known[tile.card.eType], guests[#guests + 1] = true, tile end
    end
    for i, tile in ipairs(guests) do
      local angle = (i - 1) / #guests * 2 * math.pi
      tile.object:SetActive(true)
      tile.shadow:SetActive(true)
      tile.group.sortingOrder = 7000 + math.floor(50 - 20 * math.cos(angle))
      tile.where.position = Vector3(math.sin(angle) * 2.9, 0, math.cos(angle) * 3.1 + 1.9)
      tile.where.localScale = Vector3.zero
      Motion.TweenScale(tile.where, 1.2 / self.scale, 0.35):Ease(Ease.BackOut):Delay(i * 0.05)
      Motion.TweenLocalPosition(tile.face, Vector3(0, 0, 0.55), 0.2):Delay(0.3 + i % 2 * 0.2):Loop(-1, true)
    end
  end)
end

--- The bar tips over.
function Stack:lose()
  self:finish(false, 1.9)
  self:later(0.35, function()
    self:sound 'lose'
    self:part('Screen/Full').gameObject:SetActive(true)
    for _, tool in ipairs { self.undo, self.mix } do tool.where.gameObject:SetActive(false) end
    Motion.PunchScale(self:part('Screen/Full'), Vector3(0.2, 0.2, 0), 0.4, 3)
    Motion.PunchRotation(self:part('Bar'), Vector3(0, 5, 0), 0.7, 5)
    for i, tile in ipairs(self.bar) do
      Motion.TweenPosition(tile.where, tile.where.position + Vector3((i - 4) * 0.3, 0, -6), 0.7):Ease(Ease.BackIn):Delay(0.3 + i * 0.06)
      Motion.TweenLocalRotation(tile.face, Vector3(72, 0, i % 2 == 0 and 70 or -70), 0.7):Delay(0.35 + i * 0.06)
    end
  end)
end

return Stack
