-- The first screen: a wall of games, and what lies over a game that runs.
local screen = require 'screen'
local games = require 'games'
local Native, Engine = Native, Native.Engine
local Palette, Sound = Engine.Palette, Native.Ostrel.Script.SoundEngine
local hub = {}

local root, wall, over, panel, list
local island          -- what the start showed; it lies behind the wall
local isCovered       -- the menu's pages stand in the wall's place
local open            -- the game and level that run: { game, level, hasFinished, verdict, ending }
local afterwards      -- what to do once the running game has closed
local patience = 0    -- seconds until a game that does not say "Close" counts as closed
local Wait = 3

local function child(parent, path) return parent.transform:Find(path).gameObject end
local function click(parent, path, run) child(parent, path):GetComponent(Engine.Button).onClick:AddListener(run) end

-- A panel over everything, filled anew each time. Touching beside it closes it where that makes sense.
local function show(height, fill, mayDismiss)
  child(over, 'Shade'):SetActive(true)
  panel:SetActive(true)
  panel.transform.sizeDelta = Engine.Vector2(860, height)
  for i = panel.transform.childCount - 1, 0, -1 do Engine.Objects.DestroyNow(panel.transform:GetChild(i).gameObject) end
  hub.dismiss = mayDismiss and hub.hide or nil
  fill()
end

function hub.hide()
  child(over, 'Shade'):SetActive(false)
  panel:SetActive(false)
  hub.dismiss = nil
end

-- Only what can be seen is drawn.
local function arrange()
  if not root then return end
  wall:SetActive(not open and not isCovered)
  if island then island:SetActive(not open and isCovered == true) end
end

--- Puts the wall away for the pages of the menu, and back.
function hub.cover(value)
  isCovered = value
  arrange()
end

local function start(game, level)
  hub.hide()
  open = { game = game, level = level }
  arrange()
  child(over, 'Leave'):SetActive(true)
  games.open(game, level, hub.finished, hub.closed)
end

