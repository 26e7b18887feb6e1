namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The padlock on the board. It wears the colour of the rope that opens it.</summary>
public class Lock : Component, IClickable
{
    /// <summary>Of the rope with the key.</summary>
    [NotStored] public int ID;
    [Stored] MeshRenderer[] LockRenderers = [];

    public MeshRenderer[] lockRenderers => LockRenderers;

    public void Init(int ID, float x, float y, float z)
    {
        this.ID = ID;
        transform.localPosition = new Vector3(x, y, z);
    }

    public virtual void OnClicked() { }
}
