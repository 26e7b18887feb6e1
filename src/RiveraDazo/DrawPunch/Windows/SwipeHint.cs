namespace DrawPunchEnter;

/// <summary>A hand that swipes from the boxer to whom he is to hit, or to the button of a trap in which somebody stands.</summary>
public class SwipeHint : Component
{
    /// <summary>Of the hand's clip, in which it comes and goes, and the part of it in which it stands still at either end.</summary>
    const float Seconds = 1.4f, Rest = 0.2f;

    float time;
    Transform aim;

    public override void OnEnable() => (time, aim) = (0, null);

    public override void LateUpdate()
    {
        if (PlayerMgr.Instance.ItemView is not { } view || view.BodyTR == null) return;
        Transform boxer = view.BodyTR;
        if ((time += Clock.deltaTime) >= Seconds || aim == null) (time, aim) = (time % Seconds, Aim(boxer));
        if (aim == null) return;
        Camera eye = CameraMgr.Instance.camera;
        float share = Maths.SmoothStep(0, 1, (time - Rest) / (Seconds - 2 * Rest));
        Vector3 at = Vector3.Lerp(eye.WorldToScreenPoint(boxer.position), eye.WorldToScreenPoint(aim.position), share);
        transform.position = at with { z = 0 };
    }

    /// <summary>One aim for the whole move: it must not turn off on its way.</summary>
    static Transform Aim(Transform boxer) =>
        FindObjects<TrapButton>().FirstOrDefault(button => button.isWorthIt).Exists(out TrapButton trap) ? trap.transform : EnemyMgr.Instance.GetNearEnemy(boxer);
}
