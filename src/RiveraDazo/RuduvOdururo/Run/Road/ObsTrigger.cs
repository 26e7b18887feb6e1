/*
 * Turns the touches of a trap's moving part into hits, and the object's name decides which half
 * works. An arrow acts through OnTriggerEnter, where the tag of what it meets chooses between
 * piercing, killing the hero, stopping at a wall and freeing a weight. A weight acts through
 * OnCollisionEnter and heeds enemies only. Kills are booked on the hero, and the arrow's strike
 * point comes from the ObsItem above it.
 */
namespace RuduvOdururoEnter;

/// <summary>On the moving part of a trap: "jiantou", an arrow that pierces whoever stands in its way, or "zhongwu2", a weight that crushes enemies.</summary>
public class ObsTrigger : Component
{
    ObsItem obs;

    public override void Start() => obs = transform.parent.GetComponentInParent<ObsItem>();

    public override void OnTriggerEnter(Collider other)
    {
        if (name != "jiantou" || !Player._instance.gameStart) return;
        switch (other.tag)
        {
            case "Enemy":
                Log.Info("射穿敌人...");
                var enemy = other.GetComponent<EnemyItem>();
                if (!enemy.isHit) Pierce(enemy);
                break;
            // A hero who has won or already fallen matches no case, so there is neither sound nor
            // splash.
            case "Player" when Player._instance.isInDanger:
                Log.Info("射穿玩家...");
                SoundManager.Instance.Play(SoundId.Die);
                Splash();
                Player._instance.Die(transform.right, obs._hitPos);
                break;
            case "Wall":
                Log.Info("箭头击中墙壁...");
                EffectPool._instance.CreateOne(obs._hitPos, 8);
                gameObject.SetActive(false);
                break;
            case "lock":
                Log.Info("击断锁链...");
                // The lock belongs to another trap: its parent's ObsItem drops the weight, not
                // this arrow's own.
                other.transform.parent.GetComponent<ObsItem>().Drop();
                break;
        }
    }

    void Splash() => EffectPool._instance.CreateOne(transform, transform.right, 0);

    void Pierce(EnemyItem enemy)
    {
        Player hero = Player._instance;
        // Set first, as OnTriggerEnter skips enemies already marked.
        enemy.isHit = true;
        hero.hitNum += enemy.hp;
        hero.LoseSight();
        SoundManager.Instance.Play(SoundId.Die);
        RunLayer._instance.Praise(enemy.Head.position);
        Splash();
        if (enemy.enemyType == EnemyType.Hostage) return;
        if (enemy.enemyType == EnemyType.Boss)
        {
            hero.hitNum++;
            // An arrow costs a boss one point, never below 0: from 3 he goes to 2 and stands, from
            // 1 to 0 and falls.
            enemy.hp = Math.Max(enemy.hp - 1, 0);
            enemy._hitColor.ChangeBool();
            if (enemy.BossHead != null) Log.Info("Boss受击....");
            enemy.OnEnemyWound(enemy.name);
            if (enemy.hp < 1)
            {
                enemy.Fall(transform.right, ForceMode.Impulse);
                // Sets isPass, so nothing can hurt the hero from here on; if he is still in the
                // air, Jump finishes the road when he lands.
                hero.Win();
                Log.Info("boss死亡...");
                hero.CountKill();
            }
            RunLayer._instance.ShowBossHp();
            return;
        }
        enemy.Fall(transform.right, ForceMode.Impulse);
        hero.CountKill();
    }

    public override void OnCollisionEnter(Collision collision)
    {
        if (name != "zhongwu2" || collision.collider.tag != "Enemy" || collision.collider.GetComponent<EnemyItem>().hp < 1) return;
        Log.Info("压倒敌人...");
        var enemy = collision.collider.GetComponent<EnemyItem>();
        enemy.isHit = true;
        RunLayer._instance.Praise(enemy.Head.position);
        Splash();
        // Other types get the praise and the splash, but neither fall nor count as kills here.
        if (enemy.enemyType != EnemyType.Normal) return;
        enemy.Fall(transform.right, ForceMode.Impulse);
        Player._instance.CountKill();
    }
}
