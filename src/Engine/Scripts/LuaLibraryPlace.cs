using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Loads LuaJIT where gigabytes stay free around it. It runs compiled code only within 1 GB of its own, and the place that
/// Linux chooses is crowded: .NET reserves large areas there, and the C library one for each thread.
/// </summary>
static partial class LuaLibraryPlace
{
    const int NoAccess = 0, PrivateWithoutMemory = 0x02 | 0x20 | 0x4000;
    const nint Failed = -1;
    const long KB = 1 << 10, MB = 1 << 20, GB = 1 << 30;

    /// <summary>An area that is only reserved for a moment, and the hole in it that takes the library. Later neighbours fill the area from its upper end.</summary>
    const long Area = 64 * GB, HoleAt = 2 * GB, Hole = 4 * MB;

    /// <summary>Smaller than the library, so that it fits into none of the gaps that are left.</summary>
    const long SmallestPlug = 128 * KB;

    /// <summary>Where the system fills its addresses upwards, plugs would never end.</summary>
    const int MostPlugs = 1000;

    [LibraryImport("libc")] private static partial nint mmap(nint address, nint size, int access, int flags, int file, nint offset);
    [LibraryImport("libc")] private static partial int munmap(nint address, nint size);

    static nint Reserve(long size) => mmap(0, (nint)size, NoAccess, PrivateWithoutMemory, -1, 0);
    static void Free(long at, long size) => munmap((nint)at, (nint)size);

    public static bool TryLoad(string file, Assembly assembly, DllImportSearchPath? path, out nint library)
    {
        if (!OperatingSystem.IsLinux()) return NativeLibrary.TryLoad(file, assembly, path, out library);
        nint area = Reserve(Area);
        if (area == Failed) return NativeLibrary.TryLoad(file, assembly, path, out library);

        // Linux puts a library into the highest gap that fits. With those above the area plugged, that is the hole.
        var plugs = new List<(nint at, long size)>();
        for (long size = Area; size >= SmallestPlug && plugs.Count < MostPlugs; size /= 2)
        {
            nint plug;
            while ((plug = Reserve(size)) > area && plugs.Count < MostPlugs) plugs.Add((plug, size));
            if (plug != Failed) Free(plug, size);
        }
        Free(area + HoleAt, Hole);
        try { return NativeLibrary.TryLoad(file, assembly, path, out library); }
        finally
        {
            Free(area, HoleAt);
            Free(area + HoleAt + Hole, Area - HoleAt - Hole);
            foreach ((nint at, long size) in plugs) Free(at, size);
        }
    }
}
