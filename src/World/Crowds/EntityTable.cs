/*
 * Rows lie packed in one array, and an indexer turns each entity into a place there. Adding
 * appends; removing moves the last slot into the gap and tells the indexer, so places and order
 * change while names hold.
 */
namespace GPUAnimationBaker.Engine;

/// <summary>Plain data under names that stay valid, without gaps, so that jobs can run through it. What is off stays and is left out.</summary>
sealed class EntityTable<T> where T : struct
{
    public struct Slot
    {
        public Entity entity;
        public bool isOn;
        public T row;
    }

    readonly EntityIndexer names = new();
    Slot[] all = [];
    int count;

    public Span<Slot> slots => all.AsSpan(0, count);

    public bool Has(Entity e) => names.IsValid(e);
    /// <summary>
    /// The reference points into the present array; do not keep it over an Add, which may replace
    /// that array.
    /// </summary>
    public ref T this[Entity e] => ref all[names.GetItem(e).arrayIndex].row;

    public Entity Add(in T row)
    {
        if (count == all.Length) Array.Resize(ref all, Math.Max(8, count * 2));
        Entity entity = names.CreateEntity(count, 0, 0);
        all[count++] = new Slot { entity = entity, isOn = true, row = row };
        return entity;
    }

    public void Switch(Entity e, bool isOn)
    {
        if (Has(e)) all[names.GetItem(e).arrayIndex].isOn = isOn;
    }

    public void Remove(Entity e)
    {
        if (!Has(e)) return;
        int place = names.GetItem(e).arrayIndex;
        names.DestroyEntity(e);
        // Removing place 1 of 4 moves slot 3 there; removing the last moves nothing.
        if (place < --count)
        {
            all[place] = all[count];
            names.UpdateIndex(all[place].entity, place);
        }
        all[count] = default;
    }
}
