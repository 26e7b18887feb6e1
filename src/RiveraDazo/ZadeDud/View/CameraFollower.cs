namespace RiveraDazo.ZadeDud.Cam;

/// <summary>
/// Moves the camera after the player, each game in its own way: EatFish within narrow bounds, Bubble in the steps of the physics, PullRope
/// without bounds. SetPos holds it on a point for a while.
/// </summary>
// After the fish have moved.
[ClassOrder(50)]
public class CameraFollower : Component
{
    /// <summary>What lerpFactor grows by each frame while a player runs away, and how near is near.</summary>
    const float Growth = 0.1f, Reached = 0.1f;

    [NotStored] public GameObject player;

    /// <summary>The share of the way that it goes in a second.</summary>
    [NotStored] public float lerpFactor;

    /// <summary>Seconds by which the times of zooms are multiplied.</summary>
    [NotStored] public float ZoomDuration;
    [NotStored] public bool isRunning;
    Transform _transform;
    Vector2 _defaultPosition;

    /// <summary>From the world's origin.</summary>
    [NotStored] public float clampSize;
    Vector3 _clampedPosition;
    [NotStored] public Vector3 follow_offSet;

    /// <summary>From and to, in Bubble alone.</summary>
    [NotStored] public Vector2 clamp_Y;
    [NotStored] public bool needClamp = true, useFixFollow, isHasPos;
    float defaultLerpFactor;
    [NotStored] public ZadeDudGameType gameType;
    Vector3 targetPos;
    float tempLerp;

    Camera eye => Managers.cameras.mainCam;

    public override void Awake() => _defaultPosition = transform.position;

    public void Init(float clampSize, Vector3 offset, float duration, float lerpFactor, Vector2 clamp_y)
    {
        (this.clampSize, follow_offSet, ZoomDuration, clamp_Y) = (clampSize, offset, duration, clamp_y);
        this.lerpFactor = defaultLerpFactor = lerpFactor;
    }

    /// <param name="target">Null leaves the camera where it is.</param>
    public void SetTarget(GameObject target)
    {
        enabled = target != null;
        if (target == null) return;
        ResetToDefaultPosition();
        player = target;
        gameType = Managers.levels.GameType;
        useFixFollow = gameType == ZadeDudGameType.Bubble;
        needClamp = gameType != ZadeDudGameType.PullRope;
        _transform = transform;
    }

    public void ResetToDefaultPosition() => transform.position = _defaultPosition;

    /// <summary>Holds it on a point until ResumeFollow; another point is not taken before.</summary>
    public void SetPos(Vector3 pos, float temp)
    {
        if (!isHasPos) (targetPos, tempLerp, isHasPos) = (pos, temp, true);
    }

    public void ResumeFollow() => isHasPos = false;

    static Vector3 Ease(Vector3 from, Vector3 to, float factor) => Vector3.Lerp(from, to, factor * Clock.deltaTime);
    Vector3 Goal(Vector3 followed) => new(followed.x + follow_offSet.x, followed.y + follow_offSet.y, _transform.position.z + follow_offSet.z);
    Vector3 Limited(Vector3 place) => place.magnitude > clampSize ? place.normalized * clampSize : place;

    public override void Update()
    {
        if (isHasPos) Hold(tempLerp);
        else if (!useFixFollow && isRunning && player != null)
        {
            Vector3 wish = Ease(_transform.position, Goal(player.transform.position), lerpFactor);
            if (needClamp) Go(wish, 0, 1, lerpFactor);
            else
            {
                if (Vector3.Distance(player.transform.position, wish) < Reached) lerpFactor = defaultLerpFactor;
                else lerpFactor += Growth;
                _transform.position = Ease(_transform.position, wish, lerpFactor);
            }
        }
    }

    public override void FixedUpdate()
    {
        if (isHasPos) Hold(lerpFactor);
        else if (useFixFollow && isRunning && player != null) Go(Ease(_transform.position, Goal(player.transform.position), lerpFactor), clamp_Y.x, clamp_Y.y, lerpFactor);
    }

    /// <summary>Kept: both steps hold it, so it goes twice as fast. It never goes back to the left.</summary>
    void Hold(float last)
    {
        Vector3 wish = Ease(_transform.position, Goal(targetPos), lerpFactor);
        Go(wish, 0, 1, last, _transform.position.x);
    }

    void Go(Vector3 wish, float lowest, float highest, float factor, float least = float.NegativeInfinity)
    {
        _clampedPosition = Limited(wish);
        _clampedPosition.y = Math.Clamp(wish.y, lowest, highest);
        _clampedPosition.x = MathF.Max(_clampedPosition.x, least);
        _transform.position = Ease(_transform.position, _clampedPosition, factor);
    }

    /// <summary>Half the height that the camera shows.</summary>
    public float Zoom2D { get => eye.orthographicSize; set => eye.orthographicSize = value; }

    /// <summary>Degrees.</summary>
    public float Zoom3D { get => eye.fieldOfView; set => eye.fieldOfView = value; }

    public void ZoomTo2D(float zoom, float duration) => ZoomTo2DWithCallBack(zoom, duration, null);
    public void ZoomTo2DWithCallBack(float zoom, float duration, Action callback) => Zoom(() => Zoom2D, size => Zoom2D = size, zoom, duration, callback);
    public void ZoomToWith3D(float zoom, float duration) => Zoom(() => Zoom3D, angle => Zoom3D = angle, zoom, duration, null);

    /// <summary>Takes the place of one that runs, whose callback never comes.</summary>
    void Zoom(Func<float> get, Action<float> set, float zoom, float duration, Action callback)
    {
        Tweens.Stop(this);
        Tween tween = Tweens.To(get, set, zoom, ZoomDuration * duration).TiedTo(this);
        if (callback is not null) tween.OnEnd(callback);
        if (duration < 1e-6f) set(zoom);
    }
}
