namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>A place on the floor where a bar may appear. The places of an area lie 1.25 apart in x and 1 in z.</summary>
public class BarBirthPointTag : Component
{
    [NotStored] public bool Used;

    /// <summary>Together they name the place within its area.</summary>
    [NotStored] public int X, Z;

    public override void Awake()
    {
        X = (int)(transform.localPosition.x * 100 / 125);
        Z = (int)transform.localPosition.z;
    }
}
