-- The banner at the top of the first screen: ways to what is no game of the wall, side by side.
--   doors.add { name = 'World map', sign = 'flag', color = 'green', open = function() … end }
local screen, hub = require 'screen', require 'hub'
local doors = {}
local all = {}
local Height, Gap, Width = 190, 24, 1024

local function fill(parent)
  local width = (Width - Gap * (#all - 1)) / #all
  for i, door in ipairs(all) do
    local x = (i - 1) * (width + Gap) + (width - Width) / 2
    local function enter() if not hub.isBusy() then door.open() end end
    local button = screen.button(parent, '', door.color, x, 0, width, Height, enter)
    screen.picture(button, door.sign, 'white', 90 - width / 2, 8, 96, 96).raycastTarget = false
    local name = screen.text(button, door.name, 52, 'white', 75, door.what and 34 or 8, width - 190, 70, Native.Engine.Alignment.MiddleLeft)
    name.style = Native.Engine.FontStyle.Bold
    if door.what then screen.text(button, door.what, 31, 'white', 75, -32, width - 190, 80, Native.Engine.Alignment.MiddleLeft) end
  end
end

--- Adds a button; those that are there make room.
function doors.add(door)
  all[#all + 1] = door
  hub.banner(Height, fill)
end

return doors
