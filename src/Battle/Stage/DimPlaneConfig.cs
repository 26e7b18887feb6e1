namespace Ostrel.Battle;

/// <summary>How the plane that darkens the stage fades. Stands on the plane.</summary>
[ScriptSlots]
public class DimPlaneConfig : Component
{
    public Color initColor = new(0, 0, 0, 0);
    public float maxAlpha = 0.75f;
    public float minAlpha;

    /// <summary>Of a fade, in the time that <see cref="deltaTime"/> counts.</summary>
    public float fadeDuration = 0.2f;

    /// <summary>What each frame adds, before the time scale.</summary>
    public float deltaTime = 0.016666668f;
}
