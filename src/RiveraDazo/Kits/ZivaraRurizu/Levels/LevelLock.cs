namespace RiveraDazo.Kits.ZivaraRurizu;

[Serializable]
public class LevelLock
{
    /// <summary>Of the rope whose key opens it.</summary>
    public int ID;

    /// <summary>At zero there is no lock.</summary>
    public Vector3 pos;

    public LevelLock() { }
    public LevelLock(int ID, float x, float y, float z) => (this.ID, pos) = (ID, new Vector3(x, y, z));
}
