namespace BrickTower;

/// <summary>Lets a pile lean after the one who carries it, the more the higher it is.</summary>
public class PileSway : Component
{
    /// <summary>Degrees for each brick, and at most.</summary>
    const float Lean = 0.35f, MostLean = 14;

    /// <summary>Swings a second.</summary>
    const float Pace = 1.3f;

    Vector3 lean, speed;
    float age;

    public override void LateUpdate()
    {
        age += Clock.deltaTime;
        Vector3 running = transform.parent.InverseTransformDirection(GetComponentInParent<Body>().velocity);
        float most = MathF.Min(transform.childCount * Lean, MostLean), swing = MathF.Sin(age * Pace * MathF.Tau);
        var goal = new Vector3(-most * MathF.Min(running.magnitude / DATA_PARAMS.characterSpeed, 1), 0, most * 0.4f * swing);
        lean = new Vector3(Follow.Value(lean.x, goal.x, ref speed.x, 0.15f), 0, Follow.Value(lean.z, goal.z, ref speed.z, 0.15f));
        transform.localEulerAngles = lean;
    }
}
