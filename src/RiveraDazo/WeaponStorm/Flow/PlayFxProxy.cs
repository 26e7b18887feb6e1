namespace WeaponStormEnter;

/// <summary>Shows effects. Their sounds are parts of their templates.</summary>
public class PlayFxProxy : Singleton<PlayFxProxy>
{
    /// <param name="durTime">Seconds until it goes back to the pool.</param>
    public GameObject PlayFx(string name, Vector3 pos, float durTime)
    {
        // Below the level, for it ends with the run.
        GameObject effect = ObjectPool.Instance.Get(name, LevelMgr.Instance.curLevelInfo.Trans, false);
        effect.transform.position = pos;
        DelayProxy.Later(durTime, () =>
        {
            if (effect != null) ObjectPool.Instance.Recycle(effect, true);
        });
        return effect;
    }
}
