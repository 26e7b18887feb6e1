/*
 * Holds input back for the first 0.25 seconds and turns taps away while a lesson waits for a
 * throw. Update passes frames on once SetPlay has run, and LetsGo answers whether a throw may go.
 */
namespace VuskShadowPuncture;

/// <summary>While a lesson waits for a throw, a tap is none.</summary>
public partial class PlayerInput
{
    /// <summary>Nothing counts in the first quarter of a second.</summary>
    [NotStored] public bool play;

    public override void Start()
    {
        base.Start();
        CallLater(nameof(SetPlay), 0.25f);
    }

    public void SetPlay() => play = true;

    public override void Update()
    {
        if (play) base.Update();
    }

    protected override bool LetsGo()
    {
        GameManager manager = GameManager.Instance;
        GuidePanel guide = ((GamePanel)manager.gamePanel).Guide;
        TouchRotateUI arrow = guide.Arrow;
        bool isWaiting = manager.QZGuid || manager.QZAttack || manager.QZLEVEL2;
        // A pull no longer than minDis is a tap: the click is dropped and the lesson's flags stay,
        // so it goes on waiting.
        if (isWaiting && manager.playerController.isClick && arrow.dis <= arrow.minDis)
        {
            manager.playerController.isClick = false;
            arrow.gameObject.SetActive(false);
            if (!manager.QZLEVEL2) guide.Repeat();
            return false;
        }
        if (manager.levelNum == 1)
        {
            guide.ToGuidTwo();
            manager.FingerTwo = true;
        }
        manager.QZGuid = false;
        return true;
    }
}
