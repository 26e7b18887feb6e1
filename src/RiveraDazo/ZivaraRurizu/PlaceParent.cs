using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

/// <summary>The finger of the first level: it shows which plug to lift, and then where to put it.</summary>
public class PlaceParent : Component
{
    const int First = 1, Second = 3;

    [NotStored] public GameObject fPlug, ePlug;

    /// <summary>The finger on the screen.</summary>
    public Rectangle shouzhi;
    public Canvas myCanvas;

    /// <summary>Shows the board.</summary>
    public Camera mainCamera;

    /// <summary>1 once the finger has gone on to the second place.</summary>
    [NotStored] public int guid;

    public override void Start() => ((LevelsManager)LevelsManager.instance)._placeParent = this;

    public void Init()
    {
        foreach (PlugPlace place in GetComponentsInChildren<PlugPlace>())
        {
            if (place.ID == First) SetShouZhiPos(fPlug = place.gameObject);
            else if (place.ID == Second) ePlug = place.gameObject;
        }
    }

    public void SetShouZhiPos(GameObject myWorldObject)
    {
        if (myWorldObject != null) shouzhi.PointAt(myWorldObject.transform.position, mainCamera, myCanvas);
    }

    public void NextPos()
    {
        if (ePlug != null && guid == 0)
        {
            SetShouZhiPos(ePlug);
            guid = 1;
        }
        else shouzhi.gameObject.SetActive(false);
    }
}
