-- Files, archives, hashes and texts of the library.
local screen = require 'screen'
local Utility = Native.Ostrel.Script.Utility
local sample = { title = 'Files 文件' }

function sample.open(page)
  local folder = Utility.GetPersistentDataPath() .. '/sample'
  local lines = {}
  local function say(...) lines[#lines + 1] = table.concat({ ... }, ' ') end

  Native.System.IO.Directory.CreateDirectory(folder .. '/notes')
  Utility.WriteTextFile(folder .. '/notes/a.txt', 'First 第一')
  Utility.WriteTextFile(folder .. '/notes/b.txt', ('Second '):rep(500))
  local archive = folder .. '/notes.zip'
  Utility.CreateZip(archive, nil, folder .. '/notes', 9, Native.System.IO.FileAccess.Read, Native.System.IO.FileShare.Read)
  say('Archive:', #Utility.ReadAllBytes(archive), 'bytes')

  say('MD5:', Utility.Md5('Ostrel'))
  say('Length in bytes:', Utility.GetStringByteLen('你好'))
  say('1.10 after 1.9:', tostring(Utility.VersionIsHigher('1.10', '1.9')))
  say('Processors:', Utility.GetCPUCount())
  say('Time zone:', Utility.GetTimezoneStr())

  local label = screen.text(page, table.concat(lines, '\n'), 40, 'ink', 0, 200, 920, 700)
  Utility.DecompressFileAsync(archive, folder .. '/unpacked', function(ok)
    lines[#lines + 1] = 'Unpacked: ' .. tostring(ok) .. ', ' .. Utility.ReadTextFile(folder .. '/unpacked/a.txt')
    if not Native.Engine.Objects.IsNone(label) then label.text = table.concat(lines, '\n') end
  end, nil)
end

return sample
