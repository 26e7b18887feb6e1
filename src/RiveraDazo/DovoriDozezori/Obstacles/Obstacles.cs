using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>A thing that ends a dash. Two kinds bend when somebody runs into them.</summary>
public class Obstacles : Pooled_BehaviorUnit
{
    /// <summary>The clip for each way in which somebody comes, by the quarter turns of the thing. Kept: the last two rows are no full turn.</summary>
    static readonly ShuAnimName[][] bumps =
    [
        [ShuAnimName.Left, ShuAnimName.Up, ShuAnimName.Right, ShuAnimName.Down],
        [ShuAnimName.Right, ShuAnimName.Down, ShuAnimName.Left, ShuAnimName.Up],
        [ShuAnimName.Up, ShuAnimName.Left, ShuAnimName.Up, ShuAnimName.Right],
        [ShuAnimName.Down, ShuAnimName.Left, ShuAnimName.Up, ShuAnimName.Right],
    ];

    public ObstaclesInfo obstaclesInfo = new();
    public Animator shuAnim;
    public ShuAnimName shuAnimName;

    /// <summary>Movers remember only these.</summary>
    public bool canBeBumped => obstaclesInfo.obstaclesId is ObstaclesId.Obstacles2 or ObstaclesId.Obstacles8;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init(int index) { }

    /// <param name="moveDirection">The way in which somebody came.</param>
    public void PlayHuaPanAnim(int moveDirection)
    {
        if (shuAnim == null) return;
        int quarter = QuarterTurn(transform);
        if (quarter >= 0 && moveDirection < bumps.Length) shuAnimName = bumps[moveDirection][quarter];
        shuAnim.Play(shuAnimName.ToString(), 0, 0);
    }

    /// <summary>From 0 to 3, or -1 for a thing that stands askew.</summary>
    public static int QuarterTurn(Transform thing)
    {
        // A quarter turn made of a rotation is not exact.
        float quarters = thing.localEulerAngles.y / 90, whole = MathF.Round(quarters);
        return Math.Abs(quarters - whole) < 0.001f ? (int)whole % 4 : -1;
    }
}
