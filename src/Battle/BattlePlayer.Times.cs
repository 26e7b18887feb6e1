using System.Globalization;

namespace Ostrel.Battle;

public partial class BattlePlayer
{
    /// <summary>The expected times of each stage of a battle, by its type, in the order of the report.</summary>
    public Dictionary<int, List<BattleReportTimeData>> reportTimeDataDic = new();

    /// <summary>Seconds that each stage is expected to last.</summary>
    public Dictionary<int, double> battlePredictTimes = new();

    /// <summary>The next load works the times out at its end.</summary>
    [NotStored] public bool needSaveTimeDataDic;
    [NotStored] public int battleStageType;

    /// <summary>When the battle began; scripts set it.</summary>
    [NotStored] public double startTime;

    /// <summary>For scripts only.</summary>
    [NotStored] public double predictTimeOfBattle;

    /// <summary>Seconds that completed episodes really took.</summary>
    [NotStored] public double realTimeOfBattle;
    [NotStored] public string realTimeDataOutPut;

    public void SetNeedSaveTimeDataDic(bool value) => needSaveTimeDataDic = value;

    /// <summary>Works out when each entry of the report will play. Skills know their length once they are loaded.</summary>
    public void ExecuteBattleDuration()
    {
        if (!reportTimeDataDic.TryGetValue(battleStageType, out List<BattleReportTimeData> rows)) reportTimeDataDic[battleStageType] = rows = new();
        rows.Clear();
        double sum = prelude.Sum(static episode => episode.GetDuration());
        foreach (Episode episode in episodes)
        {
            double start = Math.Round(sum * 100) / 100, duration = episode.GetDuration();
            sum += duration;
            if (duration > 0) rows.Add(new() { reportIndex = episode.reportIndex, startTime = start, endTime = sum });
        }
        battlePredictTimes[battleStageType] = sum + postlude.Sum(static episode => episode.GetDuration());
    }

    public double GetBattlePredictTime(int battleStageType) => battlePredictTimes.GetValueOrDefault(battleStageType);

    /// <summary>When an entry begins; after the last one the beginning of that; else 0.</summary>
    public double GetTimeByTargetReportIndex(int stageType, int reportIndex)
    {
        if (!reportTimeDataDic.TryGetValue(stageType, out List<BattleReportTimeData> rows) || rows.Count == 0) return 0;
        if (rows.Find(row => row.reportIndex == reportIndex) is { } found) return found.startTime;
        return rows[^1].reportIndex < reportIndex ? rows[^1].startTime : 0;
    }

    /// <summary>The entry that plays at a time, or 0.</summary>
    public int GetReportIndexByTime(int stageType, double targetTime) =>
        reportTimeDataDic.GetValueOrDefault(stageType)?.Find(row => row.startTime <= targetTime && targetTime < row.endTime)?.reportIndex ?? 0;

    public void ClearMultipleBattleDatas()
    {
        reportTimeDataDic.Clear();
        battlePredictTimes.Clear();
    }

    public void WriteRealTimeData(string res, double duration, double startTime, double endTime, string typeName, int reportIndex) =>
        realTimeDataOutPut += string.Create(CultureInfo.InvariantCulture, $"{res}\t{duration}\t{startTime}\t{endTime}\t{typeName}\t{reportIndex}\n");

    public double GetBttaleTime() => Clock.time - startTime;
}
