-- Asks a web server. ./play --server starts one that serves the packed content.
local screen = require 'screen'
local Base = Native.Ostrel.Base
local sample = { title = 'Web 网络请求' }

local address = 'http://127.0.0.1:8081/AssetBundles/Android/files.txt'

function sample.open(page)
  local label = screen.text(page, address, 40, 'ink', 0, 160, 900, 700)
  local function show(text) if sample.isOpen then label.text = text end end
  sample.isOpen = true

  screen.button(page, 'Get 获取', 'green', -220, -400, 400, 110, function()
    Native.Ostrel.Script.HttpUtils.Instance:Get(address, 5, function(url, isNetworkError, isHttpError, error, status, text)
      show('Status ' .. status .. '\n' .. (error or text:sub(1, 200)))
    end)
  end)

  -- The same through the facade that loads lists and bundles; it knows four kinds of client.
  screen.button(page, 'Facade 统一接口', 'sky', 220, -400, 400, 110, function()
    local answer = Base.CCallbackResponse()
    answer.callback = function(response, ok) show(ok and #response.text .. ' characters' or 'Failed: ' .. response.error) end
    Base.CHttp.Instance:Request(Base.EMHTTP_METHOD.EMHTTP_METHOD_HTTPWEB, address, answer, 5)
  end)
end

function sample.close() sample.isOpen = false end

return sample
