namespace Engine;

/// <summary>Meshes with four corners for each particle of a rope, in order and all on its place in the world: a shader draws them apart.</summary>
public sealed class RopeQuads
{
    LiveMesh live = new();

    /// <summary>Empty until a rope was built, and after <see cref="Clear"/>.</summary>
    public readonly List<Mesh> meshes = new();

    public void Clear() => meshes.Clear();

    public void Build(RopeBody rope)
    {
        int count = rope.particleCount;
        // Nobody shall find corners that belong to no particle.
        if (live.mesh.vertexCount != count * 4) live = new LiveMesh();
        live.Begin(count * 4, count * 2);
        var around = new Bounds(rope.PlaceOf(0), Vector3.zero);
        for (int i = 0; i < count; i++)
        {
            Vector3 place = rope.PlaceOf(i);
            around.Encapsulate(place);
            live.Quad(live.Point(place, 0, 0, Color.white), live.Point(place, 0, 1, Color.white), live.Point(place, 1, 1, Color.white), live.Point(place, 1, 0, Color.white));
        }
        around.Expand(rope.radius * 2);
        meshes.Clear();
        meshes.Add(live.End(around));
    }
}
