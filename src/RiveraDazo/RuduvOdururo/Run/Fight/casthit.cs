namespace RuduvOdururoEnter;

/// <summary>One of the things that a ray went through.</summary>
public struct casthit
{
    public int index;
    public float distance;
    public string name;
}
