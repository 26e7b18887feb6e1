namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Where the app keeps its files and where its own content lies. Both end with "/".</summary>
public static class PathUtil
{
    public static string DataPath => Folders.local + "/";
    public static string AppContentPath => Folders.package + "/";
}
