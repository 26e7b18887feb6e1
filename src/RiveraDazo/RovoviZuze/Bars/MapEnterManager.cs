using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;
using static RiveraDazo.RovoviZuze.Game.Script.Manager.Utility;

/// <summary>An area of the course: bars for the heroes who are in it, and the stairs that lead on.</summary>
public partial class MapEnterManager : Component
{
    /// <summary>How long a bar that is taken away is still seen.</summary>
    const float Gone = 0.1f;

    /// <summary>From 1, in the order of the course.</summary>
    public int MapLayerNumber;
    public Transform BarBirthPointRoot, ParentTransform;
    public GameObject BarPrefab, HalfPaceObj;

    /// <summary>Steps of each stairway.</summary>
    public int HalfPaceCount;

    /// <summary>Seconds from one refill to the next.</summary>
    public int interval = 10;

    BarBirthPointTag[] barBirthPointTags = [];

    /// <summary>On the floor, the oldest first.</summary>
    [NotStored] public List<Bar> barList = [];

    /// <summary>Who is in the area, by <see cref="PlayerHeroComponent.PlayerId"/>.</summary>
    [NotStored] public List<int> enteredList = [];

    [NotStored] public StairwayTag[] StairwayTags = [];

    /// <summary>Lost in bumps.</summary>
    List<Bar> commonList = [];

    /// <summary>The bars that lie here before the race. When it begins, each colour grows in the same places.</summary>
    readonly Dictionary<BarColorType, List<(int x, int y, BarColorType color)>> first = [];

    /// <summary>The steps are built.</summary>
    [NotStored] public bool isInitHalfPace;

    public override void Awake()
    {
        StairwayTags = transform.parent.GetComponentsInChildren<StairwayTag>();
        commonList = [];
        barList = [];
    }

