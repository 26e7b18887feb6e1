/*
 * Moves a cleaning tool to the point that the pointer's ray hits and probes for dirt from there.
 * Awake stores the home pose, OnMouseMove places and turns the tool, RayCast looks ahead from that
 * pose and passes a hit to the level, and OnMouseUp sends the tool home. Following and returning
 * share _followTweener, so each stops a running tween before it starts its own.
 */
namespace Chores;

/// <summary>A sponge, brush or nozzle that glides over the dirt under the finger and cleans where it points.</summary>
public class CleanTool : BaseEntity
{
    const int Order = 110;
    const float Behind = 0.1f, RayLength = 999;

    /// <summary>Seconds of its way home.</summary>
    public float backTime = 0.2f;

    /// <summary>It glides after the finger, so fast and no longer than this, in place of jumping there.</summary>
    public bool needMoveCourse;
    public float followSpeed = 10, maxTime = 1;

    Vector3 _beginPos;
    Rotation _beginRotation;
    Tween _followTweener;
    SoundSource audioSource;
    CleanToolEffectComponent _cleanToolEffectComponent;

    public override void Awake()
    {
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>()) part.sortingOrder = Order;
        (_beginPos, _beginRotation) = (transform.position, transform.rotation);
        audioSource = GetComponentInChildren<SoundSource>();
        if (audioSource != null)
        {
            (audioSource.loop, audioSource.playOnStart, audioSource.volume) = (true, false, ChoresEnter.effectVolume);
            audioSource.Stop();
        }
        _cleanToolEffectComponent = GetComponentInChildren<CleanToolEffectComponent>();
        EventManager.Instance.AddListener(EventDefine.Win, OnGameEnd);
    }

    public void OnMouseMove(RayHit hit)
    {
        if (GameManager.Instance.State != GameState.Playing) return;
        // Points the tool into the surface; RayCast relies on this direction.
        transform.forward = -hit.normal;
        if (_followTweener is { isPlaying: true }) _followTweener.Stop();
        if (needMoveCourse)
        {
            // At the default speed of 10, a distance of 5 takes 0.5 seconds, while 20 would take 2
            // and is held to maxTime, 1.
            float seconds = MathF.Min(Vector3.Distance(transform.position, hit.point) / followSpeed, maxTime);
            _followTweener = transform.TweenPosition(hit.point, seconds).Ease(Ease.Linear);
        }
        else transform.position = hit.point;
        if (audioSource != null && !audioSource.isPlaying) audioSource.Play();
    }

    public override void OnMouseUp()
    {
        if (_followTweener is { isPlaying: true }) _followTweener.Stop(jumpToEnd: true);
        _followTweener = transform.TweenPosition(_beginPos, backTime);
        // The rotation snaps back at once, while the position glides home over backTime.
        transform.rotation = _beginRotation;
        OnGameEnd();
    }

    public void RayCast(int layerMask, Level level)
    {
        // Starts slightly behind the tool, since a ray that begins right on the surface could miss
        // it.
        if (Physics.Raycast(transform.position - transform.forward * Behind, transform.forward, out RayHit hit, RayLength, layerMask)) level.OnClean(hit);
    }

    public void OnCleanDirty() { if (_cleanToolEffectComponent != null) _cleanToolEffectComponent.PlayParticle(); }

    public void OnGameEnd() { if (audioSource != null) audioSource.Stop(); }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // A tween left running would go on moving a destroyed object.
        _followTweener?.Stop();
        EventManager.Instance.RemoveListener(EventDefine.Win, OnGameEnd);
    }
}
