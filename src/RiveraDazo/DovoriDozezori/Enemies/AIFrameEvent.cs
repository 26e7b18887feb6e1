/*
 * Turns moments in an enemy's animation clips into shots, throws, blows, effects and death. Its
 * public methods are entry points that pass the call to aiEnemy or to a pool, and several act only
 * for certain kinds. Those checks read aiEnemyId, which is copied from the enemy on enable, so a
 * kind given to the enemy later is not noticed until the next enable.
 */
namespace DovoriDozezoriEnter;

/// <summary>On an enemy's model: what its clips call.</summary>
public class AIFrameEvent : Component
{
    public AIEnemy aiEnemy;
    public int aiEnemyId;

    /// <summary>Blows of the boss with two fires.</summary>
    public int index;

    AiEnemyId kind => (AiEnemyId)aiEnemyId;
    static AiBulletPool bullets => AiBulletPool.instance;

    /// <summary>Before the board has told the enemy its kind: the template says it too.</summary>
    public override void OnEnable()
    {
        if (aiEnemy != null) aiEnemyId = (int)aiEnemy.aiEnemyItemInfo.aiEnemyId;
    }

    public void AttackBack()
    {
        // While the enemy still sees the hero, or in the second lesson, the attack goes on;
        // otherwise it falls back to walking.
        if (aiEnemy == null || aiEnemy.testPlayerBool || AppData.instance.teaching == 2) return;
        aiEnemy.attackBool = false;
        aiEnemy.PlayAnim(AnimName.AiWalk, false);
    }

    public void StartCreatBullet() => Shoot(0);
    public void CreatBullet() => Shoot(1);

    /// <param name="light">What the first three kinds shoot; the others have a bullet of their own.</param>
    void Shoot(int light)
    {
        if (aiEnemy == null) return;
        // Both ranges compare numeric values, so the order within AiEnemyId matters; a kind
        // outside them shoots nothing here.
        if (kind <= AiEnemyId.aiEnemy2) aiEnemy.CreateBullet(light);
        else if (kind is >= AiEnemyId.aiEnemy4 and <= AiEnemyId.aiEnemy7) aiEnemy.CreateBullet(4);
    }

    public void CreatBoss1Bullet()
    {
        if (aiEnemy != null && kind is AiEnemyId.boss1 or AiEnemyId.boss17) aiEnemy.RandomCreateBullet(3);
    }

    public void PlayTweener()
    {
        if (aiEnemy != null && kind is AiEnemyId.boss1 or AiEnemyId.boss17) aiEnemy.PlayTweener();
    }

    public void CreatGrenade() => Throw(aiEnemy.bulletPoint, false);

    /// <summary>Straight at the hero.</summary>
    public void CreatGrenade2() => Throw(aiEnemy.bulletPoint2, true);

    void Throw(Transform hand, bool front)
    {
        aiEnemy.ShowGrenade(false);
        // The held grenade is hidden as the flying one leaves the hand. The 10 is a speed that a
        // grenade's movement does not read.
        bullets.CreateBullet(3, hand.gameObject, aiEnemy.bulletEndPoint.position, aiEnemy.enemyPropItem.atk, null, 10, aiEnemy.explodeTime, front);
    }

    public void ShowGrenade()
    {
        aiEnemy.moveAttackBool = false;
        aiEnemy.ShowGrenade(true);
    }

    public void ShowGrenade2() => aiEnemy.ShowGrenade(true);

    public void Atk()
    {
        aiEnemy.PlayBoss01Fire(true);
        if (kind == AiEnemyId.boss2)
        {
            // Counts 1, then 2 and back to 0, so the second fire shows on every other blow, while
            // each blow passes on half of atk: 50 gives 25.
            if (++index == 2)
            {
                index = 0;
                AIEnemy.ShowFire(aiEnemy.atkFire2, true);
            }
            aiEnemy.Boss2Atk(aiEnemy.enemyPropItem.atk * 0.5f);
        }
        else if (kind == AiEnemyId.aiEnemy7) aiEnemy.PlayerReduceBloodVolume();
    }

    public void Boss1AttackFront() => aiEnemy.PlayerReduceBloodVolume();
    public void PlayerHit() => aiEnemy.PlayerReduceBloodVolume();
    public void AiAttack_Gun1() => EfPool.instance.CreateItem(21, aiEnemy.bulletPoint.position);
    public void Die() => aiEnemy.Die();
}
