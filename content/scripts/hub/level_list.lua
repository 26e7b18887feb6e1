-- The panel with the levels of a game and all its chapters, and the one to win next in sight.
local screen, games = require 'screen', require 'games'
local Engine = Native.Engine

local Row, RowsSeen = 180, 6.5    -- half a row tells that there are more

--- show(height, fill) opens a panel, start(game, level) a level. A game with one level starts at once.
return function(game, show, start)
  local chapters = game.chapters
  if #chapters == 1 and game.levels == 1 then return start(game, 1) end
  local nextChapter, next = games.next(game)
  local rows, nextRow = 0, 0
  for _, chapter in ipairs(chapters) do
    if #chapters > 1 then rows = rows + 0.6 end
    if chapter == nextChapter then nextRow = rows + math.floor((next - 1) / 4) end
    rows = rows + math.ceil(chapter.levels / 4)
  end
  local seen = math.min(rows, RowsSeen) * Row
  local height = 300 + seen
  show(height, function(panel)
    screen.text(panel, game.name, 64, 'ink', 0, height / 2 - 110, 760, 90).style = Engine.FontStyle.Bold
    screen.text(panel, game.what, 34, 'slate', 0, height / 2 - 195, 760, 90)
    -- The next level to win is in sight, below what was won last.
    local list = screen.list(panel, 0, (height - seen) / 2 - 250, 780, seen, rows * Row, (nextRow - 1.5) * Row)
    local y = rows / 2 * Row
    for _, chapter in ipairs(chapters) do
      if #chapters > 1 then
        screen.text(list, chapter.name, 40, 'slate', 0, y - 0.3 * Row, 700, 60, Engine.Alignment.MiddleLeft).style = Engine.FontStyle.Bold
        y = y - 0.6 * Row
      end
      for level = 1, chapter.levels do
        local column, row = (level - 1) % 4, math.floor((level - 1) / 4)
        local won, isNext = games.hasWon(chapter, level), chapter == nextChapter and level == next
        local button = screen.button(list, tostring(level), won and 'yellow-dark' or isNext and 'green' or 'sky',
          (column - 1.5) * 185, y - (row + 0.5) * Row, 160, 150, function() start(chapter, level) end)
        if won then screen.picture(button, 'star', 'white', 52, 52, 56, 56).raycastTarget = false end
      end
      y = y - math.ceil(chapter.levels / 4) * Row
    end
  end)
end
