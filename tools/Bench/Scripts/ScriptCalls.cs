/*
 * Times 200,000 script calls of Target.Add against as many calls of Bare, an unmanaged function
 * that does the same sum. Measure registers both as globals of one runtime and fetches a looping
 * function for each. After the ratio is taken, one more run checks that the calls allocate nothing
 * per call.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Bench.Scripts;

/// <summary>A script calls a method of an object with two numbers, against a bare function that the script library calls itself.</summary>
unsafe class ScriptCalls : Row
{
    internal const string Loop = "return function() local target = target for i = 1, 200000 do target:Add(i, 2) end end";

    public override string name => "script calls a method with two numbers, against a bare C function";
    public override double target => 1.6;

    public class Target
    {
        public double sum;
        public double Add(double a, double b) => sum = a + b;
    }

    // Declared as usual; the engine's own declarations of these are quicker, which is part of what this row measures.
    [DllImport("luajit")] static extern double lua_tonumber(nint state, int index);
    [DllImport("luajit")] static extern void lua_pushnumber(nint state, double value);

    static double bareSum;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Bare(nint state)
    {
        // Stores the sum in a field, as Target.Add does, so both sides do the same work.
        bareSum = lua_tonumber(state, 1) + lua_tonumber(state, 2);
        lua_pushnumber(state, bareSum);
        // Tells Lua how many results lie on the stack.
        return 1;
    }

    /// <summary>
    /// The resolver must be in place before the first luajit import is called. An assembly accepts
    /// only one; setting a second throws.
    /// </summary>
    static ScriptCalls() => NativeLibrary.SetDllImportResolver(typeof(ScriptCalls).Assembly, LuaLibrary.Find);

    public override double Measure()
    {
        using var scripts = new ScriptRuntime();
        scripts.globals.Set("target", new Target());
        LuaLibrary.lua_pushcclosure(scripts.state.pointer, &Bare, 0);
        scripts.globals.Set("bare", scripts.state.Read<ScriptFunction>(-1));
        scripts.state.Pop(1);
        var ours = ((ScriptFunction)scripts.Run(Loop)[0]).As<Action>();
        var bare = ((ScriptFunction)scripts.Run("return function() local bare = bare for i = 1, 200000 do bare(i, 2) end end")[0]).As<Action>();

        double ratio = Ratio(ours, bare);
        long before = GC.GetAllocatedBytesForCurrentThread();
        ours();
        // Whole division by the loop's count: up to 199,999 bytes in total count as zero, so a few
        // single allocations pass, while one byte per call fails.
        long allocated = (GC.GetAllocatedBytesForCurrentThread() - before) / 200000;
        if (allocated > 0) throw new InvalidOperationException("Calls with plain numbers allocated " + allocated + " bytes");
        return ratio;
    }
}
