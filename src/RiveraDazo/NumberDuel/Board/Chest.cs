namespace NumberDuelEnter;

/// <summary>Lies on the board. Kept: it stands for a beaten enemy, so one may be left alone.</summary>
public class Chest : Component
{
    public int SupportBattleNum;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Player") return;
        Effects.Show("Treasure", transform.position + Vector3.up);
        DestroyNow(gameObject);
        Send.SendMsg(SendType.AddEnemyDown, SupportBattleNum);
        PlayerMgr.Instance.TrySprint();
    }
}
