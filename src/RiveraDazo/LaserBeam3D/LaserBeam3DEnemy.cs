namespace LaserBeam3D;

/// <summary>A villain. All of them must be flattened, and none may get away.</summary>
public class LaserBeam3DEnemy : LaserBeam3DCharacter
{
    /// <summary>Shares of the view beyond its sides that still count as in it.</summary>
    const float Margin = 0.04f;

    const float EscapeSeconds = 0.3f;

    [NotStored] public Camera m_camera;

    public override void Start()
    {
        manager.AddEnemy();
        m_camera = manager.m_Camera;
        base.Start();
    }

    public override void Update()
    {
        if (isDead) return;
        // Who still lives then has won.
        if (manager.m_IsGameEnd) m_Animator.SetBool("IsVictory", true);
        Vector3 v = m_camera.WorldToViewportPoint(transform.position);
        if (v.z > 0 && v.y is >= 0 and <= 1 && v.x is >= -Margin and <= 1 + Margin) return;
        isDead = true;
        manager.GameEnd(false, EscapeSeconds);
    }

    protected override bool IsFatal(float height, float size)
    {
        if (height <= 0.2f || size <= 0.6f || (size <= 0.7f && height <= 1.2f)) return false;
        Log.Info("大小：" + size);
        return true;
    }

    protected override void Hit(Vector3 point) => Dead(point);

    public void Dead(Vector3 hitPoint)
    {
        if (isDead) return;
        Log.Info("击中位置：" + transform.InverseTransformPoint(hitPoint));
        Flatten(hitPoint);
        Log.Info("击中了敌人");
        sounds.PlayOneShotSE(m_AudioSource, sounds.BadGuySE);
        sounds.PlayOneShotSE(m_AudioSource, sounds.StoneSE);
        manager.KillEnemy();
    }

    /// <summary>For clips to call: it stands like a picture from now on.</summary>
    public void DelaySetTrigger()
    {
        m_Rigidbody2D.kind = BodyKind.Static;
        m_PolygonCollider2D.isTrigger = true;
    }
}
