/*
 * At the hero's first entry, acts by buffType: three kinds call a buff method of the
 * PlayerController, two drop a prefab where this object stands. Then the object is destroyed.
 */
namespace RunAndShootEnter;

/// <summary>Makes his gun better for a while, or sends something ahead of him.</summary>
public class BuffTrigger : OnceTrigger
{
    public BuffType buffType;

    protected override void Reach()
    {
        PlayerController hero = PlayerController.Instance;
        switch (buffType)
        {
            case BuffType.FireHurt: hero.OpenFireHurtBuff(); break;
            case BuffType.ThreeBullet: hero.OpenAddBulletBuff(); break;
            case BuffType.AddShootSpeed: hero.OpenShootSpeedUpBuff(); break;
            case BuffType.FireBall: SceneGen.Drop(SceneGen.Instance.fireBallPrefab, transform.position, Rotation.identity); break;
            case BuffType.ShockWave: SceneGen.Drop(SceneGen.Instance.shockWavePrefab, transform.position, Rotation.identity); break;
        }
        Log.Info("buffType == " + buffType);
        // Also reached by a buffType without a case, which is used up without effect.
        Destroy(gameObject);
    }
}
