namespace RiveraDazo.ZadeDud;

/// <summary>Builds the walls around the channels below it, as plain pictures. For the tools: in play it does nothing.</summary>
public class ZadedudMap : Component
{
    /// <summary>Kept for the templates.</summary>
    public bool autoUpdate = true;
    public List<ZadedudPath> paths = new();
    public List<Vector2> allPointInPathList = new();

    /// <summary>Straight runs of more than one cell.</summary>
    public List<ZadedudMapTileLine> continuousLine = new();

    /// <summary>For each point of a channel, and for each piece of wall; the second has a <see cref="PrMapTileSkin"/>.</summary>
    public GameObject pathTemplate, outlineTemplate;
    public Transform outlineParent;

    /// <summary>All that was made.</summary>
    public List<GameObject> nearPathFillObjects = new();

    public float gridSize => ZadedudPath.gridSize;

    public void UpdateView()
    {
        paths = [.. GetComponentsInChildren<ZadedudPath>(true)];
        foreach (ZadedudPath path in paths) path.UpdateView();
    }

    public void GenerateOutline()
    {
        ClearOutline();
        UpdateView();
        var walls = new Walls([.. paths.Where(path => path.pathPoints.Count > 1).Select(path => (path.pathPoints[0], path.pathPoints[^1]))]);
        WallPiece[] pieces = [.. walls.Find(run => run.Divide(most => Chance.Range(0, most), line => Log.Info(line)), line => Log.Info(line))];
        (allPointInPathList, continuousLine) = (walls.points, walls.runs);
        foreach (Vector2 p in allPointInPathList)
        {
            GameObject water = Copy(pathTemplate, outlineParent);
            water.transform.SetPose(p, Rotation.identity);
            nearPathFillObjects.Add(water);
        }
        foreach (WallPiece piece in pieces) nearPathFillObjects.Add(piece.Place(outlineTemplate, outlineParent));
    }

    public void ClearOutline()
    {
        foreach (GameObject one in nearPathFillObjects) DestroyNow(one);
        nearPathFillObjects.Clear();
    }
}
