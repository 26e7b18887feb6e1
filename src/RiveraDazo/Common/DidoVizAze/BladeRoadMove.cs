namespace vusk.DidoVizAze;

/// <summary>Swings a blade from side to side over the road.</summary>
public class BladeRoadMove : Component
{
    /// <summary>Where it turns, on the local x axis. (The name is fixed: templates use it.)</summary>
    public float EndPosiotn;

    /// <summary>Seconds from side to side.</summary>
    public float frequency = 2;

    public override void Start() => transform.TweenLocalPositionAxis(0, EndPosiotn, frequency)
        .OnEnd(() => transform.TweenLocalPositionAxis(0, -EndPosiotn, frequency).Ease(Ease.Linear).Loop(-1, backAndForth: true));
}
