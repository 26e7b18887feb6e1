namespace RiveraDazo.ZadeDud;

/// <summary>A level of the sea.</summary>
public class BubbleLevel : SampleLevel
{
    public List<BubblePlaceHolder> enemyPlaceList = new();

    /// <summary>Holds all that is made for the level.</summary>
    public Transform enemyGroup;
    public Transform PlayerStartPos;

    /// <summary>Copied for each run.</summary>
    public List<BubbleGenBubble> genBubbleList = new();

    /// <summary>For the tools.</summary>
    public void ClearSpr() => enemyPlaceList.ForEach(place => place.point.sprite = null);
}
