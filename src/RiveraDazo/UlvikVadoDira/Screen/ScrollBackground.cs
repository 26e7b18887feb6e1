namespace RiveraDazo.UlvikVadoDira;

/// <summary>A layer of the sky.</summary>
public class ScrollBackground : Kits.Vorrik.ScrollBackground
{
    public GameObject camTran;

    protected override Transform followed => camTran.transform;
}
