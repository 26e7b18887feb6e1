-- The mini-games: what there is, and the way into one. A game is listed when a "game.txt" stands in its folder:
--   name: One stroke
--   what: Paint every cell without lifting the brush
--   class: BrushStrokeEnter.BrushStrokeEnter
--   levels: 3
--   order: 10
-- A game written in Lua names its module instead of a class: "script: one_more".
-- Fields that a game leaves to its client are written like "set lives: 3".
-- A game that tells its result before it shows it gets time for that, in seconds: "ending: 1.5".
local Native = Native
local AssetLoader = Native.Ostrel.Base.AssetLoader
local MiniGames = Native.Ostrel.Script.MiniGames
local Preferences = Native.Engine.Preferences
local games = { all = {} }
require 'vusk_common_game_ctrl'

local function bundles() return Native.Ostrel.Base.AssetBundleManager.m_AssetBundleManifest:GetAllAssetBundles() end

local function read(folder, text)
  local game = { folder = folder, levels = 1, order = 1000, fields = {} }
  for key, value in text:gmatch('([%w ]+):%s*([^\r\n]+)') do
    local field = key:match('^set (%w+)$')
    local into = field and game.fields or game
    into[field or key] = tonumber(value) or value
  end
  return game
end

--- Finds the games and their pictures, then calls back with the list.
function games.find(found)
  local waiting, names = 1, bundles()
  local function done()
    waiting = waiting - 1
    if waiting > 0 then return end
    table.sort(games.all, function(a, b) return a.order == b.order and a.folder < b.folder or a.order < b.order end)
    found(games.all)
  end
  local known = {}
  for i = 0, names.Length - 1 do known[names[i]] = true end
  for i = 0, names.Length - 1 do
    local folder = names[i]:match('^(.+)/game%.txt$')
    if folder then
      waiting = waiting + 1
      AssetLoader.LoadAssetAsync(names[i], '', function(asset)
        local game = read(folder, asset.text)
        games.all[#games.all + 1] = game
        if not known[folder .. '/tile.png'] then return done() end
        AssetLoader.LoadAssetAsync(folder .. '/tile.png', '', function(picture)
          game.picture = picture
          -- Or the wall would stumble when it is scrolled to there.
          picture:Prepare()
          done()
        end)
      end)
    end
  end
  done()
end

local function key(game, level) return 'won ' .. game.folder .. ' ' .. level end

function games.hasWon(game, level) return Preferences.GetInt(key(game, level)) == 1 end

function games.won(game)
  local count = 0
  for level = 1, game.levels do
    if games.hasWon(game, level) then count = count + 1 end
  end
  return count
end

--- The first level that was not won yet.
function games.next(game)
  for level = 1, game.levels do
    if not games.hasWon(game, level) then return level end
  end
  return 1
end

-- Many games keep one instance of themselves, and their own code looks there.
local function make(game)
  -- Mini-games run their scripts in this same runtime.
  Native.vusk.MiniGameBase.MiniLuaManager.Instance:Create(Native.Ostrel.Script.LuaEnvironment.LuaEnv)
  if game.script then return require(game.script) end
  local class = Native
  for step in game.class:gmatch('[^.]+') do class = class[step] end
  local hasOne, instance = pcall(function() return class.Instance end)
  return hasOne and instance or class()
end

-- What a game keeps between its openings. Most use the same key, so each has a place of its own.
local function lend(play, game)
  local keeps
  local place = 'kept ' .. game.folder .. ' '
  -- "kept: Received Send" in its file: the game reads all of it from one field, and hands it over through another.
  local received, send = (game.kept or ''):match('(%S+) (%S+)')
  if received then
    play[received] = Preferences.GetText(place, '')
    play[send] = function(text) Preferences.SetText(place, text) end
  end
  if type(play) == 'table' then keeps = play.SetupNetAPI else keeps = Native.vusk.IFTinyNet:IsInstanceOfType(play) end
  if not keeps then return end
  play:SetupNetAPI(function(name, value, reply)
    Preferences.SetText(place .. name, value)
    if reply then reply('0') end
  end, function(name, reply) reply(Preferences.GetText(place .. name, '')) end)
end

-- The first truth value of a result tells, whatever stands around it.
local function outcome(values)
  for i = 0, #values - 1 do
    if type(values[i]) == 'boolean' then return values[i] end
  end
end

-- Some games want an answer within the call, so everything of a game is loaded before it opens.
local function load(game, ready)
  local assets, held, waiting, names = {}, {}, 1, bundles()
  local function done()
    waiting = waiting - 1
    if waiting == 0 then ready(assets, held) end
  end
  for i = 0, names.Length - 1 do
    local name = names[i]
    if name:sub(1, #game.folder + 1) == game.folder .. '/' and not name:match('%.scene$') then
      waiting = waiting + 1
      held[#held + 1] = name
      AssetLoader.LoadAssetAsync(name, '', function(asset)
        assets[name] = asset
        done()
      end)
    end
  end
  done()
end

local giveUp    -- ends an opening whose files are still on their way
local function unload(held)
  for _, name in ipairs(held) do AssetLoader.UnloadAssetBundle(name, false) end
end

--- Opens a level. finished(won, values) comes once; closed() when the game has gone.
function games.open(game, level, finished, closed)
  local isLeft = false
  giveUp = function()
    isLeft, giveUp = true, nil
    closed()
  end
  load(game, function(assets, held)
    if isLeft then return unload(held) end
    giveUp = nil
    local play, hasFinished = make(game), false
    games.current = play
    for name, value in pairs(game.fields) do play[name] = value end
    lend(play, game)
    local function loader(path, take)
      path = path:lower()
      -- All of its own folder is here, so what is not there does not exist.
      local isOwn = path:sub(1, #game.folder + 1) == game.folder .. '/'
      if assets[path] or isOwn then
        if not assets[path] then Native.Engine.Log.Error(game.name .. ' asks for a file that does not exist: ' .. path) end
        return take(assets[path])
      end
      AssetLoader.LoadAssetAsync(path, '', take)
    end
    MiniGames.Open(play, level, loader, function(message, values)
      if message == 'Finish' and not hasFinished then
        hasFinished = true
        local won = outcome(values)
        if won then
          Preferences.SetInt(key(game, level), 1)
          Preferences.Save()
        end
        finished(won, values)
      elseif message == 'Close' and games.current == play then
        games.current = nil
        unload(held)
        closed()
      end
    end)
  end)
end

--- Leaves the open game. A game that still runs is lost first, since some close only then.
function games.close(hasFinished)
  local play = games.current
  if giveUp then return giveUp() end
  if not play then return end
  if not hasFinished then MiniGames.Fail(play) end
  if games.current == play then MiniGames.Close(play) end
end

--- Where the open game stands, as a number: 2 while it is played, 0 without one.
function games.state() return games.current and MiniGames.State(games.current) or 0 end

return games
