namespace SwordCutRun;

/// <summary>A group of obstacles, which may spin.</summary>
public class ObstacleParentCtrl : Component
{
    public bool isRotate;

    /// <summary>Degrees a physics step, taken from the angle.</summary>
    public float rotSpeed = 0.35f;

    float m_curRot;
    bool m_isTrigger;

    /// <summary>It has made the sword shorter already.</summary>
    public bool IsTrigger => m_isTrigger;

    public void SetIsTrigger(bool isTrigger) => m_isTrigger = isTrigger;

    public override void FixedUpdate()
    {
        if (!isRotate) return;
        m_curRot -= rotSpeed;
        transform.localEulerAngles = new Vector3(0, 0, m_curRot);
    }
}
