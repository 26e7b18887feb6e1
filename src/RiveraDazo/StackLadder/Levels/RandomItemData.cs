namespace StackLadderEnter;

/// <summary>What the generator knows of a group of items.</summary>
public class RandomItemData
{
    public float length, addHeight, reduceHeight;
}
