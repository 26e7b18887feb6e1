namespace vuskPimzoDTZEnter;

/// <summary>What an enemy may leave behind besides coins.</summary>
public class SpawnItemHelper : Component
{
    public bool spawnWhenHit, spawnWhenDie;

    /// <summary>From 0 to 1.</summary>
    public float chanceSpawn;
    public GameObject[] Items = [];

    /// <summary>Left out, it is the enemy's own place.</summary>
    public Transform spawnPoint;

    public void Spawn()
    {
        if (Items.Length > 0 && Chance.value < chanceSpawn)
            PimzoDTZEnter.Make(Items[Chance.Range(0, Items.Length)], (spawnPoint != null ? spawnPoint : transform).position);
    }
}
