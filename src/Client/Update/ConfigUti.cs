/// <summary>
/// Passes the path on to AssetBundleManager.CheckDir, which does the work.
/// </summary>
public static class ConfigUti
{
    public static void CheckDir(string path) => Ostrel.Base.AssetBundleManager.CheckDir(path);
}
