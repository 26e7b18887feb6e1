/*
 * Plays the waves of the level and reports the victory. Start fetches them and counts their
 * enemies, so it has to run before IPlay, which starts SpawnEnemyCo. That goes through waves,
 * spawns and groups in order; for each enemy Send picks a place, Make copies it there switched
 * off, and Register switches it on, lists it and moves the bar. After the last group it waits
 * until no listed enemy is active. ISuccess and IGameOver stop the sending.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Sends the level's enemies, and finds out when none is left.</summary>
public class LevelEnemyManager : LevelPart<LevelEnemyManager>, IListener
{
    /// <summary>At the upper edge of the field.</summary>
    public Transform[] spawnPositions = [];
    public EnemyWave[] EnemyWaves = [];

    /// <summary>All of them, the fallen too.</summary>
    [NotStored] public List<GameObject> listEnemySpawned = [];

    [NotStored] public int totalEnemy, currentSpawn;

    public override void Start()
    {
        // Without a GameLevelSetup the waves set on this component are played.
        if (GameLevelSetup.Instance != null) EnemyWaves = GameLevelSetup.Instance.GetLevelWave();
        // 5 groups of 1 and 3 groups of 2 give 5 + 6 = 11 enemies, the full length of the bar.
        totalEnemy = EnemyWaves.Sum(w => w.enemySpawns.Sum(s => s.numberWaves * s.spawmAmountEnemyTogether));
        currentSpawn = 0;
    }

    public void IPlay() => StartTask(SpawnEnemyCo());
    public void ISuccess() => StopTasks();
    public void IGameOver() => StopTasks();

    /// <summary>Those on their feet. (The fallen count as alive until they are gone.)</summary>
    public IEnumerable<Enemy> fighting => listEnemySpawned.Where(e => e.activeInHierarchy).Select(e => e.GetComponent<Enemy>()).Where(e => e.enemyState != ENEMYSTATE.DEATH);

    /// <summary>
    /// An enemy that is destroyed and one that is only switched off both count as gone.
    /// </summary>
    public bool isEnemyAlive() => listEnemySpawned.Exists(e => e != null && e.activeInHierarchy);

    IEnumerator SpawnEnemyCo()
    {
        foreach (EnemyWave wave in EnemyWaves)
        {
            yield return Wait.Seconds(wave.wait);
            foreach (EnemySpawn spawn in wave.enemySpawns)
            {
                yield return Wait.Seconds(spawn.delayOnBegin);
                for (int i = 0; i < spawn.numberWaves; i++)
                {
                    // The whole group comes out before the pause of waveRate begins.
                    yield return Send(spawn);
                    yield return Wait.Seconds(spawn.waveRate * Chance.Range(0.9f, 1.1f));
                }
            }
        }
        while (isEnemyAlive()) yield return Wait.Seconds(0.1f);
        // Reached only after the last wave, so an empty field between two groups is no victory
        // yet.
        yield return Wait.Seconds(0.5f);
        GameManager.Instance.Victory();
    }

    /// <summary>One group: each of them from another place.</summary>
    IEnumerator Send(EnemySpawn spawn)
    {
        bool isAlone = spawn.spawmAmountEnemyTogether == 1;
        // A new list for each group, from which each place is struck once it is taken. With 4
        // places, a group of 3 chooses among 4, then 3, then 2.
        List<Transform> free = [.. spawnPositions];
        for (int i = 0; i < spawn.spawmAmountEnemyTogether; i++)
        {
            Transform place = free[Chance.Range(0, free.Count)];
            free.Remove(place);
            GameObject one = Make(spawn, place);
            // An enemy that comes alone appears 0.1 seconds after it was made. In a larger group
            // each appears at once, and the pause of 0.1 to 0.2 seconds after it keeps them out of
            // step.
            if (isAlone) yield return Wait.Seconds(0.1f);
            Register(one);
            if (!isAlone) yield return Wait.Seconds(Chance.Range(0.1f, 0.2f));
        }
    }

    GameObject Make(EnemySpawn spawn, Transform place)
    {
        Vector3 at = place.position;
        GameObject made = Copy(spawn.enemy[Chance.Range(0, spawn.enemy.Length)], new Vector3(at.x, at.y, 0), Rotation.identity, transform);
        made.SetActive(false);
        return made;
    }

    void Register(GameObject enemy)
    {
        enemy.SetActive(true);
        listEnemySpawned.Add(enemy);
        // This only grows: the bar shows how many have come, not how many have fallen.
        currentSpawn++;
        MenuManager.Instance.UpdateEnemyWavePercent(currentSpawn, totalEnemy);
    }
}
