namespace ProtectSheeps;

public class MeadowCell
{
    /// <summary>Row by row from the lower left corner.</summary>
    public int index;

    /// <summary>Of its middle.</summary>
    public Vector3 position;
    public bool walkable;
}
