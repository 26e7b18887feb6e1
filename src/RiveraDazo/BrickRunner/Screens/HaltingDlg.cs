namespace BrickRunnerEnter;

/// <summary>A dialog that halts a run and lets it go on, but begins none.</summary>
public abstract class HaltingDlg : BaseDlg
{
    /// <summary>It has halted one.</summary>
    [NotStored] public bool isResetGameStart;

    public override void OnShow(object param)
    {
        // It may be asked for again while it is shown.
        isResetGameStart |= PlayerControl.instance.gameStart;
        PlayerControl.instance.gameStart = false;
        base.OnShow(param);
    }

    public override void OnHide()
    {
        if (isResetGameStart) PlayerControl.instance.gameStart = true;
        isResetGameStart = false;
        base.OnHide();
    }
}
