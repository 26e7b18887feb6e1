namespace VuskShadowPuncture;

/// <summary>For the lessons: an arrow from the weapon, and a ring around where it shall go.</summary>
public partial class GamePanel
{
    [NotStored] public Rectangle qzArrow, mask;

    /// <summary>The arrow's tip.</summary>
    [NotStored] public Transform qzDing;

    /// <summary>On the canvas.</summary>
    static readonly Vector2 firstDrag = new(-165, 220);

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
        HideMarks();
        if (manager.levelNum == 1) ShowArrow();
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

    /// <summary>Level 1: past the ledge first, and then at the guard.</summary>
    public void ShowArrow()
    {
        if (GameManager.Instance.QZAttack) PointAt(manager.GetComponentInChildren<RiveraDazo.Kits.Teleport.EnemyBase>().gameObject);
        else Point(WorldToSceneUiInRect(manager.weaponCtrl.transform.position) + firstDrag);
    }

    public void ShowArrowTwo() => PointAt(GameManager.Instance.QZTwoEnamy);

    void PointAt(GameObject guard) => Point(WorldToSceneUiInRect(guard.transform.position + Vector3.up));

    /// <summary>The ring is around that place, and the arrow leads there.</summary>
    void Point(Vector2 place)
    {
        qzArrow.anchoredPosition = WorldToSceneUiInRect(manager.weaponCtrl.transform.position);
        mask.anchoredPosition = place;
        Vector2 way = place - qzArrow.anchoredPosition;
        qzArrow.localRotation = Rotation.Euler(0, 0, MathF.Atan2(way.y, way.x) * Maths.ToDegrees - 90);
        qzArrow.gameObject.SetActive(true);
        mask.gameObject.SetActive(true);
    }
}
