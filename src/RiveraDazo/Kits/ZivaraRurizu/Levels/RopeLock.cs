namespace RiveraDazo.Kits.ZivaraRurizu;

[Serializable]
public class RopeLock
{
    /// <summary>It can't come free.</summary>
    public bool isLocking;

    /// <summary>The ropes that this one unlocks when it comes free.</summary>
    public List<int> indexs = new();

    public RopeLock() { }
    public RopeLock(bool isLocking, List<int> indexs) => (this.isLocking, this.indexs) = (isLocking, indexs);
}
