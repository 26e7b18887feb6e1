namespace ZAZIzeves.Scripts.Items;

/// <summary>A texture with its turn in degrees and its size in the world.</summary>
[Serializable]
public class TexPos
{
    public Texture texture;
    public Vector3 rotation, scale;
}
