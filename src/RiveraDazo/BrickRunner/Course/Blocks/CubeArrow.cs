/// <summary>Sends the runner who stops on it on his way.</summary>
public class CubeArrow : Component
{
    public int dir;
}
