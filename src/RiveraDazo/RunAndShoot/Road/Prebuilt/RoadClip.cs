namespace RunAndShootEnter;

/// <summary>A whole road that was built beforehand.</summary>
public class RoadClip : Component
{
    public Transform endPosTf;

    /// <summary>What lies around it, if anything.</summary>
    public GameObject environmentPrefab;
    public Transform roadNodeRoot;
    public List<GameObject> roadNodes;

    /// <summary>Where the first generated node lies.</summary>
    public float offsetZ = 50;

    /// <summary>Nodes to generate.</summary>
    public int num;
    public Transform[] revivePos;

    public override void Start()
    {
        if (environmentPrefab != null) Copy(environmentPrefab, new Vector3(0, -67.6f, 0), Rotation.identity, transform);
    }

    /// <summary>For authors: a row of nodes.</summary>
    public void SyncGenerateRoadx()
    {
        float z = offsetZ;
        for (int i = 0; i < num; i++)
        {
            GameObject node = Copy(roadNodes[Chance.Range(0, roadNodes.Count)], roadNodeRoot);
            node.transform.localPosition = new Vector3(0, 0, z);
            z += node.GetComponent<RoadClipNode>().nodeLength;
        }
    }

    /// <summary>For authors: numbers all obstacles and all monsters.</summary>
    public void MarkObstacleMonsterId()
    {
        foreach ((int i, Obstacle one) in GetComponentsInChildren<Obstacle>(true).Index()) one.obstacleIndex = i + 1;
        foreach ((int i, Monster one) in GetComponentsInChildren<Monster>(true).Index()) one.Index = i + 1;
    }
}
