namespace CrazyEraser;

/// <summary>Judges a stroke: the answer must be rubbed away, and nothing else.</summary>
public class VirtoryFlag : Component
{
    public GameObject winImage;
    public GameObject[] otherImages = [];

    /// <summary>Further pieces of the answer: each may take a stroke of its own.</summary>
    public GameObject[] more = [];

    /// <summary>The largest share that another picture may have lost.</summary>
    public float Limit = 0.01f;
    [NotStored] public bool win;

    /// <summary>What is still to be rubbed away.</summary>
    internal IEnumerable<Erase> Left => more.Prepend(winImage).Select(piece => piece.GetComponent<Erase>()).Where(piece => piece.enabled);

    internal bool IsSolved => CheckTempPercent() && Left.All(piece => piece.tempPercent >= piece.finishPercent);

    public void winFlag()
    {
        Erase[] left = [.. Left], gone = [.. left.Where(piece => piece.isFinish)];
        if (gone.Length == 0 || !CheckTempPercent())
        {
            foreach (Erase piece in left) piece.Restore();
            InitOtherImages();
            return;
        }
        foreach (Erase piece in gone) piece.GetComponent<RawImage>().enabled = false;
        if (gone.Length < left.Length)
        {
            foreach (Erase piece in gone) piece.enabled = false;
            return;
        }
        win = true;
        CrazyEraserEnter.Instance.Celebrate();
        SetOtherHide();
    }

    public bool CheckTempPercent() => otherImages.All(o => o == null || (o.TryGetComponent(out Erase decoy) && (decoy.tempPercent == 0 || decoy.tempPercent < Limit)));
    public void SetOtherHide() { foreach (GameObject other in otherImages) if (other != null && other.activeInHierarchy) other.GetComponent<RawImage>().enabled = false; }
    public void InitOtherImages() { foreach (GameObject other in otherImages) if (other != null) other.GetComponent<Erase>().Restore(); }
}
