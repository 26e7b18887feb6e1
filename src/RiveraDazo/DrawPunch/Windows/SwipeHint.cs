namespace DrawPunchEnter;

/// <summary>A hand that swipes from the boxer to whom he is to hit, or to the button of a trap in which somebody stands.</summary>
public class SwipeHint : Component
{
    /// <summary>Of the hand's clip, in which it comes and goes, and the part of it in which it stands still at either end.</summary>
    const float Seconds = 1.4f, Rest = 0.2f, Width = 26;

    /// <summary>Follows the finger, as that of a real stroke does.</summary>
    public GameObject ink;

    float time;
    Transform aim;

    public override void OnEnable() => (time, aim) = (0, null);
    public override void OnDisable() => ink.SetActive(false);

    public override void LateUpdate()
    {
        if (PlayerMgr.Instance.ItemView is not { } view || view.BodyTR == null) return;
        Transform boxer = view.BodyTR;
        if ((time += Clock.deltaTime) >= Seconds || aim == null) (time, aim) = (time % Seconds, Aim(boxer));
        ink.SetActive(aim != null);
        if (aim == null) return;
        Camera eye = CameraMgr.Instance.camera;
        float share = Maths.SmoothStep(0, 1, (time - Rest) / (Seconds - 2 * Rest));
        Vector3 from = eye.WorldToScreenPoint(boxer.position) with { z = 0 };
        transform.position = Vector3.Lerp(from, eye.WorldToScreenPoint(aim.position) with { z = 0 }, share);
        Draw(from, transform.position);
    }

    void Draw(Vector3 from, Vector3 to)
    {
        Vector3 way = to - from;
        ink.transform.SetPose((from + to) / 2, Rotation.Euler(0, 0, MathF.Atan2(way.y, way.x) * Maths.ToDegrees));
        ink.GetComponent<Rectangle>().SetSize(0, way.magnitude / ink.transform.lossyScale.x + Width);
    }

    /// <summary>One aim for the whole move: it must not turn off on its way.</summary>
    static Transform Aim(Transform boxer) =>
        FindObjects<TrapButton>().FirstOrDefault(button => button.isWorthIt).Exists(out TrapButton trap) ? trap.transform : EnemyMgr.Instance.GetNearEnemy(boxer);
}
