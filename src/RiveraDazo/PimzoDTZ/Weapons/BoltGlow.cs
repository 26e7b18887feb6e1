namespace vuskPimzoDTZEnter;

/// <summary>An arrow's light tells which boost it carries.</summary>
public class BoltGlow : Component
{
    public ArrowProjectile arrow;
    public SpriteRenderer glow;

    /// <summary>By <see cref="WEAPON_EFFECT"/>.</summary>
    public Color[] colors = [];

    public override void Update() => glow.color = colors[(int)arrow.forceEffect];
}
