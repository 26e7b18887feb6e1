using vusk;

namespace RunAndShootEnter;

/// <summary>Opens the result once the client has heard how the run ended.</summary>
public class RunEnd : Component
{
    /// <summary>Seconds in which the hero has the picture for himself.</summary>
    public float delay = 0.7f;
    bool isOpened;

    public override void Update()
    {
        if (isOpened || RunAndShootEnter.Instance.State() != GAME_STATE.FINISH || (delay -= Clock.deltaTime) > 0) return;
        isOpened = true;
        // The arena and the end of a boss's road leave it open.
        if (RunAndShootEnter.Instance.isWon) SceneControl.Instance.isCompleteStage = true;
        UIMgr.Instance.ShowDlg(UIDlgId.ResultDlg);
    }
}
