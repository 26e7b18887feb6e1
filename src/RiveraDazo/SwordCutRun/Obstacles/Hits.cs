namespace SwordCutRun;

/// <summary>What everything has in common that the sword had better not touch.</summary>
static class Hits
{
    const int Sound = 6;

    public static bool IsSword(Collider other) => other.transform == GameMgr.Instance.playerCtrl.boxColliderTran;

    /// <summary>The picture shakes, and the sword gets shorter.</summary>
    public static void Hurt(float reduceLength, float reduceScore)
    {
        SceneMgr.Instance.ShakeCamera();
        GameMgr.Instance.playerCtrl.AddLength(-reduceLength);
        GameMgr.Instance.AddLength(-reduceScore);
        SoundMgr.Instance.PlayAudio(Sound, 1, false);
    }
}
