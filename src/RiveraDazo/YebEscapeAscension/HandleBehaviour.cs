/*
 * Holds the figure by pairing the handle's joints with bodies that PlayerController registers once
 * for each figure; ConnectJoint and BreakJoint then join and release them.
 */
namespace YebEscapeAscension;

/// <summary>What one hangs on. It passes through everything.</summary>
public class HandleBehaviour : Component
{
    readonly List<Body> mConnectedBodyList = new();
    ClipPlayer mAnimation;
    Body mBody;
    FixedJoint[] mConnectedJointList;
    bool mIsJointBroken;

    public ClipPlayer Ani => mAnimation;
    public Body Body => mBody;

    /// <summary>Nobody hangs on it any more.</summary>
    public bool IsBroken => mIsJointBroken;

    public override void Awake()
    {
        mAnimation = GetComponent<ClipPlayer>();
        mBody = GetComponent<Body>();
        mBody.hasContacts = false;
        mConnectedJointList = GetComponents<FixedJoint>();
    }

    public void ClearConnectBody() => mConnectedBodyList.Clear();
    public void AddConnectBody(Body body) => mConnectedBodyList.Add(body);

    public void BreakJoint()
    {
        mIsJointBroken = true;
        // The list of bodies is kept, so ConnectJoint can join the same ones again.
        foreach (FixedJoint joint in mConnectedJointList) joint.connectedBody = null;
    }

    public void ConnectJoint()
    {
        mIsJointBroken = false;
        // Joint and body are paired by index, so their counts must agree. Otherwise nothing is
        // joined, though IsBroken is already false.
        if (mConnectedJointList.Length != mConnectedBodyList.Count) return;
        for (int i = 0; i < mConnectedJointList.Length; i++) mConnectedJointList[i].connectedBody = mConnectedBodyList[i];
    }
}
