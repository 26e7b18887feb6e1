-- Battles to watch: choose who fights, then pause, play faster, skip and see it again.
local screen, hub, texts, files, demo = require 'screen', require 'hub', require 'texts', require 'files', require 'battle_demo'
local Native, Engine = Native, Native.Engine
local Objects, Clock, Vector2, Color, Preferences = Engine.Objects, Engine.Clock, Engine.Vector2, Engine.Color, Engine.Preferences
local Dialog = Native.Ostrel.Battle.BattleCutsceneDialog
local event, Speed = Native.Ostrel.Battle.BattleEvent, Native.Ostrel.Script.TSControllerManeger
local show = {}

local Template, Faces = 'art/maps/battle/player.prefab', 'art/battle/bubbles/faces.asset'
local Away = 500          -- metres from what else the scene has
local Patience = 5        -- seconds until a battle that waits for a tap goes on without
local Fade = 0.35         -- seconds
local Reading = 4         -- seconds until an introduction that somebody opened closes by itself
local Record = 'battle guesses' -- the setting that holds the longest row of right guesses
local Speeds = { 1, 1.5, 2 }
local Question, Reply = 61013, 61014 -- lines of the talk with the boss: he gets an answer, and what follows

local words = {
  en = { battle = 'Battles', what = 'Watch heroes fight', title = 'Who shall fight?', duel = 'A duel', trios = 'Three and three', hill = 'The living hill', contest = 'Who hits hardest?', best = '%s hits hardest!', moment = 'One moment …',
         tap = 'Tap to fire!  %d', guess = 'Who will win?', streak = 'Right in a row: %d   ·   best: %d', right = 'You knew it!', row = 'You knew it: %d in a row!', wrong = 'You said %s', wins = '%s wins', team = "%s's side wins", nobody = 'Nobody gives in', by = 'The last blow: %s', with = 'The last blow: %s with “%s”',
         count = '%d rounds   ·   %d fell', again = 'Fight again', other = 'Another', leave = 'Games' },
  zh = { battle = '对战', what = '看英雄们交手', title = '谁来对战？', duel = '单挑', trios = '三对三', hill = '活着的山丘', contest = '谁的拳头最硬？', best = '%s的拳头最硬！', moment = '请稍候……',
         tap = '点击发射！%d', guess = '你猜谁会赢？', streak = '连续猜对：%d   ·   最佳：%d', right = '你猜对了！', row = '连续猜对%d次！', wrong = '你猜的是%s', wins = '%s获胜', team = '%s一方获胜', nobody = '不分胜负', by = '最后一击：%s', with = '最后一击：%s的“%s”',
         count = '%d回合   ·   倒下%d次', again = '再打一场', other = '换一场', leave = '游戏' },
}
local say = words[texts.language]

local canvas, faces, player, fight, lineup    -- while a battle shows
local controls, result, veil, bar, wait
local rain                                     -- the confetti for a right guess
local isPaused, scale, speed = false, 1, 1
local shown                                    -- the episode that plays
local length, seen                             -- seconds, and the share that the bar shows
local guess, streak = nil, 0                   -- the side that the player bets on, and how often he was right on end
local introduced, closes                       -- whose introduction is open, and when it closes: seconds of the real clock
local isFed                                    -- the boss took the cake: the battle begins anew without the talk
local visit = 0                                -- counts openings: what was loaded for one that is over is dropped

local function stretch(image)
  image.transform.anchorMin, image.transform.anchorMax, image.transform.sizeDelta = Vector2(0, 0), Vector2(1, 1), Vector2(0, 0)
  return image
end

local function sheet(name)
  local made = screen.canvas(name)
  local layer = made:GetComponent(Engine.Canvas)
  layer.overrideSorting, layer.sortingLayerName = true, 'Popups'
  return made
end

local function face(parent, kind, x, y, width)
  local picture = screen.picture(parent, 'circle', 'white', x, y, width * 1.4, width)
  picture.sprite, picture.type, picture.raycastTarget = faces:GetSpriteByName(kind), Engine.Image.Type.Simple, false
end

