namespace BrickRunnerEnter;

/// <summary>Holds all pieces of all courses, and lays those of a level one behind the other.</summary>
public class GroundInfo : Component
{
    /// <summary>Boards that make one bonus lane more: it has as many gaps.</summary>
    public const int BoardsForLane = 5;

    /// <summary>What the prize is multiplied by on the final stage.</summary>
    public const float StageWorth = 2;

    /// <summary>Depths of the entrance to the lanes and of one of them.</summary>
    const int Entrance = 30, Lane = 7;

    /// <summary>Of a board.</summary>
    const float Thickness = PlayerControl.Thickness;

    public static GroundInfo instance;

    /// <summary>The entrance to the bonus lanes, and the final stage.</summary>
    public List<GameObject> endEntrance = new();
    public List<ConfettiTrigger> confettiTriggers = new();
    public Stack<GameObject> tempMaps = new();
    public int offZ, offX, stageHeight, multiCount;
    public string str;
    public List<MapCell> mapStrs = new();

    public override void Awake() => instance = this;

    public void Init(LevelInfo levelInfo)
    {
        while (tempMaps.TryPop(out GameObject old))
        {
            old.SetActive(false);
            foreach (ConfettiTrigger trigger in confettiTriggers) trigger.Reset();
        }
        offZ = offX = 0;
        (mapStrs, multiCount, stageHeight) = (levelInfo.mapStrs, levelInfo.multiCount, levelInfo.stageHeight);
        for (int i = 0; i < mapStrs.Count; i++) Lay(mapStrs[i], i == 0);
        Place(endEntrance[0], 0);
        offZ += Entrance;
        for (int k = 0; k < multiCount; k++) AddLane(k);
        Place(endEntrance[1], Thickness * stageHeight);
    }

    void Lay(MapCell cell, bool isFirst)
    {
        str = cell.type + "_" + cell.str;
        Transform piece = transform.Find(str);
        if (piece == null) return;
        Place(piece.gameObject, 0);
        piece.localScale = new Vector3(cell.isRot ? -1 : 1, 1, 1);
        var item = piece.GetComponent<MapItem>();
        offZ += item.h;
        offX += item.offX;
        item.InitDiMian();
        if (isFirst) PlayerControl.instance.BeginAt(piece.Find("PlayerStartPos").position);
        tempMaps.Push(piece.gameObject);
    }

    void Place(GameObject thing, float height)
    {
        thing.SetActive(true);
        thing.transform.position = new Vector3(offX, height, offZ);
    }

    void AddLane(int index)
    {
        LineStraightPool.instance.CreateItem(0, transform, new Vector3(offX, 0, offZ), index);
        offZ += Lane;
    }

    /// <summary>Boards that he brings along make the way to the final stage longer.</summary>
    public void FreshEndEntrance(int addNum)
    {
        (int lanes, stageHeight) = Math.DivRem(addNum + stageHeight, BoardsForLane);
        for (int i = 0; i < lanes; i++) AddLane(multiCount + i);
        Place(endEntrance[1], Thickness * stageHeight);
        ScenesInfo.instance.stageHeight = stageHeight;
    }
}
