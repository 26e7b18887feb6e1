using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A door that leads out of another one.</summary>
public class Portal : ObjectBase
{
    /// <summary>How far above him the middle of a door is.</summary>
    const float AboveWalker = 25;

    /// <summary>The other door.</summary>
    public GameObject sidePortal;

    /// <summary>He has just come out here, and does not go back in.</summary>
    [NotStored] public bool isEnterSide;

    /// <summary>The room of the other door.</summary>
    [NotStored] public GameObject parent;

    public bool isRed;
    [NotStored] public Animator animtor;

    public override void Awake()
    {
        animtor = GetComponent<Animator>();
        isEnterSide = false;
    }

    public override void Start()
    {
        parent = sidePortal.transform.parent.gameObject;
        Init();
    }

    public void Init() => animtor.Play(isRed ? "portal_red" : "portal_green");

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Held) || isEnterSide || !game.isContainPlayer(room)) return;
        EventMessager.SendEvent(Event_Collider, PlayerStatus.Forward);
        game.PlaySound("portal");
        sidePortal.GetComponent<Portal>().isEnterSide = true;
        Vector3 at = game.csLevel.transform.InverseTransformPoint(sidePortal.transform.position);
        walker.SetInWall(parent);
        walker.transform.localPosition = new Vector3(at.x, at.y - AboveWalker, 0);
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (other.tag == "MainPlayer") isEnterSide = false;
    }
}