--- Opens a game by the name of its folder, past the wall.
function hub.play(name, level)
  local names = {}
  for _, game in ipairs(games.all) do
    names[#names + 1] = game.folder:match('[^/]+$')
    if names[#names] == name:lower() then return start(game, level) end
  end
  error("There is no mini-game '" .. name .. "'; there are: " .. table.concat(names, ', '), 0)
end

function hub.closed()
  local next = afterwards
  open, afterwards, patience = nil, nil, 0
  child(over, 'Leave'):SetActive(false)
  if next then return next() end
  arrange()
  -- What was won may have changed; the wall stays where the player left it.
  list:Refresh(0, -1)
end

-- Closes the running game, then does what comes next; without it the wall returns.
local function leave(next)
  hub.hide()
  if not open then return end
  local hasFinished = open.hasFinished
  open.hasFinished, open.verdict, afterwards, patience = true, nil, next, Wait
  games.close(hasFinished)
end

function hub.finished(won)
  if not open or open.hasFinished then return end
  open.hasFinished = true
  local game, level = open.game, open.level
  child(over, 'Leave'):SetActive(false)
  local hasNext = won and level < game.levels
  local height = hasNext and 1010 or 850
  local function verdict() show(height, function()
    local top = height / 2 - 160
    screen.picture(panel, won and 'star' or 'restart', won and 'white' or 'sky', 0, top, 190, 190)
    screen.text(panel, won and 'You did it!' or 'So close!', 76, 'ink', 0, top - 170, 760, 110).style = Engine.FontStyle.Bold
    screen.text(panel, game.name .. ' ' .. level, 38, 'slate', 0, top - 245, 760, 60)
    local y = top - 370
    if hasNext then
      screen.button(panel, 'Next', 'green', 0, y, 620, 130, function() leave(function() start(game, level + 1) end) end)
      y = y - 155
    end
    screen.button(panel, 'Again', won and 'sky' or 'green', 0, y, 620, 130, function() leave(function() start(game, level) end) end)
    screen.button(panel, 'Games', 'slate', 0, y - 155, 620, 130, function() leave() end)
  end) end
  -- Some games tell how they ended before they show it.
  if game.ending then open.verdict, open.ending = verdict, game.ending else verdict() end
end

local Row, RowsSeen = 180, 6.5    -- half a row tells that there are more

local function levels(game)
  if game.levels == 1 then return start(game, 1) end
  local next, rows = games.next(game), math.ceil(game.levels / 4)
  local seen = math.min(rows, RowsSeen) * Row
  local height = 300 + seen
  show(height, function()
    screen.text(panel, game.name, 64, 'ink', 0, height / 2 - 110, 760, 90).style = Engine.FontStyle.Bold
    screen.text(panel, game.what, 34, 'slate', 0, height / 2 - 195, 760, 90)
    -- The next level to win is in sight, below what was won last.
    local list = screen.list(panel, 0, (height - seen) / 2 - 250, 780, seen, rows * Row, (math.floor((next - 1) / 4) - 1.5) * Row)
    for level = 1, game.levels do
      local column, row = (level - 1) % 4, math.floor((level - 1) / 4)
      local won = games.hasWon(game, level)
      local button = screen.button(list, tostring(level), won and 'yellow-dark' or level == next and 'green' or 'sky',
        (column - 1.5) * 185, (rows / 2 - row - 0.5) * Row, 160, 150, function() start(game, level) end)
      if won then screen.picture(button, 'star', 'white', 52, 52, 56, 56).raycastTarget = false end
    end
  end, true)
end

local volumes = { { 'Music', 'BGM' }, { 'Sounds', 'SFX' }, { 'Buttons', 'UI' } }

-- Sliders and preferences keep a share of the loudness, the mixer takes decibels.
local function share(group) return Engine.Preferences.GetFloat('volume ' .. group, 0.8) end
local function apply(group, value) Sound.SetVolume(Sound.ChannelGroup[group], value > 0 and 20 * math.log10(value) or -80) end

local function sounds()
  show(760, function()
    screen.text(panel, 'Sound', 64, 'ink', 0, 290, 760, 90).style = Engine.FontStyle.Bold
    for i, entry in ipairs(volumes) do
      local y, group = 330 - i * 170, entry[2]
      screen.text(panel, entry[1], 40, 'slate', -260, y, 240, 70, Engine.Alignment.MiddleLeft)
      screen.slider(panel, 130, y, 480, share(group), function(value)
        apply(group, value)
        Engine.Preferences.SetFloat('volume ' .. group, value)
      end)
    end
  end, true)
end

local function fill(item, _, game)
  local picture = item:Get('picture')
  picture.texture = game.picture
  picture.color = game.picture and Palette.Get('white') or Palette.Get('sky-light')
  item:Get('name').text, item:Get('what').text = game.name, game.what
  local won = games.won(game)
  item:Get('won').text = won > 0 and won .. '/' .. game.levels or ''
  item.InvokeFunc = function() levels(game) end
end

function hub.open()
  for _, entry in ipairs(volumes) do apply(entry[2], share(entry[2])) end
  Native.Ostrel.Base.AssetLoader.LoadAssetAsync('hub/hub.prefab', '', function(template)
    root = Engine.Objects.Copy(template)
    wall, over = child(root, 'Wall'), child(root, 'Over')
    panel = child(over, 'Panel')
    arrange()
    list = child(wall, 'Games/Content'):GetComponent(Native.ScrollRectTable)
    list.onItemRender = fill
    click(wall, 'Sounds', sounds)
    click(over, 'Leave', function() leave() end)
    click(over, 'Shade', function() if hub.dismiss then hub.dismiss() end end)
    games.find(function(all)
      list.data = all
      list:Refresh(-1, -1)
      local loading = Engine.GameObject.Find('StartupCanvas')
      if loading then loading:SetActive(false) end
      island = Engine.GameObject.Find('Island')
      arrange()
      hub.isReady = true
    end)
  end)
end

function hub.update(seconds)
  if open and open.verdict then
    open.ending = open.ending - seconds
    if open.ending <= 0 then
      open.verdict()
      open.verdict = nil
    end
  end
  -- Games that forget to say "Close" must not keep the player.
  if patience <= 0 then return end
  patience = patience - seconds
  if patience <= 0 then
    games.current = nil
    hub.closed()
  end
end

--- The back key. False when there was nothing to leave.
function hub.back()
  if hub.dismiss then hub.dismiss()
  elseif open then leave()
  else return false end
  return true
end

return hub
