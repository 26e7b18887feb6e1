namespace RunAndShootEnter;

/// <summary>What rises out of the fog.</summary>
[Serializable]
public class VerticalMaterialInfo
{
    public Color emissionColor = Color.black;
    public float heightFogStart, heightFogEnd;
    public Color heightFogColor = Color.white;
}
