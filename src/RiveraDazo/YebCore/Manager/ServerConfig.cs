namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Where an app's servers are: <c>gameconfig.json</c>.</summary>
[Serializable]
public class ServerConfig
{
    /// <summary>Without a slash at its end.</summary>
    public string gameUrl = Settings.Get("app_server") ?? "";
    public string source = "0";

    /// <summary>Game and channel, as five numbers.</summary>
    public string gameKey = "25-100-101-1-1";
    public bool checkUpdate;
}
