/*
 * Remembers how its children lie in the template and bends them onto a chain of road splines. Init
 * records the layout once, SetTotalProgress turns a start distance into a share of the chain and
 * places the children from it, and Reset brings the template back. Placing overwrites the local
 * positions it reads, so a Reset has to come between two placements.
 */
namespace StackLadderEnter;

/// <summary>A group of things on the road. Each of its children follows the road's bends for itself.</summary>
public class ItemProxy : Component
{
    /// <summary>How much road it takes.</summary>
    public float length;

    public float addHeight, reduceHeight;

    public List<Transform> childList = new();

    /// <summary>Where each child is in the template.</summary>
    public List<PointData> defaultPointList = new();

    /// <summary>The points of children that are splines, as they are in the template.</summary>
    public Dictionary<Transform, List<Vector3>> splinePointDic = new();

    public List<Spline> roadList;
    public float totalLength, startProgress;

    public virtual void Init()
    {
        // A group that is used again already has its children listed; recording them twice would
        // double the entries.
        if (childList.Count > 0) return;
        foreach (Transform child in transform) AddChild(child);
    }

    public virtual void AddChild(Transform child)
    {
        childList.Add(child);
        defaultPointList.Add(new PointData(child.localPosition, child.localEulerAngles));
        Spline spline = child.GetComponent<Spline>();
        if (spline != null) splinePointDic[child] = [.. spline.points];
    }

    public virtual void Reset()
    {
        for (int i = 0; i < childList.Count; i++) ResetChild(i, childList[i]);
    }

    public virtual void ResetChild(int i, Transform child)
    {
        child.localPosition = defaultPointList[i].pos;
        child.localEulerAngles = defaultPointList[i].euler;
        child.gameObject.SetActive(true);
        if (!splinePointDic.TryGetValue(child, out List<Vector3> points)) return;
        Spline spline = child.GetComponent<Spline>();
        // Hands out a copy, so that changes to the live spline leave the stored points alone.
        spline.points = [.. points];
        spline.Rebuild();
    }

    public virtual void GetData()
    {
        Transform end = transform.Find("finalPoint");
        length = end == null ? 0 : end.localPosition.z;
        addHeight = reduceHeight = 0;
    }

    public virtual void SetTotalProgress(List<Spline> chain, float startDis)
    {
        roadList = chain;
        totalLength = RoadCtrl.Instance.GetTotalLength(chain);
        startProgress = startDis / totalLength;
        // The group moves before its children do: they get world poses, which a later move of the
        // parent would shift.
        transform.position = RoadCtrl.Instance.GetSplineListPoint(chain, startProgress, totalLength).pos;
        SetChildList();
    }

    public virtual void SetChildList()
    {
        for (int i = 0; i < childList.Count; i++) SetChild(i);
    }

    public virtual void SetChild(int i)
    {
        Transform child = childList[i];
        Vector3 at = child.localPosition;
        // With a start at 50 on a road of 200, a child at z 10 gets 0.25 + 0.05 = 0.3, which is 60
        // units along.
        float progress = startProgress + at.z / totalLength;
        PointData point = RoadCtrl.Instance.LocalToWorldPoint(roadList, at.x, at.y, at.z, progress);
        child.position = point.pos;
        child.eulerAngles = point.euler;
        Spline spline = child.GetComponent<Spline>();
        // Needs the child's final pose, because SetPoints turns the bent world points back into
        // its local space.
        if (spline != null) RoadCtrl.SetPoints(spline, RoadCtrl.Instance.GetSplinePoints(roadList, spline, progress));
    }

    public void RefreshSpline()
    {
        foreach (Spline spline in GetComponentsInChildren<Spline>(true)) spline.Rebuild();
    }
}
