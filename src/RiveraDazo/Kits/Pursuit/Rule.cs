using TinyStaticData;

namespace RiveraDazo.Kits.Pursuit;

/// <summary>Says how something on the board behaves.</summary>
public class Rule : Component
{
    /// <summary>Its number in the game's table of texts.</summary>
    public int text;

    /// <summary>The result comes where it stands.</summary>
    internal void Hide() => transform.parent.gameObject.SetActive(false);

    public override void Start() => GetComponent<Label>().text = TinyLang.Get(text);
}
