-- The wall of games: what was played last, then all games in groups. Only the tiles in sight exist; they are used again while
-- the wall moves, and a game's picture is loaded when its tile comes near. Lengths count from the upper left corner.
local screen, games, texts, try = require 'screen', require 'games', require 'texts', require 'try'
local Engine = Native.Engine
local Vector2, Objects, Palette = Engine.Vector2, Engine.Objects, Engine.Palette
local wall = {}

-- In the order of the wall; groups that stand in no "game.txt" are left out, and others follow.
local signs = {
  { 'think', 'key' }, { 'match', 'gem' }, { 'draw', 'drop' }, { 'build', 'star' }, { 'skill', 'heart' }, { 'action', 'bolt' }, { 'race', 'clock' },
}

local Width = 1080
local Margin, Gap, HeadingHeight, GroupGap = 28, 24, 100, 34
local TileWidth, TileHeight, RecentHeight = 500, 512, 172
local BarWidth, BarHeight = 440, 14
local Neighbour = 90       -- of the next chip so much is seen
local Near = 600           -- so far beyond the edge tiles are made ready
local Racing = 150         -- units a frame
local Flying = 6           -- the same, from which on a touch only stops the wall
local Away = 5000          -- above the wall, where free tiles wait
local Fade = 0.25          -- seconds

local kinds, view, scroll, content, groupRow, groupBar
local play, choose         -- what a touch does: go on with a game; look at its levels
local banner               -- { height, fill, object }
local top, height = 0, 0   -- where the groups begin and the wall ends
local fixed = {}           -- headings and recent games
local places = {}          -- { game, x, y, tile }, downwards
local free, made = {}, 0   -- tiles that show no game; how many there are in all
local groups = {}          -- { name, y, chip }
local lastY, isDirty, active
local goal, wanted         -- where a touched group leads, and its name until the player scrolls on
local groupGoal            -- where the row of chips moves to
local wasFlying            -- the last touch has stopped the wall, so it opens nothing

local function part(object, path, kind) return object.transform:Find(path):GetComponent(kind) end

local function put(kind, x, y, parent)
  local object = Objects.Copy(kinds:Find(kind).gameObject)
  object.transform:SetParent(parent or content, false)
  object.transform.anchoredPosition = Vector2(x, -y)
  return object
end

local function heading(name, sign, y)
  local object = put('Heading', Margin, y)
  part(object, 'Name', Engine.Label).text = name
  part(object, 'Sign', Engine.Image).sprite = screen.sprite(sign)
  return object
end

local function setPicture(shown, seconds)
  shown.isWaiting = not shown.game.picture
  shown.picture.texture = shown.game.picture
  shown.picture:CrossFadeAlpha(shown.isWaiting and 0 or 1, seconds)
end

-- Its picture shows as soon as it is there; until then the place is pale.
local function assign(shown, game)
  shown.game = game
  setPicture(shown, 0)
end

local function showPicture(shown, isRacing)
  if not shown.isWaiting then return end
  if shown.game.picture then setPicture(shown, Fade)
  elseif not isRacing then games.askForPicture(shown.game) end
end

local function makeTile()
  made = made + 1
  local object = put('Tile', 0, -Away)
  local tile = {
    object = object, place = object.transform, picture = part(object, 'Frame/Picture', Engine.RawImage),
    chapters = part(object, 'Frame/Chapters', Engine.Image),
    name = part(object, 'Name', Engine.Label), won = part(object, 'Won', Engine.Label), done = part(object, 'Way/Done', Engine.Image),
  }
  screen.click(object:GetComponent(Engine.Button), function() if not wasFlying then choose(tile.game) end end)
  return tile
end

