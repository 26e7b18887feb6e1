namespace DovoriDozezoriEnter;

[Serializable]
public class WeaponInInfo
{
    public int id, type, price, atk;
}