local function round(parent, sprite, color, x, y, run)
  local button = screen.picture(parent, 'circle', color, x, y, 124, 124)
  local sign = screen.picture(button, sprite, 'white', 0, 0, 60, 60)
  sign.raycastTarget = false
  screen.click(button.gameObject:AddComponent(Engine.Button), run)
  return sign
end

local function pause(value)
  if value == isPaused then return end
  isPaused = value
  -- Past whatever slows the battle just now: that goes on afterwards.
  if value then scale, Clock.timeScale = Clock.timeScale, 0 else Clock.timeScale = scale end
  if controls then controls.pause.sprite = screen.sprite(value and 'play' or 'pause') end
end

local function hurry(index)
  pause(false)
  speed = index
  Speed.Instance:SetTimeScaleByGame(Speeds[speed])
  if controls then controls.speed.text = '×' .. Speeds[speed] end
end

local function drop(object)
  if object then Objects.Destroy(object.gameObject) end
end

--- Puts everything away, and the wall back.
function show.close()
  visit, show.ready, show.patience = visit + 1, nil, nil
  event.OnLoadingCompleted, event.OnBattleEvent, event.OnBattleSuspend, event.OnClickBattleSuspend, event.OnBattleDialog = nil, nil, nil, nil, nil
  Dialog.__Makeup0_OnClick = nil
  pause(false)
  Speed.Instance:ResetTimeScale()
  require('battle_stage').showBars()
  if player then
    player:ClearBattle()
    if player.UICanvas then player.UICanvas.mode = Engine.CanvasMode.Overlay end
    Objects.Destroy(player.gameObject)
  end
  require('battle_stage').remove()
  drop(canvas)
  canvas, player, fight, controls, result, veil, bar, wait, introduced, rain = nil
  hub.enter(nil)
end

