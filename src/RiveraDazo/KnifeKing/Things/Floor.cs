namespace KnifeKing;

/// <summary>Ground that the knife must not touch.</summary>
public class Floor : Component
{
    /// <summary>The knife sinks into it.</summary>
    public bool liquidFlag;

    /// <summary>Lava, or else poison. (The names are fixed: templates use them.)</summary>
    public bool yanjiangFlag, duyeFlag;

    /// <summary>Takes the look of one or the other.</summary>
    public Renderer changeRenderer;

    public override void Start()
    {
        if (yanjiangFlag) changeRenderer.sharedMaterial = KnifeKingLevelEnter.Ins.yanjiangMat;
        else if (duyeFlag) changeRenderer.sharedMaterial = KnifeKingLevelEnter.Ins.duyeMat;
    }

    public override void OnCollisionEnter(Collision touch) => Touch(touch.collider);
    public override void OnTriggerEnter(Collider other) => Touch(other);

    void Touch(Collider part)
    {
        if (Deadly.IsFor(part)) KnifeKingLevelEnter.Ins.ColliderDead(liquidFlag);
    }
}
