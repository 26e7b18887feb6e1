/*
 * Runs the loop of ScriptCalls in our runtime and in NLua, each with a Target of its own; a target
 * of 0.12 asks ours to take at most about an eighth of NLua's time.
 */
namespace Bench.Scripts;

/// <summary>The same call through a general binding library.</summary>
class ScriptCallsToNLua : Row
{
    public override string name => "script calls a method with two numbers, against NLua";
    public override double target => 0.12;

    public override double Measure()
    {
        using var scripts = new ScriptRuntime();
        scripts.globals.Set("target", new ScriptCalls.Target());
        var ours = ((ScriptFunction)scripts.Run(ScriptCalls.Loop)[0]).As<Action>();

        using var other = new NLua.Lua();
        other["target"] = new ScriptCalls.Target();
        var theirs = (NLua.LuaFunction)other.DoString(ScriptCalls.Loop)[0];
        return Ratio(ours, () => theirs.Call(), 5);
    }
}
