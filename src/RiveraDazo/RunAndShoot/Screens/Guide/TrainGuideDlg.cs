/*
 * Teaches one move at a time. ShowTrainMoveGuide stores the awaited move, shows its hints and
 * slows or stops time through SceneControl. HandleInputMove closes the dialog when that move
 * comes; except for the four arrow moves, HideSelf is also handed to SceneControl as a callback.
 * Instance is set in Awake, so the dialog has to be opened before it is used.
 */
namespace RunAndShootEnter;

/// <summary>Slows or stops the game and shows a move. The right one lets it go on.</summary>
public class TrainGuideDlg : Component
{
    const float StorySeconds = 3;

    public static TrainGuideDlg Instance;

    /// <summary>The arrow; it points upward.</summary>
    public GameObject parentTrans;

    /// <summary>Above the hints to moves, and above those that any touch closes. (The names are fixed.)</summary>
    public GameObject hintTextPraent, plotHintTextParent;

    /// <summary>The one it waits for.</summary>
    public InputMove curNeedMoveDir = InputMove.Up;
    public Curve slowDownCurve;

    /// <summary>The frame in which a touch has ended a story.</summary>
    public int closedAt = -1;
    public List<TrainGuideHint> textList;

    public override void Awake() => Instance = this;

    public void ShowTrainMoveGuide(InputMove curNeedDir)
    {
        curNeedMoveDir = curNeedDir;
        foreach (TrainGuideHint hint in textList) hint.gameObject.SetActive(hint.inputMove == curNeedDir);
        switch (curNeedDir)
        {
            case InputMove.Up or InputMove.Down or InputMove.Left or InputMove.Right:
                ShowParts(arrow: true, story: false);
                // The arrow points up at 0 and positive angles turn it to the left, so 90 is left
                // and -90 is right.
                parentTrans.transform.localEulerAngles = new Vector3(0, 0, curNeedDir switch { InputMove.Down => 180, InputMove.Left => 90, InputMove.Right => -90, _ => 0 });
                // No callback here, so the hint stays until the player makes the move.
                SceneControl.Instance.SlowDown(0.5f, slowDownCurve, 0, null);
                break;
            case InputMove.SlowDownShow or InputMove.ShootShow:
                ShowParts(arrow: false, story: false);
                SceneControl.Instance.SlowDown(1.2f, slowDownCurve, 0.1f, HideSelf);
                break;
            case InputMove.RunSelf:
                ShowParts(arrow: false, story: false);
                PlayerController.Instance.bControllable = true;
                SceneControl.Instance.SlowDown(1.2f, slowDownCurve, 0.1f, HideSelf);
                break;
            // A range over the order of InputMove: a value inserted between these two becomes a
            // story as well.
            case >= InputMove.Plot_FindMonster and <= InputMove.Plot_AfterRevive:
                ShowParts(arrow: false, story: true);
                SceneControl.Instance.StopTimeScale(StorySeconds, HideSelf);
                if (curNeedDir == InputMove.Plot_AfterRevive) PlayerController.Instance.bControllable = true;
                break;
        }
    }

    void ShowParts(bool arrow, bool story)
    {
        parentTrans.SetActive(arrow);
        hintTextPraent.SetActive(!story);
        plotHintTextParent.SetActive(story);
    }

    public void HandleInputMove(InputMove direction)
    {
        // A wrong move changes nothing; hint and slow motion stay.
        if (direction != curNeedMoveDir) return;
        HideSelf();
        // This rests on the order of InputMove, too. Up to ShootShow the slow-down is ended and
        // the move is passed on, so the hero really carries it out. Stories were stopped by
        // StopTimeScale and are released by ReplyTimeScale instead.
        if (direction <= InputMove.ShootShow)
        {
            SceneControl.Instance.WakeUp();
            PlayerController.Instance.DealWithInput(direction);
        }
        else if (direction != InputMove.RunSelf)
        {
            SceneControl.Instance.ReplyTimeScale();
            if (direction == InputMove.Plot_RunSelf) SceneControl.Instance.RunSelfStatue();
        }
    }

    public void HideSelf() => gameObject.SetActive(false);
}
