using System.Collections;

namespace CutPicture;

/// <summary>Turns a stroke across the picture into a cut through every piece that it meets.</summary>
public class SplitInput : Component
{
    /// <summary>From one look at the picture to the next along a stroke, in shares of the screen; a shorter stroke does not count.</summary>
    public float raySpace = 0.2f;

    /// <summary>The stroke's ends on the screen.</summary>
    public Vector3 from, to;

    /// <summary>The screen's.</summary>
    public Vector2 size;

    public Camera cam;

    /// <summary>What the stroke cuts, in the order in which it gets there.</summary>
    [NotStored] public List<SplitObject> splits = new();

    /// <summary>The ends of the latest accepted stroke.</summary>
    [NotStored] public List<Vector3[]> fromToList = new();

    /// <summary>Accepted strokes.</summary>
    public int lineCount;

    static SpiltManager manager => SpiltManager.instance;

    public override void Awake()
    {
        size = new Vector2(Screen.width, Screen.height);
        if (cam == null) cam = GetComponent<Camera>();
    }

    public override void Update()
    {
        if (manager.guidDlg.activeSelf) return;
        if (Input.GetMouseButtonDown(0)) from = Input.mousePosition;
        if (Input.GetMouseButton(0)) to = Input.mousePosition;
        if (Input.GetMouseButtonUp(0)) CheckLineIsOk(from, to);
    }

    float Length(Vector3 from, Vector3 to) => new Vector2((from.x - to.x) / size.x, (from.y - to.y) / size.y).magnitude;

    /// <summary>The lines of sight through points along a stroke.</summary>
    IEnumerable<(float passed, Ray ray)> Looks(Vector3 from, Vector3 to)
    {
        float length = Length(from, to);
        for (float passed = 0; passed <= length; passed += raySpace)
            yield return (passed, cam.ScreenPointToRay(Vector3.Lerp(from, to, passed / length)));
    }

    /// <summary>A stroke cuts when it begins and ends beside the picture and crosses it in between.</summary>
    public void CheckLineIsOk(Vector3 from, Vector3 to)
    {
        float length = Length(from, to);
        if (length < raySpace) return;
        bool crosses = false;
        foreach ((float passed, Ray ray) in Looks(from, to))
        {
            if (!Physics.Raycast(ray, out _)) continue;
            if (passed == 0 || passed + raySpace >= length) return;
            crosses = true;
        }
        if (!crosses) return;
        if (lineCount >= manager.cutCount)
        {
            Log.Error("划线没有次数");
            return;
        }
        lineCount++;
        fromToList.Clear();
        fromToList.Add([from, to]);
        Log.Info("from" + from + "to" + to);
        SetSplitObject(from, to);
        manager.PlayMeshMove();
        StartTask(ShowCutAndSpriteCount());
        if (lineCount == manager.cutCount) StartTask(WaitShowResult());
    }

    /// <summary>Cuts each piece that the stroke meets.</summary>
    public void SetSplitObject(Vector3 from, Vector3 to)
    {
        splits.Clear();
        if (Length(from, to) < raySpace) return;
        Vector3 At(Vector3 point) => cam.ScreenToWorldPoint(new Vector3(point.x, point.y, cam.nearClipPlane));
        Vector3 way = At(to) - At(from);
        var hits = new List<Vector3>();
        var planes = new List<Plane>();
        foreach ((_, Ray ray) in Looks(from, to))
        {
            if (!Physics.Raycast(ray, out RayHit hit)) continue;
            hits.Add(hit.point);
            if (!hit.collider.TryGetComponent(out SplitObject piece) || splits.Contains(piece)) continue;
            splits.Add(piece);
            planes.Add(new Plane(Vector3.Cross(way, ray.direction), hit.point));
        }
        if (hits.Count == 0) return;
        Vector3 line = hits[0] - hits[^1];
        // Where a small corner was met once only, the way of the stroke tells the same.
        if (hits.Count == 1) line = -way;
        manager.normal = new Vector3(-line.y, line.x, 0).normalized;
        manager.normalList.Add(manager.normal);
        for (int i = 0; i < splits.Count; i++) splits[i].Split(planes[i]);
    }

    IEnumerator ShowCutAndSpriteCount()
    {
        yield return Wait.Seconds(0.15f);
        manager.ShowCutAndSpriteCount(manager.cutCount - lineCount);
    }

    IEnumerator WaitShowResult()
    {
        yield return Wait.Seconds(0.3f);
        manager.ShowAreaAndResult();
    }

    /// <summary>Makes the recorded cuts once more, one after the other.</summary>
    public IEnumerator CutSprite()
    {
        foreach (Vector3[] ends in fromToList)
        {
            SetSplitObject(ends[0], ends[1]);
            manager.PlayMeshMove();
            yield return Wait.Seconds(0.3f);
        }
    }
}
