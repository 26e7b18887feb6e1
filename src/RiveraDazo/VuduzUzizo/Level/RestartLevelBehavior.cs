namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A puzzle that begins anew after each failure.</summary>
public abstract class RestartLevelBehavior : LevelBehavior
{
    /// <summary>Shows what became of it first; may be left out. Its animator has a trigger "Play", its clip calls "DeadEnd".</summary>
    public AniCallBack Ani;

    protected void Fail()
    {
        isStopped = true;
        GameMgr.I.PlaySound(false, "Failure", 0);
        if (Ani == null)
        {
            Restart();
            return;
        }
        Ani.gameObject.SetActive(true);
        Ani.GetComponent<Animator>().SetTrigger("Play");
        Ani.DeadEndCallback = _ => Restart();
    }

    static void Restart()
    {
        LevelMgr.Instance.CloseCur();
        GameMgr.I.HideTitle();
        LevelMgr.Instance.Open(GameDataMgr.Instance.LevelIndex);
    }
}
