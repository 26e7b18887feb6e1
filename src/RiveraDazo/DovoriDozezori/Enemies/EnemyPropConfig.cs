namespace DovoriDozezoriEnter;

/// <summary>Which kinds of enemies a level has, and what they can do.</summary>
public class EnemyPropConfig : BaseConfig
{
    /// <summary>Levels of the last sheet.</summary>
    public int index;
    public List<EnemyPropInfo> infos = new();

    /// <param name="data">A row for each kind. The first of a level has all its cells, and its key in the first of them; a cell that is missing is null.</param>
    public override void ReSet(List<string> headContents, List<List<string>> data)
    {
        index = 0;
        infos = new();
        foreach (List<string> row in data)
        {
            bool isFirst = row[0] is not null;
            if (isFirst)
            {
                infos.Add(new EnemyPropInfo { lv = row[0], groundTpye = Whole(9), groundColor = Whole(10), allTime = Whole(16) });
                index++;
            }
            var item = new EnemyPropItem { enemyID = Whole(1, 0), enemyType = Whole(2, 0), atk = Whole(3, 50), hp = Number(4, 100), region = Whole(5, 0), reward = Whole(6, 0) };
            item.vision_angle = Number(7, item.vision_angle);
            item.vision_range = Number(8, item.vision_range);
            (item.longRangeAttTime, item.throwTime, item.explodeTime) = (Number(11, 0), Number(12, 0), Number(13, 0));
            item.attackSpeed = Whole(14, item.attackSpeed);
            item.moveSpeed = Number(15, item.moveSpeed);
            (item.ai17AtkTime1, item.ai17AtkTime2, item.ai17AtkTime3) = (Number(17), Number(18), Number(19));
            (item.moveNumAll, item.ai17BombNum, item.ai17AtkTime3Num) = (Whole(20), Whole(21), Whole(22));
            infos[^1].nemyPropItemList.Add(item);

            // Only further rows may leave a cell out, and only where there is something to take instead.
            bool IsMissing(int column, object instead) => !isFirst && instead is not null && row[column] is null;
            int Whole(int column, int? instead = null) => IsMissing(column, instead) ? instead.Value : int.Parse(row[column]);
            float Number(int column, float? instead = null) => IsMissing(column, instead) ? instead.Value : float.Parse(row[column]);
        }
    }

    public EnemyPropInfo GetInfo(string lv) => infos.Find(i => i.lv == lv);
}
