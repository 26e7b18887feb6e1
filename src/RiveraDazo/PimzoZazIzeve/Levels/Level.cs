namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>One level: its moves, colours and goals, and what stands in each cell.</summary>
public class Level : DataAsset
{
    public int num, moves = 20, colors = 4;

    /// <summary>Cells across and down.</summary>
    public Vector2Int size = new(6, 6);
    public StarsArray stars = StarsArray.Usual();
    public List<Target> targets = new();

    /// <summary>Row by row, the top one first.</summary>
    public LevelBlock[] Blocks = new LevelBlock[36];

    /// <summary>What automatic play found out; the game does not read it.</summary>
    public List<TSVParseObject> simulationAggregate = new();

    public override void OnEnable()
    {
        if (stars.scores.Count == 0) stars = StarsArray.Usual();
    }
}
