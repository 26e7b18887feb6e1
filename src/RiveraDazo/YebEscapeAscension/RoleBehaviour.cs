/*
 * Switches the figure between a kinematic pose and a limp body. Awake records the local pose of
 * each body and freezes it, and StartReady hands the bodies over to physics. ResetTrans and
 * StandUp both freeze them again and glide them back to the recorded pose through Straighten.
 * Where the root itself must move, MoveBelowBones does so first without shifting what is seen.
 */
using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>The figure: frozen while it is put in its place, limp once the attempt begins.</summary>
public class RoleBehaviour : Component
{
    /// <summary>A dead one need not fall farther.</summary>
    const float Lowest = -8;

    [Stored("mRoleType")] ERoleType mRoleType;
    [Stored("mLeftArmRigidbody")] Body mLeftArmRigidbody;
    [Stored("mRightArmRigidbody")] Body mRightArmRigidbody;
    [Stored("mNormalMat")] Material mNormalMat;
    [Stored("mCharringMat")] Material mCharringMat;
    [Stored("mBodyRenderer")] SkinnedMeshRenderer mBodyRenderer;
    [Stored("mMassRatio")] float mMassRatio = 1;

    readonly Dictionary<int, Vector3> mPosDict = new();
    readonly Dictionary<int, Rotation> mRotDict = new();
    Body[] mBodyList;
    /// <summary>
    /// The root's local place before StandUp moved it, or null while it has not been moved.
    /// </summary>
    Vector3? mHangingPos;
    bool mIsDead, mIsCheckY;

    public ERoleType RoleType => mRoleType;
    public bool IsDead => mIsDead;

    /// <summary>Its trunk does not move; limbs go on dangling for a while.</summary>
    public bool LiesStill => mBodyList[0].velocity.sqrMagnitude < 0.02f;

    /// <summary>What the handle holds.</summary>
    public Body LeftArmRigidbody => mLeftArmRigidbody;
    public Body RightArmRigidbody => mRightArmRigidbody;

    public override void Awake()
    {
        mBodyList = GetComponentsInChildren<Body>(true);
        foreach (Body body in mBodyList)
        {
            mPosDict[body.instanceId] = body.transform.localPosition;
            mRotDict[body.instanceId] = body.transform.localRotation;
            body.isKinematic = true;
            // Done in Awake, so the ratio is applied once and not again at each attempt.
            body.mass *= mMassRatio;
        }
    }

    public void StartReady()
    {
        foreach (Body body in mBodyList) (body.isKinematic, body.hasContacts) = (false, true);
        mBodyRenderer.sharedMaterial = mNormalMat;
    }

    public void ResetTrans(float t)
    {
        mIsDead = mIsCheckY = false;
        // The place was kept relative to the parent, while MoveBelowBones wants it in world space.
        if (mHangingPos is { } hanging) MoveBelowBones(transform.parent.TransformPoint(hanging));
        mHangingPos = null;
        Straighten(t);
    }

    /// <summary>Gets up wherever it lies, with its arms in the air, as it hung.</summary>
    public void StandUp(Vector3 feet, float t)
    {
        // Only the first call records the place; a second one before a reset would otherwise store
        // where the figure had already stood up.
        mHangingPos ??= transform.localPosition;
        MoveBelowBones(feet);
        Straighten(t);
    }

    /// <summary>
    /// Moving the root would drag the bones along, so their world poses are taken first and put
    /// back afterwards. Straighten can then glide them from where they lay instead of letting them
    /// jump.
    /// </summary>
    void MoveBelowBones(Vector3 place)
    {
        (Vector3 position, Rotation rotation)[] poses = [.. mBodyList.Select(b => (b.transform.position, b.transform.rotation))];
        transform.position = place;
        for (int i = 0; i < poses.Length; i++) mBodyList[i].transform.SetPose(poses[i].position, poses[i].rotation);
    }

    void Straighten(float t)
    {
        // Physics must let go of the bodies before the tweens, or both would move the same bones.
        foreach (Body body in mBodyList)
        {
            (body.isKinematic, body.hasContacts) = (true, false);
            Transform bone = body.transform;
            bone.TweenLocalPosition(mPosDict[body.instanceId], t);
            Tweens.To(() => bone.localRotation, turn => bone.localRotation = turn, mRotDict[body.instanceId], t).TiedTo(bone.gameObject);
        }
    }

    public void ChangeCharring() => mBodyRenderer.sharedMaterial = mCharringMat;

    public void TriggerDead() => mIsDead = mIsCheckY = true;

    public override void LateUpdate()
    {
        // Watches only a dead figure, and clears its flag so that the bodies are frozen once.
        if (!mIsCheckY || mBodyList[0].position.y >= Lowest) return;
        mIsCheckY = false;
        foreach (Body body in mBodyList) body.isKinematic = true;
    }
}
