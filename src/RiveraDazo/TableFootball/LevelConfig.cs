using System.Globalization;

namespace RiveraDazo.TableFootball;

/// <summary>A level as the match uses it.</summary>
public struct LevelConfig
{
    public static readonly LevelConfig None = new() { id = -1 };

    public int id;

    /// <summary>From 0 to 1, as is <see cref="monitor_pro"/>.</summary>
    public float ai_shotpro;
    public int[] formation;
    public float monitor_pro;

    public static LevelConfig From(LevelStaticItem row) => new()
    {
        id = row.Id,
        ai_shotpro = row.AiShotpro / 100f,
        formation = Array.ConvertAll(row.Formation.Split('#'), code => int.Parse(code, CultureInfo.InvariantCulture)),
        monitor_pro = row.MonitorPro / 100f,
    };
}
