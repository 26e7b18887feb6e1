namespace FallingUnblock;

/// <summary>What flies about when a block of one colour breaks.</summary>
[Serializable]
public class BlockBrokenColor
{
    public List<Texture> textures = new(), xgTextures = new();
}
