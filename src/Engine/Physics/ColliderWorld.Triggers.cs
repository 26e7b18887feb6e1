/*
 * Records on both colliders that the pair ignores each other, or takes that back from both.
 */
namespace Engine;

partial class ColliderWorld
{
    void MarkChanged(ColliderEntry entry) { }

    public static void Ignore(ColliderEntry a, ColliderEntry b, bool ignore)
    {
        if (ignore)
        {
            (a.ignored ??= new()).Add(b);
            (b.ignored ??= new()).Add(a);
        }
        else if (a.ignored is not null && a.ignored.Remove(b)) b.ignored.Remove(a);
        // Queues each live collider for a rebuild at the next Refresh, even when the pair did not
        // change.
        a.world.MarkStale(a);
        b.world.MarkStale(b);
    }
}
