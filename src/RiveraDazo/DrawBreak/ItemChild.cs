namespace DrawBreak;

/// <summary>Says whose cart a piece belongs to.</summary>
public class ItemChild : Component
{
    public CarType carType;
    public Body rig { get; private set; }

    public override void Awake() => rig = GetComponentInParent<Body>();
}
