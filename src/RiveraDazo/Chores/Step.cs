/*
 * Links one step of the cleaning to the DirtyRenderComponent on its target: hits and alpha changes
 * are passed on to it, and progress is worked out from its counts at each read. Awake fetches that
 * component, so it has to run before the counts are read or a hit is passed on.
 */
namespace Chores;

/// <summary>One layer of dirt, and what carries it.</summary>
public class Step : BaseEntity
{
    /// <summary>The percent that is enough.</summary>
    public int completeProgress = 100;

    /// <summary>Carries the dirt.</summary>
    public GameObject cleanTarget;

    /// <summary>Turns for ever, once in so many seconds.</summary>
    public bool rotationTween;
    public int rotationSpeed = 10;

    DirtyRenderComponent _dirtyRender;
    TweenPlayer moveTween;
    Tween rotateTween;

    public int MAXCleanCount => _dirtyRender.MAXCleanCount;
    public int CurCleanCount => _dirtyRender.CurCleanCount;
    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction: 45 of 60 gives
    /// 0.75 and so 75, not 0.
    /// </summary>
    public float CleanProgress => (float)CurCleanCount / MAXCleanCount * 100;
    public bool IsComplete => CleanProgress >= completeProgress;

    public override void Awake()
    {
        _dirtyRender = cleanTarget.GetComponent<DirtyRenderComponent>();
        // Each loop adds a full turn at even speed, so no jolt is seen where loops meet; a larger
        // rotationSpeed turns more slowly.
        if (rotationTween) rotateTween = transform.TweenLocalRotation(new Vector3(0, 360, 0), rotationSpeed, Turning.Added).Ease(Ease.Linear).Loop(-1);
        moveTween = GetComponent<TweenPlayer>();
    }

    public void UpdateAllPixelAlpha(float alpha) => _dirtyRender.UpdateAllPixelAlpha(alpha);
    public void OnClean(RayHit hit) => _dirtyRender.OnStartClean(hit);

    public void OnPlayTween(Action completeAction)
    {
        // Without a TweenPlayer nothing moves, and completeAction is not called either.
        if (moveTween == null) return;
        if (completeAction is not null) moveTween.onEnd.AddListener(completeAction);
        moveTween.Play();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        rotateTween?.Stop();
    }
}
