public partial class SceneDrawLine
{
    /// <summary>
    /// The old layout goes first, and the curves come last because they take their ends from the
    /// new nodes' positions.
    /// </summary>
    public void CreateAllNode()
    {
        ClearAllAssect();
        for (int i = 0; i < _SegmentNum && levelPrefab != null; i++)
        {
            Transform node = Add(levelPrefab, levelNode, i.ToString());
            // With a height of 2000 and 10 segments the nodes stand at 150, 350 and so on up to
            // 1950.
            node.localPosition = new Vector3(0, bgRoot.rect.height / _SegmentNum * i + FirstHeight, 1);
        }
        ClearBeizerList();
    }

    static Transform Add(GameObject template, GameObject parent, string name)
    {
        GameObject made = Copy(template, parent.transform);
        made.name = name;
        // The template may be switched off in the scene; its copy is shown all the same.
        made.SetActive(true);
        return made.transform;
    }

    public void CreatePathPreByLevelPos()
    {
        // A single node passes this test but has no curve, so no dots are made for it.
        if (nodeCount == 0)
        {
            Log.Error("没有关卡节点，请先点击：生成路径节点");
            return;
        }
        NeedCurves();
        m_PathPoss ??= new();
        for (int i = 0; i < LevelPathData.Count; i++)
        {
            // Curves that have samples keep them here; GetBeizerList takes new ones.
            if (LevelPathData[i].BezierPosDataList.Count == 0) Sample(LevelPathData[i]);
            // Kept: building twice without clearing is refused here.
            m_PathPoss.Add(i, Dots(LevelPathData[i]));
        }
        var image = pathPrefab.GetComponent<Image>();
        if (image != null) image.SetNativeSize();
        foreach ((int curve, List<Vector3> dots) in m_PathPoss)
        {
            Transform group = Add(pathNodePrefab, pathNode, (curve + 1).ToString());
            group.localPosition = Vector3.zero;
            // The dots come from the nodes' world positions, so they are set as world positions
            // too.
            for (int i = 0; i < dots.Count; i++) Add(pathPrefab, group.gameObject, i.ToString()).position = dots[i];
        }
    }

    /// <summary>Evenly spaced, and none around the nodes at both ends.</summary>
    List<Vector3> Dots(levelData curve)
    {
        List<Vector3> samples = curve.BezierPosDataList;
        bool IsNear(int i, Vector3 node) => Vector3.Distance(samples[i], node) <= OffsetPass;
        float length = 0;
        int start = 0, end = samples.Count - 1;
        for (int i = 0; i + 1 < samples.Count; i++)
        {
            // A piece between two samples is left out only when both its ends lie near the node.
            if (IsNear(i, curve.p0) && IsNear(i + 1, curve.p0)) continue;
            if (IsNear(i, curve.p3) && IsNear(i + 1, curve.p3))
            {
                end = i;
                break;
            }
            length += Vector3.Distance(samples[i], samples[i + 1]);
            if (start == 0) start = i;
        }
        // The length is divided into whole gaps, which are stretched to fill it: 260 with a
        // pathoffset of 25 gives 10 gaps of 26. Below one pathoffset count is 0 and the spacing is
        // infinite or NaN, which no distance reaches, so only the first dot is made.
        int count = (int)MathF.Floor(length / pathoffset), placed = 1;
        var dots = new List<Vector3> { samples[start] };
        float spacing = length / count, passed = 0;
        while (start <= end && start + 1 < samples.Count)
        {
            Vector3 from = samples[start++], way = samples[start] - from;
            float next = passed + way.magnitude, target = spacing * placed;
            if (next >= target)
            {
                dots.Add(from + way.normalized * (target - passed));
                placed++;
                next = target;
            }
            passed = next;
        }
        // A full row has count + 1 dots, the first included. When placed equals count just one is
        // missing, and the last sample closes the row.
        if (count == placed) dots.Add(samples[end]);
        return dots;
    }

    public void ClearAllAssect()
    {
        DestroyLevel();
        DestroyPath();
        ClearPathPoss();
        LevelPathData.Clear();
    }

    /// <summary>Kept: clears both, whatever is asked.</summary>
    public void ClearAllParentChild(bool isPath)
    {
        DestroyLevel();
        DestroyPath();
    }

    public void DestroyLevel() => DestroyChildren(levelNode);
    public void DestroyPath() => DestroyChildren(pathNode);

    static void DestroyChildren(GameObject parent)
    {
        // A parent that is not set has nothing to clear.
        if (parent == null) return;
        foreach (Transform child in parent.transform) DestroyNow(child.gameObject);
    }

    public void ClearPathPoss()
    {
        if (m_PathPoss is null) return;
        // The lists are emptied as well, so whoever still holds one sees no old dots.
        foreach (List<Vector3> dots in m_PathPoss.Values) dots.Clear();
        m_PathPoss.Clear();
    }
}
