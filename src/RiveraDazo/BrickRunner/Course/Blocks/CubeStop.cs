/// <summary>The runner stops on it. Its tag says all.</summary>
public class CubeStop : Component
{
    public int dir;
}
