namespace RiveraDazo.TableFootball;

/// <summary>What a team wears.</summary>
[Serializable]
public struct PlayerColorConfig
{
    public static readonly PlayerColorConfig Default = new()
    {
        Dizuo = new Color(0.1320755f, 0.1320755f, 0.1320755f),
        Kuzi = new Color(0.6415094f, 0.4009434f, 0),
        Shangyi = new Color(0.8867924f, 0.5422425f, 0),
        Shenti = new Color(0.5137255f, 0.2470588f, 0.1294118f),
        Tanhuang = new Color(0.3679245f, 0.3679245f, 0.3679245f),
    };

    /// <summary>Its badge on the screen.</summary>
    public int UIIndex;

    /// <summary>Base, trousers, shirt, skin and spring.</summary>
    public Color Dizuo, Kuzi, Shangyi, Shenti, Tanhuang;
}
