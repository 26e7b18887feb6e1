namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>What the ropes of a level hang on.</summary>
public class Hanger : Component, IClickable
{
    [NotStored] public int ID;

    /// <summary>The space in which ropes live.</summary>
    public GameObject solver;

    public void Init(int ID, float x, float y, float z)
    {
        if (solver == null) solver = transform.Find("Solver").gameObject;
        this.ID = ID;
        transform.localPosition = new Vector3(x, y, z);
    }

    public virtual void OnClicked() { }
}
