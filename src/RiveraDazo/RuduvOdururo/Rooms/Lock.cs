namespace RuduvOdururoEnter;

/// <summary>The locks of one room.</summary>
[Serializable]
public class Lock
{
    public List<GameObject> locks = new();
}
