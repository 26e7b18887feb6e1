-- The mini-games: what there is, and the way into one. A game is listed when a "game.txt" stands in its folder:
--   name: One stroke
--   name zh: 一笔画
--   what: Paint every cell without lifting the brush
--   group: draw
--   class: BrushStrokeEnter.BrushStrokeEnter
--   levels: 3
--   order: 10
-- "name" and "what" may stand there for other languages, too. A game with "chapter of: FOLDER" has no tile of its own: its levels
-- follow those of the other game.
-- A game written in Lua names its module instead of a class: "script: one_more".
-- Fields that a game leaves to its client are written like "set lives: 3"; "set title zh: ..." after it is for players who read Chinese.
-- A game that tells its result before it shows it gets time for that, in seconds: "ending: 1.5".
-- "silent: won lost" tells which of its endings have no sound of their own: the client brings them.
-- "closes: itself" is for one that closes soon after its result: its last picture stays behind the card.
-- "passes: passed" names a field of a game that goes on to its next level by itself: it hears the number of each solved one.
-- "after opening: GetDate" names an operation of the game that its client calls after each opening.
local Native = Native
local AssetLoader = Native.Ostrel.Base.AssetLoader
local MiniGames = Native.Ostrel.Script.MiniGames
local Preferences = Native.Engine.Preferences
local files, texts, try = require 'files', require 'texts', require 'try'
-- All games; and those with a tile of their own, each with its chapters, itself the first.
local games = { all = {}, tiles = {} }
require 'vusk_common_game_ctrl'

local names           -- of all files of the client
local pictures = {}   -- names of the tiles' pictures

local function read(folder, text)
  local game = { folder = folder, levels = 1, order = 1000, group = 'more', fields = {} }
  for key, value in text:gmatch('([%w ]+):%s*([^\r\n]+)') do
    local field, language = key:match('^set (%w+) ?(%w*)$')
    local into = field and game.fields or game
    if not field or language == '' or language == texts.language then into[field or key] = tonumber(value) or value end
  end
  game.name, game.what = game['name ' .. texts.language] or game.name, game['what ' .. texts.language] or game.what
  if not (game.name and game.what and (game.class or game.script)) then error('a name, what one does, or the class is missing', 0) end
  -- One of another kind would break the wall for all games.
  for _, number in ipairs { 'levels', 'order' } do
    if type(game[number]) ~= 'number' then error("'" .. number .. "' is no number: " .. game[number], 0) end
  end
  return game
end

