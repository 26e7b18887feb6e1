using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A room. (The name is fixed: templates use it.)</summary>
public class Wall : Component
{
    /// <summary>As wide as two small ones, whose row it takes.</summary>
    public bool isBigWall;

    public bool canMove = true;

    /// <summary>The sign of a room that is dragged, and of one that nobody can drag.</summary>
    public Sprite selectSp, lockSp;

    [NotStored] public Image sign;

    /// <summary>A chain ("suo lian") over a room that stays.</summary>
    [NotStored] public GameObject suolian;

    public override void Awake()
    {
        sign = transform.Find("sign").GetComponent<Image>();
        suolian = transform.Find("suolian").gameObject;
    }

    public override void Start()
    {
        GetComponent<Image>().color = Color.white;
        sign.transform.SetAsLastSibling();
        sign.sprite = canMove ? selectSp : lockSp;
        showSign(!canMove);
        suolian.SetActive(!canMove);
        if (!canMove)
        {
            suolian.transform.siblingIndex = sign.transform.siblingIndex - 1;
            suolian.GetComponent<Animator>().Play(isBigWall ? "suolian_big" : "suolian_small");
        }
        sign.SetNativeSize();
    }

    public void showSign(bool show) => sign.gameObject.SetActive(show);

    /// <summary>Not this one, not now.</summary>
    public Tween ShakeHead()
    {
        Tweens.Stop(transform, jumpToEnd: true);
        return transform.PunchRotation(new Vector3(0, 0, 4), 0.6f, 6);
    }

    public void Rattle() => sign.transform.ShakeRotation(new Vector3(0, 0, 25), 0.35f);

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Taught)) return;
        GameManager game = GameManager.Instance;
        Player walker = game.csLevel.player;
        if (walker.IsContainWall(gameObject)) return;
        // On stairs and ladders he belongs to their room, wherever his head is.
        Component used = game.levelStatus switch
        {
            LevelStatus.Stairs => GetComponentInChildren<DownStairs>(),
            LevelStatus.Ladder => GetComponentInChildren<Ladder>(),
            _ => null,
        };
        bool isUsed = used != null && used.gameObject == walker.specialObj;
        if (isUsed || game.levelStatus is not (LevelStatus.Stairs or LevelStatus.Ladder)) walker.SetInWall(gameObject);
    }

    public override void OnTriggerStay2D(Collider2D other) => OnTriggerEnter2D(other);
}
