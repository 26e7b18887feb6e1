namespace DazidAzu;

/// <summary>Follows a runner over his shoulder. What it keeps from him turns with him, but does not grow.</summary>
public class LaneView : Component
{
    /// <summary>In seconds: how softly it goes up and down with him, over steps and when he falls.</summary>
    const float Soft = 0.08f;

    /// <summary>The same for how far above him it stands, which changes at once where he comes to water.</summary>
    const float SoftOffset = 0.2f;

    public Vector3 ShoulderOffset, TrackedObjectOffset;
    public Transform Follow, LookAt;

    float height, speed, above, aboveSpeed;
    bool isThere;

    public override void LateUpdate()
    {
        if (Follow == null || LookAt == null) return;
        Vector3 there = Follow.position;
        height = isThere ? Engine.Follow.Value(height, there.y, ref speed, Soft) : there.y;
        above = isThere ? Engine.Follow.Value(above, ShoulderOffset.y, ref aboveSpeed, SoftOffset) : ShoulderOffset.y;
        isThere = true;
        Vector3 looked = LookAt.position + TrackedObjectOffset;
        looked.y += height - there.y;
        there.y = height;
        there += Follow.rotation * new Vector3(ShoulderOffset.x, above, ShoulderOffset.z);
        transform.SetPose(there, Rotation.LookRotation(looked - there, Vector3.up));
    }
}
