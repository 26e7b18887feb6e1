namespace CrazyEraser;

/// <summary>Judges a stroke: the answer must be rubbed away, and nothing else.</summary>
public class VirtoryFlag : Component
{
    public GameObject winImage;
    public GameObject[] otherImages = [];

    /// <summary>The largest share that another picture may have lost.</summary>
    public float Limit = 0.01f;
    [NotStored] public bool win;

    public void winFlag()
    {
        Erase answer = winImage.GetComponent<Erase>();
        if (answer.isFinish && CheckTempPercent())
        {
            win = true;
            winImage.GetComponent<RawImage>().enabled = false;
            SetOtherHide();
            return;
        }
        answer.Restore();
        InitOtherImages();
    }

    public bool CheckTempPercent() => otherImages.All(o => o == null || (o.TryGetComponent(out Erase decoy) && decoy.tempPercent < Limit));
    public void SetOtherHide() { foreach (GameObject other in otherImages) if (other != null && other.activeInHierarchy) other.GetComponent<RawImage>().enabled = false; }
    public void InitOtherImages() { foreach (GameObject other in otherImages) if (other != null) other.GetComponent<Erase>().Restore(); }
}
