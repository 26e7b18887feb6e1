namespace NumberDuelEnter;

/// <summary>For whoever lays out a ground by hand: stacks copies of the block below it. (The names are fixed.)</summary>
public class blockCount : Component
{
    public int block_count;
    public float blockHight = 0.1f;

    public void blockAdd()
    {
        Transform block = GetComponentsInChildren<Transform>(true).LastOrDefault(part => part.name == "blockObj");
        if (block == null) return;
        for (int i = 0; i < block_count; i++) Copy(block.gameObject, block.position + Vector3.up * (blockHight * i), block.rotation, block.parent);
    }
}
