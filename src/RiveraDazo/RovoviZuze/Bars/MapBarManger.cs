using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Knows the areas of the course by their layer. It outlives levels.</summary>
public class MapBarManger : Singleton<MapBarManger>
{
    readonly Dictionary<int, MapEnterManager> _dictionary = [];

    /// <summary>The first area of a layer keeps it. One that has gone with its level keeps nothing.</summary>
    public void Add(MapEnterManager mapEnterManager)
    {
        if (GetMapByLayer(mapEnterManager.MapLayerNumber) == null) _dictionary[mapEnterManager.MapLayerNumber] = mapEnterManager;
    }

    public MapEnterManager GetMapByLayer(int layer) => _dictionary.GetValueOrDefault(layer);

    /// <summary>The bars on an area's floor.</summary>
    public List<Bar> GetByLayer(int layer) => GetMapByLayer(layer).Exists(out MapEnterManager maps) ? [.. maps.barList] : [];

    /// <summary>Clears its floor; the area stays known.</summary>
    public void Remove(MapEnterManager mapEnterManager)
    {
        if (_dictionary.ContainsKey(mapEnterManager.MapLayerNumber)) RemoveForMapEnter(mapEnterManager);
    }

    public void RemoveForMapEnter(MapEnterManager maps)
    {
        maps.RemoveAll();
        maps.RemoveCommonAll();
    }

    /// <summary>One bar of a colour.</summary>
    public void Remove(int layer, BarColorType colorType)
    {
        if (GetMapByLayer(layer).Exists(out MapEnterManager maps)) RemoveForMapEnter(maps, colorType);
    }

    public void RemoveForMapEnter(MapEnterManager maps, BarColorType colorType) => maps.RemoveAllColor(colorType);

    public void Remove(int layer, int xIndex, int yIndex, bool isDestroy)
    {
        if (GetMapByLayer(layer).Exists(out MapEnterManager maps)) RemoveForMapEnterAndXY(maps, xIndex, yIndex, isDestroy);
    }

    public void RemoveForMapEnterAndXY(MapEnterManager maps, int xIndex, int yIndex, bool isDestroy) => maps.RemoveXY(xIndex, yIndex, isDestroy);

    /// <summary>A hero leaves an area.</summary>
    public void RemoveMapByLayer(int layer, int playerId, BarColorType colorType)
    {
        if (GetMapByLayer(layer).Exists(out MapEnterManager maps)) maps.RemoveLayer(playerId, colorType);
    }

    public void RemoveCommon(Bar bar)
    {
        foreach (MapEnterManager maps in _dictionary.Values) maps.RemoveCommon(bar);
    }

    /// <summary>Somebody finds no bar: the colour that has most of the floor makes room.</summary>
    /// <param name="colorType">Of whoever asks. Kept: it plays no part.</param>
    public void GeneratorByLayerAndColor(int currentMapLayer, BarColorType colorType)
    {
        if (!GetMapByLayer(currentMapLayer).Exists(out MapEnterManager maps)) return;
        maps.RemoveHalf(DefineBarColorType.ColorTypes.MaxBy(maps.GetColorCountByColorType));
        maps.GenBar();
    }

    /// <summary>For a new race.</summary>
    public void Reset()
    {
        foreach (MapEnterManager maps in _dictionary.Values)
        {
            maps.Reset();
            RemoveForMapEnter(maps);
        }
        foreach (DoorEnterTag door in FindObjects<DoorEnterTag>()) door.ResetColor();
    }

    public void Clear()
    {
        foreach (MapEnterManager maps in _dictionary.Values) RemoveForMapEnter(maps);
        _dictionary.Clear();
    }
}
