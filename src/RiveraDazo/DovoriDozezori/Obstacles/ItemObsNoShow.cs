namespace DovoriDozezoriEnter;

/// <summary>Marks the place of a trap or a pad in a board.</summary>
public class ItemObsNoShow : Component
{
    public ItemObsType itemObsType;
    public ItemObs0 itemObs0 = new();
    public ItemObs1 itemObs1 = new();
}
