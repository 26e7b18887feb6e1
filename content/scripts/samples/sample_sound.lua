-- Music that fades from track to track, ambience, voices, and a volume for each group.
local screen = require 'screen'
local Script = Native.Ostrel.Script
local Sound, Music = Script.SoundEngine, Script.MusicController
local sample = { title = 'Sound 声音' }

-- The sliders reach from silence over 0 decibels to twice as loud.
local quietest, loudest = -40, 6

function sample.open(page)
  local told = screen.text(page, '', 38, 'ink', 0, 620, 900, 60)
  local groups = { { 'Master', 'All 总音量' }, { 'BGM', 'Music 音乐' }, { 'SFX', 'Effects 音效' }, { 'UI', 'Buttons 按钮' } }
  for i, entry in ipairs(groups) do
    local group, y = Sound.ChannelGroup[entry[1]], 660 - i * 150
    screen.text(page, entry[2], 38, 'slate', -330, y, 260, 60)
    local at = (Sound.GetVolume(group) - quietest) / (loudest - quietest)
    screen.slider(page, 60, y, 460, at, function(value)
      local volume = value > 0 and quietest + value * (loudest - quietest) or -80
      Sound.SetVolume(group, volume)
      told.text = string.format('%s %.0f dB', entry[2], volume)
    end)
    screen.button(page, 'Mute', 'slate', 400, y, 160, 90, function()
      Sound.SetMute(group, not Sound.GetMute(group))
      told.text = entry[2] .. (Sound.GetMute(group) and ' is silent 静音' or ' sounds 有声')
    end)
  end

  local function play(id)
    Music.SetBackgroundMusic(id, true, true, function(length) told.text = string.format('Track 曲目 %d: %.0f s', id, length) end)
  end
  local buttons = {
    { 'Track 曲目 1', 'violet', function() play(1) end },
    { 'Track 曲目 2', 'violet', function() play(2) end },
    { 'Sea 海浪', 'sky', function() Music.PlayBGSAudio(3) end },
    { 'No sea 停止', 'sky', function() Music.StopBGSAudio() end },
    { 'Voice 人声', 'pink', function() Music.PlayHeroAudio(1) end },
    { 'Effect 音效', 'orange', function() Music.PlayFxAudio(300042, false, false) end },
  }
  for i, entry in ipairs(buttons) do
    local button = screen.button(page, entry[1], entry[2], (i - 1) % 2 * 450 - 225, -110 - math.floor((i - 1) / 2) * 165, 420, 130, entry[3])
    button.gameObject:AddComponent(Script.UISound)
  end
end

return sample
