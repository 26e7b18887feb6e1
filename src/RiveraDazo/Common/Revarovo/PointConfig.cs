namespace Revarovo;

/// <summary>A point of the map.</summary>
[Serializable]
public class PointConfig
{
    public GameObject go;
    public MovePoint movePoint;
    public int index, buffType, buffCount;

    /// <summary>An <see cref="OPTION_EVENT_TYPE"/>.</summary>
    public int eventType;

    /// <summary>A <see cref="HERO_PLACE_NAME"/>.</summary>
    public int placeType;

    /// <summary>A place in <see cref="GameData.heroTypeName"/>.</summary>
    public int heroType;
    public Vector2 pos;

    /// <summary>The numbers of the points that it is joined to.</summary>
    public List<int> lines = new();
    public int floor;
}
