namespace vuskDaroRavuve.Scripts;

/// <summary>The blade, which spins as long as it is on.</summary>
public class Scissor : Component
{
    Tween tweener;

    /// <summary>Spins on while the game stands still.</summary>
    [NotStored] public bool isRealTime;

    public override void OnEnable()
    {
        transform.localRotation = Rotation.identity;
        tweener = transform.TweenLocalRotation(new Vector3(360, 0, 0), 1, Turning.AllTurns).Ease(Ease.Linear).Loop(-1).RealTime(isRealTime);
    }

    public override void OnDisable() => tweener?.Stop();
}
