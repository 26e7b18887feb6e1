namespace Ostrel.Battle;

/// <summary>A span of a boss's hit points.</summary>
[ScriptSlots]
public class BossHpData(double hpStart, double hpEnd)
{
    public double hpStart = hpStart;
    public double hpEnd = hpEnd;
}
