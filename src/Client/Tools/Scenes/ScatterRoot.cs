/// <summary>Settings of a tool that scatters templates; games don't need them.</summary>
public class ScatterRoot : Component
{
    public List<ScatteredObject> scatteredObjects = new();

    public override void Awake() => scatteredObjects.Clear();
}
