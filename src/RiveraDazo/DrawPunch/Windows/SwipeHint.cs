namespace DrawPunchEnter;

/// <summary>A hand that swipes from the boxer to whom he is to hit, wherever they stand.</summary>
public class SwipeHint : Component
{
    /// <summary>Of the hand's clip, in which it comes and goes, and the part of it in which it stands still at either end.</summary>
    const float Seconds = 1.4f, Rest = 0.2f;

    float time;

    public override void OnEnable() => time = 0;

    public override void LateUpdate()
    {
        if (PlayerMgr.Instance.ItemView is not { } view || view.BodyTR == null) return;
        Transform boxer = view.BodyTR;
        Transform foe = EnemyMgr.Instance.GetNearEnemy(boxer);
        if (foe == null) return;
        time = (time + Clock.deltaTime) % Seconds;
        Camera eye = CameraMgr.Instance.camera;
        float share = Maths.SmoothStep(0, 1, (time - Rest) / (Seconds - 2 * Rest));
        Vector3 at = Vector3.Lerp(eye.WorldToScreenPoint(boxer.position), eye.WorldToScreenPoint(foe.position), share);
        transform.position = at with { z = 0 };
    }
}
