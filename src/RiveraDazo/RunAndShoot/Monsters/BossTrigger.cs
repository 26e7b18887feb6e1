using System.Collections;

namespace RunAndShootEnter;

/// <summary>Here the summoning boss comes.</summary>
public class BossTrigger : Component
{
    public GameObject bossPrefab;
    public bool isTrigger;

    public override void Update()
    {
        if (isTrigger || PlayerController.Instance == null || PlayerController.Instance.mTrans.position.z < transform.position.z) return;
        isTrigger = true;
        StartTask(BossEmerge_Coroutine());
    }

    public IEnumerator BossEmerge_Coroutine()
    {
        yield return null;
        yield return Wait.Seconds(1);
        // Each of these roads has its own boss. The road after this one counts too.
        StageConfig stages = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig;
        int roads = Enumerable.Range(1, GameMgr.Instance.CurLevel + 1).Count(id => stages.GetInfo(id) is { roadType: RoadType.Boss });
        // Below the game's own root: he has to go with the run.
        Copy(SceneGen.Instance.bossPrefabs[roads - 1], SceneGen.Instance.dynamicRoot);
        Destroy(gameObject);
    }
}
