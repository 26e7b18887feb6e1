namespace RunAndShootEnter;

/// <summary>A level, or a special road.</summary>
[Serializable]
public class StageInfo : IRow<StageInfo>
{
    /// <summary>For ordinary roads the number of the level.</summary>
    public int stageId;
    public RoadType roadType = RoadType.normal;

    /// <summary>Of a prebuilt road.</summary>
    public string roadName = "";
    public string desc = "";

    /// <summary>Hit points of chasing monsters.</summary>
    public int monsterHp;

    /// <summary>What is paid for a kill, the level, a coin, an egg and the boss.</summary>
    public int killEnemyGold, passLevelGold, eatGoldConst, shootEggGold, killBossGold;

    public int bossHp;

    /// <summary>Waves of the boss; none where he calls nobody.</summary>
    public List<int> bossAttactIds;

    /// <summary>Body, gun and trail that can be tried after it.</summary>
    public List<int> bossAwardData;

    /// <summary>What a loot box pays, more or less.</summary>
    public int nineBoxGoldNumber;

    /// <summary>The segments of its road in their order.</summary>
    public List<int> levelItemId;

    /// <summary>The highest floor.</summary>
    public int heightRank;
    public string towerName = "";

    public int key => stageId;

    public static StageInfo Parse(List<string> cells)
    {
        int Number(int cell) => string.IsNullOrEmpty(cells[cell]) ? 0 : int.Parse(cells[cell]);
        List<int> Numbers(int cell) => string.IsNullOrEmpty(cells[cell]) ? null : Common.ParseCommaString(cells[cell]);
        // The last columns may be missing.
        bool Has(int cell) => cells.Count > cell && !string.IsNullOrEmpty(cells[cell]);
        return new()
        {
            stageId = int.Parse(cells[0]), roadType = (RoadType)int.Parse(cells[1]), roadName = cells[2], desc = cells[3], monsterHp = int.Parse(cells[4]),
            killEnemyGold = int.Parse(cells[5]), passLevelGold = int.Parse(cells[6]), eatGoldConst = int.Parse(cells[7]), shootEggGold = Number(8), killBossGold = Number(9),
            bossHp = Number(10), bossAttactIds = cells[11] == "-1" ? null : Numbers(11), bossAwardData = Numbers(12), nineBoxGoldNumber = Number(13),
            levelItemId = Has(14) ? Numbers(14) : null, heightRank = Has(15) ? Number(15) : 0, towerName = Has(16) ? cells[16] : "",
        };
    }
}
