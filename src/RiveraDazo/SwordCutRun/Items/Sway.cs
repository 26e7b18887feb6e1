namespace SwordCutRun;

/// <summary>An angle that swings to and fro, a physics step at a time.</summary>
struct Sway(float start, float speed)
{
    float angle = start;

    /// <summary>Degrees a step, taken from the angle.</summary>
    float speed = speed;

    /// <summary>How an object leans now, as a start.</summary>
    public static Sway From(Transform node, float speed)
    {
        float angle = node.localEulerAngles.z;
        return new Sway(angle >= 270 ? angle - 360 : angle, speed);
    }

    public void Step(Transform node, float maxRot, float rotSpeed)
    {
        angle -= speed;
        if (angle < -maxRot) (angle, speed) = (-maxRot, -rotSpeed);
        else if (angle > maxRot) (angle, speed) = (maxRot, rotSpeed);
        node.localEulerAngles = new Vector3(0, 0, angle);
    }
}
