-- A guide that darkens all but the button it talks about; and a hole that a picture leaves open.
local screen = require 'screen'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Guide 引导' }

function sample.open(page)
  local told = screen.text(page, 'Follow the light. 跟着亮处走。', 42, 'ink', 0, 630, 900, 70)
  local dark, step = nil, 1
  local steps = {}
  local function next_step(number)
    if number ~= step then return end
    step = step + 1
    if steps[step] then
      dark:SetArrow(steps[step].transform)
      told.text = 'Well done. Now the next. 很好，下一个。'
    else
      dark.gameObject:SetActive(false)
      told.text = 'You know the way. 你已学会。'
    end
  end
  local places = { { -250, 420 }, { 250, 250 }, { -100, 80 } }
  for i, place in ipairs(places) do
    steps[i] = screen.button(page, 'Step 步骤 ' .. i, 'orange', place[1], place[2], 360, 130, function() next_step(i) end)
  end

  -- The dark picture lies under the mask and shows only beside it.
  local view = screen.picture(page, 'stripes', 'teal', 0, -330, 800, 420)
  view.type = Engine.Image.Type.Tiled
  local window = screen.picture(view, 'circle', 'white', -120, 0, 300, 300)
  window.type = Engine.Image.Type.Simple
  window.gameObject:AddComponent(Native.HoleMask).showGraphic = false
  local cover = Engine.GameObject('Cover', Native.HoleImage)
  cover.transform:SetParent(window.transform, false)
  cover.transform.sizeDelta, cover.transform.anchoredPosition = Engine.Vector2(800, 420), Engine.Vector2(120, 0)
  cover:GetComponent(Native.HoleImage).color = Engine.Color(0.1, 0.12, 0.2, 0.8)
  local way = 1
  function sample.update(seconds)
    local at = window.transform.anchoredPosition
    if math.abs(at.x) > 220 then way = at.x > 0 and -1 or 1 end
    at.x = at.x + way * 120 * seconds
    window.transform.anchoredPosition = at
    cover.transform.anchoredPosition = Engine.Vector2(-at.x, 0)
  end

  local overlay = Engine.GameObject('Dark', UI.UIMakeHole)
  overlay.transform:SetParent(page.transform, false)
  overlay.transform.sizeDelta = Engine.Vector2(1000, 1130)
  dark = overlay:GetComponent(UI.UIMakeHole)
  dark.color = Engine.Color(0.1, 0.12, 0.2, 0.7)
  dark:SetArrow(steps[1].transform)
end

return sample
