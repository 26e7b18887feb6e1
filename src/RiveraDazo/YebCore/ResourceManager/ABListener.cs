namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Keeps bundles open for as long as its object lives.</summary>
public class ABListener : Component
{
    /// <summary>One for each time that the object was bound.</summary>
    readonly List<AssetBundleInfo> m_useInfoList = new();

    public void AddListener(AssetBundleInfo abInfo)
    {
        abInfo.AddUse();
        m_useInfoList.Add(abInfo);
    }

    public override void OnDestroy()
    {
        foreach (AssetBundleInfo abInfo in m_useInfoList)
        {
            abInfo.SubUse();
            abInfo.checkUnused(abInfo.abName);
        }
        m_useInfoList.Clear();
    }
}
