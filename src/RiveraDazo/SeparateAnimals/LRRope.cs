namespace SeparateAnimals;

/// <summary>A post at one end of the rope. Its parts stand still until there is a rope to reel in.</summary>
public class LRRope : Component
{
    const float Torque = 500;

    /// <summary>Turns the wheel that pulls.</summary>
    public HingeJoint2D pointMotor;

    readonly List<Vector3> posStart = new();

    public override void Start()
    {
        foreach (Transform child in transform) posStart.Add(child.localPosition);
        Simulate(false);
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    public void ReSet()
    {
        for (int i = 0; i < posStart.Count; i++) transform.GetChild(i).localPosition = posStart[i];
        Simulate(false);
    }

    public void startMove() => Simulate(true);

    void Simulate(bool simulated)
    {
        foreach (Body2D body in GetComponentsInChildren<Body2D>()) body.simulated = simulated;
    }

    /// <summary>What the rope is tied to.</summary>
    public Body2D getConnectRig() => transform.GetChild(0).GetComponent<Body2D>();

    /// <param name="speed">Degrees a second, counter-clockwise.</param>
    public void setSpeed(float speed)
    {
        if (pointMotor.useMotor && pointMotor.motorSpeed == speed) return;
        (pointMotor.useMotor, pointMotor.motorForce, pointMotor.motorSpeed) = (true, Torque, speed);
    }
}
