using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>Rises for each board that is picked up.</summary>
public class AddScore : Pooled_BehaviorUnit
{
    const float Seconds = 0.5f;

    public ClipPlayer anim;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init()
    {
        anim.Stop();
        anim.Play();
        Tweens.Later(Seconds, () => AddScorePool.instance.Remove(this)).TiedTo(this);
    }
}
