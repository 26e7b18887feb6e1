namespace StackLadderEnter;

/// <summary>Something on the road, by the name of its template.</summary>
public class ItemData
{
    public string name;

    /// <summary>From the end of the first piece.</summary>
    public float distance;
}
