-- Lays the panel of the open mini-game out anew when the picture gets another size.
local Engine, ScreenSafeAera = Native.Engine, Native.ScreenSafeAera
local Screen = Engine.Screen
local safearea, panels, size = {}, 0, nil

local function measure() return Engine.Vector2(Screen.width, Screen.height) end

local function resized()
  local before, panel = size, ScreenSafeAera.Instance
  size = measure()
  if not Engine.Objects.IsNone(panel) then panel:OnScreenSizeChanged('ScreenSizeChanged', size, before) end
end

--- Each panel calls this at its start.
function safearea.Init()
  panels = panels + 1
  if panels > 1 then return end
  size = measure()
  Screen.add_resized(resized)
end

--- Each panel calls this at its end.
function safearea.Dispose()
  if panels == 0 then return end
  panels = panels - 1
  if panels == 0 then Screen.remove_resized(resized) end
end

return safearea
