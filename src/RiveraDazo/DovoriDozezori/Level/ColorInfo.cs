/*
 * Wraps one colour so that it can be serialized within GroundInfo.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class ColorInfo
{
    public Color color;
}
