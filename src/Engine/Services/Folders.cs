using System.IO;
using System.Reflection;

namespace Engine;

/// <summary>
/// Where the client finds and keeps its files; all paths use "/". The client is installed for one user, in a folder that
/// it may write to.
/// </summary>
public static class Folders
{
    static string _persistent, temporary, workingBefore;

    /// <summary>The client's own folder, and the working directory.</summary>
    public static string install { get; private set; }

    // Kept: games cut paths at the word "Assets".
    public static string data => install + "/Assets";

    /// <summary>Files that came with the client.</summary>
    public static string package => data + "/StreamingAssets";

    /// <summary>Free for games.</summary>
    public static string local => install + "/Local";

    /// <summary>
    /// What outlives updates of the client: the system's place for the user, or a folder that ends with the host when
    /// none was given and time moves by the step alone: what was played before must not change such a run.
    /// </summary>
    public static string persistent
    {
        get
        {
            if (_persistent is not null) return _persistent;
            if (Host.current is null || Clock.realSource is not null)
                _persistent = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Assembly.GetEntryAssembly().GetName().Name);
            else
                _persistent = temporary = Directory.CreateTempSubdirectory("ostrel-").FullName;
            _persistent = Slashes(_persistent);
            Directory.CreateDirectory(_persistent);
            return _persistent;
        }
    }

    /// <summary>The path behind "file://" and "file:////" addresses; plain paths stay as they are.</summary>
    public static string PathOf(string address)
    {
        const string Scheme = "file://";
        if (!address.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase)) return address;
        string path = "/" + address[Scheme.Length..].TrimStart('/');
        if (path.Length > 2 && path[2] == ':') path = path[1..];
        // Most callers put the address together from a plain path, so a "%" in it is only an escape when no such file is there.
        return path.Contains('%') && !File.Exists(path) ? Uri.UnescapeDataString(path) : path;
    }

    /// <summary>The path of a file below a folder; null when its name leads out of there, as one from outside may.</summary>
    public static string Below(string folder, string name)
    {
        string root = Slashes(Path.GetFullPath(folder)) + "/", path = Path.GetFullPath(Path.Combine(root, name.Replace('\\', '/'))).Replace('\\', '/');
        return path.StartsWith(root, StringComparison.Ordinal) ? path : null;
    }

    static string Slashes(string path) => path.Replace('\\', '/').TrimEnd('/');

    internal static void Begin(HostOptions options)
    {
        install = Slashes(Path.GetFullPath(options.installFolder ?? AppContext.BaseDirectory));
        _persistent = null;
        if (options.dataFolder is not null)
        {
            _persistent = Slashes(Path.GetFullPath(options.dataFolder));
            Directory.CreateDirectory(_persistent);
        }
        if (options.installFolder is null) return;
        workingBefore = Environment.CurrentDirectory;
        Directory.CreateDirectory(install);
        Environment.CurrentDirectory = install;
    }

    internal static void End()
    {
        if (workingBefore is not null) Environment.CurrentDirectory = workingBefore;
        if (temporary is not null) Guard.Run(() => Directory.Delete(temporary, true));
        _persistent = temporary = workingBefore = null;
    }
}
