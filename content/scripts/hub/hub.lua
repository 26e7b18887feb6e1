-- The first screen: a wall of games, and what lies over a game that runs.
local screen = require 'screen'
local games, wall, files, texts, card = require 'games', require 'wall', require 'files', require 'texts', require 'card'
local levels, sounds, try = require 'level_list', require 'sound_panel', require 'try'
local Native, Engine = Native, Native.Engine
local Start = Native.Ostrel.Script.LuaManager
local hub = {}

local root, front, over, panel     -- the front shows the wall
local island          -- what the start showed; it lies behind the wall
local isCovered       -- the menu's pages stand in the wall's place
local place           -- what stands there instead, with back() and update(seconds)
local open            -- the game and level that run: { game, level, hidesWall, isThere, hasFinished, verdict, ending }
local afterwards      -- what to do once the running game has closed
local patience = 0    -- seconds until a game that does not say "Close" counts as closed
local Wait = 3
local Quick = 0.7       -- seconds in which a game usually opens

local function child(parent, path) return parent.transform:Find(path).gameObject end
local function click(parent, path, run) screen.click(child(parent, path):GetComponent(Engine.Button), run) end

-- A panel over everything, filled anew each time. Where that makes sense a cross closes it, and so does a touch beside it.
local function show(height, fill, mayDismiss)
  child(over, 'Shade'):SetActive(true)
  panel:SetActive(true)
  panel.transform.sizeDelta = Engine.Vector2(860, height)
  for i = panel.transform.childCount - 1, 0, -1 do Engine.Objects.DestroyNow(panel.transform:GetChild(i).gameObject) end
  hub.dismiss = mayDismiss and hub.hide or nil
  fill()
  if not mayDismiss then return end
  local cross = screen.picture(panel, 'circle', 'slate', 860 / 2 - 24, height / 2 - 24, 104, 104)
  screen.picture(cross, 'close', 'white', 0, 0, 52, 52).raycastTarget = false
  screen.click(cross.gameObject:AddComponent(Engine.Button), hub.hide)
end

function hub.hide()
  card.hide()
  child(over, 'Shade'):SetActive(false)
  panel:SetActive(false)
  hub.dismiss = nil
end

-- Only what can be seen is drawn.
local function arrange()
  if not root then return end
  front:SetActive(not (open and open.hidesWall) and not isCovered and not place)
  if island then island:SetActive(not open and isCovered == true and not place) end
end

--- Whether a game runs or is on its way.
function hub.isBusy() return open ~= nil end

--- Puts the wall away for the pages of the menu, and back.
function hub.cover(value)
  isCovered = value
  arrange()
end

--- Another place takes the wall's stead: back() runs on the back key, update(seconds) each frame. Without one the wall returns.
function hub.enter(other)
  place = other
  arrange()
end

--- A panel of that height over everything: fill(panel) puts things on it. Touching beside it closes it.
function hub.show(height, fill) show(height, function() fill(panel) end, true) end

-- Where a game cannot be opened, the others still can.
local function tellDamage(game)
  show(560, function()
    screen.text(panel, texts.damaged, 52, 'ink', 0, 170, 780, 140).style = Engine.FontStyle.Bold
    screen.text(panel, game.name .. '\n' .. texts.damagedWhy, 36, 'slate', 0, 20, 740, 200)
    screen.button(panel, texts.fine, 'green', 0, -170, 620, 130, hub.hide)
  end, true)
end

-- The wall stays until the game is there; from one game to the next it stays away.
local function start(game, level)
  if open then return end
  hub.hide()
  open = { game = game, level = level, hidesWall = not front.activeSelf }
  arrange()
  child(over, 'Leave'):SetActive(open.hidesWall)
  games.open(game, level, hub.finished, function(isDamaged)
    hub.closed()
    if isDamaged then tellDamage(game) end
  end)
end

--- Opens a game by the name of its folder, past the wall.
function hub.play(name, level) start(games.named(name), level) end

function hub.closed()
  local next = afterwards
  open, afterwards, patience = nil, nil, 0
  child(over, 'Leave'):SetActive(false)
  if next then return next() end
  card.cover()
  arrange()
  -- What was won may have changed.
  wall.refresh()
end

function games.begun()
  hub.hide()
  open.isThere, open.hidesWall = true, true
  arrange()
  child(over, 'Leave'):SetActive(true)
end

-- Closes the running game, then does what comes next; without it the wall returns.
local function leave(next)
  hub.hide()
  -- Some games close by themselves while the card is up.
  if not open then
    if next then next() end
    return
  end
  local hasFinished = open.hasFinished
  open.hasFinished, open.verdict, afterwards, patience = true, nil, next, Wait
  games.close(hasFinished)
end

local function hasWonAll(tile)
  local won, levels = games.progress(tile)
  return won == levels
end