local function arrange()
  table.sort(games.all, function(a, b) return a.order == b.order and a.folder < b.folder or a.order < b.order end)
  local byFolder = {}
  games.tiles = {}
  for _, game in ipairs(games.all) do byFolder[game.folder], game.chapters = game, nil end
  for _, game in ipairs(games.all) do
    -- A chapter whose first game is missing stands alone.
    local first = byFolder[game.folder:match('^.*/') .. (game['chapter of'] or '')] or game
    first.chapters = first.chapters or { first }
    game.chapters = first.chapters
    local into = first == game and games.tiles or first.chapters
    into[#into + 1] = game
  end
end

--- Finds the games, then calls back; again for each game whose damaged file a server has brought anew. progress(share) comes on the way.
function games.find(found, progress)
  local isFound
  local all, wanted, count = Native.Ostrel.Base.AssetBundleManager.m_AssetBundleManifest:GetAllAssetBundles(), {}, 0
  names = {}
  for i = 0, all.Length - 1 do
    local name = all[i]
    names[i + 1] = name
    if name:match('/game%.txt$') then wanted[#wanted + 1] = name end
    if name:match('/tile%.png$') then pictures[name:match('^(.+)/')] = name end
  end
  local function tell()
    isFound = true
    arrange()
    found()
  end
  files.load(wanted, 1, function(name, asset)
    count = count + 1
    progress(count / #wanted)
    games.all[#games.all + 1] = read(name:match('^(.+)/'), asset.text)
    if isFound then tell() end
  end, tell)
end

--- The game whose folder has this name.
function games.named(name)
  local names = {}
  for _, game in ipairs(games.all) do
    names[#names + 1] = game.folder:match('[^/]+$')
    if names[#names] == name:lower() then return game end
  end
  error("There is no mini-game '" .. name .. "'; there are: " .. table.concat(names, ', '), 0)
end

--- Asks for the picture of a game's tile once; it stands in game.picture when it can be shown.
function games.askForPicture(game)
  local name = pictures[game.folder]
  if game.isAsked or not name then return end
  game.isAsked = true
  AssetLoader.LoadAssetAsync(name, '', function(picture)
    -- Or the wall would stumble in the frame that draws it.
    picture:PrepareLater(function() game.picture = picture end)
  end)
end

local function key(game, level) return 'won ' .. game.folder .. ' ' .. level end

function games.hasWon(game, level) return Preferences.GetInt(key(game, level)) == 1 end

--- How many levels were won, and how many there are, in all chapters.
function games.progress(game)
  local won, levels = 0, 0
  for _, chapter in ipairs(game.chapters) do
    levels = levels + chapter.levels
    for level = 1, chapter.levels do
      if games.hasWon(chapter, level) then won = won + 1 end
    end
  end
  return won, levels
end

--- What a won level leads to, through all chapters; nothing after the last.
function games.after(game, level)
  if level < game.levels then return game, level + 1 end
  for i, chapter in ipairs(game.chapters) do
    if chapter == game and game.chapters[i + 1] then return game.chapters[i + 1], 1 end
  end
end

-- All chapters share one place.
local function place(game) return 'place ' .. game.chapters[1].folder end

local function keepPlace(game, chapter, level) Preferences.SetText(place(game), chapter and chapter.folder .. ' ' .. level or '') end

--- Where a player goes on, as chapter and level: at the level that was left, or after the one that was won last. Without such a place
--- it is the first level that was not won yet, sooner one of this chapter than of the others.
function games.next(game)
  local folder, left = Preferences.GetText(place(game), ''):match('^(%S+) (%d+)$')
  for _, chapter in ipairs(game.chapters) do
    if chapter.folder == folder and tonumber(left) <= chapter.levels then return chapter, tonumber(left) end
  end
  for _, chapter in ipairs { game, unpack(game.chapters) } do
    for level = 1, chapter.levels do
      if not games.hasWon(chapter, level) then return chapter, level end
    end
  end
  return game, 1
end

local Remembered = 4

--- The games that were played last, the latest first; of each tile the chapter that was played.
function games.recent()
  local found = {}
  for folder in Preferences.GetText('played last', ''):gmatch('%S+') do
    for _, game in ipairs(games.all) do
      if game.folder == folder then found[#found + 1] = game end
    end
  end
  return found
end

local function remember(game)
  local folders = { game.folder }
  for _, other in ipairs(games.recent()) do
    if other.chapters ~= game.chapters and #folders < Remembered then folders[#folders + 1] = other.folder end
  end
  Preferences.SetText('played last', table.concat(folders, ' '))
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
  local assets, held = {}, {}
  for _, name in ipairs(names) do
    local own = name:sub(1, #game.folder + 1) == game.folder .. '/' and name:sub(#game.folder + 2)
    -- What the wall shows is not the game's.
    if own and own ~= 'tile.png' and own ~= 'game.txt' and not own:match('%.scene$') then held[#held + 1] = name end
  end
  files.load(held, 10, function(name, asset) assets[name] = asset end, function(lost) ready(assets, held, lost) end)
end

local function giveBack(assets, held)
  -- Games keep their loader, and the client for a while the calls that filled this table.
  for name in pairs(assets) do assets[name] = nil end
  -- Who waits for the game to be gone hears of it also where this fails.
  try(files.release, held)
end

local giveUp    -- ends an opening whose files are still on their way
local conclude  -- takes the result of the open game; the first one counts
local keepWin   -- counts the opened level as won

-- Who closes the window while a win is still celebrated keeps it.
Native.Engine.Application.add_quitting(function()
  if games.current and MiniGames.isWon then keepWin() end
end)

--- Comes when the files of a game are there and it begins to show itself.
function games.begun() end

--- Comes when a game tells its result, before anything follows from it. The values are the game's own.
function games.told(won, values) end

--- Of the open game, the last level that was won since it opened, or the one that was opened.
games.lastWon = nil

--- Opens a level. finished(won, values) comes once; closed() when the game has gone, closed(true) when it can't be opened.
function games.open(game, level, finished, closed)
  local isLeft = false
  giveUp = function()
    isLeft, giveUp = true, nil
    closed()
  end
  local function begin(assets, held)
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
        local worked, message = pcall(take, assets[path])
        -- One file may ask for the next: the damaged one is the last.
        if not worked then error(message:find(game.folder .. '/', 1, true) and message or path .. ': ' .. message, 0) end
        return
      end
      AssetLoader.LoadAssetAsync(path, '', take)
    end
    games.begun()
    MiniGames.levelName = require('texts').level(level)
    keepPlace(game, game, level)
    games.lastWon = level
    local function keepWon(number)
      Preferences.SetInt(key(game, number), 1)
      games.lastWon = math.max(games.lastWon, number)
      keepPlace(game, games.after(game, games.lastWon))
      Preferences.Save()
    end
    -- Who goes on without leaving the game may have solved others than the opened one.
    keepWin = function() if not game.passes then keepWon(level) end end
    if game.passes then play[game.passes] = keepWon end
    local function settle(won, values)
      if hasFinished then return end
      hasFinished = true
      if won then keepWin() end
      try(games.told, won, values)
      finished(won, values)
    end
    conclude = settle
    MiniGames.Open(play, level, loader, function(message, values)
      if message == 'Finish' then settle(outcome(values), values)
      elseif message == 'Close' and games.current == play then
        games.current = nil
        giveBack(assets, held)
        closed()
      end
    end)
    local operation = game['after opening']
    if operation and games.current == play then play[operation](play) end
  end
  load(game, function(assets, held, lost)
    if isLeft then return giveBack(assets, held) end
    giveUp = nil
    local worked, message = #lost == 0
    if worked then worked, message = pcall(begin, assets, held) end
    if worked then return remember(game) end
    if message then Native.Engine.Log.Error(game.name .. ' cannot be opened: ' .. message) end
    local broken = games.current
    games.current = nil
    if broken then
      pcall(MiniGames.Close, broken)
      -- Half open, it may not know that there is something to close.
      MiniGames.Drop(broken)
    end
    giveBack(assets, held)
    closed(true)
  end)
end

--- Leaves the open game. A game that still runs is lost first, since some close only then; what was won stays won.
function games.close(hasFinished)
  local play = games.current
  if giveUp then return giveUp() end
  if not play then return end
  -- It closes also where this fails.
  try(function()
    -- One may also have begun it anew after its end.
    if hasFinished and games.state() == 4 then return end
    if MiniGames.isWon then conclude(true, { true }) end
    MiniGames.Fail(play)
  end)
  if games.current == play then MiniGames.Close(play) end
end

--- Where the open game stands, as a number: 2 while it is played, 0 without one.
function games.state() return games.current and MiniGames.State(games.current) or 0 end

return games
