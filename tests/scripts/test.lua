-- What every script test file gets: equal, near, fails. A test is a global function whose name begins with "test".

function equal(wanted, got, what)
  if wanted == got then return end
  if type(wanted) == 'table' and type(got) == 'table' then
    for key, value in pairs(wanted) do equal(value, got[key], (what or 'table') .. '.' .. tostring(key)) end
    for key in pairs(got) do
      if wanted[key] == nil then error((what or 'table') .. ' has an extra ' .. tostring(key), 2) end
    end
    return
  end
  error((what and what .. ': ' or '') .. 'wanted ' .. tostring(wanted) .. ', got ' .. tostring(got), 2)
end

function near(wanted, got, within)
  if math.abs(wanted - got) > (within or 1e-5) then error('wanted about ' .. wanted .. ', got ' .. tostring(got), 2) end
end

--- Runs a function that must fail, and returns its message. With a text, the message must contain it.
function fails(part, run)
  local ok, message = pcall(run)
  if ok then error('wanted a failure with "' .. part .. '"', 2) end
  if not tostring(message):find(part, 1, true) then error('wanted a failure with "' .. part .. '", got "' .. tostring(message) .. '"', 2) end
  return message
end
