-- The card at the end of a run. It slides in from below when the game has shown its ending, which stays in sight above it.
local screen, texts = require 'screen', require 'texts'
local Native, Engine = Native, Native.Engine
local Preferences, Objects, Tweens, Ease = Engine.Preferences, Engine.Objects, Engine.TransformTweens, Engine.Ease
local card = {}

-- Low, since many games end in the lower part of the picture.
local Width, Height, Edge = 1000, 316, 24

-- Seconds without a touch before it takes any.
local Calm = 0.45

local words = {
  en = { won = 'You did it!', all = 'All levels won!', last = 'Last level won!', close = 'So close!', half = 'Getting there!', lost = 'Try again!',
         next = 'Next', other = 'Another game  ·  %s', again = 'Again', best = 'New best!', time = 'Time %s', move = '1 move', moves = '%d moves', record = 'Best %s' },
  zh = { won = '成功！', all = '全部通关！', last = '最后一关通过！', close = '就差一点！', half = '有进步！', lost = '再试一次！',
         next = '下一关', other = '另一个游戏  ·  %s', again = '再来一次', best = '新纪录！', time = '用时 %s', move = '1 步', moves = '%d 步', record = '最佳 %s' },
}
local say = words[texts.language]

local shown              -- holds the card and what keeps touches from the game
local last, room         -- the game's last picture, and what shows it once the game has closed
local offered, picture   -- a game whose picture is still to come, and where it goes

-- What a game does not count is 0.
local function count(play, name)
  local has, value = pcall(function() return play[name] end)
  return has and tonumber(value) or 0
end

-- A text of the game, or false.
local function told(play, name)
  local has, value = pcall(function() return play[name] end)
  return has and type(value) == 'string' and value ~= '' and value
end

local function clock(seconds) return ('%d:%02d'):format(seconds / 60, seconds % 60) end

