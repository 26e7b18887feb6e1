namespace RiveraDazo.ZadeDud;

/// <summary>A level with ropes. It stands at the origin, unscaled: places are compared exactly.</summary>
public class PRLevel : SampleLevel
{
    /// <summary>One for each enemy.</summary>
    public List<BubblePlaceHolder> enemyPlaceList = new();

    /// <summary>Holds the enemies.</summary>
    public Transform enemyGroup;
    public List<PRPlaces> placesList = new();
    public List<PRSingleNode> nodesList = new();
    public PRPathFinder PathFinder;

    /// <summary>For the tools.</summary>
    public void ClearSpr() => enemyPlaceList.ForEach(place => place.point.sprite = null);
}
