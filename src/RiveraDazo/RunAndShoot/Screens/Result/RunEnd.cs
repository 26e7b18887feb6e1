using vusk;

namespace RunAndShootEnter;

/// <summary>Clears the picture for the ending, and opens the result once the client has heard of it.</summary>
public class RunEnd : Component
{
    /// <summary>Buttons: once the run is decided they do nothing.</summary>
    public GameObject[] controls;

    /// <summary>What is of no use any more when the client has heard.</summary>
    public GameObject[] duringRun;

    /// <summary>Seconds in which the hero has the picture for himself.</summary>
    public float delay = 0.7f;

    /// <summary>Metres that the camera draws back after a loss: who fell lies higher in the picture then, above the client's card.</summary>
    const float Back = 4.6f;
    bool isFar, isOpened;
    static bool isTold => RunAndShootEnter.Instance.State() == GAME_STATE.FINISH;
    static bool isWon => RunAndShootEnter.Instance.isWon;

    public override void Update()
    {
        bool isDecided = isTold || isWon || PlayerController.Instance.forwardMode is PlayerController.ForwardMode.Dead or PlayerController.ForwardMode.KillBoss;
        foreach (GameObject one in controls) one.SetActive(!isDecided);
        if (!isTold && !isWon) return;
        foreach (GameObject one in duringRun) one.SetActive(false);
        if (isTold && !isWon && !isFar) DrawBack();
        if (isTold && (delay -= Clock.deltaTime) <= 0) ShowResult();
    }

    void DrawBack()
    {
        isFar = true;
        Transform camera = CameraFollow.Instance.transform;
        camera.TweenPositionAxis(2, camera.position.z - Back, 0.4f).Ease(Ease.QuadOut);
    }

    /// <summary>The result pays, so who leaves before it shows is paid now. A game that has not even begun owes nothing.</summary>
    public void Settle()
    {
        if (PlayWindow.Instance != null && (isTold || isWon)) ShowResult();
    }

    void ShowResult()
    {
        if (isOpened) return;
        isOpened = true;
        // The arena and the end of a boss's road leave it open.
        if (isWon) SceneControl.Instance.isCompleteStage = true;
        UIMgr.Instance.ShowDlg(UIDlgId.ResultDlg);
    }
}
