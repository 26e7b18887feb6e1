-- Calls a function whose error must not stop its caller: it is logged. Returns whether it worked, and its first result.
return function(call, ...)
  local worked, result = xpcall(call, debug.traceback, ...)
  if worked then return true, result end
  Native.Engine.Log.Error(result)
  return false
end