-- The next tile that has something left to win.
local function following(tile)
  local tiles, at = games.tiles, 0
  for i, other in ipairs(tiles) do if other == tile then at = i end end
  for i = 1, #tiles - 1 do
    local other = tiles[(at + i - 1) % #tiles + 1]
    if not hasWonAll(other) then return other end
  end
  return tiles[at % #tiles + 1]
end

-- What a won level leads to: the next one, the next chapter, or at the end of all chapters another game.
local function after(game, level)
  local chapter, next = games.after(game, level)
  if chapter then return chapter, next end
  return games.next(following(game.chapters[1]))
end

-- Sounds of the client, by their numbers.
local Won, Lost = 300043, 300044
local function ring(sound) Native.Ostrel.Script.MusicController.PlayFxAudio(sound, true, false) end

-- Where the result cannot be shown, the way out stays.
local function attempt(run, ...)
  if try(run, ...) then return end
  card.hide()
  child(over, 'Leave'):SetActive(true)
end

local function conclude(won)
  open.hasFinished = true
  local game, level = open.game, open.level
  -- Who goes on without leaving the game ends at a later level than the one that was opened.
  if game.passes then level = won and games.lastWon or select(2, games.next(game)) end
  if (game.silent or ''):find(won and 'won' or 'lost', 1, true) then ring(won and Won or Lost) end
  child(over, 'Leave'):SetActive(false)
  local run = { game = game, level = level, won = won, hasWonAll = hasWonAll(game.chapters[1]), play = games.current }
  function run.again() leave(function() start(game, level) end) end
  function run.games() leave() end
  if won then
    run.nextGame, run.nextLevel = after(game, games.lastWon)
    function run.next() leave(function() start(run.nextGame, run.nextLevel) end) end
    -- The wall may never have shown it.
    games.askForPicture(run.nextGame)
  end
  local function verdict()
    if game.closes then run.last = Engine.Drawing.CaptureNow() end
    card.show(over, run)
  end
  -- Some games tell how they ended before they show it.
  if game.ending then open.verdict, open.ending = verdict, game.ending else verdict() end
end

function hub.finished(won)
  if open and not open.hasFinished then attempt(conclude, won) end
end

--- Puts a banner over the games: fill(parent) gets an empty rectangle, 1024 wide. Without a height it goes.
function hub.banner(height, fill) wall.banner(height, fill) end

local StartShare = 0.2     -- of the bar, which the client filled before the scripts ran
local LongestStart = 40    -- frames that the first pictures may take
local startFrames

local function progress(share)
  if Start.Instance then Start.Instance:SetDecryptorPercent(StartShare + (1 - StartShare) * share) end
end

function hub.open()
  sounds.apply()
  files.load({ 'hub/hub.prefab' }, 10, function(_, template)
    root = Engine.Objects.Copy(template)
    front, over = child(root, 'Wall'), child(root, 'Over')
    panel = child(over, 'Panel')
    arrange()
    sounds.begin(child(front, 'Sounds/Off'))
    click(front, 'Sounds', function() sounds.show(hub.show) end)
    click(over, 'Leave', function() leave() end)
    click(over, 'Shade', function() if hub.dismiss then hub.dismiss() end end)
    progress(0.2)
    wall.open(front, start, function(game) levels(game, hub.show, start) end)
    games.find(function()
      wall.refresh()
      if not hub.isReady then startFrames = startFrames or 0 end
    end, function(share) progress(0.2 + 0.6 * share) end)
  end, function() end)
end

-- The start screen stays until the first pictures are there.
local function finishStart()
  startFrames = startFrames + 1
  progress(0.8 + 0.2 * startFrames / LongestStart)
  if not wall.isComplete() and startFrames < LongestStart then return end
  startFrames = nil
  local loading = Engine.GameObject.Find('StartupCanvas')
  if loading then loading:SetActive(false) end
  island = Engine.GameObject.Find('Island')
  arrange()
  hub.isReady = true
end

-- A game that has to be brought by a server first can be given up.
local function awaitGame(seconds)
  if not open or open.isThere or open.waited == Quick then return end
  open.waited = math.min((open.waited or 0) + seconds, Quick)
  if open.waited < Quick then return end
  open.hidesWall = false
  arrange()
  show(480, function()
    screen.text(panel, open.game.name, 64, 'ink', 0, 130, 760, 90).style = Engine.FontStyle.Bold
    screen.text(panel, texts.moment, 36, 'slate', 0, 40, 740, 80)
    screen.button(panel, texts.back, 'slate', 0, -110, 620, 130, function() leave() end)
  end)
end

function hub.update(seconds)
  files.update()
  card.update()
  if place then place.update(seconds) end
  if startFrames or hub.isReady and front.activeSelf then wall.update(seconds) end
  if startFrames then finishStart() end
  awaitGame(seconds)
  if open and open.verdict then
    open.ending = open.ending - seconds
    if open.ending <= 0 then
      local verdict = open.verdict
      open.verdict = nil
      attempt(verdict)
    end
  end
  -- Games that forget to say "Close" must not keep the player.
  if patience <= 0 then return end
  -- The game's own time may stand.
  patience = patience - Engine.Clock.unscaledDeltaTime
  if patience <= 0 then Native.Ostrel.Script.MiniGames.Drop(games.current) end
end

--- The back key. False when there was nothing to leave.
function hub.back()
  if hub.dismiss then hub.dismiss()
  elseif open or card.isUp() then leave()
  elseif place then place.back()
  else return false end
  return true
end

return hub
