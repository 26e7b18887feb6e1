namespace RirizidOriduv;

/// <summary>What a level of the player gives, and what it costs to come there.</summary>
[Serializable]
public class RoleUpgradeStaticItem : StaticRow
{
    public int m_hp, m_hpCost;
    public float m_speed;
    public int m_speedCost;

    public int Hp => m_hp;
    public int HpCost => m_hpCost;
    public float Speed => m_speed;
    public int SpeedCost => m_speedCost;
}
