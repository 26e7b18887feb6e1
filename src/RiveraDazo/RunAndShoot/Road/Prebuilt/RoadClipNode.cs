namespace RunAndShootEnter;

/// <summary>A piece of a prebuilt road, with places for obstacles in several formations.</summary>
public class RoadClipNode : Component
{
    public float nodeLength;
    public Transform obstacleRoot;
    public List<GameObject> obstacleList;
    public List<RootList> listRootPoss;

    /// <summary>The one to fill.</summary>
    public int formationIndex;

    /// <summary>For authors: an obstacle at each place of the formation.</summary>
    public void GenerateObstaclePrefab()
    {
        foreach (Transform place in listRootPoss[formationIndex].listPos)
            Copy(obstacleList[Chance.Range(0, obstacleList.Count)], place.position, Rotation.identity, obstacleRoot);
    }
}
