namespace ZivaraRurizuDollMiniGame;

/// <summary>Ends at a nut, or at a doll's hand. Then it stays with the doll when it has come free.</summary>
public class Rope : RiveraDazo.Kits.ZivaraRurizu.Rope
{
    const float DollEnd = 1.21f, DollLength = 1.2f, NutEnd = 0.05f;

    /// <summary>Hidden while a doll holds the rope.</summary>
    public GameObject nutCtrlObjl;

    float s_endLength = NutEnd;

    /// <summary>The free effect has ended.</summary>
    public event Action isEnd = delegate { };

    protected override float endLength => s_endLength;

    bool holdsDoll => s_endLength > NutEnd;

    public override void Update()
    {
        if (holdsDoll && !isFree) Tighten();
    }

    /// <summary>One with a doll is as long as the way from the plug to where the doll hangs, or the doll would be tossed about.</summary>
    protected override void Tighten()
    {
        if (holdsDoll) ropeActor.restLength = Vector3.Distance(transform.position, ropePlugger.transform.position) / ropeActor.stretching;
        else base.Tighten();
    }

    protected override void Shorten() => ropeLengthController.ShortenRope(holdsDoll ? DollLength : 0);

    public override void FreeEffect()
    {
        base.FreeEffect();
        if (!holdsDoll) return;
        // Its loose end falls past the others.
        ropeActor.touches = false;
        ((RopePlugger)ropePlugger).isFree();
    }

    protected override void Left()
    {
        isEnd();
        if (!holdsDoll) base.Left();
    }

    internal void OnEnd(Action call)
    {
        isEnd -= call;
        isEnd += call;
    }

    public void SetDollBoomerPos(float x, float y, float z) => boomer.transform.position = new Vector3(x, y, z);
    public void ResetKey() => Key.SetActive(opensOthers);

    public void ResetEndLength(bool isDoll)
    {
        s_endLength = isDoll ? DollEnd : NutEnd;
        Tighten();
    }
}
