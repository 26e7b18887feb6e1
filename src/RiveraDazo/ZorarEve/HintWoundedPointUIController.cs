namespace ZorarEve;

/// <summary>Markers at the edge of the screen that point to bases. That of the player's own throbs when a rival comes near it.</summary>
public class HintWoundedPointUIController : Component
{
    /// <summary>Free ones.</summary>
    public List<HintWoundedPointUI> hintWoundedPointUis = new();
    [NotStored] public List<HintWoundedPointUI> InUseWoundedPointUis = new();

    /// <summary>Background, base and arrow of the colours 1 to 3.</summary>
    public List<Sprite> team1UIItem = new(), team2UIItem = new(), team3UIItem = new();

    public void AddOneHint(TowerController target)
    {
        if (hintWoundedPointUis.Count == 0) return;
        HintWoundedPointUI marker = hintWoundedPointUis[0];
        marker.Init(target, this);
        hintWoundedPointUis.RemoveAt(0);
        InUseWoundedPointUis.Add(marker);
        marker.gameObject.SetActive(true);
    }

    internal List<Sprite> ItemsOf(int team) => team switch { 1 => team1UIItem, 2 => team2UIItem, 3 => team3UIItem, _ => null };
}
