/*
 * Fills override slots from Lua, then calls the C# methods and checks which body answered. The
 * constructor opens a runtime and sets the globals T and P, which the scripts use to reach the
 * patched classes. A slot is a field named __Makeup, an overload number and the method name; a
 * function in it replaces that overload, and nil restores the C# body. xUnit makes a new instance
 * per test, and disposing the runtime empties the slots, so one test's functions do not leak into
 * the next.
 */
namespace Engine.Tests.Scripts;

/// <summary>Override slots: a script function in place of any method of a marked class.</summary>
public sealed class SlotTests : IDisposable
{
    readonly ScriptRuntime scripts = new();

    public SlotTests() => scripts.Run("T = Native.Engine.Tests.Scripts P = T.Patched");

    public void Dispose() => scripts.Dispose();

    [Fact]
    public void EmptySlotsChangeNothing()
    {
        var p = new Patched(4);
        double still = 1;
        int number = 2;
        Assert.Equal((7, 5, 3, "ab", DayOfWeek.Friday), (p.value, p.auto, p.Sum(1, 2), p.Sum("a", "b"), p.Day()));
        Assert.Equal((true, "own", 5, -1, 1), (p.Exchange(ref number, out string text, in still), text, p.Guarded(2), p.Guarded(0), p.CallHidden()));
        Assert.Equal([0, 1], p.Steps(2));
        Assert.Equal((3, "Int32", 0, 6), (new Patched(-1).value, PatchedOf<int>.Name(), new PatchedOf<int>().Make(), new PatchedValue { x = 2 }.Twice(3)));
        // Counts the bytes this thread allocates, so even one small allocation per call through an
        // empty slot fails the test.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++) p.Nothing();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void AFunctionRunsInPlaceOfTheMethod()
    {
        var p = new Patched();
        // Functions for instance methods take self first, the one for Static does not. For ref and
        // out parameters the function returns the method's own result first and then the new
        // values in parameter order, as the Exchange line does.
        scripts.Run("""
            P.__Makeup0_Sum = function(self, a, b) return self.value * a * b end
            P.__Makeup0_Static = function(place) return 'script ' .. place.y end
            P.__Makeup0_Day = function() end
            P.__Makeup0_Nothing = function(self) self.value = 50 return 1 end
            P.__Makeup0_Exchange = function(self, number, text, still) return false, number + still, 'script' end
            P.__Makeup0_Hidden = function(self, a) return a + 1 end
            P.__Makeup0_get_auto = function() return 99 end
            P.__Makeup0_set_written = function(self, value) seen = value end
            P.__Makeup0_Steps = function() return {7, 8} end
            P.__Makeup0_Closure = function(self, a) return function() return a end end
            P.__Makeup0_Describe = function(self, count) return 'script and ' .. self:__Base_Describe(count + 1) end
            """);
        // The function reaches the C# body through __Base_Describe, here with 2 + 1 = 3; calling
        // Describe itself would enter the slot again.
        Assert.Equal("script and base 3", p.Describe(2));
        // Slot 0 holds the numeric overload alone: 3 * 2 * 5 comes from Lua, while the text
        // overload still joins "a" and "b" in C#.
        Assert.Equal((3 * 2 * 5, "ab"), (p.Sum(2, 5), p.Sum("a", "b")));
        Assert.Equal("script 2", Patched.Static(new Vector3(1, 2, 3)));
        // A function that returns nothing yields the default of the return type.
        Assert.Equal(default, p.Day());
        int number = 2;
        double still = 1.5;
        // Lua returns 2 + 1.5 = 3.5 for the ref int, which arrives cut to 3.
        Assert.Equal((false, "script", 3), (p.Exchange(ref number, out string text, in still), text, number));
        Assert.Equal((2, 99), (p.CallHidden(), p.auto));
        p.written = 12;
        // The setter function replaces the C# setter; 12 is seen through the Lua global it wrote.
        Assert.Equal((3, 12), (p.value, scripts.Global<int>("seen")));
        Assert.Equal([7, 8], p.Steps(1));
        Assert.Equal(4, p.Closure(4)());
        p.Nothing();
        Assert.Equal(50, p.value);

        // With slot 0 emptied, Sum(1, 2) is 3 again, and slot 1 now answers for the text overload.
        scripts.Run("assert(P.__Makeup0_Sum) P.__Makeup0_Sum = nil assert(P.__Makeup0_Sum == nil) P.__Makeup1_Sum = function(self, a) return a end");
        Assert.Equal((3, "a"), (p.Sum(1, 2), p.Sum("a", "b")));
    }

    [Fact]
    public void AConstructorSlotRunsAfterTheConstructor()
    {
        scripts.Run("P._c__Makeup1_ctor = function(self, value) seen = self.value self.value = value * 100 end");
        // The C# constructor has already left 5 in value when the function runs, so seen is 5; the
        // function then writes 2 * 100 = 200.
        Assert.Equal((200, 5.0), (new Patched(2).value, scripts.Global<double>("seen")));
        // With empty slots an argument of -1 gives 3, here -100, so the function runs on that path
        // too. The constructor without arguments has another slot and keeps 3.
        Assert.Equal((-100, 3), (new Patched(-1).value, new Patched().value));
    }

    [Fact]
    public void GenericsHaveSlotsForEachClosedType()
    {
        scripts.Run("""
            generic = Native.generic
            generic(T.PatchedOf, Native.System.Int32).__Makeup0_Make = function() return 5 end
            generic(T.PatchedOf, Native.System.Int32).__Makeup0_Name = function() return 'script' end
            P.__Makeup0_Get = function(self, name) return name end
            P.__Makeup1_Get = function(self, type, name) return type end
            T.PatchedValue.__Makeup0_Twice = function(self, a) return self.x end
            """);
        // The functions belong to PatchedOf<int>; PatchedOf<float> has slots of its own, still
        // empty.
        Assert.Equal((5, 0f, "script", "Single"), (new PatchedOf<int>().Make(), new PatchedOf<float>().Make(), PatchedOf<int>.Name(), PatchedOf<float>.Name()));
        // The slot of the generic Get receives no type argument: its first value after self is the
        // name "n".
        Assert.Equal(("n", typeof(int)), (new Patched().Get<string>("n"), new Patched().Get(typeof(int), "n")));
        Assert.Equal(2, new PatchedValue { x = 2 }.Twice(3));
    }

    [Fact]
    public void OnlyWrittenMethodsHaveSlots()
    {
        // The slots are public fields of a non-public nested type, so their names can be read by
        // reflection.
        string[] names = typeof(Patched).GetNestedType("__Slots", System.Reflection.BindingFlags.NonPublic).GetFields().Select(f => f.Name).ToArray();
        Assert.DoesNotContain(names, n => n.Contains("cctor") || n.Contains('<') || n.Contains("Generic"));
        Assert.Equal(2, names.Count(n => n.EndsWith("_Sum")));
        Assert.Contains("__Makeup0_Begin", names);
        // Writing to an overload number that does not exist raises an error instead of quietly
        // adding a Lua field.
        Assert.Contains("has no static member '__Makeup5_Sum'", Assert.Throws<ScriptException>(() => scripts.Run("P.__Makeup5_Sum = print")).Message);
    }

    [Fact]
    public void FailuresReachTheCallerAndTheLineIsRight()
    {
        scripts.Run("P.__Makeup0_Sum = function() error('in the slot') end P.__Makeup0_Day = function() return 'text' end");
        Assert.Contains("in the slot", Assert.Throws<ScriptException>(() => new Patched().Sum(1, 2)).Message);
        Assert.Contains("wanted a number", Assert.Throws<ScriptException>(() => new Patched().Day()).Message);
        var error = Assert.Throws<InvalidOperationException>(new Patched().Fail);
        // The message of Fail must occur in its own stack trace.
        Assert.Contains(error.Message, error.StackTrace);
        // The error crosses from Lua through the C# Sum back to Lua, where pcall catches it;
        // select(2, ...) drops the leading false.
        Assert.Contains("in the slot", (string)scripts.Run("return select(2, pcall(function() return P():Sum(1, 2) end))")[0]);
        // Disposing must empty the slots, or Sum would still enter a closed runtime. The test's
        // own Dispose runs afterwards, so a second call has to be harmless.
        scripts.Dispose();
        Assert.Equal(3, new Patched().Sum(1, 2));
    }
}
