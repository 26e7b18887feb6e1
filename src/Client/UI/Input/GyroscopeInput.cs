namespace Ostrel.UI;

/// <summary>Tells a script how far the device turned in each frame.</summary>
[ScriptSlots]
public class GyroscopeInput : Component
{
    /// <summary>Radians about each axis.</summary>
    public delegate void GetGyroscopeInput(float x, float y, float z);

    public GetGyroscopeInput onGetGyroscopeInput;
    bool m_IsEnable;

    public override void OnEnable() => Gyroscope.enabled = m_IsEnable = true;
    public override void OnDisable() => Gyroscope.enabled = m_IsEnable = false;

    public override void Update()
    {
        if (!m_IsEnable || onGetGyroscopeInput is null) return;
        Vector3 turned = Gyroscope.rotationRate * Clock.deltaTime;
        onGetGyroscopeInput(turned.x, turned.y, turned.z);
    }

    /// <summary>The device counts right-handed, the engine left-handed.</summary>
    public Rotation GyroToEngine(Rotation q) => new(q.x, q.y, -q.z, -q.w);
}