    public override void Start()
    {
        enteredList = [];
        isInitHalfPace = false;
        barBirthPointTags = BarBirthPointRoot.GetComponentsInChildren<BarBirthPointTag>();
        foreach (BarBirthPointTag point in barBirthPointTags) point.Used = false;
        MapBarManger.Instance.Add(this);
        StartTask(Refill());
        GeneratorHalfPace(HalfPaceCount);
        isInitHalfPace = true;
        if (MapLayerNumber != 1) return;
        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>())
        {
            int before = barList.Count;
            GenBar(hero.ColorType);
            first[hero.ColorType] = [.. barList.Skip(before).Select(bar => (bar.X, bar.Y, bar.GetColor()))];
        }
    }

    public override void OnDestroy() => MapBarManger.Instance.Remove(this);

    System.Collections.IEnumerator Refill()
    {
        for (float pause = 1; ; pause = interval)
        {
            yield return Wait.Seconds(pause);
            RepeatUpdate();
        }
    }

    void RepeatUpdate()
    {
        if (GameApplicationManager.Instance.GameIsRunning) GenBar();
    }

    public void OnPlayerEnter(Transform player)
    {
        if (!player.TryGetComponent(out PlayerHeroComponent hero)) return;
        isInitHalfPace = true;
        if (enteredList.Contains(hero.PlayerId)) return;
        MapBarManger.Instance.RemoveMapByLayer(hero.CurrentMapLayer, hero.PlayerId, hero.ColorType);
        enteredList.Add(hero.PlayerId);
        GenBar(hero.ColorType);
        hero.CurrentMapLayer = MapLayerNumber;
    }

    /// <summary>Of the heroes who are here; two may have the same.</summary>
    public List<BarColorType> GetPlayerColorList() =>
        [.. FindObjects<PlayerHeroComponent>().Where(hero => hero.CurrentMapLayer == MapLayerNumber).Select(hero => hero.ColorType)];

    public List<BarBirthPointTag> GetBirthPointTagList() => [.. barBirthPointTags.Where(point => !point.Used)];

    public BarBirthPointTag GetRandomBirthPointTag()
    {
        List<BarBirthPointTag> free = GetBirthPointTagList();
        return free[Next(0, free.Count)];
    }

    public int GetColorCountByColorType(BarColorType colorType) => barList.Count(bar => bar.GetColor() == colorType);

    /// <summary>The nearest place on its floor, at the same height.</summary>
    internal Vector3 Within(Vector3 place)
    {
        Vector3 near = barBirthPointTags[0].transform.position, far = near;
        foreach (BarBirthPointTag point in barBirthPointTags) (near, far) = (Vector3.Min(near, point.transform.position), Vector3.Max(far, point.transform.position));
        return new Vector3(Math.Clamp(place.x, near.x, far.x), place.y, Math.Clamp(place.z, near.z, far.z));
    }

    public void AddCommon(Bar bar) => commonList.Add(bar);
    public void RemoveCommon(Bar bar) => commonList.Remove(bar);

    /// <summary>One that somebody has just picked up may still be in the lists. It is his.</summary>
    static void Take(Bar bar, float seconds = Gone)
    {
        if (bar != null && !bar.isCarried) Destroy(bar.gameObject, seconds);
    }

    void Free(int x, int z)
    {
        foreach (BarBirthPointTag point in barBirthPointTags)
            if (point.X == x && point.Z == z) point.Used = false;
    }

    public void RemoveAll()
    {
        foreach (Bar bar in barList) Take(bar);
        barList.Clear();
        foreach (BarBirthPointTag point in barBirthPointTags) point.Used = false;
    }

    public void RemoveCommonAll()
    {
        foreach (Bar bar in commonList) Take(bar);
        commonList.Clear();
    }

    public void RemoveXY(int xIndex, int yIndex, bool isDestroy)
    {
        int i = barList.FindIndex(bar => bar.X == xIndex && bar.Y == yIndex);
        if (i >= 0)
        {
            if (isDestroy) Take(barList[i]);
            barList.RemoveAt(i);
        }
        Free(xIndex, yIndex);
    }

    /// <summary>Kept: the first bar of the colour, not all of them.</summary>
    public void RemoveAllColor(BarColorType colorType)
    {
        int i = barList.FindIndex(bar => bar.GetColor() == colorType);
        if (i < 0) return;
        Bar first = barList[i];
        barList.RemoveAt(i);
        Take(first);
        Free(first.X, first.Y);
    }

    /// <summary>Every bar of a colour. Kept: their places stay taken.</summary>
    public void RemoveBarByColorType(BarColorType colorType)
    {
        foreach (Bar bar in barList.FindAll(bar => bar.GetColor() == colorType))
        {
            barList.Remove(bar);
            Take(bar, 0);
        }
    }

    public void RemoveLayer(int playerId, BarColorType barColorType)
    {
        if (enteredList.Remove(playerId)) RemoveBarByColorType(barColorType);
    }

    /// <summary>About half the bars of a colour. Kept: the one after each that goes is passed over.</summary>
    public void RemoveHalf(BarColorType colorType)
    {
        for (int i = 0; i < barList.Count; i++)
        {
            Bar bar = barList[i];
            if (i % 2 != 0 || bar.GetColor() != colorType) continue;
            barList.RemoveAt(i);
            Free(bar.X, bar.Y);
            Take(bar);
        }
    }

    public void Reset()
    {
        foreach (StairwayTag stairway in StairwayTags) stairway.Reset();
        enteredList.Clear();
    }

    public void CloseAllDoorEnter()
    {
        foreach (DoorEnterStopTag door in FindObjects<DoorEnterStopTag>()) door.Close();
    }

    /// <summary>Fills the floor up with the colours of those who are here, each to its share.</summary>
    public void GenBar()
    {
        if (enteredList.Count == 0) return;
        List<BarColorType> colors = GetPlayerColorList();
        if (colors.Count == 0) return;
        int index = 0;
        for (int i = 0; i < GetBirthPointTagList().Count; i++) index = GenerColor(index, colors);
    }

    /// <summary>For a hero who comes in.</summary>
    public void GenBar(BarColorType playerColorColorType)
    {
        if (first.Remove(playerColorColorType, out List<(int x, int y, BarColorType color)> seen))
        {
            foreach ((int x, int y, BarColorType color) in seen)
            {
                GenBar(playerColorColorType, Array.Find(barBirthPointTags, point => point.X == x && point.Z == y));
                barList[^1].SetColor(color);
                barList[^1].isKnown = true;
            }
            return;
        }
        foreach (BarBirthPointTag point in barBirthPointTags)
            if (!point.Used && Next(0, 10) <= 2) GenBar(playerColorColorType, point);
    }

    void GenBar(BarColorType color, BarBirthPointTag point)
    {
        GenBar(color, point.X, point.Z, point.transform.localPosition);
        point.Used = true;
    }

    public void GenBar(BarColorType playerColorColorType, int x, int y, Vector3 transformPosition)
    {
        Bar bar = Copy(BarPrefab, ParentTransform, keepWorldPose: true).GetComponent<Bar>();
        bar.name = $"Bar_{MapLayerNumber}_{x}_{y}";
        bar.SetIndexAndLayer(x, y, MapLayerNumber);
        bar.SetColor(Next(0, 100) < 86 ? playerColorColorType : BarColorType.Common);
        barList.Add(bar);
        bar.transform.localPosition = new Vector3(transformPosition.x, 0.25f, transformPosition.z);
    }

    /// <summary>Tries to put one bar somewhere.</summary>
    /// <param name="index">Whose turn it is among the colours.</param>
    /// <returns>Whose turn comes next.</returns>
    public int GenerColor(int index, List<BarColorType> playerColorList)
    {
        BarBirthPointTag point = GetRandomBirthPointTag();
        if (Next(0, 100) > 65) return index;
        int most = Math.Max(barBirthPointTags.Length / playerColorList.Count, barBirthPointTags.Length / 10);
        for (int i = index < playerColorList.Count ? index : 0; i < playerColorList.Count; i++)
        {
            if (GetColorCountByColorType(playerColorList[i]) > most) continue;
            GenBar(playerColorList[i], point);
            return i + 1;
        }
        return playerColorList.Count;
    }
}
