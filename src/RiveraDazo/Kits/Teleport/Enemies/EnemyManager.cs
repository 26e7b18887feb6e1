namespace RiveraDazo.Kits.Teleport;

/// <summary>Values for whoever builds levels; the game counts in <see cref="GameManager"/>.</summary>
public class EnemyManager : SingletonBehaviour<EnemyManager>
{
    public GameObject longrangeweapon, meleeweapon;
    public int EnemyMaxNum, currentEnemyNum;
}
