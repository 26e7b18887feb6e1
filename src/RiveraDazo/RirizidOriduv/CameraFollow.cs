/*
 * Places the camera at a fixed offset from the player, pans over the level on request and shakes
 * on the Camera_Shake event. LateUpdate does all three in order: the pan, then following, then the
 * shake on top of the position they have set. startAni turns following off, and it stays off until
 * isFollow is set from outside.
 */
namespace RirizidOriduv;

/// <summary>Looks down on the player from behind.</summary>
public class CameraFollow : Component
{
    /// <summary>Seconds of the way to the goal, and back.</summary>
    const float PanTime = 3;

    public float distanceAway = 12.5f, distanceUp = 14.5f;

    /// <summary>Kept for templates; the camera follows without delay.</summary>
    public float smooth = 2;
    Vector3 m_TargetPosition;
    [NotStored] public Transform follow;
    public bool isFollow;

    /// <summary>Of the shaking.</summary>
    Vector3 deltaPos;
    bool isShake;
    float shakeTime;

    /// <summary>It shows the level first: there, and back.</summary>
    bool isStartAni, isAniGo;
    Vector3 tarV3, initV3;
    float aniTimer;

    public override void Awake() => EventManager.Instance.AddListener(EventDefine.Camera_Shake, startShake);

    public override void OnDestroy()
    {
        Log.Info("摄像机已经销毁了=========");
        EventManager.Instance.RemoveListener(EventDefine.Camera_Shake, startShake);
    }

    Vector3 Above(Vector3 place) => place + Vector3.up * distanceUp + Vector3.back * distanceAway;

    /// <summary>
    /// A second call during a shake starts the half second anew instead of adding to it.
    /// </summary>
    public void startShake() => (isShake, shakeTime) = (true, 0.5f);
    /// <summary>
    /// Ends the shaking at once; isFollow stays as it is.
    /// </summary>
    public void StartFollow() => isShake = false;

    /// <summary>
    /// Needs follow to be set already, and an object tagged "Born" whose first child marks the
    /// goal.
    /// </summary>
    public void startAni()
    {
        // Otherwise LateUpdate would overwrite each step of the pan with the place above the
        // player.
        isFollow = false;
        tarV3 = Above(GameObject.FindWithTag("Born").transform.GetChild(0).position);
        transform.position = initV3 = Above(follow.position);
        transform.LookAt(follow);
        (isAniGo, isStartAni, aniTimer) = (true, true, 0);
    }

    public override void LateUpdate()
    {
        // The player comes after the camera.
        if (follow == null && GameObject.FindWithTag("Player").Exists(out GameObject player)) follow = player.transform;
        if (isStartAni) Pan();
        if (isFollow && follow != null)
        {
            transform.position = m_TargetPosition = Above(follow.position);
            transform.LookAt(follow);
        }
        if (isShake) Shake();
    }

    void Pan()
    {
        float share = (aniTimer += Clock.deltaTime) / PanTime;
        transform.position = isAniGo ? Vector3.Lerp(initV3, tarV3, share) : Vector3.Lerp(tarV3, initV3, share);
        // The way out counts on to a share of 1.5, so the turn comes after 4.5 seconds, 1.5 more
        // than the way takes. The way back ends after 3.
        if (isAniGo && share > 1.5f) (isAniGo, aniTimer) = (false, 0);
        else if (!isAniGo && share > 1) isStartAni = false;
    }

    void Shake()
    {
        // Takes the last offset off before adding the next, so that they do not pile up while the
        // camera stands still. Each is at most 0.1 long.
        transform.localPosition -= deltaPos;
        transform.localPosition += deltaPos = (Vector3)(Chance.insideUnitCircle / 10);
        if ((shakeTime -= Clock.deltaTime) < 0) isShake = false;
    }
}
