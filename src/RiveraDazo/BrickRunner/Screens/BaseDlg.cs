namespace BrickRunnerEnter;

public class BaseDlg : RiveraDazo.Kits.ShownDialog
{
    public DlgId id;

    /// <summary>Goes, and then does something.</summary>
    protected void Leave(ClipPlayer anim, Action then, string clip = "CenterOut")
    {
        // A second touch while it goes does nothing.
        if (anim.IsPlaying(clip)) return;
        anim.Play(clip);
        StartTask(UIManager.instance.AnimListener(anim, clip, then));
    }
}
