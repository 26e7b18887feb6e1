-- Talks to the game server. ./play --server starts one; it sends back what it gets.
local screen = require 'screen'
local Net = Native.Ostrel.Script.Net
local sample = { title = 'Game server 服务器' }
local net, label, lines

-- What the local server is asked for stands in the module of a message.
local ECHO, BURST = 1, 3

local function say(text)
  lines[#lines + 1] = text
  if #lines > 12 then table.remove(lines, 1) end
  label.text = table.concat(lines, '\n')
end

-- The codes are those of Net.ConnectErrorCode and of SOCKET_ERROR.
local function connected(code, reason)
  say(code == 0 and 'Connected' or 'No connection: ' .. code .. ', reason ' .. reason)
end

local function received(from, to, module, action, sid, payload)
  say('Message ' .. action .. ' with id ' .. sid .. ': ' .. payload)
end

function sample.open(page)
  lines = {}
  label = screen.text(page, 'Connect first', 40, 'ink', 0, 160, 900, 800)
  net = Native.Engine.GameObject('Net'):AddComponent(Net)
  net:RegistMessageFunction(received)
  screen.button(page, 'Connect 连接', 'green', -300, -400, 280, 110, function() net:Connect('127.0.0.1', 7000, 1, connected) end)
  screen.button(page, 'Hello 你好', 'sky', 0, -400, 280, 110, function() net:SendMessage(1, 2, ECHO, 100, 'Hello 你好') end)
  -- A payload is a text of raw bytes: here the number 5.
  screen.button(page, 'Five 五条', 'sky', 300, -400, 280, 110, function() net:SendMessage(1, 2, BURST, 500, '\5\0\0\0') end)
  screen.button(page, 'Leave 断开', 'slate', 0, -540, 280, 110, function() net:Disconnect() say('Left') end)
end

function sample.close() Native.Engine.Objects.Destroy(net.gameObject) end

return sample
