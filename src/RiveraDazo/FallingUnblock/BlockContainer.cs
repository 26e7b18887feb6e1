namespace FallingUnblock;

/// <summary>The blocks that came together as one line.</summary>
[Serializable]
public class BlockContainer
{
    public List<BlockObj> blocks = new();
}
