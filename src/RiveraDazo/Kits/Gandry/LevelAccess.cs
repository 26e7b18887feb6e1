namespace RiveraDazo.Kits.Gandry;

static class LevelAccess<TCopy> where TCopy : IGandryCopy
{
    /// <summary>A component of the level's object; none, with an error in the log, when the object has no such one.</summary>
    /// <exception cref="InvalidOperationException">There is no level.</exception>
    public static T Get<T>() where T : Component
    {
        GameObject level = TCopy.level;
        if (level == null)
        {
            if (TCopy.tellsMissingLevel) Log.Error("不要在关卡预制体创建出来前调用这个方法");
            throw new InvalidOperationException("There is no level yet, or it has gone");
        }
        var found = level.GetComponent<T>();
        if (found == null) Log.Error("关卡预制体上没有组件-->" + typeof(T).FullName);
        return found;
    }
}
