using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;

namespace Bench.Scripts;

/// <summary>
/// Calls from a runtime that was made late in a long session, against one from its start. By then the runtime's own areas and
/// those of its threads may have taken all room that the script library can use for compiled code: 1 GB on both sides of it.
/// </summary>
class LateRuntime : Row
{
    const long Reach = 1L << 30;
    const int Private = 0x02, Anonymous = 0x20, WithoutMemory = 0x4000;

    public override string name => "script calls from a runtime made late in a long session, against an early one";

    /// <summary>Uncompiled calls take about one and a half times as long; compiling them again and again takes hundreds of times.</summary>
    public override double target => 2.5;

    [DllImport("libc")] static extern nint mmap(nint address, nint size, int access, int flags, int file, nint offset);
    [DllImport("libc")] static extern int munmap(nint address, nint size);

    public override double Measure()
    {
        using ScriptRuntime early = Make(out Action before);
        before();
        List<(nint at, nint size)> taken = OperatingSystem.IsLinux() ? TakeRoom() : [];
        try
        {
            using ScriptRuntime late = Make(out Action after);
            return Ratio(after, before);
        }
        finally { foreach ((nint at, nint size) in taken) munmap(at, size); }
    }

    static ScriptRuntime Make(out Action calls)
    {
        var scripts = new ScriptRuntime();
        scripts.globals.Set("target", new ScriptCalls.Target());
        calls = ((ScriptFunction)scripts.Run(ScriptCalls.Loop)[0]).As<Action>();
        return scripts;
    }

    /// <summary>Reserves every gap around the library, which costs no memory.</summary>
    static List<(nint at, nint size)> TakeRoom()
    {
        var areas = new List<(long from, long to)>();
        long library = 0;
        foreach (string line in File.ReadAllLines("/proc/self/maps"))
        {
            string[] ends = line[..line.IndexOf(' ')].Split('-');
            areas.Add((long.Parse(ends[0], NumberStyles.HexNumber), long.Parse(ends[1], NumberStyles.HexNumber)));
            if (library == 0 && line.Contains("luajit")) library = areas[^1].from;
        }
        var taken = new List<(nint, nint)>();
        for (int i = 1; i < areas.Count; i++)
        {
            long from = Math.Max(areas[i - 1].to, library - Reach), size = Math.Min(areas[i].from, library + Reach) - from;
            if (size > 0 && mmap((nint)from, (nint)size, 0, Private | Anonymous | WithoutMemory, -1, 0) is not -1 and var at) taken.Add((at, (nint)size));
        }
        return taken;
    }
}
