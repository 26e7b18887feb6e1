namespace vuskPimzoDTZEnter;

/// <summary>The map of all levels: a strip of worlds, one of which is in sight.</summary>
public class MapControllerUI : Component
{
    public Rectangle BlockLevel;
    public int howManyBlocks;

    /// <summary>How wide one of them is.</summary>
    public float step;
    public Label worldTxt;

    [NotStored] public float newPosX;

    /// <summary>From 0.</summary>
    [NotStored] public int currentPos;

    public void SetCurrentWorld(int world)
    {
        currentPos += world - 1;
        newPosX = MathF.Max(-step * (howManyBlocks - 1), MathF.Min(newPosX - step * (world - 1), 0));
        BlockLevel.anchoredPosition = new Vector2(newPosX, BlockLevel.anchoredPosition.y);
        worldTxt.text = currentPos + 1 + "/" + howManyBlocks;
    }
}
