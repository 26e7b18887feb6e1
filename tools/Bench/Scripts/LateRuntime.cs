using System.Runtime.InteropServices;

namespace Bench.Scripts;

/// <summary>
/// The same script in a runtime made late in a long session, against one made at its start: much of the address space is
/// taken by then, and compiled scripts need a place near their library.
/// </summary>
class LateRuntime : Row
{
    const string Loop = "return function() local sum = 0 for i = 1, 3000000 do sum = sum + i % 7 end return sum end";

    public override string name => "script in a runtime made late, against the first";
    public override double target => 1.3;

    public override double Measure()
    {
        using var first = new ScriptRuntime();
        var early = ((ScriptFunction)first.Run(Loop)[0]).As<Action>();
        early();
        // Nobody writes into it, so it takes addresses only. Small blocks fill the gaps that large ones leave.
        var taken = new List<nint>();
        for (int kilobytes = 64 << 10; kilobytes >= 256; kilobytes /= 4)
            for (int i = 0; i < 100; i++) taken.Add(Marshal.AllocHGlobal(kilobytes << 10));
        try
        {
            using var scripts = new ScriptRuntime();
            return Ratio(((ScriptFunction)scripts.Run(Loop)[0]).As<Action>(), early);
        }
        finally { taken.ForEach(Marshal.FreeHGlobal); }
    }
}
