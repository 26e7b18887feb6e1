namespace Ostrel.Battle;

// Cards have depth and sort themselves by it. These are called all the same, and scripts may give them something to do.
public partial class Card
{
    public void UpdateHUDPosition() { }
    public int GetSortingOrderRange() => 2;
    public void GetSortingOrderRange(out int min, out int max) => (min, max) = (int.MaxValue, int.MinValue);
    public void SetupSortingOrderOffset(int offset) { }
    public void RevertSortingOrderOffset() { }
    public void SetupSortingLayerID(int layerID) { }
    public void SetupSortingLayerName(string layerName) => SetupSortingLayerID(SortingLayers.Number(layerName));

    public void SetupStencil(int stencilID, LayerMask mask)
    {
        foreach ((int layer, List<Material> list) in materials)
        {
            if (CardUtility.Has(mask, layer)) CardUtility.SetupStencil(list, stencilID, 3, 0);
            else CardUtility.ClearStencil(list);
        }
    }

    public void SetupLayer(LayerMask mask) { }
    public void SetLayerActive(bool active, LayerMask mask) { }
    public void SetBackgroudActive(bool enable) { }
}
