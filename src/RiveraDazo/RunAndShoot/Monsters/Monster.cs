namespace RunAndShootEnter;

/// <summary>Stands in the hero's way.</summary>
public class Monster : Component
{
    /// <summary>How a corpse flies.</summary>
    [Serializable]
    public class MonsterAttackFly
    {
        public Vector3 BounceSpeed = new(0, 5, 10);
        public float BounceGravity = 30, BounceMaxPeriod = 1, CorpseTime = 0.5f;
    }

    /// <summary>In its table.</summary>
    public int Index;
    public bool isDie;
    public int hp = 3, totalHP, attackPow;

    public virtual void InitData() { }
    public virtual void SetHp() { }

    /// <summary>A strike of the hero.</summary>
    /// <param name="cb">Hears whether it was the last one.</param>
    public void BeAttack(int cutNumber, int soundId, Action<bool> cb) => cb(false);
    public virtual void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect) { }
    public virtual void Die(GameObject dieEffect, Action cb, float waitTimer) { }
}
