namespace DovoriDozezoriEnter;

/// <summary>The items that a run offers.</summary>
public partial class RunDlg
{
    /// <summary>No item was taken since the screen came up.</summary>
    [NotStored] public bool firstBool = true, freeBool = true, freeBool2 = true;
    public List<Sprite> cardBackSprites = new();
    public int chooseItemAnimTime;

    public void RandomItem() { }
}
