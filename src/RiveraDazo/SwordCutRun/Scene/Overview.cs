namespace SwordCutRun;

/// <summary>Holds the camera, and draws back as the sword grows: its tip stays in the picture. At the end it shows the whole tower.</summary>
public class Overview : Component
{
    /// <summary>For a short sword, and for the longest.</summary>
    public Vector3 near, far;

    /// <summary>Degrees that it looks down.</summary>
    public float nearDown, farDown;

    /// <summary>Shares of the longest sword between which it moves.</summary>
    public float from = 0.3f, to = 1;

    /// <summary>How quickly it gets there.</summary>
    const float Quick = 1.8f;

    /// <summary>Metres before the finish at which it looks up at the tower.</summary>
    const float Tower = 14;

    float now;

    public override void LateUpdate()
    {
        PlayerCtrl player = GameMgr.Instance.playerCtrl;
        SceneMgr road = SceneMgr.Instance;
        bool isNew = road == null || !road.isRunning && !GameMgr.Instance.isOver;
        float wanted = !isNew && road.left < Tower ? 1 : Maths.Clamp01((player.length / player.maxLength - from) / (to - from));
        now = isNew ? wanted : Maths.Lerp(now, wanted, 1 - MathF.Exp(-Quick * Clock.deltaTime));
        transform.SetLocalPose(Vector3.Lerp(near, far, now), Rotation.Euler(new Vector3(Maths.Lerp(nearDown, farDown, now), 0, 0)));
    }
}
