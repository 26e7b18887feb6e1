namespace vuskDaroRavuve.Scripts;

/// <summary>The blade, which spins as long as it is on.</summary>
public class Scissor : Component
{
    Tween tweener;

    public override void OnEnable()
    {
        transform.localRotation = Rotation.identity;
        tweener = transform.TweenLocalRotation(new Vector3(360, 0, 0), 1, Turning.AllTurns).Ease(Ease.Linear).Loop(-1);
    }

    public override void OnDisable() => tweener?.Stop();
}
