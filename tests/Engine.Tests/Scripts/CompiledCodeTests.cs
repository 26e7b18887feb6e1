/*
 * Checks that scripts stay fast whether or not there is free address space near the LuaJIT
 * library. One test reads the process's memory map, occupies the gaps around the library and times
 * a script in a fresh runtime; the other calls one script function many times from native code.
 */
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;

namespace Engine.Tests.Scripts;

/// <summary>LuaJIT runs compiled code only within 1 GB of its own library.</summary>
public class CompiledCodeTests
{
    const long Reach = 1L << 30;
    const int Unused = 0x02 | 0x20 | 0x4000;

    [DllImport("libc")] static extern nint mmap(nint address, nint size, int access, int flags, int file, nint offset);
    [DllImport("libc")] static extern int munmap(nint address, nint size);

    [Fact]
    public void ThereIsRoomForCompiledCodeAndWithoutItScriptsStayQuick()
    {
        if (!OperatingSystem.IsLinux()) return;
        // Running a script first makes sure that the library is loaded; otherwise the memory map
        // would have no line for it.
        using (var first = new ScriptRuntime()) first.Run("return 1");
        List<(nint from, nint size)> gaps = GapsAroundTheLibrary();
        // The window reaches 1 GB to each side, so this asks for 1.5 of at most 2 GB.
        Assert.True(gaps.Sum(g => g.size) > Reach * 3 / 2, "Only " + (gaps.Sum(g => g.size) >> 20) + " MB are free around the library");

        foreach ((nint from, nint size) in gaps) mmap(from, size, 0, Unused, -1, 0);
        try
        {
            using var scripts = new ScriptRuntime();
            var watch = Stopwatch.StartNew();
            scripts.Run("local sum = 0 for round = 1, 20 do for i = 1, 100000 do sum = sum + i % 7 end end");
            Assert.True(watch.Elapsed.TotalSeconds < 1, "2,000,000 steps took " + watch.Elapsed.TotalSeconds + " s");
        }
        finally
        {
            // The gaps must be given back even after a failure, or later runtimes in this process
            // would find no room.
            foreach ((nint from, nint size) in gaps) munmap(from, size);
        }
    }

    /// <summary>What the compiler gives up must not take the process with it.</summary>
    [Fact]
    public void NativeCodeCanAskAFunctionAgainAndAgainThatEndsInOneOfLuasOwn()
    {
        using var scripts = new ScriptRuntime();
        scripts.Run("local x = 3.5 function Whole() return math.floor(x) end");
        var whole = scripts.Global<Func<double>>("Whole");
        // Whole ends in a tail call to the built-in math.floor, and the many rounds make it worth
        // compiling. The floor of 3.5 is 3 each time.
        for (int i = 0; i < 10000; i++) Assert.Equal(3, whole());
    }

    /// <summary>
    /// Each line of the map starts with "from-to" in hexadecimal, in rising order, so a gap lies
    /// between the end of one area and the start of the next. It is clipped to the library's reach:
    /// with the library at 4 GB, a gap from 2.5 to 3.5 GB counts as 3 to 3.5 GB. Gaps under 64 KB
    /// are left out.
    /// </summary>
    static List<(nint from, nint size)> GapsAroundTheLibrary()
    {
        var areas = new List<(long from, long to, bool library)>();
        foreach (string line in File.ReadAllLines("/proc/self/maps"))
        {
            long[] ends = line[..line.IndexOf(' ')].Split('-').Select(end => long.Parse(end, NumberStyles.HexNumber)).ToArray();
            areas.Add((ends[0], ends[1], line.Contains("luajit")));
        }
        long library = areas.First(a => a.library).from;
        var gaps = new List<(nint, nint)>();
        for (int i = 1; i < areas.Count; i++)
        {
            long from = Math.Max(areas[i - 1].to, library - Reach), to = Math.Min(areas[i].from, library + Reach);
            if (to - from >= 1 << 16) gaps.Add(((nint)from, (nint)(to - from)));
        }
        return gaps;
    }
}
