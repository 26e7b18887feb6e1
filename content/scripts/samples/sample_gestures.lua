-- A marble in a tray. Touches drop coins, swipes and a turned device roll it, the wheel brings the tray closer.
local screen = require 'screen'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Gestures 手势' }
local Width, Height, Radius, MostCoins = 900, 1000, 50, 12

function sample.open(page)
  -- These parts hear only what the interface leaves them, so nothing of the tray may take touches.
  page.transform:GetChild(0):GetComponent(Engine.Image).raycastTarget = false
  local told = screen.text(page, 'Touch, swipe, turn the wheel. 触摸、滑动、滚轮。', 38, 'ink', 0, 645, 920, 60)
  screen.text(page, 'Ctrl and the right button turn the device. Ctrl 加右键转动设备。', 30, 'slate', 0, -610, 920, 50)
  local frame = screen.picture(page, 'panel', 'brown', 0, 20, Width + 40, Height + 40)
  local window = screen.picture(frame, 'panel', 'green-light', 0, 0, Width, Height)
  window.gameObject:AddComponent(Engine.RectangleMask)
  frame.raycastTarget, window.raycastTarget = false, false
  local tray = screen.frame(window, 0, 0, Width, Height)

  local function put(sprite, color, x, y, size)
    local thing = screen.picture(tray, sprite, color, x, y, size, size)
    thing.type, thing.raycastTarget = Engine.Image.Type.Simple, false
    return thing.transform
  end
  local marble, coins, won = put('circle', 'violet', 0, 0, Radius * 2), {}, 0
  local shine = screen.picture(marble, 'circle', 'white', -16, 18, 26, 26)
  shine.type, shine.raycastTarget = Engine.Image.Type.Simple, false
  local x, y, speedX, speedY = 0, 0, 0, 0
  local function push(byX, byY) speedX, speedY = speedX + byX, speedY + byY end

  -- Where a point of the screen lies on the tray, or nothing beside it.
  local function on_tray(at)
    local point = tray:InverseTransformPoint(Engine.Vector3(at.x, at.y, 0))
    if math.abs(point.x) < Width / 2 and math.abs(point.y) < Height / 2 then return point end
  end

  for i = 1, 5 do coins[i] = put('coin', 'white', math.cos(i * 1.257) * 280, math.sin(i * 1.257) * 280, 80) end
  tray.gameObject:AddComponent(UI.ClickedOnScreen).onClick:AddListener(function(at)
    local point = on_tray(at)
    if point and #coins < MostCoins then coins[#coins + 1] = put('coin', 'white', point.x, point.y, 80) end
  end)

  local swipes = tray.gameObject:AddComponent(UI.SwipeOnScreen)
  swipes.rangeForbidden = 0
  swipes:add_onMove(function(way) push(way.x * 700, way.y * 700) end)

  tray.gameObject:AddComponent(UI.GyroscopeInput).onGetGyroscopeInput = function(aboutX, aboutY) push(aboutY * 900, aboutX * 900) end

  tray.gameObject:AddComponent(UI.Zoomer).onZoom = function(point, step)
    if math.abs(point.x) > Width / 2 or math.abs(point.y) > Height / 2 then return end
    local before = tray.localScale.x
    local size = math.max(1, math.min(2.5, before + step * 0.15))
    -- What lies under the pointer stays there, and the tray fills its frame.
    local function follow(at, under, length)
      local room = length * (size - 1) / 2
      return math.max(-room, math.min(room, at + under * (before - size)))
    end
    local at = tray.anchoredPosition
    tray.anchoredPosition = Engine.Vector2(follow(at.x, point.x, Width), follow(at.y, point.y, Height))
    tray.localScale = Engine.Vector3(size, size, 1)
  end

  local function roll(at, speed, seconds, length)
    local wall = length / 2 - Radius
    at = at + speed * seconds
    if math.abs(at) > wall then at, speed = at > 0 and wall or -wall, -speed * 0.6 end
    return at, speed * math.max(0, 1 - seconds * 0.8)
  end

  sample.update = function(seconds)
    x, speedX = roll(x, speedX, seconds, Width)
    y, speedY = roll(y, speedY, seconds, Height)
    marble.anchoredPosition = Engine.Vector2(x, y)
    for i = #coins, 1, -1 do
      local at = coins[i].anchoredPosition
      if (at.x - x) ^ 2 + (at.y - y) ^ 2 < (Radius + 35) ^ 2 then
        Engine.Objects.Destroy(table.remove(coins, i).gameObject)
        won = won + 1
        told.text = 'Coins 金币: ' .. won
      end
    end
  end
end

return sample
