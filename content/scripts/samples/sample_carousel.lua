-- A carousel, a picture that steps forward, and a ball that jumps.
local screen = require 'screen'
local Engine, UI, Script = Native.Engine, Native.Ostrel.UI, Native.Ostrel.Script
local sample = { title = 'Carousel 转盘' }
local things = { 'star', 'heart', 'coin', 'gem', 'key', 'shield' }
local colors = { 'yellow', 'pink', 'orange', 'violet', 'sky', 'green' }

function sample.open(page)
  local wheel = screen.picture(page, 'ring', 'grey', 0, 330, 480, 480)
  wheel.type = Engine.Image.Type.Simple
  local group = wheel.gameObject:AddComponent(Script.CircleGroup)
  for i, thing in ipairs(things) do
    local turn = math.rad((i - 1) * 60 - 90)
    local place = screen.text(wheel, '', 10, 'ink', 230 * math.cos(turn), 230 * math.sin(turn), 10, 10)
    local card = screen.picture(page, 'circle', colors[i], 0, 0, 130, 130)
    card.type = Engine.Image.Type.Simple
    screen.picture(card, thing, 'white', 0, 0, 80, 80).type = Engine.Image.Type.Simple
    group.posGroup:Add(place.transform)
    group.objectList:Add(card.gameObject)
    card.gameObject:AddComponent(Engine.Button).onClick:AddListener(function() group:SetIndex(i - 1) end)
  end
  local function turner(sprite, x, turn)
    local button = screen.button(page, '', 'sky', x, 330, 130, 130, turn)
    screen.picture(button, sprite, 'white', 0, 8, 80, 80).type = Engine.Image.Type.Simple
  end
  turner('back', -400, function() group:GoBack() end)
  turner('next', 400, function() group:GodAhead() end)

  for i = 1, 3 do
    local base = screen.picture(page, 'panel', 'cream', i * 300 - 600, -130, 260, 200)
    local card = screen.picture(base, 'panel', colors[i + 2], 0, 0, 220, 160)
    screen.picture(card, things[i + 2], 'white', 0, 0, 100, 100).type = Engine.Image.Type.Simple
    local steps = card.gameObject:AddComponent(UI.ImageSelectAnimation)
    steps.m_PosOffset, steps.m_ScaleFactor = Engine.Vector3(0, 40, 0), Engine.Vector3(1.2, 1.2, 1)
    local feels = UI.EventTriggerListener.Get(base.gameObject)
    feels:add_onEnter(function() steps:Select() end)
    feels:add_onExit(function() steps:UnSelect() end)
  end

  local meadow = screen.picture(page, 'panel', 'green-light', 0, -470, 920, 300)
  local ball = screen.picture(meadow, 'circle', 'red', -380, -90, 80, 80)
  ball.type, ball.raycastTarget = Engine.Image.Type.Simple, false
  local jump = ball.gameObject:AddComponent(Script.SimpleMove)
  for time, height in pairs { [0] = 0, [0.3] = 150, [0.6] = 0 } do jump.heightCurve.keys:Add(Engine.Curve.Key(time, height * page.transform.lossyScale.y)) end
  jump.heightCurve:Sort()
  local area = Engine.GameObject('Area', UI.ClickedOnUI)
  area.transform:SetParent(meadow.transform, false)
  area.transform.sizeDelta = Engine.Vector2(840, 220)
  area:GetComponent(UI.ClickedOnUI).onMouseClick = function(point)
    jump:MoveTo(area.transform:TransformPoint(Engine.Vector3(point.x, point.y, 0)), 0.6, nil)
  end
end

return sample
