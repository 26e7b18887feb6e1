using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Knows the points, pegs and ropes of a level, and what the player saw when his last swim ended. The rules are those of a <see cref="RopeGrid"/>.</summary>
public class PRPathFinder : VorqMono
{
    public static readonly List<Vector2> searchDirectionList = [.. RopeGrid.searched];

    [NotStored] public PRPathNode[] nodeArr = [];
    [NotStored] public PRSingleNode[] singleNodeArr = [];
    [NotStored] public Dictionary<Vector2, PRPathNode> nodeDict = new();
    [NotStored] public Dictionary<Vector2, PRSingleNode> singleNodeDict = new();

    /// <summary>One for each rope: its two ends.</summary>
    [NotStored] public List<(PRSingleHandle, PRSingleHandle)> handlePairs = new();

    /// <summary>By point: whether he saw it.</summary>
    [NotStored] public Dictionary<Vector2, bool> lastMovePassList = new();
    RopeGrid points;

    /// <summary>With the ropes as they hang now.</summary>
    public RopeGrid grid
    {
        get
        {
            points.ropes = [.. handlePairs.Select(rope => (rope.Item1.linkedFrontNode.Pos, rope.Item2.linkedFrontNode.Pos))];
            return points;
        }
    }

    public void Init(GameObject root)
    {
        nodeArr = root.GetComponentsInChildren<PRPathNode>();
        singleNodeArr = root.GetComponentsInChildren<PRSingleNode>();
        handlePairs = new();
        foreach (PRSingleHandle end in root.GetComponentsInChildren<PRSingleHandle>())
            if (!handlePairs.Exists(rope => rope.Item1 == end || rope.Item2 == end)) handlePairs.Add((end, end.otherHandle));
        // Two at one place are a fault of the level, and stop it here.
        nodeDict = nodeArr.ToDictionary(node => node.Pos);
        singleNodeDict = singleNodeArr.ToDictionary(node => node.Pos);
        points = new RopeGrid([.. nodeDict.Keys]);
    }

    public PRPathNode GetNode(Vector2 p) => nodeDict.GetValueOrDefault(p);
    public PRSingleNode GetSingleNode(Vector2 p) => singleNodeDict.GetValueOrDefault(p);
    public PRPathNode GetPlayerNode(Vector2 p) => nodeDict[p];

    public bool CanPass(PRPathNode from, PRPathNode to) => from != null && to != null && grid.CanPass(from.Pos, to.Pos);
    public static int GetIntersection(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out Vector2 p) => RopeGrid.GetIntersection(a, b, c, d, out p);

    public void InitAllPathCanPass(Vector2 playerPos)
    {
        RopeGrid now = grid;
        lastMovePassList = nodeDict.Keys.ToDictionary(p => p, p => p.Equals(playerPos) || now.CanPass(playerPos, p));
    }

    public void UpdateAllPathCanPass(Vector2 playerPos)
    {
        RopeGrid now = grid;
        foreach (Vector2 p in nodeDict.Keys)
            if (lastMovePassList.ContainsKey(p)) lastMovePassList[p] = p.Equals(playerPos) || now.CanPass(playerPos, p);
    }

    /// <summary>He did not see it when his last swim ended.</summary>
    public bool WasHidden(Vector2 p) => lastMovePassList.TryGetValue(p, out bool wasSeen) && !wasSeen;

    public bool FindChangeNode(Vector2 playerPos, out PRPathNode node)
    {
        bool isFound = grid.NewInView(playerPos, WasHidden, out Vector2 place);
        node = nodeDict[place];
        return isFound;
    }

    public List<PRPathNode> FindPathWithInitDirection(Vector2 from, Vector2 initVector) => Nodes(GetNode(from) == null ? null : grid.Longest(from, initVector));

    public (List<PRPathNode> route, bool reached) FindPathWithEndPoint(Vector2 from, Vector2 to)
    {
        (List<Vector2> route, bool reached) = grid.Towards(from, to);
        return (Nodes(route), reached);
    }

    public bool FindNodeAroundCanPassNode(Vector2 lastPos, Vector2 current, out Vector2 nextPos, bool isInit) => grid.OpenStep(lastPos, current, out nextPos, isInit);

    List<PRPathNode> Nodes(List<Vector2> route) => route?.ConvertAll(GetNode);
}
