using TinyStaticData;

namespace RiveraDazo.Kits.Pursuit;

/// <summary>Says how something on the board behaves.</summary>
public class Rule : Component
{
    /// <summary>Its number in the game's table of texts.</summary>
    public int text;

    public override void Start() => GetComponent<Label>().text = TinyLang.Get(text);
}
