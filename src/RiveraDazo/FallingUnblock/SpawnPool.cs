/*
 * Lends copies of templates and takes them back for later use instead of destroying them. Add
 * makes the record that Spawn needs, and a copy moves between its free and lent lists.
 */
namespace FallingUnblock;

/// <summary>Copies of several templates, below one object.</summary>
public class SpawnPool : Component
{
    /// <summary>The copies of one template; the lent ones from the oldest.</summary>
    public record Copies(GameObject template, int max, List<Transform> free, List<Transform> lent);

    readonly List<Copies> all = new();

    public Copies Add(GameObject template, int preload, int max)
    {
        var copies = new Copies(template, max, [], []);
        for (int i = 0; i < preload; i++)
        {
            Transform made = Copy(template, transform).transform;
            made.gameObject.SetActive(false);
            copies.free.Add(made);
        }
        all.Add(copies);
        return copies;
    }

    public Transform Spawn(Copies copies)
    {
        // With max 2 and A, B lent, the third call takes back A, which lands last in free and is
        // lent again at once. The second test keeps max 0 from indexing an empty list.
        if (copies.lent.Count >= copies.max && copies.lent.Count > 0) Despawn(copies.lent[0]);
        Transform next = copies.free.LastOrDefault();
        if (next == null) next = Copy(copies.template, transform).transform;
        copies.free.Remove(next);
        copies.lent.Add(next);
        next.gameObject.SetActive(true);
        return next;
    }

    public void Despawn(Transform lent)
    {
        // The removal itself tells whose copy it was; a second return finds nothing and is
        // ignored.
        Copies copies = all.Find(copies => copies.lent.Remove(lent));
        if (copies is null) return;
        lent.gameObject.SetActive(false);
        copies.free.Add(lent);
    }
}
