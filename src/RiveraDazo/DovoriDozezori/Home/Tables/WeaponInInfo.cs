/*
 * Holds a weapon's type, price and strength, as WeaponConfig reads them.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class WeaponInInfo : ConfigRow
{
    public int type, price, atk;
}
