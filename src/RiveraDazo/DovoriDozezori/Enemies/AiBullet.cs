using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>What enemies shoot and throw.</summary>
public class AiBullet : Pooled_BehaviorUnit
{
    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Blast(bool atkBool) { }
}
