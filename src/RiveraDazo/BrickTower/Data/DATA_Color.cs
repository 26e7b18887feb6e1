/*
 * Holds the shared colours as red, green, blue and alpha from 0 to 1, all opaque. PlayerManager
 * copies playerColor when it is created and passes it to his tower.
 */
namespace BrickTower;

public static class DATA_Color
{
    public static Color brickOriColor = new(0.3820755f, 0.8744056f, 1, 1);
    public static Color chColor_Pink = new(1, 0.4196079f, 1, 1);
    public static Color chColor_Green = new(0.3098039f, 0.9647059f, 0.4666667f, 1);
    public static Color chColor_Red = new(1, 0.4470589f, 0.4666667f, 1);
    public static Color chColor_Purple = new(0.9058824f, 0.3372549f, 0.8666667f, 1);
    public static Color chColor_Yellow = new(1, 1, 0.4862745f, 1);
    public static Color playerColor = new(0.4627451f, 0.7098039f, 1, 1);
}
