namespace RiveraDazo.lib_Fendral.Helper;

/// <summary>What a mixer plays, in plain fields, so that scripts need no call for each value.</summary>
public class MixerStateSync(MixerState mixerState) : ISync
{
    public MixerState mixerState = mixerState;
    public float Speed, NormalizedTime, Time, Duration;
    public bool IsActive, IsStopped, IsPlaying;

    /// <summary>Of a mixture; the third is not used.</summary>
    public float paraFloat1, paraFloat2, paraFloat3;

    public void SyncFrom()
    {
        if (mixerState is null) return;
        (Speed, NormalizedTime, Time, Duration) = (mixerState.speed, mixerState.normalizedTime, mixerState.time, mixerState.duration);
        (IsActive, IsStopped, IsPlaying) = (mixerState.isActive, mixerState.isStopped, mixerState.isPlaying);
        if (mixerState is PlaneMixerState plane) (paraFloat1, paraFloat2) = (plane.parameter.x, plane.parameter.y);
        else if (mixerState is LinearMixerState line) paraFloat1 = line.parameter;
    }

    public void SyncTo()
    {
        if (mixerState is null) return;
        mixerState.speed = Speed;
        if (mixerState is PlaneMixerState plane) plane.parameter = new Vector2(paraFloat1, paraFloat2);
        else if (mixerState is LinearMixerState line) line.parameter = paraFloat1;
    }
}
