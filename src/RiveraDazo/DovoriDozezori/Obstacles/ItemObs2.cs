namespace DovoriDozezoriEnter;

/// <summary>A pad that turns the hero; it has no settings.</summary>
[Serializable]
public class ItemObs2;
