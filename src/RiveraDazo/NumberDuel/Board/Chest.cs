namespace NumberDuelEnter;

/// <summary>Lies on the board and stands for a beaten enemy: what is in it fells the strongest one.</summary>
public class Chest : Component
{
    public int SupportBattleNum;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Player") return;
        Vector3 from = transform.position + Vector3.up;
        Effects.Show("Treasure", from);
        DestroyNow(gameObject);
        Send.SendMsg(SendType.AddEnemyDown, SupportBattleNum);
        EnemyMgr enemy = LevelInfo.Instance.strongest;
        if (enemy != null) PlayerMgr.Instance.Shoot(enemy, from);
        else PlayerMgr.Instance.TrySprint();
    }
}
