-- Shows what scripts can do: a button for each sample, and the sample's page.
-- A sample is a module with a title and open(page); update(seconds) and the like run while it is open.
-- With a cover near 0 the island behind the page shows.
local screen = require 'screen'
local Engine = Native.Engine
local menu = {
  samples = {
    'sample_timers', 'sample_parts', 'sample_assets', 'sample_slots', 'sample_files', 'sample_server', 'sample_web',
    'sample_tables', 'sample_lists', 'sample_texts', 'sample_pictures', 'sample_buttons', 'sample_bag', 'sample_stick', 'sample_gestures', 'sample_guide', 'sample_carousel',
    'sample_sound', 'sample_phone', 'sample_actions',
  },
}
local canvas

local function fresh(title, cover)
  if canvas then Engine.Objects.Destroy(canvas) end
  canvas = screen.canvas('Menu')
  -- Over the wall of games, which may appear later.
  local sheet = canvas:GetComponent(Engine.Canvas)
  sheet.overrideSorting, sheet.sortingLayerName = true, 'Popups'
  screen.picture(canvas, 'panel-large', 'white', 0, 0, 1000, 1700).color = Engine.Color(1, 1, 1, cover or 1)
  screen.text(canvas, title, 72, 'ink', 0, 740, 900, 100).style = Engine.FontStyle.Bold
end

--- Runs a function of the open sample, if it has it.
function menu.call(name, ...)
  local run = menu.current and menu.current[name]
  if run then run(...) end
end

function menu.open()
  menu.call('close')
  menu.current = nil
  fresh('Ostrel')
  for i, name in ipairs(menu.samples) do
    local sample = require(name)
    local column, row = (i - 1) % 2, math.floor((i - 1) / 2)
    screen.button(canvas, sample.title, 'sky', column * 470 - 235, 590 - row * 150, 440, 120, function() menu.show(sample) end)
  end
end

--- For the developer's key: opens the menu, or puts it away.
function menu.toggle()
  if not canvas then return menu.open() end
  menu.call('close')
  Engine.Objects.Destroy(canvas)
  canvas, menu.current = nil, nil
end

function menu.show(sample)
  fresh(sample.title, sample.cover)
  screen.button(canvas, 'Back', 'slate', 0, -740, 400, 120, menu.open)
  menu.current = sample
  sample.open(canvas)
end

return menu
