using RiveraDazo.Kits.Launch;

namespace DrawPunchEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string windowParts => "Prefab/";
    public static string materials => "Art/Materials/";
    public static bool asksLoader => true;
    public static bool hasOldWindows => true;
    public static bool closesWindows => false;
}
