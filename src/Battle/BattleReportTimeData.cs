namespace Ostrel.Battle;

/// <summary>When an entry of the battle report is expected to play, in seconds from the battle's start.</summary>
[ScriptSlots]
public class BattleReportTimeData
{
    public int reportIndex;

    /// <summary>Rounded to hundredths.</summary>
    public double startTime;
    public double endTime;
}
