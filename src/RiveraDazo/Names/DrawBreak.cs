// What this game does in its own way.
using RiveraDazo.Kits;

namespace DrawBreak;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(System.Collections.Generic.Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int Level, PlayerSpeed, EnemySpeed, BreakForce, CarCount;
    }
}

public class TweenIntensity : RiveraDazo.Kits.Tweening.TweenIntensity;
public class TweenActive : RiveraDazo.Kits.Tweening.TweenActive, Tweenable;

public partial class TweenAudioPitch
{
    protected override float? startVolume => DrawBreakEnter.effectVolume;
}

public partial class TweenAudioVolume
{
    protected override float? startVolume => DrawBreakEnter.effectVolume;
}

public partial class DrawBreakEnter
{
    /// <summary>Of all sound effects. At 0 they are silent until somebody raises it.</summary>
    public static float effectVolume;
}
