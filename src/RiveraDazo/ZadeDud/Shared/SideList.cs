namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the tools.</summary>
[Serializable]
public class SideList
{
    public List<Vector3> list = new();
}
