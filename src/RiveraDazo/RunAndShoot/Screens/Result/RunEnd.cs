using vusk;

namespace RunAndShootEnter;

/// <summary>Clears the picture for the ending, and opens the result once the client has heard of it.</summary>
public class RunEnd : Component
{
    /// <summary>What is of no use any more when the run is decided.</summary>
    public GameObject[] duringRun;

    /// <summary>Seconds in which the hero has the picture for himself.</summary>
    public float delay = 0.7f;
    bool isOpened;

    public override void Update()
    {
        bool isTold = RunAndShootEnter.Instance.State() == GAME_STATE.FINISH;
        if (isOpened || (!isTold && !RunAndShootEnter.Instance.isWon)) return;
        foreach (GameObject one in duringRun) one.SetActive(false);
        if (!isTold || (delay -= Clock.deltaTime) > 0) return;
        isOpened = true;
        // The arena and the end of a boss's road leave it open.
        if (RunAndShootEnter.Instance.isWon) SceneControl.Instance.isCompleteStage = true;
        UIMgr.Instance.ShowDlg(UIDlgId.ResultDlg);
    }
}
