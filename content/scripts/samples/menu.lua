-- Shows what scripts can do: a button for each sample, and the sample's page.
-- A sample is a module with a title and open(page); update(seconds) and the like run while it is open.
-- With a cover near 0 the island behind the page shows.
local screen, hub, try = require 'screen', require 'hub', require 'try'
local Engine = Native.Engine
local menu = {
  samples = {
    'sample_timers', 'sample_parts', 'sample_assets', 'sample_slots', 'sample_files', 'sample_server', 'sample_web',
    'sample_tables', 'sample_lists', 'sample_texts', 'sample_pictures', 'sample_buttons', 'sample_bag', 'sample_stick', 'sample_scrolls',
    'sample_gestures', 'sample_layers', 'sample_island', 'sample_guide', 'sample_carousel',
    'sample_sound', 'sample_phone', 'sample_actions',
  },
}
local canvas

local function fresh(title, cover)
  if canvas then Engine.Objects.Destroy(canvas) end
  hub.cover(true)
  canvas = screen.canvas('Menu')
  -- Over a game that runs, too.
  local layer = canvas:GetComponent(Engine.Canvas)
  layer.overrideSorting, layer.sortingLayerName = true, 'Popups'
  local sheet = screen.picture(canvas, 'panel-large', 'white', 0, 0, 1000, 1700)
  sheet.color, sheet.raycastTarget = Engine.Color(1, 1, 1, cover or 1), cover ~= 0
  screen.text(canvas, title, 72, 'ink', 0, 740, 900, 100).style = Engine.FontStyle.Bold
end

--- Runs a function of the open sample, if it has it.
function menu.call(name, ...)
  local run = menu.current and menu.current[name]
  if run then run(...) end
end

-- A sample that fails here is left all the same.
local function close()
  try(menu.call, 'close')
  menu.current = nil
end

function menu.open()
  close()
  fresh('Ostrel')
  for i, name in ipairs(menu.samples) do
    local sample = require(name)
    local column, row = (i - 1) % 2, math.floor((i - 1) / 2)
    screen.button(canvas, sample.title, 'sky', column * 470 - 235, 610 - row * 127, 440, 108, function() menu.show(sample) end)
  end
end

--- For the developer's key: opens the menu, or puts it away.
function menu.toggle()
  if not canvas then return menu.open() end
  close()
  Engine.Objects.Destroy(canvas)
  canvas = nil
  hub.cover(false)
end

function menu.show(sample)
  fresh(sample.title, sample.cover)
  screen.button(canvas, 'Back', 'slate', 0, -740, 400, 120, menu.open)
  menu.current = sample
  sample.open(canvas)
end

return menu
