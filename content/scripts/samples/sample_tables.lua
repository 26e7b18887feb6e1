-- Data tables: goods with their ports, by number or by price, in two languages.
local screen = require 'screen'
local Engine, GameSchemeMgr = Native.Engine, Native.Ostrel.Script.GameSchemeMgr
local sample = { title = 'Tables 数据表' }

-- The order of the tables in GameScheme.yaml, and where a table has its parts.
local ITEMS, PORTS, TIDES = 0, 1, 2
local INDEXES, RECORDS = 1, 2
local BY_PRICE = 1

local data, words = {}, nil
local manager, page, list, byPrice
local language = 'zh'

-- A table's records; it is read when it is first asked for.
local function get(file)
  if not data[file] then assert(ExportGameSchemeToLua(file, data)) end
  return data[file]
end

local function ports(item)
  local names = {}
  for i = 0, item.ports.count - 1 do names[#names + 1] = get(PORTS)[RECORDS][item.ports.data[i]].name end
  return table.concat(names, ' ')
end

local function row(item, y)
  screen.picture(list, 'panel-small', 'white', 0, y, 920, 104)
  screen.picture(list, item.icon, item.color, -395, y, 68, 68)
  screen.text(list, words[item.name], 40, 'ink', -160, y, 340, 100, Engine.Alignment.MiddleLeft)
  screen.text(list, ports(item), 32, 'slate', 130, y, 260, 100, Engine.Alignment.MiddleLeft)
  screen.text(list, tostring(item.price), 40, 'ink', 310, y, 140, 100, Engine.Alignment.MiddleRight)
  screen.picture(list, 'coin', 'yellow-dark', 415, y, 44, 44)
end

local function show()
  if not page or not words then return end
  if list then Engine.Objects.Destroy(list) end
  list = Engine.GameObject('List', Engine.Rectangle)
  list.transform:SetParent(page.transform, false)
  local items = get(ITEMS)
  for place = 1, #items[RECORDS] do
    local number = byPrice and items[INDEXES][BY_PRICE][place].record or place
    row(items[RECORDS][number], 560 - place * 116)
  end
  local tides = {}
  for _, tide in ipairs(get(TIDES)[RECORDS]) do
    tides[#tides + 1] = ('%s %.1f – %.1f'):format(get(PORTS)[RECORDS][tide.port].name, tide.heights[0], tide.heights[1])
  end
  screen.text(list, words.tide .. ':  ' .. table.concat(tides, '   '), 32, 'slate', 0, -480, 920, 60)
end

local function speak(chosen)
  language = chosen
  manager:InitLangScheme('langscp_' .. language, 'Lang.dsr', function()
    local texts = {}
    assert(ExportGameSchemeToLua_Lang(0, texts))
    words = {}
    for _, record in ipairs(texts[0][RECORDS]) do words[record.key] = record.text end
    show()
  end)
end

function sample.open(canvas)
  page = canvas
  screen.button(page, 'English / 中文', 'violet', -240, 590, 440, 100, function() speak(language == 'zh' and 'en' or 'zh') end)
  screen.button(page, 'Sort 排序', 'teal', 240, 590, 440, 100, function() byPrice = not byPrice show() end)
  if manager then return show() end
  manager = Engine.GameObject('GameSchemeMgr'):AddComponent(GameSchemeMgr)
  manager:Init(function() speak(language) end)
end

function sample.close() page, list = nil, nil end

return sample
