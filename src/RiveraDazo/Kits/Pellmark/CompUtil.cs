namespace Pellmark.Util;

public static class CompUtil
{
    /// <summary>A plain object at its parent's place.</summary>
    public static Transform Create(Transform _transform, string name)
    {
        Transform made = new GameObject(name).transform;
        made.SetParent(_transform, false);
        return made;
    }
}
