-- Columns that scroll up and down in a row that scrolls sideways, and pages that come to rest one at a time.
local screen = require 'screen'
local Engine = Native.Engine
local sample = { title = 'Scrolling 滚动' }
local colors = { 'orange', 'teal', 'violet', 'pink', 'sky', 'green' }
local things = { 'star', 'heart', 'coin', 'gem', 'key', 'sword', 'shield', 'clock', 'bolt', 'drop', 'flame' }
local PageWidth, Pages = 920, 5

-- A window of the given kind on a wider or higher sheet, whose upper left corner shows first.
local function window(parent, kind, x, y, width, height, sheetWidth, sheetHeight)
  local view = screen.picture(parent, 'panel', 'cream', x, y, width, height)
  view.gameObject:AddComponent(Engine.RectangleMask)
  local sheet = screen.frame(view, 0, 0, sheetWidth, sheetHeight)
  sheet.pivot, sheet.anchorMin, sheet.anchorMax = Engine.Vector2(0, 1), Engine.Vector2(0, 1), Engine.Vector2(0, 1)
  sheet.anchoredPosition = Engine.Vector2(0, 0)
  local scroll = view.gameObject:AddComponent(kind)
  scroll.content, scroll.vertical, scroll.horizontal = sheet, sheetHeight > height, sheetWidth > width
  return scroll, sheet
end

local function card(parent, number, x, y, width, height, size)
  local face = screen.picture(parent, 'panel', colors[number % #colors + 1], x, y, width, height)
  screen.picture(face, things[number % #things + 1], 'white', 0, 0, size, size).type = Engine.Image.Type.Simple
end

function sample.open(page)
  screen.text(page, 'Up and down, or sideways. 上下或左右拖动。', 34, 'slate', 0, 645, 920, 50)
  local shelf, row = window(page, Engine.ScrollView, 0, 290, 920, 640, 1830, 640)
  for column = 1, 6 do
    local inner, sheet = window(row, Native.VHScrollRect, column * 302 - 1063, 0, 285, 600, 285, 1740)
    inner.parentScroll, inner.isVertical = shelf, true
    for i = 1, 8 do card(sheet, column * 3 + i, 0, 975 - i * 215, 250, 200, 120) end
  end

  local told = screen.text(page, '', 34, 'slate', 0, -85, 920, 50)
  local pager, strip = window(page, Native.CScrollRect, 0, -330, PageWidth, 410, PageWidth * Pages, 410)
  pager.ItemWidth, pager.inertia = PageWidth, false
  local dots = {}
  for i = 1, Pages do
    card(strip, i + 4, (i - (Pages + 1) / 2) * PageWidth, 0, PageWidth - 40, 370, 240)
    dots[i] = screen.picture(page, 'circle', 'grey', (i - (Pages + 1) / 2) * 60, -575, 30, 30)
    dots[i].type = Engine.Image.Type.Simple
  end

  -- The pager only tells where the next page begins; it is moved there from here.
  local goal = 0
  pager.onBeginDrag = function() goal = nil end
  pager.onEndDrag = function(moved, now, target)
    if moved == 0 then target = math.floor(now / PageWidth + 0.5) * PageWidth end
    goal = math.max(-(Pages - 1) * PageWidth, math.min(0, target))
  end
  sample.update = function(seconds)
    local x = strip.anchoredPosition.x
    if goal then pager:SetContentAnchoredPosition(x + (goal - x) * math.min(1, seconds * 12)) end
    local shown = math.floor(1.5 - x / PageWidth)
    told.text = 'Page 第 ' .. shown .. ' 页'
    for i, dot in ipairs(dots) do dot.color = Engine.Palette.Get(i == shown and 'orange' or 'grey') end
  end
end

return sample
