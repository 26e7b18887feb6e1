// What this game's tweens do in their own way.
namespace DrawBreak;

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
