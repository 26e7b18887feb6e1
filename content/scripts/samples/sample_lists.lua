-- A hundred records in each direction that a list can grow, with cards to remove and add.
local screen = require 'screen'
local Engine, ScrollRectTable = Native.Engine, Native.ScrollRectTable
local AssetLoader = Native.Ostrel.Base.AssetLoader
local sample = { title = 'Lists 列表' }

local template = 'widgets/lists/list.prefab'
local icons = { 'star', 'heart', 'coin', 'gem', 'key', 'clock', 'bolt', 'drop', 'flame', 'shield', 'sword' }
local colors = { 'sky', 'teal', 'green', 'orange', 'pink', 'violet' }
local kinds = {
  { name = 'Down 向下', direction = 'Down', columns = 3 },
  { name = 'Up 向上', direction = 'Up', columns = 3 },
  { name = 'Right 向右', direction = 'Right', columns = 4 },
  { name = 'Row 一行', direction = 'Down', columns = 0 },
}
local page, list, made

local function fill(item, index, record)
  item:Get('card').color = Engine.Palette.Get(colors[record.number % #colors + 1])
  item:Get('icon').sprite = screen.sprite(icons[record.number % #icons + 1])
  item:Get('text').text = tostring(record.number)
  item.InvokeFunc = function(event, tile)
    list:RemoveChild(tile)
    list:Refresh(0, -1)
  end
end

local function show(kind)
  if not made or not page then return end
  if list then Engine.Objects.Destroy(list.transform.parent.gameObject) end
  local view = Engine.Objects.Copy(made, page.transform)
  list = view:GetComponent(Native.ScrollRectItem):Get('list')
  list.direction, list.columns = ScrollRectTable.Direction[kind.direction], kind.columns
  if kind.columns == 0 then list.isAutoSetPageSize = false end
  local across = kind.columns == 0 or kind.direction == 'Right'
  local scroll = view:GetComponent(Engine.ScrollView)
  scroll.horizontal, scroll.vertical = across, not across
  if kind.direction == 'Up' then
    -- It grows from the lower edge.
    local corner = Engine.Vector2(0, 0)
    view.transform.pivot, view.transform.anchoredPosition = corner, Engine.Vector2(-470, -520)
    list.transform.anchorMin, list.transform.anchorMax = corner, corner
  elseif kind.direction == 'Right' then
    -- The first row begins above the edge by its padding.
    list.transform.anchoredPosition = Engine.Vector2(0, -2 * list.padding.y)
  end
  local records = {}
  for i = 1, 100 do records[i] = { number = i } end
  list.onItemRender = fill
  list.data = records
end

local function insert()
  sample.added = (sample.added or 100) + 1
  list:InsertData({ number = sample.added }, list.currFirstIndex)
  list:Refresh(0, -1)
end

local function animate()
  list.anim = (list.anim + 1) % 4
  list:Refresh(-1, -1)
end

function sample.open(canvas)
  page = canvas
  for i, kind in ipairs(kinds) do
    screen.button(page, kind.name, 'violet', i * 236 - 590, 590, 220, 90, function() show(kind) end)
  end
  local actions = {
    { 'Add 添加', insert },
    { 'Start 开头', function() list:Refresh(-1, -1) end },
    { 'To 50 跳转', function() list:ScrollTo(49) end },
    { 'Motion 动画', animate },
  }
  for i, action in ipairs(actions) do
    screen.button(page, action[1], 'teal', i * 236 - 590, -600, 220, 90, action[2])
  end
  AssetLoader.LoadAssetAsync(template, '', function(asset)
    made = asset
    show(kinds[1])
  end)
end

function sample.close()
  page, list, made = nil, nil, nil
  AssetLoader.UnloadAssetBundle(template, false)
end

return sample
