namespace RiveraDazo.Kits;

/// <summary>Writes one of the entry's texts, in the player's language, on the label beside it.</summary>
public abstract class EntryText<TEntry> : Component where TEntry : class, new()
{
    /// <summary>The entry's field.</summary>
    public string text = "";

    public override void Awake() => GetComponent<Label>().text = (string)typeof(TEntry).GetField(text).GetValue(LazySingleton<TEntry>.Instance);
}
