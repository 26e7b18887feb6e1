namespace RirizidOriduv;

/// <summary>Hearts above a guard who takes several blows: one for each that is left.</summary>
public class HitsLeft : FaceToCamera
{
    /// <summary>Of the player's knife.</summary>
    const float Blow = 10;

    public SpriteRenderer[] hearts = [];
    EnemyCtrl guard;

    public override void Start() => guard = GetComponentInParent<EnemyCtrl>();

    public override void Update()
    {
        Face();
        for (int i = 0; i < hearts.Length; i++) hearts[i].enabled = !guard.isDead && guard.mHp >= i * Blow;
    }
}
