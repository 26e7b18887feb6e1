namespace Sample;

/// <summary>What a level file holds.</summary>
public class SampleLevel : DataAsset
{
    /// <summary>How high the tower must grow.</summary>
    public int floors;

    /// <summary>Ways of the sliding block in a second, from one side to the other.</summary>
    public float speed;

    /// <summary>Each floor makes it faster by this share.</summary>
    public float rise;

    /// <summary>Of the blocks, in metres.</summary>
    public float width = 2.2f;

    /// <summary>How many times as fast each block is, from the first one and then over again.</summary>
    public float[] beat = [1];

    /// <summary>How far the island swims to each side, in metres.</summary>
    public float drift;

    /// <summary>What the tower stands on.</summary>
    public GameObject island;
    public Color sky;
}
