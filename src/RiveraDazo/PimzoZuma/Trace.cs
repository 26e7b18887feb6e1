namespace vuskPimzoZadiEnter;

/// <summary>Runs along the path before the first wave and shows where it leads. It belongs to no chain.</summary>
public class Trace : Sphere
{
    public void Init(SphereController controller)
    {
        this.controller = controller;
        type = Type.Trace;
        transform.position = controller.Waypoints[0];
    }

    public override void Start() { }

    public override void Update() => MyUpdate();

    protected override void Roll() { }
}
