namespace RiveraDazo.ZadeDud;

/// <summary>Tints all pictures below it, so that a game's levels go from morning to night.</summary>
public class Daytime : Component
{
    public List<Color> tints = new();

    /// <summary>So many levels have the same light.</summary>
    public int levels = 3;

    public override void Start()
    {
        Color tint = tints[Math.Clamp((Managers.levels.currentLevelIndex - 1) / levels, 0, tints.Count - 1)];
        foreach (SpriteRenderer picture in GetComponentsInChildren<SpriteRenderer>(true)) picture.color *= tint;
    }
}
