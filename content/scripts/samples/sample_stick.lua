-- A joystick that moves a figure, and a crosshair that follows it.
local screen = require 'screen'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Joystick 摇杆' }

function sample.open(page)
  local field = screen.picture(page, 'panel', 'green-light', 0, 330, 920, 620)
  local figure = screen.picture(field, 'circle', 'orange', 0, 0, 90, 90)
  figure.type, figure.raycastTarget = Engine.Image.Type.Simple, false
  local told = screen.text(page, 'Hold it up to run on. 向上推住可持续奔跑。', 36, 'ink', 0, -30, 920, 60)

  local function move(way, speed)
    local at = figure.transform.anchoredPosition + way * (speed * Engine.Clock.deltaTime)
    at.x, at.y = math.max(-400, math.min(400, at.x)), math.max(-250, math.min(250, at.y))
    figure.transform.anchoredPosition = at
  end

  local ground = screen.picture(page, 'circle', 'sky-light', -230, -350, 440, 440)
  local ring = screen.picture(ground, 'circle', 'sky', 0, 0, 260, 260)
  local progress = screen.picture(ground, 'ring', 'orange', 0, 0, 440, 440)
  local thumb = screen.picture(ground, 'circle', 'white', 0, 0, 110, 110)
  for _, image in ipairs { ground, ring, progress, thumb } do image.type = Engine.Image.Type.Simple end
  progress.raycastTarget, progress.type, progress.fillMethod = false, Engine.Image.Type.Filled, Engine.Image.FillMethod.Radial360
  local stick = ground.gameObject:AddComponent(UI.Joystick)
  stick.walkImage, stick.thumbImage, stick.progressImage, stick.parentTransform = ring, thumb, progress, ground.gameObject
  stick.walkRadiusBase, stick.runRadiusBase, stick.lockTime = 0.45, 0.75, 1
  stick.onWalk:AddListener(function(way) told.text = 'walks 行走' move(way, 200) end)
  stick.onRun:AddListener(function(way) told.text = 'runs 奔跑' move(way, 500) end)
  stick.onEndMove:AddListener(function() told.text = 'rests 休息' end)

  local sight = screen.picture(field, 'circle', 'red', 0, 0, 16, 16)
  sight.type, sight.raycastTarget = Engine.Image.Type.Simple, false
  sight.transform:SetParent(figure.transform, false)
  local cross = figure.gameObject:AddComponent(UI.Crosshair)
  cross.middleImage, cross.m_CrosshairSprite, cross.crosshairStartSpace = sight, screen.sprite('panel-small'), 70
  cross:CreateImgs()
  for i = 0, cross.images.Count - 1 do
    cross.images[i].transform.sizeDelta = Engine.Vector2(14, 44)
    cross.images[i].color = Engine.Palette.Get('red')
  end
  sight.transform.sizeDelta = Engine.Vector2(16, 16)
  cross.spaceMultiplierPerShot, cross.spaceDecreaseSpeedMultiplier, cross.fadeInSpeed = 40, 6, 8
  cross:SpreadChange(0)
  cross:Show()
  screen.button(page, 'Fire 开火', 'red', 250, -260, 380, 130, function() cross:OnWeaponFire() end)
  local shown = true
  screen.button(page, 'Aim 瞄准', 'teal', 250, -430, 380, 130, function()
    shown = not shown
    if shown then cross:Show() else cross:Hide() end
  end)
end

return sample
