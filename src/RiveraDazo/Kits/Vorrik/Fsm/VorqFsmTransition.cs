namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>One arrow between two states, which go by their identifiers.</summary>
[Serializable]
public record struct VorqFsmTransition
{
    /// <summary>The trigger that takes this way.</summary>
    public string condition;
    public string from, to;
}
