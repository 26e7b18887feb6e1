/*
 * Reads a weapon from four cells, all whole numbers, or int.Parse throws.
 */
namespace DovoriDozezoriEnter;

public class WeaponConfig : RowConfig<WeaponInInfo>
{
    protected override WeaponInInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), type = int.Parse(cells[1]), price = int.Parse(cells[2]), atk = int.Parse(cells[3]) };
}
