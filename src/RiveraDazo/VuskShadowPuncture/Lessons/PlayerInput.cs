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
        if (manager.levelNum != 1)
        {
            manager.QZGuid = false;
            return true;
        }
        var panel = (GamePanel)manager.gamePanel;
        bool isAimed = panel.Guide.Arrow.RectZ(Miss);
        if (manager.QZGuid && !isAimed)
        {
            panel.ReStratGuide();
            panel.Guide.Arrow.isGuide = true;
            return false;
        }
        panel.Guide.ToGuidTwo();
        manager.FingerTwo = true;
        manager.QZGuid = false;
        if (!manager.QZAttack || isAimed) return true;
        panel.Guide.Arrow.gameObject.SetActive(false);
        return false;
    }
}
