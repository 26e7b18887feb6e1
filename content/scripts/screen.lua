-- Short ways to build a screen from the art kit. Places count from the middle of the parent.
local Engine = Native.Engine
local GameObject, Vector2 = Engine.GameObject, Engine.Vector2
local screen = {}

local sprites

--- A canvas of 1080 by 1920 units that fits every window.
function screen.canvas(name)
  local object = GameObject(name)
  object:AddComponent(Engine.Canvas)
  object:AddComponent(Engine.CanvasScaler).mode = Engine.CanvasScaler.Mode.Expand
  object:AddComponent(Engine.CanvasRaycaster)
  if not GameObject.Find('Events') then
    Engine.Objects.Persist(GameObject('Events'):AddComponent(Engine.EventSystem))
  end
  return object
end

local function place(parent, name, kind, x, y, width, height)
  local object = GameObject(name, kind)
  local where = object.transform
  where:SetParent(parent.transform, false)
  where.anchoredPosition, where.sizeDelta = Vector2(x, y), Vector2(width, height)
  return object:GetComponent(kind)
end

--- An empty rectangle to put things on.
function screen.frame(parent, x, y, width, height) return place(parent, 'frame', Engine.Rectangle, x, y, width, height) end

--- A sprite of the kit by its name.
function screen.sprite(name)
  sprites = sprites or Engine.Resources.Load('gallery/sprites')
  return sprites:GetSprite(name)
end

--- A sprite of the kit in a colour of its palette.
function screen.picture(parent, sprite, color, x, y, width, height)
  local image = place(parent, sprite, Engine.Image, x, y, width, height)
  image.sprite, image.color = screen.sprite(sprite), Engine.Palette.Get(color)
  image.type = Engine.Image.Type.Sliced
  -- Round ends stay round on flat things.
  local corner, room = image.sprite.border.x / image.pixelsPerUnit, math.min(width, height) / 2
  if room > 0 and corner > room then image.pixelsPerUnitMultiplier = corner / room end
  return image
end

function screen.text(parent, text, size, color, x, y, width, height, alignment)
  local label = place(parent, 'text', Engine.Label, x, y, width, height)
  label.text, label.fontSize, label.color = text, size, Engine.Palette.Get(color)
  label.alignment = alignment or Engine.Alignment.MiddleCenter
  label.raycastTarget = false
  return label
end

--- What a touch of this button does. It clicks, as loud as the player's volume for buttons says.
function screen.click(button, run)
  button.onClick:AddListener(function()
    Native.Ostrel.Script.MusicController.SetUISound(300001)
    run()
  end)
end

function screen.button(parent, text, color, x, y, width, height, onClick)
  local face = screen.picture(parent, 'button', color, x, y, width, height)
  screen.text(face, text, height * 0.34, 'white', 0, height * 0.05, width, height).style = Engine.FontStyle.Bold
  local button = face.gameObject:AddComponent(Engine.Button)
  screen.click(button, onClick)
  return button
end

--- A slider from 0 to 1; changed(value) comes while it is drawn.
function screen.slider(parent, x, y, width, value, changed)
  local track = screen.picture(parent, 'pill', 'grey', x, y, width, 26)
  local fill = screen.picture(track, 'pill', 'sky', 0, 0, 0, 0)
  local knob = screen.picture(track, 'circle', 'sky-dark', 0, 0, 64, 64)
  knob.type = Engine.Image.Type.Simple
  fill.transform.anchorMin, fill.transform.anchorMax = Vector2(0, 0), Vector2(1, 1)
  fill.pixelsPerUnitMultiplier = track.pixelsPerUnitMultiplier
  local slider = track.gameObject:AddComponent(Engine.Slider)
  slider.fill, slider.handle, slider.targetGraphic = fill.transform, knob.transform, knob
  -- The height counts beyond the track's own.
  knob.transform.sizeDelta = Vector2(64, 38)
  slider.value = value
  slider.onValueChanged:AddListener(changed)
  return slider
end

--- A switch; changed(value) comes when it is touched.
function screen.switch(parent, x, y, value, changed)
  local track = screen.picture(parent, 'pill', 'grey', x, y, 140, 76)
  local knob = screen.picture(track, 'circle', 'white', 0, 0, 62, 62)
  knob.type, knob.raycastTarget = Engine.Image.Type.Simple, false
  local function show()
    track.color = Engine.Palette.Get(value and 'green' or 'grey')
    knob.transform.anchoredPosition = Vector2(value and 32 or -32, 0)
  end
  show()
  screen.click(track.gameObject:AddComponent(Engine.Button), function()
    value = not value
    show()
    changed(value)
  end)
  return track
end

--- A window on something higher, which is dragged or turned by the wheel. Returns what is to be filled.
function screen.list(parent, x, y, width, height, fullHeight, scrolled)
  local view = place(parent, 'list', Engine.Image, x, y, width, height)
  view.color = Engine.Color(1, 1, 1, 0)
  view.gameObject:AddComponent(Engine.RectangleMask)
  local content = place(view, 'content', Engine.Rectangle, 0, 0, width, fullHeight)
  local room = math.max(fullHeight - height, 0)
  content.anchoredPosition = Vector2(0, math.min(math.max(scrolled, 0), room) - room / 2)
  local scroll = view.gameObject:AddComponent(Engine.ScrollView)
  scroll.horizontal, scroll.content = false, content
  return content
end

return screen
