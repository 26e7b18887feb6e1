using System.IO;
using System.Runtime.InteropServices;
using System.Text;
using SDL;

namespace Engine;

/// <summary>Facts about the machine.</summary>
public static class Device
{
    const int IdLength = 32;
    const int Megabyte = 1 << 20;

    static int? _totalMemory, _availableMemory;
    static string _id;

    public static string model => RuntimeInformation.OSArchitecture + " desktop";
    public static string name => Environment.MachineName;

    /// <summary>The system and its version. Never a phone's, since callers read its kind from this text.</summary>
    public static string operatingSystem => RuntimeInformation.OSDescription.Replace("Android", "Linux", StringComparison.OrdinalIgnoreCase);

    public static int processorCount => Environment.ProcessorCount;
    public static string processorType => RuntimeInformation.ProcessArchitecture.ToString();

    /// <summary>In megahertz, or 0 when the system does not say.</summary>
    public static int processorFrequency
    {
        get
        {
            const string told = "/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq", all = "/proc/cpuinfo";
            if (File.Exists(told) && int.TryParse(File.ReadAllText(told), out int kilohertz)) return kilohertz / 1000;
            string line = File.Exists(all) ? File.ReadLines(all).FirstOrDefault(l => l.StartsWith("cpu MHz", StringComparison.Ordinal)) : null;
            return line is not null && float.TryParse(line[(line.IndexOf(':') + 1)..], System.Globalization.CultureInfo.InvariantCulture, out float megahertz) ? (int)megahertz : 0;
        }
    }

    /// <summary>A processor does the work of a graphics card.</summary>
    public static bool drawsInSoftware => Drawing.device?.isSoftware ?? true;

    /// <summary>A random number of this installation in 32 hex digits. It says nothing about the machine.</summary>
    public static string id
    {
        get
        {
            if (_id is not null) return _id;
            // A file of its own: deleting all preferences must not make the player a stranger.
            string path = Folders.persistent + "/device.id";
            if (File.Exists(path)) _id = File.ReadAllText(path).Trim();
            if (_id is { Length: IdLength }) return _id;
            _id = Guid.NewGuid().ToString("N");
            // On a full disk it holds for this run.
            Guard.Run(() => SafeFile.Write(path, Encoding.ASCII.GetBytes(_id)));
            return _id;
        }
    }

    /// <summary>In megabytes. Tests set it to try small machines.</summary>
    public static int totalMemory
    {
        get => _totalMemory ?? SDL3.SDL_GetSystemRAM();
        internal set => _totalMemory = value;
    }

    /// <summary>In megabytes, as the memory manager last saw it. Tests set it.</summary>
    public static int availableMemory
    {
        get
        {
            if (_availableMemory is { } given) return given;
            GCMemoryInfo info = GC.GetGCMemoryInfo();
            return (int)((info.TotalAvailableMemoryBytes - info.MemoryLoadBytes) / Megabyte);
        }
        internal set => _availableMemory = value;
    }

    /// <summary>0 to 1, or -1 when there is no battery or it does not say.</summary>
    public static unsafe float batteryLevel
    {
        get
        {
            int seconds, percent;
            SDL3.SDL_GetPowerInfo(&seconds, &percent);
            return percent < 0 ? -1 : percent / 100f;
        }
    }

    public static unsafe BatteryState batteryState
    {
        get
        {
            int seconds, percent;
            return SDL3.SDL_GetPowerInfo(&seconds, &percent) switch
            {
                SDL_PowerState.SDL_POWERSTATE_ON_BATTERY => BatteryState.Discharging,
                SDL_PowerState.SDL_POWERSTATE_CHARGING => BatteryState.Charging,
                SDL_PowerState.SDL_POWERSTATE_CHARGED => BatteryState.Full,
                _ => BatteryState.Unknown,
            };
        }
    }

    internal static void Reset()
    {
        _totalMemory = _availableMemory = null;
        _id = null;
    }
}
