-- Values on their way through native code and back.

local Vector3 = Native.Engine.Vector3

function test_vectors_are_values()
  local a = Vector3(1, 2, 3)
  local b = a
  b.x = 5
  equal(5, a.x)
  near(10, (a * 2).x)
  equal(true, Vector3(1, 2, 3) == Vector3(1, 2, 3))
end

function test_long_numbers_stay_exact()
  local big = Native.System.Int64.MaxValue
  equal('9223372036854775807LL', tostring(big))
  equal(2 ^ 53, Native.System.Math.Abs(-2 ^ 53))
end

function test_texts_keep_their_bytes()
  local encoding = Native.System.Text.Encoding.UTF8
  equal('\xe4\xb8\x96\0x', encoding:GetString('\xe4\xb8\x96\0x'))
  equal(2, encoding:GetCharCount('\xe4\xb8\x96x'))
end
