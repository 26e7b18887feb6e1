namespace VuskShadowPuncture;

/// <summary>In level 1 a throw counts only if it goes about where the lesson points.</summary>
public partial class PlayerInput
{
    /// <summary>Degrees that a throw may miss.</summary>
    const float Miss = 15;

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
        var panel = (GamePanel)manager.gamePanel;
        TouchRotateUI arrow = panel.Guide.Arrow;
        bool isAimed = manager.levelNum != 1 || arrow.RectZ(Miss);
        if (manager.QZGuid && !isAimed)
        {
            manager.playerController.isClick = false;
            panel.ReStratGuide();
            arrow.isGuide = true;
            return false;
        }
        if (manager.levelNum == 1)
        {
            panel.Guide.ToGuidTwo();
            manager.FingerTwo = true;
        }
        manager.QZGuid = false;
        // While time stands for level 2, a tap is no throw: it would only bring him before the guard.
        if ((!manager.QZAttack || isAimed) && (!manager.QZLEVEL2 || arrow.dis > arrow.minDis)) return true;
        manager.playerController.isClick = false;
        arrow.gameObject.SetActive(false);
        return false;
    }
}
