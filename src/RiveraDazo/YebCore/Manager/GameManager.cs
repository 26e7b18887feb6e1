namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>The root of the framework: starts it and passes on what happens to the client.</summary>
public class GameManager : BaseManager<GameManager>
{
    /// <summary>Also a folder of the app's data.</summary>
    public static string GameName = "INIT";
    public static int GameFrameRate = 60;
    public static int designWidth = 1080;
    public static int designHeight = 1920;

    /// <summary>For apps with a script runtime.</summary>
    public void InitLuaCall() { }
}
