/*
 * Finds stages by id, as RowTable does, and special roads by type and place within that type.
 * initDict builds both lookups, so changed rows show up in them only after it runs again.
 */
namespace RunAndShootEnter;

/// <summary>All stages: levels and special roads.</summary>
public class StageConfig : RowTable<StageInfo>
{
    public List<StageInfo> _stageInfos;
    Dictionary<RoadType, List<StageInfo>> _dicDailyRoad;

    protected override ref List<StageInfo> rows => ref _stageInfos;

    public override void initDict()
    {
        base.initDict();
        // GroupBy keeps the order of the rows, so a road's place within its type follows the list.
        _dicDailyRoad = _stageInfos.Where(stage => stage.roadType != RoadType.normal).GroupBy(stage => stage.roadType).ToDictionary(group => group.Key, group => group.ToList());
    }

    /// <param name="index">Among the stages of this type, from 1.</param>
    public StageInfo GetSpecialRoadInfo(RoadType type, int index)
    {
        if (_dicDailyRoad is null) initDict();
        // Index 1 gives some[0]. A type without stages gives null, but an index outside the group
        // throws.
        return _dicDailyRoad.TryGetValue(type, out List<StageInfo> some) ? some[index - 1] : null;
    }

    /// <summary>
    /// Counts rows, special roads included, while GetCount counts distinct ids.
    /// </summary>
    public int GetStageCount() => _stageInfos.Count;
}
