namespace DovoriDozezoriEnter;

[Serializable]
public abstract class ConfigRow
{
    public int id;
}
