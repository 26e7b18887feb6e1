/// <summary>Draws units that share mesh and material together, each in its own pose.</summary>
sealed class UnitDrawing
{
    /// <summary>The shader has room for so many poses.</summary>
    const int Most = 1000;

    static readonly int posesName = PropertyName.Id("_AnimationStates");

    sealed class Group
    {
        public readonly List<Matrix> places = new();
        public readonly List<Vector4> poses = new();
    }

    readonly Dictionary<(Mesh mesh, int part, Material material, int layer), Group> groups = new();
    readonly MaterialBlock block = new();

    /// <param name="mesh">What is drawn.</param>
    /// <param name="part">Of the mesh; one that it lacks is its last.</param>
    /// <param name="material">What it is drawn with.</param>
    /// <param name="layer">Where cameras look for it.</param>
    /// <param name="place">Its lowest row may hold anything.</param>
    /// <param name="pose">1, the way to the next frame, the frame, 0.</param>
    public void Add(Mesh mesh, int part, Material material, int layer, Matrix place, Vector4 pose)
    {
        if (mesh == null || material == null) return;
        var kind = (mesh, Math.Min(part, mesh.partCount - 1), material, layer);
        if (!groups.TryGetValue(kind, out Group group)) groups[kind] = group = new Group();
        (place.m30, place.m31, place.m32, place.m33) = (0, 0, 0, 1);
        group.places.Add(place);
        group.poses.Add(pose);
    }

    /// <summary>Shows what was added, in this frame.</summary>
    public void Draw()
    {
        foreach (((Mesh mesh, int part, Material material, int layer) kind, Group group) in groups)
        {
            // Nothing of it is left.
            if (group.places.Count == 0) { groups.Remove(kind); continue; }
            ReadOnlySpan<Matrix> places = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(group.places);
            for (int from = 0; from < places.Length; from += Most)
            {
                int count = Math.Min(Most, places.Length - from);
                block.SetVectorArray(posesName, [.. group.poses.GetRange(from, count)]);
                Drawing.DrawInstances(kind.mesh, kind.part, kind.material, places.Slice(from, count), block, kind.layer, castsShadows: true);
            }
            group.places.Clear();
            group.poses.Clear();
        }
    }
}
