/*
 * Copies the "Env" template in Init and keeps the copy in envGO, so that Clear can destroy it.
 */
namespace NumberDuelEnter;

/// <summary>The scenery around all boards.</summary>
public class GameMgr : Singleton<GameMgr>
{
    public GameObject envGO;

    public void Init() => envGO = Copy(LocalAssetMgr.Instance.Load_Prefab("Env"));

    public void Clear()
    {
        if (envGO != null) DestroyNow(envGO);
    }
}
