using Board = RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

public class MovePoint : Board.MovePoint
{
    /// <summary>What shows that a police can come here.</summary>
    static readonly int[] marks = [0, 3, 4];

    /// <summary>The arrow above it.</summary>
    public Transform jiantou;

    /// <summary>Of the arrow at rest.</summary>
    float height;

    public override void Awake()
    {
        base.Awake();
        height = jiantou.localPosition.y;
    }

    protected override void Click() => PoliceManager.Instance.MovePolice(this);

    protected override void Mark(bool isActive)
    {
        foreach (int child in marks) transform.GetChild(child).gameObject.SetActive(isActive);
        if (isActive) DoMoveY();
    }

    public void DoMoveY()
    {
        Tweens.Stop(jiantou);
        jiantou.localPosition = jiantou.localPosition with { y = height };
        jiantou.TweenLocalPositionAxis(1, 50, 1.5f).Loop(-1, backAndForth: true);
    }

    /// <summary>Opens what the thief may enter; a light does not stop him.</summary>
    public void GetTheifCanMovePoint() => ChessManager.Instance.OpenForTheif();

    public override bool IsTheifCanMove()
    {
        ChessManager.Instance.OpenWaysOut();
        return IsCanMove();
    }
}
