namespace SwordCutRun;

/// <summary>Each cut rings a note higher than the last one; what falls apart at once rings one after another.</summary>
public class Notes : Component
{
    const float Apart = 0.06f;

    /// <summary>Seconds without a cut, after which the scale begins anew.</summary>
    const float Forgets = 1.6f;

    public List<SoundClip> scale = new();
    public SoundSource source;

    int next, waiting;
    float lastCut, lastNote;

    public override void OnEnable() => MainCtxEvtManager.AddEvtListener(MainEventDefine.CHECK_PERFECT_CUT, Ring);
    public override void OnDisable() => MainCtxEvtManager.RemoveEvtListener(MainEventDefine.CHECK_PERFECT_CUT, Ring);

    void Ring(object none)
    {
        if (Clock.time - lastCut > Forgets) next = 0;
        lastCut = Clock.time;
        waiting++;
    }

    public override void Update()
    {
        if (waiting == 0 || Clock.time - lastNote < Apart) return;
        waiting--;
        lastNote = Clock.time;
        source.PlayOnce(scale[Math.Min(next++, scale.Count - 1)]);
    }
}
