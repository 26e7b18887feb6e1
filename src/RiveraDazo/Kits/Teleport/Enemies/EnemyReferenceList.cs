namespace RiveraDazo.Kits.Teleport;

/// <summary>What enemies take by number: their looks, their motions and what they throw.</summary>
public class EnemyReferenceList : SingletonBehaviour<EnemyReferenceList>
{
    /// <summary>For knife, knife2 and boomerang.</summary>
    public List<EnemyWeaponBase> LongWeaponList = new();

    /// <summary>Of all that is dead.</summary>
    public Material grayMat;
    public AnimatorPlan knifeController, swordController, rocketController, unarmAttackController;
    public List<Mesh> enemySkinList = new();

    /// <summary>By the kind of boss; of his looks the first belongs to kind 1.</summary>
    public List<EnemyWeaponBase> bossWeaponList = new();
    public List<Mesh> enemyBossSkinList = new();
}
