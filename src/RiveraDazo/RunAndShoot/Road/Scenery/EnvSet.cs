namespace RunAndShootEnter;

/// <summary>Fog, sky, sun and springs.</summary>
[Serializable]
public class EnvSet
{
    public Color fogColor = Color.white;
    public MaterialInfo roadMaterialInfo = new();

    /// <summary>Colours above and below the horizon.</summary>
    public MaterialInfo skyBoxMaterialInfo = new();
    public LightInfo lightComponentInfo = new();
    public MaterialInfo jumpBoardMaterialInfo = new();
}
