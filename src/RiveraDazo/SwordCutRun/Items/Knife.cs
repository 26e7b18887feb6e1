namespace SwordCutRun;

/// <summary>Cuts each mesh only once, however many items there are of a kind.</summary>
public class Knife : Component
{
    readonly Dictionary<Mesh, (Mesh left, Mesh right)> halves = new();

    public (Mesh left, Mesh right) Cut(Mesh whole)
    {
        if (halves.TryGetValue(whole, out (Mesh, Mesh) known)) return known;
        if (!whole.Cut(new Plane(Vector3.right, Vector3.zero), out Mesh right, out Mesh left)) throw new InvalidOperationException("The mesh '" + whole.name + "' does not lie around its middle");
        return halves[whole] = (left, right);
    }
}
