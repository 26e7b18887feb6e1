using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>Rises for each board that is picked up.</summary>
public class AddScore : Pooled_BehaviorUnit
{
    const float Seconds = 0.5f;

    /// <summary>Many may rise at once, each beside the one before.</summary>
    static readonly float[] asides = [0, 46, 92];
    static int last;

    public ClipPlayer anim;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init()
    {
        last = (last + 1) % asides.Length;
        anim.transform.localPosition = new Vector3(asides[last], 0, 0);
        anim.Stop();
        anim.Play();
        Tweens.Later(Seconds, () => AddScorePool.instance.Remove(this)).TiedTo(this);
    }
}
