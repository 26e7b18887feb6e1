/*
 * Moves the camera towards a target in damped steps. SetCameraState copies one CameraParameter
 * into distance, height, smoothness and rotateX, and LateUpdate uses these to glide behind
 * camTarget while isFollow is set and the game is playing. GoGunPanel and GoMainPanel glide to
 * fixed places in a task instead. Both ways go through Glide and share its velocities. While
 * isCrossLine is set, the camera is put at the finish view and turned to the hero.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Keeps the camera behind the hero, and where it belongs on other screens.</summary>
public class CameraFollow : Component
{
    public enum State { normal, springUp, specialSpringUp, revive, spurt, downslide, attack, backOff, attackBoss }

    public static CameraFollow Instance;

    public float distance, height, smoothness, rotateX;

    /// <summary>(The names are fixed.)</summary>
    public CameraParameter normalParameter, jumpParameter, jumpDowmParameter, reviveParameter, spurtParameter, downslideParamater, attackParamater, backOffParamater, attackBossParamater;

    public Transform camTarget;
    Vector3 velocity;
    float velocityF;

    /// <summary>From the hero.</summary>
    public Vector3 offset;
    public bool isFollow;

    /// <summary>The fixed view of the finish.</summary>
    public Transform endTransform;
    Vector3 positionOffset;
    public bool isCrossLine;

    /// <summary>Where it stands before a run, and before the guns.</summary>
    public Transform orgPos, cameraPos;
    float moveTimer;
    RunningTask _cameraCorotinue;

    /// <summary>The arena's view stays, whatever he does.</summary>
    bool isBossStatue;

    public override void Awake()
    {
        Instance = this;
        SetCameraState(State.normal);
        offset = transform.position - camTarget.position;
    }

    public void SetCameraState(State state)
    {
        // During the boss fight each request is dropped, not kept for later.
        if (isBossStatue) return;
        CameraParameter now = state switch
        {
            State.normal => normalParameter, State.springUp => jumpParameter, State.specialSpringUp => jumpDowmParameter, State.revive => reviveParameter, State.spurt => spurtParameter,
            State.downslide => downslideParamater, State.attack => attackParamater, State.backOff => backOffParamater, State.attackBoss => attackBossParamater, _ => null,
        };
        // Only the numbers change here; the camera reaches them through later calls of Glide. An
        // unknown state or an unset parameter keeps the old numbers.
        if (now is not null) (distance, height, smoothness, rotateX) = (now.distance, now.height, now.smoothness, now.rotateX);
    }

    public void SetFollowState(bool flag)
    {
        isFollow = flag;
        // Speed left from an earlier glide would otherwise carry into the first followed frame.
        if (flag) CleanSmoothDamp();
    }

    public void CleanSmoothDamp() => velocity = Vector3.zero;

    public void CameraInitTransform()
    {
        Vector3 target = camTarget.position;
        transform.position = new Vector3(target.x, target.y + height, target.z - distance);
        transform.eulerAngles = new Vector3(rotateX, 0, 0);
    }

    public void SetCameraEnabled(bool flag) => GetComponent<Camera>().enabled = flag;

    public void GoBackHome()
    {
        transform.SetPose(orgPos.position, orgPos.rotation);
        isFollow = false;
    }

    public void GoGunPanel() => GoTo(cameraPos);
    public void GoMainPanel() => GoTo(orgPos);

    void GoTo(Transform target)
    {
        // Two glides at once would pull the camera to both places and share one timer and
        // velocity.
        StopTask(_cameraCorotinue);
        _cameraCorotinue = StartTask(ChangePanelCameraPos(target));
    }

    IEnumerator ChangePanelCameraPos(Transform targetTrans)
    {
        moveTimer = 0;
        yield return null;
        while (moveTimer < 1)
        {
            // The glide ends after about a second of game time, wherever the camera has got to by
            // then; a large smoothness can leave it short of the target.
            moveTimer += Clock.deltaTime;
            Glide(targetTrans.position);
            yield return null;
        }
    }

    void Glide(Vector3 target)
    {
        transform.position = Engine.Follow.Value(transform.position, target, ref velocity, smoothness);
        // Only the tilt is damped, towards rotateX of the present state. The target's own rotation
        // is not used, and the other two angles are held at zero.
        transform.eulerAngles = new Vector3(Engine.Follow.Angle(transform.localEulerAngles.x, rotateX, ref velocityF, smoothness), 0, 0);
    }

    public void GetOffset(float x, float y, float z) => offset = new Vector3(x, y, z);
    public void SetCameraOffsetPos() => transform.position = camTarget.position + offset;

    public void ControlAttackBossStatue(bool isAttackBoss)
    {
        // The order matters, since SetCameraState does nothing while isBossStatue is set: the boss
        // view is chosen before the lock, and the normal one after its release.
        if (isAttackBoss) SetCameraState(State.attackBoss);
        isBossStatue = isAttackBoss;
        if (!isAttackBoss) SetCameraState(State.normal);
    }

    // After the hero, or the road would shiver below him.
    public override void LateUpdate()
    {
        if (isCrossLine)
        {
            positionOffset = camTarget.position - endTransform.position;
            // The hero's position cancels out, so the camera stands exactly at endTransform while
            // LookAt keeps turning it to him.
            transform.position = camTarget.position - positionOffset;
            transform.LookAt(camTarget);
        }
        if (!isFollow || camTarget == null || !GameMgr.Instance.isPlaying) return;
        // Sideways the target is the middle of the road, not the hero. With height 5 and distance
        // 8, a hero at (2, 1, 100) gives the target (0, 6, 92).
        Glide(new Vector3(0, camTarget.position.y + height, camTarget.position.z - distance));
    }
}
