namespace SwordCutRun;

/// <summary>A cut makes the road faster for a while.</summary>
public class AddSpeedItemCtrl : ItemCtrl
{
    public bool isRotate;

    /// <summary>Degrees a physics step.</summary>
    public float rotSpeed = 0.35f;

    /// <summary>Degrees each way.</summary>
    public float maxRot = 30;

    /// <summary>Seconds.</summary>
    public float addSpeedTime = 3;

    /// <summary>1 doubles the speed.</summary>
    public float addSpeedVal = 1;

    Transform m_node;
    Sway sway;
    Tween m_tweenSpeed;

    /// <param name="node">Swings, and the item with it.</param>
    public void SetNode(Transform node)
    {
        m_node = node;
        sway = Sway.From(node, rotSpeed);
    }

    public override void FixedUpdate()
    {
        if (isRotate && m_node != null) sway.Step(m_node, maxRot, rotSpeed);
    }

    protected override void TriggerEnterCallback(Collider other)
    {
        if (!Hits.IsSword(other)) return;
        base.TriggerEnterCallback(other);
        SceneMgr.Instance.AddSpeed(addSpeedVal);
        m_tweenSpeed = Tweens.Later(addSpeedTime, () => SceneMgr.Instance.ResumeSpeed(addSpeedVal));
    }

    protected override void Dispose() => m_tweenSpeed?.Stop();
}
