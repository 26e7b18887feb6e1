/// <summary>Takes touches and shows nothing.</summary>
[ScriptSlots]
public class Empty4Raycast : Graphic
{
    public override void OnPopulateMesh(MeshBuffer mesh) => mesh.Clear();
}
