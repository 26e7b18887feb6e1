namespace CommonTools;

/// <summary>How a hit and the throw back that follows it go over time, along the ground and in height.</summary>
public class HitBackEase : Component
{
    public Curve onHitEase = Curve.Linear(0, 0, 1, 1), onHitBackEase = Curve.Linear(0, 0, 1, 1);
    public Curve onHitYEase = Curve.Linear(0, 0, 1, 0), roleBackYEase = Curve.Linear(0, 0, 1, 0);
}
