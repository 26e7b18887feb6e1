-- The card at the end of a run. It slides in from below when the game has shown its ending, which stays in sight above it.
local screen = require 'screen'
local Native, Engine = Native, Native.Engine
local Preferences, Objects, Tweens, Ease = Engine.Preferences, Engine.Objects, Engine.TransformTweens, Engine.Ease
local card = {}

local Width, Height = 1000, 500

local words = {
  en = { won = 'You did it!', all = 'All levels won!', last = 'Last level won!', close = 'So close!', half = 'Getting there!', lost = 'Try again!',
         next = 'Next', again = 'Again', best = 'New best!', move = '1 move', moves = '%d moves', record = 'Best %s' },
  zh = { won = '成功！', all = '全部通关！', last = '最后一关通过！', close = '就差一点！', half = '有进步！', lost = '再试一次！',
         next = '下一关', again = '再来一次', best = '新纪录！', move = '1 步', moves = '%d 步', record = '最佳 %s' },
}
local say = words[require('texts').language]

local shown    -- holds the card and what keeps touches from the game

-- What a game does not count is 0.
local function count(play, name)
  local has, value = pcall(function() return play[name] end)
  return has and tonumber(value) or 0
end

local function clock(seconds) return ('%d:%02d'):format(seconds / 60, seconds % 60) end

-- Time, moves and the best of them, as far as the game counts.
local function results(face, run, y)
  local seconds, moves = count(run.play, 'seconds'), count(run.play, 'moves')
  local texts = {}
  if moves > 0 then texts[1] = moves == 1 and say.move or say.moves:format(moves) end
  if seconds > 0 then
    texts[#texts + 1] = clock(seconds)
    local key = 'best ' .. run.game.folder .. ' ' .. run.level
    local best = Preferences.GetFloat(key, 0)
    -- Whole seconds are what one sees.
    if best == 0 or math.floor(seconds) < math.floor(best) then
      Preferences.SetFloat(key, seconds)
      Preferences.Save()
      if best > 0 then texts[#texts + 1] = say.best end
    else
      texts[#texts + 1] = say.record:format(clock(best))
    end
  end
  screen.text(face, table.concat(texts, '   ·   '), 42, 'slate', 0, y, Width - 80, 60)
end

-- How far one came; of a hundred that are no things to count, in percent.
local function progress(face, reached, goal, y)
  local track = screen.picture(face, 'pill', 'grey', -70, y, 620, 36)
  local share = math.min(reached / goal, 1)
  if share > 0 then screen.picture(track, 'pill', 'yellow-dark', (share - 1) * 310, 0, math.max(share * 620, 36), 36) end
  screen.text(face, goal == 100 and reached .. ' %' or reached .. ' / ' .. goal, 44, 'ink', 350, y, 220, 60).style = Engine.FontStyle.Bold
end

local function title(run, reached, goal)
  if run.won then return run.hasWonAll and say.all or run.next and say.won or say.last end
  local share = goal > 0 and reached / goal or 0
  return share >= 0.75 and say.close or share >= 0.4 and say.half or say.lost
end

local function round(face, sprite, color, x, y, run)
  local button = screen.picture(face, 'circle', color, x, y, 132, 132)
  screen.picture(button, sprite, 'white', 0, 0, 66, 66).raycastTarget = false
  button.gameObject:AddComponent(Engine.Button).onClick:AddListener(run)
end

function card.hide()
  if shown then Objects.Destroy(shown.gameObject) end
  shown = nil
end

--- Shows how a run ended. It has: game, level, won, hasWonAll, play (the game itself), again(), games(); next() after a won level that is
--- not the last one; other and choose() for the game that is offered instead.
function card.show(over, run)
  card.hide()
  shown = screen.picture(over, 'panel', 'white', 0, 0, 0, 0)
  shown.color = Engine.Color(0, 0, 0, 0)
  shown.transform.anchorMin, shown.transform.anchorMax = Engine.Vector2(0, 0), Engine.Vector2(1, 1)
  local face = screen.picture(shown, 'panel-large', 'white', 0, 0, Width, Height)
  local place = face.transform
  place.anchorMin, place.anchorMax, place.pivot = Engine.Vector2(0.5, 0), Engine.Vector2(0.5, 0), Engine.Vector2(0.5, 0)
  place.anchoredPosition = Engine.Vector2(0, -Height)

  local reached, goal = count(run.play, 'reached'), count(run.play, 'goal')
  screen.text(face, title(run, reached, goal), 76, 'ink', 0, 165, Width - 80, 100).style = Engine.FontStyle.Bold
  if run.won then results(face, run, 75)
  elseif goal > 0 then progress(face, reached, goal, 75) end

  round(face, 'home', 'slate', -400, -110, run.games)
  local main = run.next or run.won and run.choose
  if not main then
    screen.button(face, say.again, 'green', 80, -110, 760, 140, run.again)
  else
    round(face, 'restart', 'sky', -240, -110, run.again)
    local button = screen.button(face, run.next and say.next or run.other.name, 'green', 155, -110, 610, 140, main)
    if not run.next and run.other.picture then
      local tile = screen.frame(button, -235, 5, 100, 100).gameObject:AddComponent(Engine.RawImage)
      tile.texture, tile.raycastTarget = run.other.picture, false
    end
  end
  Tweens.TweenLocalPositionAxis(place, 1, place.localPosition.y + Height + 40, 0.45):Ease(Ease.BackOut):RealTime(true)
end

return card
