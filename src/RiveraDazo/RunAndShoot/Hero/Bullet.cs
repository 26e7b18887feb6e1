using System.Collections;

namespace RunAndShootEnter;

/// <summary>Flies straight on and hurts the first monster that it meets.</summary>
public class Bullet : Component
{
    /// <summary>Of the first gun. What others have more than that they add to his strength.</summary>
    const int FirstHurt = 10;

    /// <summary>Units a second.</summary>
    public float force = 60;
    public float lifetime = 2;
    public GameObject hitEffect, dieEffect;
    public int bulletPower = 1;
    Body rigid;

    public override void OnEnable()
    {
        PlayerController.Instance.KillMonsterEvent += DestorySelf;
        StartTask(DestroySelf());
    }

    public override void OnDisable() => PlayerController.Instance.KillMonsterEvent -= DestorySelf;

    public void InitData() { }

    IEnumerator DestroySelf()
    {
        yield return Wait.Seconds(lifetime);
        DestorySelf();
    }

    /// <summary>(The name is fixed.)</summary>
    public void DestorySelf() => Destroy(gameObject);

    public void SetVelocity(float angle)
    {
        rigid = GetComponent<Body>();
        (float sin, float cos) = MathF.SinCos(angle * MathF.PI / 180);
        rigid.velocity = new Vector3(sin, 0, cos) * force;
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.gameObject.layer != Layer.Enemy) return;
        PlayerController hero = PlayerController.Instance;
        bulletPower = PlayerDataMgr.Instance.GetCurDamage() + SkinMgr.Instance.GetCurHurt() - FirstHurt;
        if (hero.IsFireHurtUp) bulletPower = (int)(hero.fireHurtUpRange * bulletPower);
        if (SceneControl.Instance.isStartFireUp) bulletPower *= 2;

        // All of them share a layer; what else lies there only stops the bullet.
        if (other.TryGetComponent(out Monster monster)) monster.CutHp(bulletPower, hitEffect, dieEffect);
        else if (other.TryGetComponent(out Boss boss)) boss.CutHp(bulletPower, hitEffect);
        else if (other.TryGetComponent(out AbstractMonsterAI chaser)) chaser.HitBehavior(bulletPower, hitEffect, dieEffect);
        DestorySelf();
    }
}
