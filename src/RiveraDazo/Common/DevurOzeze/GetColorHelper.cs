/*
 * Holds a list of colours on an object, empty until filled.
 */
namespace vusk.DevurOzeze;

public class GetColorHelper : Component
{
    public List<Color> colorList = new();
}
