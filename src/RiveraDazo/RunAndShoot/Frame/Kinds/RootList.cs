namespace RunAndShootEnter;

/// <summary>Places of one formation of obstacles.</summary>
public class RootList : Component
{
    public List<Transform> listPos;
}
