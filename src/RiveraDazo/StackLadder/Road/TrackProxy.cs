namespace StackLadderEnter;

/// <summary>Rails over a gap.</summary>
public class TrackProxy : ItemProxy
{
    /// <summary>For whoever lays out rails by hand: the one to mirror.</summary>
    public Spline spline;

    public override void Awake() => Init();

    public override void Init()
    {
        if (childList.Count > 0) return;
        foreach (Transform child in transform)
        {
            AddChild(child);
            foreach (Transform part in child) AddChild(part);
        }
    }

    /// <summary>Adds the same rail on the other side.</summary>
    public void Symmetry()
    {
        if (spline == null) return;
        Spline other = Copy(spline.gameObject, transform).GetComponent<Spline>();
        RoadCtrl.SetPoints(other, spline.points.ConvertAll(p => Vector3.Scale(spline.transform.TransformPoint(p), new Vector3(-1, 1, 1))));
    }
}
