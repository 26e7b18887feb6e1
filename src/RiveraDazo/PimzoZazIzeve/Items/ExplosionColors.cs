namespace ZAZIzeves.Scripts.Items;

/// <summary>Gives particles the colour of what broke.</summary>
public class ExplosionColors : Component
{
    /// <summary>The colour number that means jelly.</summary>
    public const int Jelly = -1001;

    /// <summary>By the number of the item's colour.</summary>
    public Color[] colors = [];
    public Color defaultColor = Color.gray, jellyColor = Color.magenta;
    public ParticleSystem ps;

    public override void Awake() => ps = GetComponent<ParticleSystem>();

    public void SetColor(int color) =>
        ps.startColor = color == Jelly ? jellyColor : color >= 0 && color < colors.Length ? colors[color] : defaultColor;
}