-- Time, moves and the best of them; false when the game counts nothing.
local function results(run)
  local seconds, moves = count(run.play, 'seconds'), count(run.play, 'moves')
  local parts = {}
  if moves > 0 then parts[1] = moves == 1 and say.move or say.moves:format(moves) end
  if seconds > 0 then
    parts[#parts + 1] = say.time:format(clock(seconds))
    local key = 'best ' .. run.game.folder .. ' ' .. run.level
    local best = Preferences.GetFloat(key, 0)
    -- Whole seconds are what one sees.
    if best == 0 or math.floor(seconds) < math.floor(best) then
      Preferences.SetFloat(key, seconds)
      Preferences.Save()
      if best > 0 then parts[#parts + 1] = say.best end
    else
      parts[#parts + 1] = say.record:format(clock(best))
    end
  end
  return #parts > 0 and table.concat(parts, '   ·   ')
end

-- How far one came; of a hundred that are no things to count, in percent.
local function progress(face, reached, goal, y)
  local track = screen.picture(face, 'pill', 'grey', -70, y, 620, 30)
  local share = math.min(reached / goal, 1)
  if share > 0 then screen.picture(track, 'pill', 'yellow-dark', (share - 1) * 310, 0, math.max(share * 620, 30), 30) end
  screen.text(face, goal == 100 and reached .. ' %' or reached .. ' / ' .. goal, 40, 'ink', 350, y, 220, 50).style = Engine.FontStyle.Bold
end

-- What was collected on the way, on a sign at the card's upper edge.
local function collected(face, stars, all, thing)
  local sign = screen.picture(face, 'pill', 'ink', 0, Height / 2 + 26, 260, 76)
  screen.picture(sign, thing, 'white', -82, 2, 72, 72)
  screen.text(sign, stars .. ' / ' .. all, 44, 'white', 36, 0, 160, 60).style = Engine.FontStyle.Bold
end

local function title(run, reached, goal)
  if run.won then return run.hasWonAll and say.all or run.nextGame.chapters == run.game.chapters and say.won or say.last end
  local share = goal > 0 and reached / goal or 0
  return share >= 0.75 and say.close or share >= 0.4 and say.half or say.lost
end

local function round(face, sprite, color, x, y, run)
  local button = screen.picture(face, 'circle', color, x, y, 124, 124)
  screen.picture(button, sprite, 'white', 0, 0, 62, 62).raycastTarget = false
  screen.click(button.gameObject:AddComponent(Engine.Button), run)
end

-- Another game, or another chapter, shows itself as it does on the wall.
local function offer(button, game, level, isChapter)
  local frame = screen.picture(button, 'panel', 'sky-light', -228, 5, 115, 92)
  frame.raycastTarget = false
  frame.gameObject:AddComponent(Engine.Mask)
  picture = screen.frame(frame, 0, 0, 115, 92).gameObject:AddComponent(Engine.RawImage)
  picture.raycastTarget, picture.color = false, Engine.Color(1, 1, 1, 0)
  offered = game
  screen.text(button, game.name, 42, 'white', 72, 24, 440, 56, Engine.Alignment.MiddleLeft).style = Engine.FontStyle.Bold
  local number = texts.level(level)
  screen.text(button, isChapter and number or say.other:format(number), 30, 'white', 72, -22, 440, 42, Engine.Alignment.MiddleLeft)
end

function card.hide()
  if shown then Objects.Destroy(shown.gameObject) end
  if last then Objects.Destroy(last) end
  shown, offered, last, room = nil, nil, nil, nil
end

function card.isUp() return shown ~= nil end

--- The game has closed by itself: its last picture stays behind the card.
function card.cover()
  if room then room:SetActive(true) end
end

local function keep(picture)
  last = picture
  local frame = screen.frame(shown, 0, 0, 0, 0)
  frame.anchorMin, frame.anchorMax = Engine.Vector2(0, 0), Engine.Vector2(1, 1)
  room = frame.gameObject
  room:AddComponent(Engine.RawImage).texture = picture
  room:SetActive(false)
end

--- Each frame: the offered game's picture may come later than the card.
function card.update()
  if not offered or not offered.picture then return end
  picture.texture, picture.color = offered.picture, Engine.Color.white
  offered = nil
end

--- Shows how a run ended. It has: game, level, won, hasWonAll, play (the game itself), again(), games(); after a won level next(), with
--- the nextGame and nextLevel that it opens; last, a picture, if the game closes by itself.
function card.show(over, run)
  card.hide()
  shown = screen.picture(over, 'panel', 'white', 0, 0, 0, 0)
  shown.color = Engine.Color(0, 0, 0, 0)
  shown.transform.anchorMin, shown.transform.anchorMax = Engine.Vector2(0, 0), Engine.Vector2(1, 1)
  if run.last then keep(run.last) end
  local face = screen.picture(shown, 'panel-large', 'white', 0, 0, Width, Height)
  local place = face.transform
  place.anchorMin, place.anchorMax, place.pivot = Engine.Vector2(0.5, 0), Engine.Vector2(0.5, 0), Engine.Vector2(0.5, 0)
  place.anchoredPosition = Engine.Vector2(0, -Height)

  local reached, goal = count(run.play, 'reached'), count(run.play, 'goal')
  local hasBar, line = not run.won and goal > 0, nil
  if run.won then line = results(run) elseif not hasBar then line = told(run.play, 'reason') end
  screen.text(face, title(run, reached, goal), 64, 'ink', 0, (hasBar or line) and 98 or 74, Width - 80, 80).style = Engine.FontStyle.Bold
  if hasBar then progress(face, reached, goal, 38)
  elseif line then screen.text(face, line, run.won and 38 or 42, 'slate', 0, 38, Width - 80, 54) end

  local all = count(run.play, 'allStars')
  if all > 0 then collected(face, count(run.play, 'stars'), all, told(run.play, 'starSign') or 'star') end

  round(face, 'home', 'slate', -410, -72, run.games)
  if run.won then
    round(face, 'restart', 'sky', -265, -72, run.again)
    local isOther = run.nextGame ~= run.game
    local button = screen.button(face, isOther and '' or say.next, 'green', 146, -72, 648, 124, run.next)
    if isOther then offer(button, run.nextGame, run.nextLevel, run.nextGame.chapters == run.game.chapters) end
  else
    screen.button(face, say.again, 'green', 70, -72, 800, 124, run.again)
  end
  Tweens.TweenLocalPositionAxis(place, 1, place.localPosition.y + Height + Edge, 0.45):Ease(Ease.BackOut):RealTime(true)

  -- Who still taps as in the game presses nothing.
  local guard = screen.picture(shown, 'panel', 'white', 0, 0, 0, 0)
  guard.color = Engine.Color(0, 0, 0, 0)
  guard.transform.anchorMin, guard.transform.anchorMax = Engine.Vector2(0, 0), Engine.Vector2(1, 1)
  local function wait()
    Engine.Tweens.Stop(guard)
    Engine.Tweens.Later(Calm, function() Objects.Destroy(guard.gameObject) end):RealTime(true):TiedTo(guard)
  end
  Native.Ostrel.UI.EventTriggerListener.Get(guard.gameObject):add_onDown(wait)
  wait()
end

return card
