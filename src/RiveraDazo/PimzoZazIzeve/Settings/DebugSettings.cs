namespace ZAZIzeves.Scripts;

/// <summary>For developers.</summary>
public class DebugSettings : DataAsset
{
    public float TimeScaleUI = 1, TimeScaleItems = 1;

    /// <summary>The board plays by itself.</summary>
    public bool AI;
    public bool enableShortcuts = true;
    public Key Win, Lose, Restart, Back, Regen;
}
