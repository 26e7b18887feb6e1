/*
 * Holds a trail's type and price, as TailConfig reads them.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class TailInInfo : ConfigRow
{
    public int type, price;
}
