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
        bool isShown = !guard.isDead && !(guard.isFleeing && Clock.time % 0.2f < 0.1f);
        for (int i = 0; i < hearts.Length; i++) hearts[i].enabled = isShown && guard.mHp >= i * Blow;
    }
}
