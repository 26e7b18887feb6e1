namespace SwordCutRun;

/// <summary>A swinging part of a dragon, with one item.</summary>
public class DragonItemCtrl : Component
{
    /// <summary>Degrees each way.</summary>
    public float maxRot = 30;

    /// <summary>Degrees a physics step.</summary>
    public float rotSpeed = 0.35f;

    /// <summary>Its dragon says when it begins.</summary>
    public bool isRotate;

    Sway sway;
    bool m_isCut;

    public bool IsCut { get => m_isCut; set => m_isCut = value; }

    public override void Start()
    {
        sway = Sway.From(transform, rotSpeed);
        ItemCtrl item = GetComponentInChildren<ItemCtrl>();
        if (item != null) item.SetDragonItemCtrl(this);
    }

    public override void FixedUpdate()
    {
        if (isRotate) sway.Step(transform, maxRot, rotSpeed);
    }
}
