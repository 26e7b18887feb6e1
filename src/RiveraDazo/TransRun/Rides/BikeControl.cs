using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Nearly as fast as a car, and at home on a plank.</summary>
public class BikeControl : PlayerControl
{
    public override EPlayerType CurPlayerType => EPlayerType.Bike;

    protected override void AddGravity(RoadItem roadItem) => Fall(roadItem.CurRoadType switch { ERoadType.PoolSteep => 0.2f, ERoadType.Slope => 0.7f, _ => 1.5f });

    protected override void RunForward(RoadItem roadItem)
    {
        if (!LiesOnItsBack()) base.RunForward(roadItem);
    }
}