local function fill(tile, place)
  place.tile = tile
  tile.place.anchoredPosition = Vector2(place.x, -place.y)
  tile.name.text = place.game.name
  local others = {}
  for i = 2, #place.game.chapters do others[i - 1] = place.game.chapters[i].name end
  tile.chapters.gameObject:SetActive(#others > 0)
  part(tile.chapters, 'Names', Engine.Label).text = '+ ' .. table.concat(others, ', ')
  local won, levels = games.progress(place.game)
  tile.won.text = won .. '/' .. levels
  tile.done.gameObject:SetActive(won > 0)
  tile.done.transform.sizeDelta = Vector2(math.max(BarHeight, BarWidth * won / levels), BarHeight)
  tile.done.color = Palette.Get(won == levels and 'green' or 'yellow')
  if tile.game ~= place.game then assign(tile, place.game) end
end

local function release(place)
  free[#free + 1] = place.tile
  place.tile.place.anchoredPosition = Vector2(0, Away)
  place.tile = nil
end

local function addRecent(y)
  local recent = games.recent()
  if #recent == 0 then return y end
  fixed[#fixed + 1] = { object = heading(texts.goOn, 'flame', y) }
  -- The wall keeps its place after a game; this leads to the top from anywhere.
  groups[1] = { name = texts.goOn, y = 0 }
  y = y + HeadingHeight
  -- Two in a row; where one is left over, the latest has a row of its own.
  local isWide = #recent % 2 == 1
  for i, game in ipairs(recent) do
    local place = isWide and i or i - 1
    local object = put('Recent', Margin + (i == 1 and 0 or place % 2) * (TileWidth + Gap), y + math.floor(place / 2) * (RecentHeight + Gap))
    if isWide and i == 1 then object.transform.sizeDelta = Vector2(Width - 2 * Margin, RecentHeight) end
    local chapter, level = games.next(game)
    part(object, 'Name', Engine.Label).text, part(object, 'Level', Engine.Label).text = chapter.name, texts.level(level)
    screen.click(object:GetComponent(Engine.Button), function() play(chapter, level) end)
    local shown = { object = object, picture = part(object, 'Frame/Picture', Engine.RawImage) }
    assign(shown, chapter)
    fixed[#fixed + 1] = shown
  end
  return y + math.ceil(#recent / 2) * (RecentHeight + Gap) - Gap + GroupGap
end

local function addGroup(name, sign, members, y)
  local title = texts[name] or name
  fixed[#fixed + 1] = { object = heading(title, sign, y) }
  groups[#groups + 1] = { name = title, y = y }
  y = y + HeadingHeight
  for i, game in ipairs(members) do
    local column, row = (i - 1) % 2, math.floor((i - 1) / 2)
    places[#places + 1] = { game = game, x = Margin + column * (TileWidth + Gap), y = y + row * (TileHeight + Gap) }
  end
  return y + math.ceil(#members / 2) * (TileHeight + Gap) - Gap + GroupGap
end

local function goTo(name)
  for _, group in ipairs(groups) do
    if group.name == name then
      -- Chosen anew also where the wall is there already: its chip may stand half outside.
      goal, wanted, isDirty, active = math.min(group.y, math.max(height - view.rect.height, 0)), name, true, nil
      -- The wall may still roll: that is not the player's hand.
      scroll:StopMovement()
      lastY = nil
    end
  end
end

local function addChips()
  -- They stay as long as the groups do.
  if groupBar.childCount == #groups then return end
  for i = groupBar.childCount - 1, 0, -1 do Objects.DestroyNow(groupBar:GetChild(i).gameObject) end
  wall.chips, active = {}, nil
  local x = Margin
  for _, group in ipairs(groups) do
    local object = put('Group', x, 0, groupBar)
    local label = part(object, 'Name', Engine.Label)
    label.text = group.name
    local width = label.preferredWidth + 64
    object.transform.sizeDelta = Vector2(width, 76)
    local name = group.name
    screen.click(object:GetComponent(Engine.Button), function() goTo(name) end)
    wall.chips[name] = { face = object:GetComponent(Engine.Image), label = label, x = x, width = width }
    x = x + width + 16
  end
  groupBar.sizeDelta = Vector2(x - 16 + Margin, 96)
end

local function makeBanner()
  local frame = screen.frame(content, 0, 0, Width - 2 * Margin, banner.height)
  frame.anchorMin, frame.anchorMax, frame.pivot = Vector2(0, 1), Vector2(0, 1), Vector2(0, 1)
  banner.object = frame.gameObject
  -- The games are shown whatever stands above them.
  try(banner.fill, frame)
end

--- Lays everything out anew: at the start, and when something was played. The player's place stays.
function wall.refresh()
  for _, shown in ipairs(fixed) do Objects.Destroy(shown.object) end
  for _, place in ipairs(places) do if place.tile then release(place) end end
  fixed, places, groups = {}, {}, {}
  local before, y = top, 20
  if banner then
    if not banner.object then makeBanner() end
    banner.object.transform.anchoredPosition = Vector2(Margin, -y)
    y = y + banner.height + GroupGap
  end
  y = addRecent(y)
  top = y
  local members, order = {}, {}
  for _, sign in ipairs(signs) do order[#order + 1], members[sign[1]] = sign, {} end
  for _, game in ipairs(games.tiles) do
    if not members[game.group] then order[#order + 1], members[game.group] = { game.group, 'coin' }, {} end
    table.insert(members[game.group], game)
  end
  for _, sign in ipairs(order) do
    if #members[sign[1]] > 0 then y = addGroup(sign[1], sign[2], members[sign[1]], y) end
  end
  height = y
  content.sizeDelta = Vector2(Width, height)
  local scrolled = content.anchoredPosition.y
  if scrolled > before / 2 and before > 0 then content.anchoredPosition = Vector2(0, scrolled + top - before) end
  addChips()
  isDirty = true
end

--- Puts something at the top of the wall: fill(parent) gets an empty rectangle of 1024 by the height. Without a height it goes.
function wall.banner(height, fill)
  if banner and banner.object then Objects.Destroy(banner.object) end
  banner = height and { height = height, fill = fill }
  -- Before the wall is there, it waits.
  if content then wall.refresh() end
end

-- Tiles in sight come at once; of those beyond the edge one a frame, so that no frame is long.
local function arrange(y, seen)
  for _, place in ipairs(places) do
    if place.tile and (place.y > y + seen + Near or place.y + TileHeight < y - Near) then release(place) end
  end
  local isWhole = true
  for _, place in ipairs(places) do
    if not place.tile and place.y < y + seen + Near and place.y + TileHeight > y - Near then
      local isSeen = place.y < y + seen and place.y + TileHeight > y
      if isSeen or isWhole then fill(table.remove(free) or makeTile(), place) end
      isWhole = isWhole and isSeen
    end
  end
  return isWhole
end

-- Returns true when another group is now the chosen one.
local function mark(y, seen)
  local now = wanted
  for _, group in ipairs(groups) do
    if not wanted and group.y <= y + seen * 0.3 then now = group.name end
  end
  if now == active then return false end
  for name, chip in pairs(wall.chips) do
    chip.face.color, chip.label.color = Palette.Get(name == now and 'ink' or 'white'), Palette.Get(name == now and 'white' or 'ink')
  end
  active = now
  return true
end

-- The chosen group's chip comes into the picture, and a bit of its neighbours.
local function reveal()
  local chip = wall.chips[active]
  if not chip then return end
  local x = -groupBar.anchoredPosition.x
  local wanted = math.max(chip.x + chip.width + Neighbour - Width, math.min(x, chip.x - Neighbour))
  groupGoal = math.max(0, math.min(wanted, groupBar.rect.width - Width))
end

local function moveChips(seconds)
  if groupRow.dragging then groupGoal = nil end
  if not groupGoal then return end
  local x = -groupBar.anchoredPosition.x
  x = x + (groupGoal - x) * (1 - math.exp(-12 * seconds))
  if math.abs(groupGoal - x) < 1 then x, groupGoal = groupGoal, nil end
  groupRow:StopMovement()
  groupBar.anchoredPosition = Vector2(-x, 0)
end

--- Each frame in which the wall shows.
function wall.update(seconds)
  local y, seen = content.anchoredPosition.y, view.rect.height
  if Engine.Input.GetMouseButtonDown(0) then wasFlying = lastY and math.abs(y - lastY) > Flying end
  -- The player's hand is stronger.
  if scroll.dragging or lastY and math.abs(y - lastY) > 1 then goal, wanted = nil, nil end
  if goal then
    y = y + (goal - y) * (1 - math.exp(-12 * seconds))
    if math.abs(goal - y) < 1 then y, goal = goal, nil end
    scroll:StopMovement()
    content.anchoredPosition = Vector2(0, y)
  end
  -- Pictures that fly past would keep those waiting where the wall comes to rest.
  local isRacing = lastY and math.abs(y - lastY) > Racing
  if y ~= lastY or isDirty then
    isDirty = not arrange(y, seen)
    -- Else the row stays where the player has moved it.
    if mark(y, seen) then reveal() end
    lastY = y
  end
  moveChips(seconds)
  for _, shown in ipairs(fixed) do showPicture(shown, isRacing) end
  for _, place in ipairs(places) do if place.tile then showPicture(place.tile, isRacing) end end
  -- All that the wall will ever need, made before it moves.
  if not isDirty and made < 2 * math.ceil((seen + 2 * Near) / (TileHeight + Gap) + 1) then free[#free + 1] = makeTile() end
end

--- Whether all that is in sight has its picture.
function wall.isComplete()
  for _, shown in ipairs(fixed) do if shown.isWaiting then return false end end
  for _, place in ipairs(places) do
    if place.tile and place.tile.isWaiting and place.y < view.rect.height then return false end
  end
  return not isDirty
end

--- Takes the wall's object. onPlay(game, level) and onChoose(game) are what touches do.
function wall.open(object, onPlay, onChoose)
  play, choose, wall.chips = onPlay, onChoose, {}
  kinds, view = object.transform:Find('Kinds'), object.transform:Find('Games')
  scroll, content = view:GetComponent(Engine.ScrollView), view:Find('Content')
  groupRow, groupBar = part(object, 'Groups', Engine.ScrollView), object.transform:Find('Groups/Content')
  -- The wheel moves the games also from above them.
  for _, part in ipairs { object, groupRow.gameObject } do
    part:AddComponent(Engine.EventTrigger):Add(Engine.Callback.OnScroll, function(event) scroll:OnScroll(event) end)
  end
end

return wall
