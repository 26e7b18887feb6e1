namespace BrickTower;

/// <summary>Masks of the game's layers.</summary>
public static class Data_LAYER
{
    /// <summary>Towers, and walls too: what stands in the way.</summary>
    public static int LAYER_Tower = LayerMask.GetMask("L13");
    public static int LAYER_Brick = LayerMask.GetMask("L12");
    public static int LAYER_Character = LayerMask.GetMask("L14");
    public static int LAYER_Props = LayerMask.GetMask("L15");
    public static int LAYER_Other = LayerMask.GetMask("L12");
    public static int Layer_Arrow = LayerMask.GetMask("L16");
}
