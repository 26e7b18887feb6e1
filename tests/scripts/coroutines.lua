-- Native calls, errors and callbacks inside coroutines.

local List = Native.generic(Native.System.Collections.Generic.List, Native.System.String)

function test_a_coroutine_calls_native_code_between_yields()
  local list = List()
  local work = coroutine.wrap(function()
    for i = 1, 3 do
      list:Add('item ' .. i)
      coroutine.yield(list.Count)
    end
  end)
  equal({ 1, 2, 3 }, { work(), work(), work() })
end

function test_an_error_ends_only_its_coroutine()
  local list = List()
  local work = coroutine.create(function() return list[5] end)
  local ok, message = coroutine.resume(work)
  equal(false, ok)
  fails('out of range', function() error(message) end)
  equal('dead', coroutine.status(work))
  equal(0, list.Count)
end

function test_a_native_callback_fails_and_is_caught()
  local list = List()
  list:Add('x')
  fails('from the callback', function() list:ForEach(function() error('from the callback') end) end)
  list:Add('y')
  fails('from the order', function() list:Sort(function() error('from the order') end) end)
  fails('yield across', function()
    local ok, message = coroutine.resume(coroutine.create(function() list:ForEach(coroutine.yield) end))
    error(message)
  end)
end

function test_an_endless_recursion_that_resumes_coroutines_leaves_them_usable()
  local many = coroutine.create(function() while true do coroutine.yield(unpack({}, 1, 1000)) end end)
  local function again(...) coroutine.resume(many) return again(...) + 1 end
  for _ = 1, 1001 do pcall(again, unpack({}, 1, 5000)) end
  equal(1, coroutine.wrap(function() return 1 end)())
end
