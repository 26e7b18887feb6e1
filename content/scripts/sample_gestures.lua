-- Lists in lists, pages that snap, and what happens beside the interface: swipes, taps, the wheel, a turned device.
local screen, hub = require 'screen', require 'hub'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Gestures 手势' }
local colors = { 'orange', 'teal', 'violet', 'pink', 'sky', 'green' }

local function list(parent, kind, x, y, width, height, vertical)
  local view = screen.picture(parent, 'panel', 'cream', x, y, width, height)
  view.gameObject:AddComponent(Engine.RectangleMask)
  local content = screen.text(view, '', 10, 'ink', 0, 0, width, height)
  local scroll = view.gameObject:AddComponent(kind)
  scroll.content, scroll.vertical, scroll.horizontal = content.transform, vertical, not vertical
  return scroll, content
end

function sample.open(page)
  -- Columns that scroll up and down in a row that scrolls sideways.
  local outer, row = list(page, Engine.ScrollView, 0, 430, 920, 430, false)
  row.transform.sizeDelta = Engine.Vector2(1500, 430)
  row.transform.anchoredPosition = Engine.Vector2(290, 0)
  for i = 1, 5 do
    local inner, column = list(row, Native.VHScrollRect, i * 290 - 870, 0, 270, 390, true)
    inner.parentScroll, inner.isVertical = outer, true
    column.transform.sizeDelta = Engine.Vector2(270, 900)
    column.transform.anchoredPosition = Engine.Vector2(0, -255)
    for j = 1, 6 do
      local card = screen.picture(column, 'panel', colors[(i + j) % 6 + 1], 0, 520 - j * 148, 240, 135)
      screen.text(card, i .. '.' .. j, 44, 'white', 0, 0, 200, 80)
    end
  end

  -- Pages that the script lets snap.
  local width = 920
  local pager, strip = list(page, Native.CScrollRect, 0, 60, width, 230, false)
  pager.ItemWidth, pager.inertia = width, false
  strip.transform.pivot, strip.transform.sizeDelta, strip.transform.anchoredPosition = Engine.Vector2(0, 0.5), Engine.Vector2(width * 4, 230), Engine.Vector2(0, 0)
  strip.transform.anchorMin, strip.transform.anchorMax = Engine.Vector2(0, 0.5), Engine.Vector2(0, 0.5)
  for i = 1, 4 do
    local card = screen.picture(strip, 'panel', colors[i], (i - 2.5) * width, 0, width - 30, 200)
    screen.text(card, 'Page 第 ' .. i .. ' 页', 56, 'white', 0, 0, 600, 100)
  end
  local snap
  pager.onBeginDrag = function() snap = nil end
  pager.onEndDrag = function(_, _, target)
    snap = math.max(-3 * width, math.min(0, target))
  end

  -- A veil that hands its clicks on.
  local told
  local below = screen.button(page, 'Under a veil 面纱之下', 'slate', 0, -150, 700, 110, function() told.text = 'The click came through. 点击穿过面纱。' end)
  local veil = screen.picture(page, 'panel', 'white', 0, -150, 780, 140)
  veil.color = Engine.Color(1, 1, 1, 0.45)
  veil.gameObject:AddComponent(UI.UIEventPass)

  -- A ball on open ground: the sheet of this page lets touches through.
  page.transform:GetChild(0):GetComponent(Engine.Image).raycastTarget = false
  local field = screen.picture(page, 'panel', 'green-light', 0, -470, 920, 440)
  field.raycastTarget = false
  told = screen.text(page, 'Swipe, tap, turn the wheel, or drag with Ctrl and the right button. 滑动、点击、滚轮、转动', 32, 'ink', 0, -290, 880, 60)
  local ball = screen.picture(field, 'star', 'white', 0, -20, 200, 200)
  ball.type, ball.raycastTarget = Engine.Image.Type.Simple, false
  local turn, size = 0, 1
  local function show() ball.transform.localEulerAngles, ball.transform.localScale = Engine.Vector3(0, 0, turn), Engine.Vector3(size, size, 1) end
  local swipes = field.gameObject:AddComponent(UI.SwipeOnScreen)
  swipes:add_onMove(function(way)
    turn = turn - way.x * 40
    told.text = 'Swiped 滑动'
    show()
  end)
  sample.update = function(seconds)
    -- Under open ground there must be nothing to touch.
    hub.away()
    if Engine.Input.touchCount == 0 then swipes:DeskopInput() end
    local x = strip.transform.anchoredPosition.x
    if snap then pager:SetContentAnchoredPosition(x + (snap - x) * math.min(1, seconds * 12)) end
  end
  field.gameObject:AddComponent(UI.Zoomer).onZoom = function(_, step)
    size = math.max(0.4, math.min(1.8, size + step * 0.1))
    told.text = 'Wheel 滚轮 ' .. string.format('%.1f', size)
    show()
  end
  field.gameObject:AddComponent(UI.ClickedOnScreen).onClick:AddListener(function(at) told.text = 'Tapped beside the interface 点击空地 ' .. math.floor(at.x) .. ', ' .. math.floor(at.y) end)
  field.gameObject:AddComponent(UI.GyroscopeInput).onGetGyroscopeInput = function(x, y)
    if x == 0 and y == 0 then return end
    ball.transform.anchoredPosition = ball.transform.anchoredPosition + Engine.Vector2(y * 120, -x * 120)
    told.text = 'Turned 转动'
  end
end

function sample.close() hub.open() end

return sample
