/// <summary>A point that wants something loaded or unloaded.</summary>
public struct FilterWord
{
    public int index;

    /// <summary>Squared.</summary>
    public float dist;

    /// <summary>Its layers in question, a bit each.</summary>
    public ulong viewWord;
}
