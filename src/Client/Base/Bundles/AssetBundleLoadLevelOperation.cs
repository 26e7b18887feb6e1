/*
 * Update polls the manager until the bundle's record is there, then requests the scene and asks
 * for no more polling. IsDone follows that request, or ends the wait with a logged error when no
 * request could be made.
 */
using System.IO;

namespace Ostrel.Base;

/// <summary>Waits for a bundle and then loads its scene.</summary>
[ScriptSlots]
public class AssetBundleLoadLevelOperation(string assetBundleName, string levelName, bool isAdditive) : AssetBundleLoadOperation
{
    protected string m_AssetBundleName = assetBundleName, m_LevelName = levelName, m_DownloadingError;
    protected bool m_IsAdditive = isAdditive;
    protected SceneRequest m_Request;

    public override float progress => m_Request?.progress ?? 0;

    public override bool Update()
    {
        // A second request would load the scene twice.
        if (m_Request is not null) return false;
        LoadedAssetBundle record = AssetBundleManager.GetLoadedAssetBundle(m_AssetBundleName, out m_DownloadingError, true);
        if (record is null) return true;
        if (string.IsNullOrEmpty(m_LevelName))
        {
            if (record.m_AssetBundle.sceneNames.Count == 0)
            {
                m_DownloadingError = "The bundle '" + m_AssetBundleName + "' holds no scene";
                return false;
            }
            // Without a given name the bundle's first scene is taken: "Levels/Town.unity" gives
            // "Town".
            m_LevelName = Path.GetFileNameWithoutExtension(record.m_AssetBundle.sceneNames[0]);
        }
        m_Request = Scenes.Load(m_LevelName, m_IsAdditive ? SceneMode.Additive : SceneMode.Single);
        return false;
    }

    public override bool IsDone()
    {
        if (m_Request is not null) return m_Request.isDone;
        // Neither request nor error means that the bundle is still on its way.
        if (m_DownloadingError is null) return false;
        Log.Error(m_DownloadingError);
        return true;
    }
}
