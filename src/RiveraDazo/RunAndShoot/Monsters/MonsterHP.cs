namespace RunAndShootEnter;

/// <summary>The bar above a monster.</summary>
public class MonsterHP : Component
{
    public void UpdateMonsterHP(float percent) { }
}
