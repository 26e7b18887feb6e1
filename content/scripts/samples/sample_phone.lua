-- The services of a phone. A desktop stands in for it; a developer is asked how it shall answer.
local screen = require 'screen'
local sample = { title = 'Phone 手机服务' }

function sample.open(page)
  local label = screen.text(page, 'The answer shows here', 42, 'ink', 0, 500, 900, 300)
  local function show(text) if sample.isOpen then label.text = text end end
  sample.isOpen = true

  local sdk = Native.Korvath.KorvathSDK.Instance
  sdk:SetReviewListener(function() end, function() show('The review is done 评价完成') end)
  local buttons = {
    { 'Log in 登录', 'sky', function()
      sdk:Login(function(code, message, token, id) show(code == 0 and 'Player 玩家 ' .. id or 'No login: ' .. message) end, 'guestLogin')
    end },
    { 'Pay 支付', 'green', function()
      sdk:PayOrder(1, '1', '4.99', 'gems.small', 'order 7', '', false, 1, function(paid, code, text)
        show((paid and 'Paid: ' or 'Not paid: ') .. text)
      end, '1', '60 gems')
    end },
    { 'Share 分享', 'violet', function()
      sdk:ShareFacebook('https://example.org/gift', function(shared, code, text) show(shared and 'Shared 已分享' or 'Not shared: ' .. (text or 'cancelled')) end)
    end },
    { 'Rate 评价', 'orange', function() sdk:ReviewStart() end },
  }
  for i, entry in ipairs(buttons) do screen.button(page, entry[1], entry[2], 0, 350 - i * 170, 640, 130, entry[3]) end
end

function sample.close() sample.isOpen = false end

return sample
