namespace RunAndShootEnter;

/// <summary>How the sky looks. The names are those of its material.</summary>
[Serializable]
public class SkyParamInfo
{
    public float _AtmosphereThickness = 1;
    public Color _SkyTint = Color.white, _GroundColor = Color.white;
    public float _Exposure = 1;
}