local function finish()
  if result or not fight then return end
  pause(false)
  Speed.Instance:SetTimeScaleByGame(1)
  controls.row:SetActive(false)
  drop(wait)
  wait = nil
  require('battle_stage').hideBars(player)
  player.hub.bubbleManager:DestroyBattleIntroductionBubble()
  -- On the side of those who have lost: the winners cheer on theirs.
  result = screen.frame(canvas, 0, fight.winner == 'lower' and 405 or -560, 1000, 640)
  -- Busts end straight below, so they stand behind the card and look over its edge.
  local edge = screen.frame(result, 0, 240, 1000, 0)
  screen.picture(result, 'panel-large', 'white', 0, -30, 1000, 560)
  local winners, last = fight[fight.winner or fight.score and 'lower'], fight.decided
  local title = say.nobody
  if fight.score then
    table.sort(winners, function(a, b) return (a.dealt or 0) > (b.dealt or 0) end)
    title = say.best:format(demo.actors[winners[1].kind].name)
    for i, actor in ipairs(winners) do
      local x, size = (i - 2) * 290, i == 1 and 230 or 180
      face(edge, actor.kind, x, size / 2, size)
      screen.text(result, demo.actors[actor.kind].name .. '  ' .. (actor.dealt or 0), 46, i == 1 and 'orange' or 'slate', x, 70, 290, 60).style = Engine.FontStyle.Bold
    end
  elseif winners then
    -- Named as on the card with the guess, whoever struck last.
    title = (#winners == 1 and say.wins or say.team):format(demo.actors[winners[1].kind].name)
    local alive = fight:living(winners)
    local size = #alive > 3 and 170 or 210
    for i, actor in ipairs(alive) do face(edge, actor.kind, (i - (#alive + 1) / 2) * math.min(210, 860 / #alive), size / 2, size) end
  end
  screen.text(result, title, 76, 'ink', 0, 170, 920, 100).style = Engine.FontStyle.Bold
  if last and not fight.score then
    local name = demo.actors[last.kind].name
    screen.text(result, fight.by and say.with:format(name, fight.by) or say.by:format(name), 42, 'slate', 0, 80, 920, 60)
  end
  if guess then
    local isRight = guess == fight.winner
    streak = isRight and streak + 1 or 0
    Preferences.SetInt(Record, math.max(streak, Preferences.GetInt(Record, 0)))
    local told = isRight and (streak > 1 and say.row:format(streak) or say.right) or say.wrong:format(demo.actors[fight[guess][1].kind].name)
    screen.text(result, told, 46, isRight and 'green' or 'orange', 0, 14, 920, 60).style = Engine.FontStyle.Bold
    if isRight then rain = require('confetti')(canvas) end
    guess = nil
  elseif not fight.score then screen.text(result, say.count:format(fight.round, fight.fallen), 38, 'slate', 0, 20, 920, 60) end
  -- Chance decides anew.
  screen.button(result, say.again, 'green', 0, -90, 880, 130, function() show.open(lineup) end)
  screen.button(result, say.other, 'sky', -226, -230, 428, 120, function()
    show.close()
    show.choose()
  end)
  screen.button(result, say.leave, 'slate', 226, -230, 428, 120, show.close)
end

-- What a skip leaves out: the fallen are gone, nobody goes on talking, no skill is announced, the view leans to nobody, and
-- the bars tell how it ended.
local function settle()
  player.hub.bubbleManager:Clear()
  player.hub.outsideManager:ClearAllSkillInfoCache()
  player.cameraGroupController:Recover()
  for _, side in ipairs({ fight.lower, fight.upper }) do
    for _, actor in ipairs(side) do
      local role = player:GetRole(actor.id, false)
      local bars = role and role.node and role.node.Hud
      if role and actor.hp <= 0 then role:NotifyDead()
      elseif role then
        if role:IsDead() then role:NotifyRevive() end
        local change = bars and math.floor(actor.hp - bars.hp) or 0
        if change ~= 0 then bars:AnimateHp(change, 0, actor.id, math.max(-change, 0)) end
      end
    end
  end
end

local function makeControls()
  local row = screen.frame(canvas, 0, -850, 1000, 160)
  controls = { row = row.gameObject }
  round(row, 'home', 'slate', -420, 0, show.close)
  controls.pause = round(row, 'pause', 'sky', -270, 0, function() pause(not isPaused) end)
  local track = screen.picture(row, 'pill', 'ink', 0, 0, 360, 28)
  track.color = Color(0.1, 0.1, 0.2, 0.6)
  bar = screen.picture(track, 'pill', 'yellow', 0, 0, 28, 28)
  local faster = screen.picture(row, 'circle', 'sky', 270, 0, 124, 124)
  controls.speed = screen.text(faster, '×' .. Speeds[speed], 44, 'white', 0, 0, 120, 80)
  controls.speed.style = Engine.FontStyle.Bold
  screen.click(faster.gameObject:AddComponent(Engine.Button), function()
    local wasPaused = isPaused
    hurry(speed % #Speeds + 1)
    pause(wasPaused)
  end)
  round(row, 'next', 'slate', 420, 0, function()
    pause(false)
    player:Stop()
    settle()
  end)
  controls.past = round(canvas, 'next', 'slate', 440, 640, function() shown:Stop() end).transform.parent.gameObject
  controls.past:SetActive(false)
end

-- Only places where somebody stands are marked, and the machine at the edge is there when it fights.
local function mark()
  local nodes = player.hub.actorManager.nodeList
  for i = 0, nodes.Count - 1 do
    local ring = nodes[i].transform:Find('place')
    if ring then ring.gameObject:SetActive(nodes[i].card ~= nil) end
  end
end

local function arm()
  local machine = player.hub.weaponManager.leftWeapon.transform:Find('machine')
  if machine then machine.gameObject:SetActive(player:GetWeapon(13, false) ~= nil) end
end

local function begin()
  if player.hub then
    mark()
    arm()
  end
  player.EnableInterruptSkillBySelf = false
  length = math.max(player:GetBattlePredictTime(player.battleStageType), 1)
  hurry(speed)
  player:Play()
end

-- Before a battle that either side can win: whose side is the player on? All stand on the stage already, and the cards tell
-- how much they can take and how hard they hit.
local function ask()
  mark()
  veil.image.color = Color(0, 0, 0, 0)
  local panel = screen.picture(veil.image, 'panel-large', 'white', 0, -570, 1000, 680)
  screen.text(panel, say.guess, 64, 'ink', 0, 275, 900, 90).style = Engine.FontStyle.Bold
  screen.text(panel, say.streak:format(streak, Preferences.GetInt(Record, 0)), 38, streak > 0 and 'orange' or 'slate', 0, 210, 900, 50).style = Engine.FontStyle.Bold
  round(veil.image, 'home', 'slate', -430, 850, show.close)
  for i, side in ipairs({ 'lower', 'upper' }) do
    local card = screen.picture(panel, 'panel-large', i == 1 and 'sky' or 'orange', i * 480 - 720, -75, 460, 490)
    local team, life, power = fight[side], 0, 0
    for j, actor in ipairs(team) do
      face(card, actor.kind, (j - (#team + 1) / 2) * 136, 110, #team == 1 and 220 or 136)
      life, power = life + actor.most, power + demo.actors[actor.kind].power
    end
    screen.text(card, demo.actors[team[1].kind].name .. (#team > 1 and ' +' .. #team - 1 or ''), 52, 'white', 0, -40, 420, 70).style = Engine.FontStyle.Bold
    for j, told in ipairs({ { 'heart', life }, { 'sword', power } }) do
      local y = -50 - j * 66
      screen.picture(card, told[1], 'white', -80, y, 54, 54).raycastTarget = false
      screen.text(card, tostring(told[2]), 46, 'white', 40, y, 170, 60).style = Engine.FontStyle.Bold
    end
    screen.click(card.gameObject:AddComponent(Engine.Button), function()
      guess = side
      drop(panel)
      begin()
    end)
  end
end

local function fill()
  require('battle_stage').showBars()
  player:ClearBattle()
  seen, fight = 0, demo.fill(player, lineup, Engine.Chance.Range(1, 1000000), nil, isFed)
  isFed, guess = nil, nil
  player:SetNeedSaveTimeDataDic(true)
  player:Load()
end

-- The battle halts until somebody taps; who only watches needs not.
local function halted(id)
  if id < 13 then return end
  drop(wait)
  wait = screen.text(canvas, say.tap:format(Patience), 72, 'white', 0, 200, 900, 100)
  wait.style = Engine.FontStyle.Bold
  wait.gameObject:AddComponent(Engine.Outline)
  show.patience = Patience
end

local function released()
  drop(wait)
  wait, show.patience = nil, nil
end

local function listen()
  event.OnLoadingCompleted = function()
    -- The times of all entries are known a moment later.
    show.ready = 2
  end
  event.OnBattleEvent = function(name) if name ~= 'BattleBegin' then finish() end end
  event.OnBattleSuspend, event.OnClickBattleSuspend = halted, released
  -- A question is answered by its buttons alone.
  Dialog.__Makeup0_OnClick = function(talk)
    local answers = talk.transform:Find('talk/answers')
    if not answers or not answers.gameObject.activeSelf then talk:Signal() end
    return true
  end
  event.OnBattleDialog = function(line)
    if line == Question then
      player.playingAction.cutscene.transform:Find('talk/answers'):GetChild(0):GetComponent(Engine.Button).onClick:AddListener(function() isFed = true end)
    elseif line == Reply and isFed then
      player.playingAction.cutscene.transform:Find('talk/panel/well'):GetComponent(Engine.Label).text = require('battle_texts').get(Reply + 1)
    end
  end
end

-- Talk fills the lower part of the screen, so the buttons make room for the one that ends it.
local function notice(episode)
  shown = episode
  local isTold = episode ~= nil and episode:GetType().Name == 'EpisodeCutscene'
  controls.row:SetActive(not isTold and not result)
  controls.past:SetActive(isTold)
end

-- Each frame.
local function update()
  local seconds = Clock.unscaledDeltaTime
  if controls and player and player.playingAction ~= shown then
    local wasTold = controls.past.activeSelf
    notice(player.playingAction)
    if isFed and wasTold then return show.open(lineup) end
  end
  if show.ready then
    show.ready = show.ready - 1
    if show.ready == 0 then
      show.ready = nil
      drop(veil.text)
      if fight.score or lineup == 'hill' then begin() else ask() end
    end
  elseif veil and player and player.playingAction then
    local color = veil.image.color
    color.a = math.max(0, color.a - seconds / Fade)
    veil.image.color = color
    if color.a == 0 then
      drop(veil.image)
      veil = nil
    end
  end
  if show.patience and not isPaused then
    show.patience = show.patience - seconds
    if wait then wait.text = say.tap:format(math.max(math.ceil(show.patience), 1)) end
    if show.patience <= 0 and player.hub then player.hub.input:ExcuteOnClick(Vector2(0, 0)) end
  end
  if rain then rain(seconds) end
  local bubbles = player and player.hub and player.hub.bubbleManager
  if bubbles and bubbles.actorNode ~= introduced then
    introduced, closes = bubbles.actorNode, Clock.unscaledTime + Reading
  elseif introduced and Clock.unscaledTime > closes then bubbles:DestroyBattleIntroductionBubble() end
  if bar and fight and player.playingAction then
    local goal = math.min(player:GetTimeByTargetReportIndex(player.battleStageType, player.playingAction.reportIndex) / length, 1)
    seen = seen + (math.max(goal, seen) - seen) * math.min(3 * seconds, 1)
    bar.transform.sizeDelta = Vector2(28 + 332 * seen, 28)
    bar.transform.anchoredPosition = Vector2(-166 + 166 * seen, 0)
  end
end

--- Shows a battle.
function show.open(name)
  lineup, visit = name, visit + 1
  local mine = visit
  if result then drop(result) end
  rain = nil
  drop(canvas)
  controls, result, wait, show.patience = nil, nil, nil, nil
  hub.enter({ back = show.close, update = update })
  require('battle_texts').install()
  canvas = sheet('BattleShow')
  makeControls()
  veil = { image = stretch(screen.picture(canvas, 'panel', 'ink', 0, 0, 0, 0)) }
  veil.image.sprite = nil
  veil.text = screen.text(veil.image, say.moment, 52, 'white', 0, 0, 800, 100)
  files.load({ Template, Faces }, 10, function(path, asset)
    if visit ~= mine then return end
    if path == Faces then faces = asset
    elseif not player then
      local object = Objects.Copy(asset)
      object.transform.position = Engine.Vector3(Away, 0, 0)
      player = object:GetComponent(Native.Ostrel.Battle.BattlePlayer)
      -- Effects on it stand over actors, below their bars.
      local below = player.UICanvas
      if below then below.mode, below.planeDistance, below.sortingLayerName = Engine.CanvasMode.Camera, 5.5, 'Jumpout' end
    end
  end, function(lost)
    if visit ~= mine then return end
    if #lost > 0 then return show.close() end
    listen()
    fill()
  end)
end

-- Those who fight, on the card that lets them; all stand on its lower edge, and those in front hide where the others end.
local function portray(card, told)
  for side, names in ipairs({ told.lower, told.upper }) do
    local shown = {}
    for _, kind in ipairs(names) do if kind then shown[#shown + 1] = kind end end
    for j = #shown, 1, -1 do
      local row, column = math.floor((j - 1) / 3), (j - 1) % 3
      local size = #shown == 1 and 160 or #shown > 3 and 100 or 116
      face(card, shown[j], (side == 1 and -1 or 1) * (#shown == 1 and 200 or 106 + column * 98), size / 2 - 123 + row * 58, size)
    end
  end
end

--- Lets the player choose who fights.
function show.choose()
  hub.show(1330, function(panel)
    screen.text(panel, say.title, 68, 'ink', 0, 580, 760, 100).style = Engine.FontStyle.Bold
    local cards = {}
    for i, name in ipairs({ 'hill', 'duel', 'trios', 'contest' }) do
      local card = screen.picture(panel, 'panel-large', ({ 'orange', 'sky', 'purple', 'green' })[i], 0, 672 - i * 282, 780, 262)
      cards[name] = card
      screen.click(card.gameObject:AddComponent(Engine.Button), function()
        hub.hide()
        show.open(name)
      end)
      screen.text(card, say[name], 48, 'white', 0, 88, 740, 64).style = Engine.FontStyle.Bold
      screen.text(card, 'VS', 54, 'white', 0, -32, 120, 80).style = Engine.FontStyle.Bold
    end
    files.load({ Faces }, 10, function(_, asset) faces = asset end, function(lost)
      -- By now the player may be elsewhere.
      if #lost > 0 or Objects.IsNone(cards.hill) then return end
      for name, card in pairs(cards) do portray(card, demo.lineups[name]) end
    end)
  end)
end

require('doors').add { name = say.battle, what = say.what, sign = 'sword', color = 'purple', open = show.choose }

return show
