namespace RuduvOdururoEnter;

// How he leaves the road.
public partial class EnemyItem
{
    const float Push = 50;

    /// <summary>Corpses of bosses, among those of all.</summary>
    const int Boss1 = 9, Boss2 = 10;

    /// <summary>A hostage whom nothing hurts any more: the road is won.</summary>
    internal bool isSafe => enemyType == EnemyType.Hostage && Player._instance.isPass;

    /// <summary>A limp copy flies off in his place.</summary>
    /// <param name="way">Of length 1.</param>
    internal void Fall(Vector3 way, ForceMode mode)
    {
        GameObject corpse = Copy(_gameInfo.death[enemyType != EnemyType.Boss ? matIndex : name.Contains("Boss1") ? Boss1 : Boss2], RoadPool._instance.transform);
        corpse.transform.SetPose(transform.position, rotate == null ? transform.rotation : rotate.rotation);
        corpse.SetActive(true);
        corpse.GetComponentInChildren<Body>().AddForceAt(way * Push, corpse.transform.position, mode);
        _gameInfo.deathObjList.Add(corpse);
        EnemyPool._instance.createEnemyList.Remove(gameObject);
        // The last one of a road gets a sound of his own.
        if (enemyType != EnemyType.Hostage && !EnemyPool._instance.createEnemyList.Exists(e => e.GetComponent<EnemyItem>().enemyType != EnemyType.Hostage))
            SoundManager.Instance.Play(enemyType == EnemyType.Boss ? SoundId.KillBoss : SoundId.SuccessAnima);
        restore();
        Destroy(gameObject);
    }
}
