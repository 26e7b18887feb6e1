namespace BallSmash;

/// <summary>A set of colours: background, walls, ball and interface, and layers from the top to the bottom.</summary>
[Serializable]
public class Skin
{
    public Color colBG1, colBG2, colWall, colBall, colObj1, colObj2, colObj3;
}
