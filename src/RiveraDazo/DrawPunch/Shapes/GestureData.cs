/*
 * Holds the strokes of one drawing, which ShapeRecognizer joins in list order into one path.
 */
namespace DrawPunchEnter;

[Serializable]
public class GestureData
{
    public List<GestureLine> lines = new();
}
