namespace vuskPimzoZadiEnter;

/// <summary>How many balls of a colour are on the paths.</summary>
public class SphereType
{
    public Sphere.Type type;
    public int number;
}
