namespace StackLadderEnter;

/// <summary>An item that lies in the level editor's view.</summary>
public class RoadItemInfo
{
    public GameObject item;
    public float progress;
}
