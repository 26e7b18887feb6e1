-- Touches that pass through, touches on nothing, a curtain, pages of stickers, and pictures with several faces.
local screen = require 'screen'
local Engine, UI, Script = Native.Engine, Native.Ostrel.UI, Native.Ostrel.Script
local sample = { title = 'Layers 层叠' }
local things = { 'star', 'heart', 'coin', 'gem', 'key', 'sword', 'shield', 'clock', 'bolt', 'drop', 'flame' }

local function icon(parent, sprite, x, y, size)
  local image = screen.picture(parent, sprite, 'white', x, y, size, size)
  image.type, image.raycastTarget = Engine.Image.Type.Simple, false
  return image
end

function sample.open(page)
  local told = screen.text(page, 'Try them all. 都试试。', 38, 'ink', 0, 645, 920, 60)
  local function tell(text) told.text = text end

  -- The veil hands its clicks on to what lies beneath.
  screen.button(page, 'Under a veil 面纱之下', 'teal', 0, 530, 700, 110, function() tell('The click came through. 点击穿过了面纱。') end)
  local veil = screen.picture(page, 'stripes', 'white', 0, 530, 800, 140)
  veil.type, veil.color = Engine.Image.Type.Tiled, Engine.Color(1, 1, 1, 0.5)
  veil.gameObject:AddComponent(UI.UIEventPass)

  -- Behind one of the bushes a spot that shows nothing takes the touch.
  local meadow = screen.picture(page, 'panel', 'green-light', -235, 290, 450, 280)
  for i = 0, 7 do
    local bush = screen.picture(meadow, 'circle', 'green', i % 4 * 105 - 157, 50 - math.floor(i / 4) * 100, 90, 80)
    bush.type, bush.raycastTarget = Engine.Image.Type.Simple, false
  end
  local spot = Engine.GameObject('Spot', Native.Empty4Raycast, Engine.Button)
  spot.transform:SetParent(meadow.transform, false)
  spot.transform.sizeDelta = Engine.Vector2(90, 80)
  local place, found = 6, 0
  local function hide() spot.transform.anchoredPosition = Engine.Vector2(place % 4 * 105 - 157, 50 - math.floor(place / 4) * 100) end
  hide()
  spot:GetComponent(Engine.Button).onClick:AddListener(function()
    local gem = icon(meadow, 'gem', spot.transform.anchoredPosition.x, spot.transform.anchoredPosition.y, 80)
    Engine.Objects.Destroy(gem.gameObject, 0.8)
    found, place = found + 1, (place + 3) % 8
    hide()
    tell('Gems 宝石: ' .. found)
  end)
  screen.text(page, 'A gem is hidden. 藏着宝石', 30, 'slate', -235, 122, 450, 50)

  -- The curtain goes away wherever the screen is touched.
  local stage = screen.picture(page, 'panel', 'sky-light', 235, 290, 450, 280)
  icon(stage, 'star', 0, 0, 180)
  local curtain = screen.picture(stage, 'panel', 'red', 0, 0, 450, 280)
  curtain.raycastTarget = false
  screen.text(curtain, 'Touch anything 触摸任意处', 34, 'white', 0, 0, 430, 60)
  curtain.gameObject:AddComponent(UI.AnyTouch)
  screen.button(page, 'Curtain 拉幕', 'red', 235, 98, 300, 84, function()
    -- This touch still counts, and would open it at once.
    Engine.Tweens.Later(0.2, function() if not Engine.Objects.IsNone(curtain) then curtain.gameObject:SetActive(true) end end)
  end)

  -- Stickers, six on a page.
  local album = screen.picture(page, 'panel', 'cream', 0, -160, 700, 400)
  local book = screen.frame(album, 0, 0, 700, 400).gameObject:AddComponent(Script.ChildrenManager)
  book.PageItemCount = 6
  for i = 1, 18 do
    local at = (i - 1) % 6
    local sticker = screen.picture(page, 'panel', 'white', at % 3 * 215 - 215, 90 - math.floor(at / 3) * 180, 195, 165)
    icon(sticker, things[i % #things + 1], 0, 0, 110)
    book:Add(sticker.gameObject)
  end
  local shown = 1
  local number = screen.text(page, '', 32, 'slate', 0, -390, 300, 50)
  local function turn(by)
    shown = (shown - 1 + by) % 3 + 1
    book:ShowPage(shown)
    number.text = shown .. ' / 3'
  end
  turn(0)
  icon(screen.button(page, '', 'sky', -425, -160, 110, 130, function() turn(-1) end), 'back', 0, 8, 70)
  icon(screen.button(page, '', 'sky', 425, -160, 110, 130, function() turn(1) end), 'next', 0, 8, 70)

  -- One steps through a ring of pictures, the other shows the one it is told.
  local function face(x, sprites, kind, text)
    local card = screen.picture(page, 'panel', 'violet-light', x, -515, 150, 150)
    local image = icon(card, sprites[1], 0, 0, 100)
    screen.text(page, text, 30, 'slate', x, -615, 230, 50)
    return card.gameObject:AddComponent(Engine.Button), image.gameObject:AddComponent(kind)
  end
  local ring = { 'star', 'heart', 'coin', 'gem' }
  local button, steps = face(-345, ring, UI.SpriteChange, 'Next 下一个')
  steps.spriteList = { screen.sprite(ring[1]), screen.sprite(ring[2]), screen.sprite(ring[3]), screen.sprite(ring[4]) }
  button.onClick:AddListener(function() steps:Change(1) end)
  local lock, switch = face(-115, { 'lock', 'key' }, UI.SpriteSwitcher, 'Open 开锁')
  switch.SpriteList:Add(screen.sprite('lock'))
  switch.SpriteList:Add(screen.sprite('key'))
  lock.onClick:AddListener(function() switch:Switch(switch.UseIndex == 1 and 0 or 1) end)

  -- A strip that tells every moment of a drag.
  local strip = screen.picture(page, 'panel', 'sky-light', 235, -515, 450, 150)
  screen.text(strip, 'Drag on me 在此拖动', 34, 'sky-dark', 0, 0, 430, 60)
  local moves = strip.gameObject:AddComponent(UI.DragInforTransmit)
  moves.onBeginDrag:AddListener(function() tell('The drag begins. 开始拖动') end)
  moves.onDrag:AddListener(function(e) tell('At 位置 ' .. math.floor(e.position.x) .. ', ' .. math.floor(e.position.y)) end)
  moves.onEndDrag:AddListener(function() tell('Let go. 松开') end)
end

return sample
