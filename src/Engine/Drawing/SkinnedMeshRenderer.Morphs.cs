/*
 * Keeps the morph percentages and the mesh they form, which drawing, bounds and baking get from
 * Form. SetMorph only drops the cached form and pose. The next Form call rebuilds, or returns the
 * mesh itself when no percentage differs from 0.
 */
namespace Engine;

public sealed partial class SkinnedMeshRenderer
{
    [Stored("morphs")] float[] percents = [];

    readonly Mesh formed = new() { name = "form" };
    Mesh formedFrom;
    int formedVersion;

    /// <summary>How much of a morph shows, in percent.</summary>
    public float GetMorph(int morph) => morph < percents.Length ? percents[morph] : 0;

    /// <param name="percent">May lie below 0 and above 100 too.</param>
    public void SetMorph(int morph, float percent)
    {
        // The casts catch negative numbers too: -1 becomes 4294967295, above any count.
        if (_mesh != null && (uint)morph >= (uint)_mesh.morphCount)
            throw new ArgumentOutOfRangeException(nameof(morph), "There is no morph " + morph + "; '" + _mesh.name + "' has " + _mesh.morphCount + ", counted from 0");
        if (morph >= percents.Length) Array.Resize(ref percents, morph + 1);
        if (percents[morph] == percent) return;
        percents[morph] = percent;
        (formedFrom, posedIn) = (null, -1);
    }

    /// <summary>The mesh before its bones move it.</summary>
    Mesh Form()
    {
        if (_mesh.morphCount == 0 || !percents.AsSpan().ContainsAnyExcept(0)) return _mesh;
        // The version is compared as well, since the same mesh may have changed in place.
        if (!ReferenceEquals(formedFrom, _mesh) || formedVersion != _mesh.version)
        {
            (formedFrom, formedVersion) = (_mesh, _mesh.version);
            formed.TakeForm(_mesh, percents);
        }
        return formed;
    }
}
