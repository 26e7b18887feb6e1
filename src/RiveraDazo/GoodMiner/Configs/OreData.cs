namespace GoodMiner;

/// <summary>What an ore is worth, and how large and heavy it is.</summary>
public class OreData
{
    public string OreName;
    public int Type;

    /// <summary>In money.</summary>
    public int Value;

    /// <summary>In hundreds of canvas units.</summary>
    public float Radius;
    public float Mass;
    public float X, Y;

    public OreData() { }

    public OreData(int type, string oreName, int value, float radius, float mass) =>
        (Type, OreName, Value, Radius, Mass) = (type, oreName, value, radius, mass);

    /// <summary>An ore of a level; its place is set with its view.</summary>
    public OreData(OreDataBase record)
    {
        OreData kind = DataManager.Instance.OreConfig.OreDatas[record.Type - 1];
        (Type, OreName, Value, Radius, Mass) = (record.Type, record.OreName, kind.Value, kind.Radius, kind.Mass);
    }

    public OreData Clone() => (OreData)MemberwiseClone();
}
