using System.Net.NetworkInformation;
using System.Reflection;
using SDL;

namespace Engine;

public static partial class Application
{
    /// <summary>The memory of small machines runs short: give back what can be loaded again.</summary>
    public static event Action lowMemory;

    static bool _keepScreenOn;
    static int _verticalSync = 1;
    static CursorLock _cursorLock;
    static CursorPicture _cursor;
    static LoadingPriority _loadingPriority = LoadingPriority.Normal;
    static string ownClipboard = "";

    /// <summary>Kept for code that asks: there is no editor that plays scenes.</summary>
    public static bool isEditor => false;
    public static bool isPlaying => true;

    public static Platform platform { get; } =
        OperatingSystem.IsWindows() ? Platform.Windows : OperatingSystem.IsMacOS() ? Platform.MacOS : Platform.Linux;

    /// <summary>The client's version, like "1.4.2".</summary>
    public static string version { get; private set; } = "";

    public static Language systemLanguage => Languages.OfSystem();

    /// <summary>A cable and a home network both count as local.</summary>
    public static Reachability reachability => NetworkInterface.GetIsNetworkAvailable() ? Reachability.Local : Reachability.None;

    /// <summary>How eagerly loads in the background take their turn. Stored for callers; loads never hold up a frame.</summary>
    public static LoadingPriority loadingPriority
    {
        get => _loadingPriority;
        set { if (PlayScope.MayWrite) _loadingPriority = value; }
    }

    /// <summary>How many refreshes of the display one picture stays; 0 does not wait for the display.</summary>
    public static int verticalSync
    {
        get => _verticalSync;
        set { if (PlayScope.MayWrite) _verticalSync = Math.Clamp(value, 0, 4); }
    }

    /// <summary>Keeps the system from darkening the screen.</summary>
    public static bool keepScreenOn
    {
        get => _keepScreenOn;
        set
        {
            if (!PlayScope.MayWrite || value == _keepScreenOn) return;
            _keepScreenOn = value;
            if (Host.current?.hasWindow != true) return;
            if (value) SDL3.SDL_DisableScreenSaver();
            else SDL3.SDL_EnableScreenSaver();
        }
    }

    /// <summary>The window host follows it.</summary>
    public static CursorLock cursorLock
    {
        get => _cursorLock;
        set { if (PlayScope.MayWrite) _cursorLock = value; }
    }

    /// <summary>The window host follows it.</summary>
    public static CursorPicture cursor
    {
        get => _cursor;
        set { if (PlayScope.MayWrite) _cursor = value; }
    }

    /// <summary>The system's clipboard; without a window one of the client's own.</summary>
    public static string clipboard
    {
        get => Host.current?.hasWindow == true ? SDL3.SDL_GetClipboardText() ?? "" : ownClipboard;
        set
        {
            if (Host.current?.hasWindow == true) SDL3.SDL_SetClipboardText(value ?? "");
            else ownClipboard = value ?? "";
        }
    }

    /// <summary>Opens a web page in the system's browser, or a mail. Other addresses than http, https and mailto are refused.</summary>
    public static bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Error("Only http, https and mailto addresses can be opened, not '" + address + "'");
            return false;
        }
        openedAddress = uri.AbsoluteUri;
        return Host.current?.hasWindow != true || SDL3.SDL_OpenURL(openedAddress);
    }

    /// <summary>For tests: without a window nothing is opened.</summary>
    internal static string openedAddress { get; private set; }

    // Kept non-public and static under this name: scripts look it up by reflection.
    static void CallLowMemory() => Guard.Each(lowMemory);

    internal static void Reset(HostOptions options)
    {
        isQuitting = quitAsked = isPaused = false;
        isFocused = true;
        quitting = lowMemory = null;
        openedAddress = null;
        ownClipboard = "";
        _keepScreenOn = false;
        _verticalSync = 1;
        _cursorLock = CursorLock.Free;
        _cursor = default;
        _loadingPriority = LoadingPriority.Normal;
        version = options.version ?? Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "1.0.0";
        PlayScope.Setting("vertical sync", () => verticalSync, v => verticalSync = v);
        PlayScope.Setting("keep screen on", () => keepScreenOn, v => keepScreenOn = v);
        PlayScope.Setting("loading priority", () => loadingPriority, v => loadingPriority = v);
        PlayScope.Setting("cursor lock", () => cursorLock, v => cursorLock = v);
        PlayScope.Setting("cursor", () => cursor, v => cursor = v);
    }
}
