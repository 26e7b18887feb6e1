namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Each piece goes to a place of its own, and brings the next piece.</summary>
public class DragLevelBehavior4 : LevelBehavior
{
    /// <summary>So many pieces are enough; -1 stands for all.</summary>
    public int matchTotalNum = -1;
    public List<DragBehavior> DragBehaviors;
    public List<Transform> TargetPoses;
    public bool useNewPoses = true;

    /// <summary>Where the pieces go after they have arrived: one for each.</summary>
    public List<Vector3> CompletePoses;

    /// <summary>For each piece: whether it goes home when it is dropped elsewhere, and whether it still shows at its place.</summary>
    public List<bool> IsReturn, IsDisplayOnMacth;
    public float MergeSpeed = 0.5f, PassedTime = 0.5f, Precision = 0.1f;

    /// <summary>In the end all pieces move on together.</summary>
    public bool TotalMove;

    /// <summary>Has no effect.</summary>
    public bool isMuitiple;
    public GameObject ResultObject;
    [NotStored] public int matchCount, curIndex;

    public override void Start()
    {
        base.Start();
        for (int i = 0; i < DragBehaviors.Count; i++)
        {
            DragBehavior piece = DragBehaviors[i];
            piece.id = i;
            piece.OnMouseUpCallBack_Int = Judge;
            var mover = piece.gameObject.AddComponent<MoveToTarget>();
            mover.StopMove();
            (mover.Target, mover.Speed, mover.CallBack) = (i < TargetPoses.Count ? TargetPoses[i] : null, MergeSpeed, () => OnMerged(piece.id));
        }
        IsReturn ??= new();
        IsDisplayOnMacth ??= new();
        while (IsReturn.Count < DragBehaviors.Count) IsReturn.Add(false);
        while (IsDisplayOnMacth.Count < DragBehaviors.Count) IsDisplayOnMacth.Add(true);
    }

    void Judge(int id)
    {
        curIndex = id;
        if (id >= TargetPoses.Count) return;
        DragBehavior piece = DragBehaviors[id];
        var mover = piece.GetComponent<MoveToTarget>();
        if ((piece.transform.position - TargetPoses[id].position).sqrMagnitude <= Precision * Precision)
        {
            mover.Speed = MergeSpeed;
            mover.StartMove();
            piece.enabled = false;
            if (piece.gameObject.TryGetComponent(out BoxCollider2D box)) box.enabled = false;
        }
        else if (IsReturn[id]) mover.Return();
    }

    void OnMerged(int id)
    {
        // Another piece may have been let go while this one was on its way.
        curIndex = id;
        Transform piece = DragBehaviors[curIndex].transform, place = TargetPoses[curIndex];
        piece.position = place.position;
        place.SetParent(piece);
        piece.gameObject.SetActive(IsDisplayOnMacth[curIndex]);
        if (useNewPoses && CompletePoses?.Count == DragBehaviors.Count) piece.TweenPosition(CompletePoses[curIndex], 0.5f);
        matchCount++;
        if (matchCount < DragBehaviors.Count) DragBehaviors[matchCount].gameObject.SetActive(true);
        if (matchCount != DragBehaviors.Count && matchCount != matchTotalNum) return;
        if (TotalMove && CompletePoses?.Count > 0) DragBehaviors[0].transform.parent.TweenPosition(CompletePoses[0], PassedTime);
        if (ResultObject != null) ResultObject.SetActive(true);
        Solve();
    }
}
