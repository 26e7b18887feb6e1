/*
 * Binds the kit's row table to rows derived from ConfigRow.
 */
namespace DovoriDozezoriEnter;

public abstract class RowConfig<T> : RiveraDazo.Kits.RowTable<T> where T : ConfigRow
{
    /// <summary>Kept: always 0.</summary>
    public int index;
}
