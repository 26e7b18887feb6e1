using Ostrel.Script;

/// <summary>Multiplies the game's speed while its clip lasts.</summary>
[Serializable]
public class TimeScaleBehaviour : TimelineBehaviour
{
    public float timeScale = 1;

    /// <summary>Takes over from another such clip. Without it, this one is left out while another rules.</summary>
    public bool isCutDownOther;

    /// <summary>This clip was not left out. One without length is, since nothing would end its rule.</summary>
    bool rules;

    public override void OnPlay(Playable playable)
    {
        TSControllerManeger controller = TSControllerManeger.Instance;
        // Kept: at any other game speed than 1 the two differ as well, so such clips play at normal speed only.
        rules = playable.duration > 0 && (isCutDownOther || controller.TimeScaleIsEquals());
        if (rules) controller.SetTimeScaleByTimelineTrack(timeScale, playable.time + playable.duration);
    }

    public override void OnPause(Playable playable)
    {
        if (rules) TSControllerManeger.Instance.ResetTimeScaleTrack(playable.time, timeScale);
    }
}
