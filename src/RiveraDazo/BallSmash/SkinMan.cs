namespace BallSmash;

/// <summary>The colour sets; levels take turns with them.</summary>
public class SkinMan : Component
{
    public static SkinMan Instance;

    public List<Skin> m_list = new();

    public override void Awake() => Instance = this;

    public Skin GetSkin(int i) => m_list[i % m_list.Count];
}
