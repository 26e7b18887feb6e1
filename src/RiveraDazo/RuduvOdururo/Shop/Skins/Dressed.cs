namespace RuduvOdururoEnter;

/// <summary>A model of the hero in one skin.</summary>
public class Dressed : Component
{
    public int skin;
    public Renderer body;

    /// <summary>Coats as in <see cref="Outfit"/>, and what belongs to each skin.</summary>
    public Material[] coats;
    public Renderer[] pieces;

    public override void Awake() => Outfit.Wear(skin, body, coats, pieces);
}
