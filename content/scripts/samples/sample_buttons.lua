-- Every kind of button, and what each of them tells.
local screen = require 'screen'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Buttons 按钮' }
local journal, lines

local function tell(text)
  lines[#lines + 1] = text
  if #lines > 5 then table.remove(lines, 1) end
  journal.text = table.concat(lines, '\n')
end

--- A face with its name beneath, and the widget on it.
local function add(page, number, name, kind, sprite)
  local x, y = (number - 1) % 3 * 310 - 310, 270 - math.floor((number - 1) / 3) * 290
  local face = screen.picture(page, 'panel', 'sky', x, y, 280, 180)
  local icon = screen.picture(face, sprite, 'white', 0, 0, 110, 110)
  icon.type, icon.raycastTarget = Engine.Image.Type.Simple, false
  screen.text(page, name, 32, 'slate', x, y - 120, 310, 50)
  local widget = face.gameObject:AddComponent(kind)
  face.gameObject:AddComponent(Native.Ostrel.Script.UISound)
  return widget, icon
end

function sample.open(page)
  lines = {}
  screen.picture(page, 'panel', 'cream', 0, 540, 920, 280)
  journal = screen.text(page, 'Press them. 请按一按。', 38, 'ink', 0, 540, 860, 260)

  local twice = add(page, 1, 'Once, twice 单双击', UI.DoubleClickButton, 'hand')
  twice.onClick:AddListener(function() tell('one click 单击') end)
  twice.onDoubleClick:AddListener(function() tell('two clicks 双击') end)

  local hold = add(page, 2, 'Hold 按住', UI.PressButton, 'bolt')
  hold.onPress:AddListener(function() tell('held 按下') end)
  hold.onExit:AddListener(function() tell('let go 松开') end)

  local choose, mark = add(page, 3, 'Choose 选择', UI.SelectButton, 'plus')
  choose.targetGraphic, choose.transition = mark, Engine.Selectable.Transition.None
  choose.selectedSprite, choose.unSelectedSprite = screen.sprite('tick'), screen.sprite('plus')
  choose.onSelect:AddListener(function() tell('chosen 已选') end)
  choose.onUnSelect:AddListener(function() tell('not chosen 未选') end)

  local touch, face = add(page, 4, 'On touch 触摸即发', UI.ClickButton, 'play')
  touch.targetGraphic, touch.transition = face, Engine.Selectable.Transition.None
  touch.selectedSprite, touch.unSelectedSprite = screen.sprite('pause'), screen.sprite('play')
  local playing = false
  touch.onClick:AddListener(function()
    playing = not playing
    if playing then touch:Select() else touch:UnSelect() end
    tell(playing and 'plays 播放' or 'stands 暂停')
  end)

  local states, look = add(page, 5, 'Three looks 三态', UI.StateButton, 'star')
  states.targetGraphic, states.transition = look, Engine.Selectable.Transition.None
  states.selectedSprite, states.blankOpacity, states.pressedSize = screen.sprite('heart'), 0.3, 0.9
  local state = 1
  states.onClick:AddListener(function()
    state = (state + 1) % 3
    states:SetState(state)
    tell(({ [0] = 'blank 空白', 'normal 普通', 'selected 选中' })[state])
  end)

  local grows = add(page, 6, 'Grows 变大', Engine.Button, 'drop')
  local scale = grows.gameObject:AddComponent(UI.ButtonScale)
  scale:SetScaleRate(1.15)

  local off = screen.picture(page, 'pill', 'slate', -310, -300, 200, 100)
  local on = screen.picture(off, 'pill', 'green', 0, 0, 200, 100)
  local knob = screen.picture(off, 'circle', 'white', -50, 0, 80, 80)
  on.raycastTarget, knob.raycastTarget, knob.type = false, false, Engine.Image.Type.Simple
  screen.text(page, 'Asks first 先确认', 32, 'slate', -310, -390, 300, 50)
  local switch = off.gameObject:AddComponent(UI.PreHeatToggle)
  switch.graphic, switch.switchImage, switch.offset, switch.targetGraphic = on, knob, Engine.Vector3(100 * page.transform.lossyScale.x, 0, 0), off
  switch.onValueWillChanged:AddListener(function(value)
    tell(value and 'wants to be on 想打开' or 'wants to be off 想关闭')
    Engine.Tweens.Later(0.5, function() if not Engine.Objects.IsNone(switch) then switch.isOn = value end end)
  end)

  local area = screen.picture(page, 'panel', 'teal-light', 155, -320, 590, 150)
  screen.text(area, 'Feels all 感知一切', 36, 'teal-dark', 0, 0, 560, 60)
  local feels = UI.EventTriggerListener.Get(area.gameObject)
  feels:add_onEnter(function() tell('enter 进入') end)
  feels:add_onExit(function() tell('exit 离开') end)
  feels:add_onDown(function() tell('down 按下') end)
  feels:add_onClick(function() tell('click 点击') end)
end

return sample
