namespace WeaponStormEnter;

/// <summary>The camera of a run.</summary>
public class CameraItemView
{
    /// <summary>Degrees of view: as always, and on the boss.</summary>
    const float Wide = 60, Near = 40;

    /// <summary>Seconds to turn there and back.</summary>
    const float There = 0.6f, Back = 0.4f;

    public GameObject ItemGO;

    /// <summary>From the player to the camera.</summary>
    public Vector3 offset;

    static PlayerItemView player => PlayerMgr.Instance.ItemView;
    static Camera lens => LevelMgr.Instance.mainCamera;

    Transform place => ItemGO.transform;

    public CameraItemView(GameObject itemgo)
    {
        ItemGO = itemgo;
        // Whoever begins anew while it looks at the boss must not keep his view.
        lens.fieldOfView = Wide;
    }

    public void MoveToPos(Transform posTF, float moveTime)
    {
        if (moveTime > 0)
        {
            place.TweenPosition(posTF.position, moveTime);
            place.TweenRotation(posTF.eulerAngles, moveTime).OnEnd(KeepOffset);
            return;
        }
        place.SetPose(posTF.position, posTF.rotation);
        KeepOffset();
    }

    void KeepOffset()
    {
        if (player is { Trans: var hero } && hero != null) offset = place.position - hero.position;
    }

    public void FollowPlayer()
    {
        if (player is not { Trans: var hero } || hero == null) return;
        place.position = new Vector3(hero.position.x + offset.x, place.position.y, hero.position.z + offset.z);
    }

    /// <summary>Between its two places behind the player. Nothing calls it.</summary>
    public void ToFast(float value)
    {
        place.position = Vector3.Lerp(player.cameraStartPos.position, player.CameraFinalPos.position, Maths.Clamp01(value));
        KeepOffset();
    }

    /// <summary>Swings to a point and back, in real time: the game runs slowly then.</summary>
    public void Focus(Vector3 target, float focusTime)
    {
        Vector3 before = place.eulerAngles;
        place.TweenLookAt(target, There).Ease(Ease.Linear).RealTime();
        lens.TweenFieldOfView(Near, There).Ease(Ease.Linear).RealTime();
        DelayProxy.Later(focusTime, () =>
        {
            place.TweenRotation(before, Back).Ease(Ease.Linear).RealTime();
            lens.TweenFieldOfView(Wide, Back).Ease(Ease.Linear).RealTime();
        });
    }
}
