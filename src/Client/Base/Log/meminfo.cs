/*
 * Reads the kernel's memory table from /proc/meminfo and keeps some of its values in one static
 * struct that callers share. getMemInfoAndroid fills the struct, while getAvailableMem only reads
 * it and so gives 0 before the first read.
 */
using System.Globalization;
using System.IO;
using System.Text.RegularExpressions;

namespace Ostrel.Base;

/// <summary>The device's memory, in kB.</summary>
[ScriptSlots]
public static class meminfo
{
    public struct meminf
    {
        public int memtotal, memfree, active, inactive, cached, swapcached, swaptotal, swapfree, memavailable;
    }

    public static meminf minf;
    static readonly Regex re = new(@"\d+");

    public static bool getMemInfoAndroid()
    {
        if (!File.Exists("/proc/meminfo")) return false;
        foreach (string line in File.ReadLines("/proc/meminfo"))
        {
            int value = mVal(line);
            // The whole name before the colon has to match, so "Active(anon)" does not overwrite
            // active. A name that the table lacks leaves its old value in place.
            switch (line.Split(':')[0].Replace(" ", "").ToLowerInvariant())
            {
                case "memtotal": minf.memtotal = value; break;
                case "memfree": minf.memfree = value; break;
                case "active": minf.active = value; break;
                case "inactive": minf.inactive = value; break;
                case "cached": minf.cached = value; break;
                case "swapcached": minf.swapcached = value; break;
                case "swaptotal": minf.swaptotal = value; break;
                case "swapfree": minf.swapfree = value; break;
                case "memavailable": minf.memavailable = value; break;
            }
        }
        return true;
    }

    /// <summary>
    /// Takes the first run of digits: "MemTotal: 2048000 kB" gives 2048000. No digits, or a number
    /// above int.MaxValue, gives 0.
    /// </summary>
    public static int mVal(string s) => int.TryParse(re.Match(s).Value, NumberStyles.None, CultureInfo.InvariantCulture, out int value) ? value : 0;

    /// <summary>In MB, as last read.</summary>
    public static int getAvailableMem() => minf.memavailable / 1024;

    /// <summary>
    /// With the cache nothing is read; true then means that the last read found at least 1024 kB
    /// available.
    /// </summary>
    public static bool getMemInfo(bool useCache) => useCache ? getAvailableMem() != 0 : getMemInfoAndroid();
}
