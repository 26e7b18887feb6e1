using Ostrel.Base;

[ScriptSlots]
public static class AssetBundleTools
{
    public static string[] GetAllDependencies(string name) =>
        AssetBundleManager.hashRemote is null || AssetBundleManager.m_AssetBundleManifest == null ? [] : AssetBundleManager.m_AssetBundleManifest.GetAllDependencies(name);

    /// <summary>For scripts, which may put their own work in its place.</summary>
    public static void SetPoolIsOpenAbCheck(bool isOpen) { }
}
