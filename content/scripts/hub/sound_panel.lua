-- How loud the client is: what was set, and the panel that sets it.
local screen, texts = require 'screen', require 'texts'
local Engine, Sound = Native.Engine, Native.Ostrel.Script.SoundEngine
local sounds = {}

local volumes = { { 'music', 'BGM' }, { 'sounds', 'SFX' }, { 'buttons', 'UI' } }
local crossed    -- lies over the speaker on the wall whenever nothing can be heard

-- Sliders and preferences keep a share of the loudness, the mixer takes decibels.
local function share(group) return Engine.Preferences.GetFloat('volume ' .. group, 0.8) end
local function apply(group, value) Sound.SetVolume(Sound.ChannelGroup[group], value > 0 and 20 * math.log10(value) or -80) end

local function isSilent() return Engine.Preferences.GetInt('silent') == 1 end

local function showSpeaker()
  local loudest = 0
  for _, entry in ipairs(volumes) do loudest = math.max(loudest, share(entry[2])) end
  crossed:SetActive(isSilent() or loudest == 0)
end

local function silence(value)
  Engine.SoundListener.volume = value and 0 or 1
  Engine.Preferences.SetInt('silent', value and 1 or 0)
  showSpeaker()
end

--- Sets the mixer as the player left it.
function sounds.apply()
  for _, entry in ipairs(volumes) do apply(entry[2], share(entry[2])) end
end

--- The wall is there, with the mark that crosses out its speaker.
function sounds.begin(mark)
  crossed = mark
  silence(isSilent())
end

--- show(height, fill) opens a panel.
function sounds.show(show)
  show(930, function(panel)
    screen.text(panel, texts.sound, 64, 'ink', 0, 375, 760, 90).style = Engine.FontStyle.Bold
    screen.text(panel, texts.allSound, 40, 'ink', -240, 235, 280, 70, Engine.Alignment.MiddleLeft).style = Engine.FontStyle.Bold
    local sliders = {}
    local function set(value)
      silence(not value)
      for _, group in ipairs(sliders) do group.alpha, group.interactable = value and 1 or 0.35, value end
    end
    screen.switch(panel, 300, 235, not isSilent(), set)
    for i, entry in ipairs(volumes) do
      local y, group = 235 - i * 165, entry[2]
      local row = screen.frame(panel, 0, y, 780, 120)
      sliders[i] = row.gameObject:AddComponent(Engine.CanvasGroup)
      screen.text(row, texts[entry[1]], 40, 'slate', -240, 0, 280, 70, Engine.Alignment.MiddleLeft)
      screen.slider(row, 130, 0, 480, share(group), function(value)
        apply(group, value)
        Engine.Preferences.SetFloat('volume ' .. group, value)
        showSpeaker()
      end)
    end
    set(not isSilent())
  end)
end

return sounds
