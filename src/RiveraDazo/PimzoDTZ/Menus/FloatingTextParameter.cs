/*
 * Bundles a floating message with its offset from a point, colour and font size.
 */
namespace vuskPimzoDTZEnter;

[Serializable]
public class FloatingTextParameter
{
    public string message = "MESSAGE";
    public Vector2 localTextOffset = new(0, 1);
    public Color textColor = Color.yellow;

    /// <summary>-1: as usual.</summary>
    public int fontSize = -1;
}
