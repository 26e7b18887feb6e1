namespace RiveraDazo.Kits.Teleport;

/// <summary>The first hint: a finger that shows how to throw, and a few words for each step.</summary>
public class GuidePanel : CanvasPart
{
    /// <summary>The finger needs this long for a pixel.</summary>
    const float Pace = 0.005f;

    /// <summary>Up to this level it shows how to throw. Later ones only say what is new there.</summary>
    const int LastLesson = 2;

    /// <summary>Real seconds that such words stay.</summary>
    const float NewsStay = 6;

    protected Rectangle finger;
    public TouchRotateUI touchRotateUI;
    protected Label contenttext;

    /// <summary>0 shows the throw, 1 waits for it, 2 tells how to follow the weapon, 3 is over.</summary>
    [NotStored] public int step;

    protected static bool isLesson => manager.levelNum <= LastLesson;

    public override void Awake()
    {
        finger = (Rectangle)transform.Find("Finger");
        contenttext = GetComponentInChildren<Label>();
    }

    public override void Start()
    {
        step = 0;
        contenttext.transform.TweenScale(1.1f, 0.8f).Ease(Ease.Linear).Loop(-1, backAndForth: true);
        contenttext.text = isLesson ? GameManager.game.throwTip : GameManager.game.NewsOf(manager.levelNum);
    }

    public override void OnDestroy()
    {
        Tweens.Stop(contenttext.transform);
        Tweens.Stop("Guide");
    }

    /// <summary>The finger's moves.</summary>
    protected Tween shown;

    public virtual void StartGuide()
    {
        if (!isLesson)
        {
            finger.gameObject.SetActive(false);
            this.NewDelayReal(NewsStay, () => gameObject.SetActive(false));
            return;
        }
        // First to where there is more room.
        Vector3 weapon = manager.weaponCtrl.transform.position;
        float side = WorldToSceneUiInRect(weapon).x < 0 ? 165 : -165;
        // And never into a wall right behind him.
        bool isWalled = Physics.Raycast(weapon, side > 0 ? Vector3.left : Vector3.right, 2, 1 << Layer.Scenery);
        shown = Show(new(side, 220), new(0, 275), new(isWalled ? 0 : -side, 220), Vector2.zero);
    }

    /// <summary>The finger goes this way, from the weapon, again and again.</summary>
    protected Tween Show(params Vector2[] way)
    {
        Vector2 start = PutFinger(), from = Vector2.zero;
        // Beside a wall it stays in the picture.
        float most = UISize.x / 2 - 70;
        Sequence moves = Tweens.Sequence();
        foreach (Vector2 to in way)
        {
            moves.Append(finger.TweenAnchoredPosition(new Vector2(Math.Clamp(start.x + to.x, -most, most), start.y + to.y), (to - from).magnitude * Pace).Ease(Ease.Linear));
            from = to;
        }
        return moves.Loop(-1).TiedTo(finger.gameObject).Named("Guide");
    }

    /// <summary>The finger stands on the weapon, and the arrow waits to follow it.</summary>
    protected Vector2 PutFinger()
    {
        Vector2 start = WorldToSceneUiInRect(manager.weaponCtrl.transform.position);
        finger.anchoredPosition = start;
        touchRotateUI.ShowGuide(start, finger);
        return start;
    }

    public override void Update()
    {
        if (!isLesson) return;
        // The first throw may have begun before the hint came.
        if (Input.GetMouseButton(0) && step == 0)
        {
            step = 1;
            finger.gameObject.SetActive(false);
        }
        else if (Input.GetMouseButtonUp(0) && step == 1)
        {
            contenttext.text = GameManager.game.jumpTip;
            step = 2;
        }
        else if (Input.GetMouseButtonDown(0) && step == 2)
        {
            contenttext.gameObject.SetActive(false);
            step = 3;
        }
        else if (Input.GetMouseButtonDown(0) && step >= 3) gameObject.SetActive(false);
    }
}
