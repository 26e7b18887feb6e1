namespace BallSmash;

/// <summary>Knows the layers' templates by their names.</summary>
public class ShapeMan : Component
{
    public static ShapeMan Instance;

    public List<GameObject> m_list = new();

    public override void Awake() => Instance = this;

    /// <returns>What the level names, or null.</returns>
    public GameObject GetShape()
    {
        string name = BallSmashLevelEnter.Ins.GetShape();
        GameObject shape = m_list.Find(s => s.name == name);
        if (shape == null) Log.Warning("没有对应形状*****" + name);
        return shape;
    }
}
