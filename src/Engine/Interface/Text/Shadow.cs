namespace Engine;

/// <summary>Draws the graphic a second time behind itself, in one colour and moved.</summary>
public class Shadow : MeshEffect
{
    [Stored("color")] Color _color = new(0, 0, 0, 0.5f);
    [Stored("distance")] Vector2 _distance = new(1, -1);
    [Stored("fades")] bool _fades = true;

    static readonly List<MeshVertex> own = new(), all = new();

    public Color color { get => _color; set { _color = value; Changed(); } }
    public Vector2 distance { get => _distance; set { _distance = value; Changed(); } }

    /// <summary>Whether it is as faint as the graphic itself.</summary>
    public bool fades { get => _fades; set { _fades = value; Changed(); } }

    public override void ModifyMesh(MeshBuffer mesh)
    {
        mesh.ToTriangles(own);
        all.Clear();
        AddCopies();
        all.AddRange(own);
        mesh.FromTriangles(all);
    }

    /// <summary>Calls <see cref="AddCopy"/> for each copy, the rearmost first.</summary>
    protected virtual void AddCopies() => AddCopy(_distance);

    protected void AddCopy(Vector2 by)
    {
        foreach (MeshVertex vertex in own)
        {
            MeshVertex copy = vertex;
            copy.position += (Vector3)by;
            Color32 tint = _color;
            if (_fades) tint.a = (byte)(tint.a * vertex.color.a / 255);
            copy.color = tint;
            all.Add(copy);
        }
    }
}
