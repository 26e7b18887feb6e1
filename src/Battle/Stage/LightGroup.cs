namespace Ostrel.Battle;

/// <summary>Lights that are switched together.</summary>
[ScriptSlots, Serializable]
public class LightGroup
{
    public Light mainLight;
    public Light subLight;
    public bool EnableShadow;

    /// <summary>Only one group of a kind is on.</summary>
    public LightController.ConflictType confilictLayer;
}
