namespace DazidAzu;

/// <summary>Follows a runner over his shoulder. What it keeps from him turns with him, but does not grow.</summary>
public class LaneView : Component
{
    /// <summary>In seconds: how softly it goes up and down with him, over steps and when he falls.</summary>
    const float Soft = 0.08f;

    /// <summary>The same for how far above him it stands, which changes at once where he comes to water.</summary>
    const float SoftOffset = 0.2f;

    /// <summary>Seen over the shoulder of the tiniest, in degrees: so much lower than the middle of the picture he runs. The slider covers what is below.</summary>
    const float Lowered = 4.5f;

    public Vector3 ShoulderOffset, TrackedObjectOffset;
    public Transform Follow, LookAt;
    public Camera lens;

    /// <summary>Its opening for the tiniest and for the biggest: the place is given, but the small have to be seen, too.</summary>
    public float near = 32, far = 40;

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
        float size = Follow.localScale.y / PlayerController.Biggest;
        lens.fieldOfView = Maths.Lerp(near, far, size);
        transform.SetPose(there, Rotation.LookRotation(looked - there, Vector3.up) * Rotation.Euler(-Lowered * (1 - size), 0, 0));
    }
}
