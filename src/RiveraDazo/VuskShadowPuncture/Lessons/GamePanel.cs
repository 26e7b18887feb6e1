namespace VuskShadowPuncture;

/// <summary>For the lessons: an arrow from the weapon, and a ring around where it shall go.</summary>
public partial class GamePanel
{
    [NotStored] public Rectangle qzArrow, mask;

    /// <summary>The arrow's tip.</summary>
    [NotStored] public Transform qzDing;

    internal GuidePanel Guide => (GuidePanel)guidePanel;

    public override void Awake()
    {
        base.Awake();
        qzArrow = (Rectangle)transform.Find("QzArrow");
        qzDing = qzArrow.Find("arrowPa/arrows/ding");
        mask = (Rectangle)transform.Find("mask");
    }

    public override void Start()
    {
        bool isLesson = manager.levelNum == 1;
        if (isLesson)
        {
            mask.anchoredPosition = WorldToSceneUiInRect(manager.playerController.transform.position) + new Vector2(0, 200);
            qzArrow.anchoredPosition = WorldToSceneUiInRect(manager.weaponCtrl.transform.position);
        }
        qzArrow.gameObject.SetActive(isLesson);
        mask.gameObject.SetActive(isLesson);
        base.Start();
    }

    /// <summary>Level 1 has a single enemy, who is no boss.</summary>
    public override void Init(int level, bool isBosslevel, int maxEnemyNum) => base.Init(level, isBosslevel && level > 1, maxEnemyNum);

    public void ReStratGuide() => OpenGuide();

    internal void HideMarks()
    {
        mask.gameObject.SetActive(false);
        qzArrow.gameObject.SetActive(false);
    }

    public void ShowArrow()
    {
        mask.anchoredPosition = WorldToSceneUiInRect(manager.weaponCtrl.transform.position) + new Vector2(200, 0);
        mask.gameObject.SetActive(true);
        Point(-96);
    }

    public void ShowArrowTwo()
    {
        qzArrow.anchoredPosition = WorldToSceneUiInRect(manager.weaponCtrl.transform.position);
        mask.anchoredPosition = WorldToSceneUiInRect(GameManager.Instance.QZTwoEnamy.transform.position);
        Vector2 way = mask.anchoredPosition - qzArrow.anchoredPosition;
        Point(MathF.Atan2(way.y, way.x) * Maths.ToDegrees - 90);
    }

    void Point(float degrees)
    {
        qzArrow.localRotation = Rotation.Euler(0, 0, degrees);
        qzArrow.gameObject.SetActive(true);
    }
}
