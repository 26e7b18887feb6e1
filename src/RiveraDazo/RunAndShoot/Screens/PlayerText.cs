namespace RunAndShootEnter;

/// <summary>Writes one of the entry's texts, in the player's language, on the label beside it.</summary>
public class PlayerText : Component
{
    /// <summary>The entry's field.</summary>
    public string text = "";

    public override void Awake() => GetComponent<Label>().text = (string)typeof(RunAndShootEnter).GetField(text).GetValue(RunAndShootEnter.Instance);
}
