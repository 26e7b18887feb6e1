namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Takes a plug.</summary>
public class PlugPlace : Component, IClickable
{
    [Stored] Transform _pluggedPlace, _unplugPlace;
    RopePlugger _curRopePlugger;
    [NotStored] public int colorID, ID;
    MeshRenderer renderer;

    /// <summary>Shines while the place waits for a plug.</summary>
    public GameObject shine;

    /// <summary>Where a plug sits, and where a lifted one waits.</summary>
    public Transform pluggedPlace => _pluggedPlace;
    public Transform unplugPlace => _unplugPlace;

    /// <summary>None when it is free.</summary>
    public RopePlugger curRopePlugger { get => _curRopePlugger; set => _curRopePlugger = value; }

    public virtual void Init(int ID, int colorID)
    {
        (this.ID, this.colorID) = (ID, colorID);
        UpdateMaterialColor(colorID);
    }

    public void UpdateMaterialColor(int colorID)
    {
        if (renderer == null) renderer = GetComponent<MeshRenderer>();
        var block = new MaterialBlock();
        block.SetColor("_Color", RopeManager.instance.materialRopeColors[colorID]);
        renderer.SetBlock(block);
    }

    internal void Invite(bool waits) => shine.SetActive(waits);

    public void SetPlugged() => Log.Info("SetPlugged");
    public void SetUnPlugged() => Log.Info("SetUnPlugged");

    public void OnClicked() => ZivaraRurizuGame.instance.OnPlugSlotClicked(this);
}
