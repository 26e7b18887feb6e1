using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>An enemy. On things that break it only says that they can be broken.</summary>
public class AIEnemy : Pooled_BehaviorUnit
{
    public AiEnemyItemInfo aiEnemyItemInfo = new();
    public int enemyId;
    [NotStored] public bool beHitBool = true, dieBool, testPlayerBool, jumpIng;
    public EnemyPropItem enemyPropItem = new();
    public float allHp;
    public HealthBar enpcHealthBar;
    public AnimName atkAnimName;

    /// <summary>Its strength is shown at the top of the screen.</summary>
    public bool hasBossBar => aiEnemyItemInfo.aiEnemyId is AiEnemyId.aiEnemy3 or AiEnemyId.boss1 or AiEnemyId.aiEnemy7 or AiEnemyId.boss2;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init(int index) { }
    public void ReduceBloodVolume(float volume, bool jump) { }
    public void StartTimeAttack() { }
    public void Blast() { }
    public void PlayAnim(AnimName animName, bool nowPlay) { }
}
