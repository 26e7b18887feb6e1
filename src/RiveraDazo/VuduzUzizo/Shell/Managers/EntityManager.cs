namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager;

/// <summary>Things of one kind in the order in which they came. One may stand there twice.</summary>
public class EntityManager<T>
{
    readonly List<T> _entities = new();
    Type _entityType;

    public EntityManager() { }

    public EntityManager(Type type, T entity)
    {
        _entityType = type;
        _entities.Add(entity);
    }

    /// <summary>A mark for whoever keeps several of these; null until it is set.</summary>
    public Type GetEntityType() => _entityType;

    /// <summary>Works once.</summary>
    public void SetEntityType(Type type)
    {
        if (_entityType is null) _entityType = type;
        else Log.Error("the entityMananger has set type");
    }

    public void AddEntity(T entity) => _entities.Add(entity);
    public bool RemoveEntity(T entity) => _entities.Remove(entity);
    public void RemoveEntity(int index) => _entities.RemoveAt(index);
    public T GetEntity(int index) => _entities[index];

    /// <param name="firstOrLast">True for the first one that fits, false for the last.</param>
    public T GetEntity(Predicate<T> condition, bool firstOrLast) => firstOrLast ? _entities.Find(condition) : _entities.FindLast(condition);

    public List<T> GetEntities(Predicate<T> condition) => _entities.FindAll(condition);
    public void Clear() => _entities.Clear();
    public int GetCount() => _entities.Count;
    public bool Contains(T entity) => _entities.Contains(entity);
    public void Foreach(Action<T> action) => _entities.ForEach(action);

    /// <summary>Both ends count. Nothing happens when one of them lies outside.</summary>
    public void Foreach(int minIndex, int maxIndex, Action<T> action)
    {
        if (minIndex < 0 || maxIndex >= _entities.Count) return;
        for (int i = minIndex; i <= maxIndex; i++) action(_entities[i]);
    }

    public void Foreach(Action<T> action, Predicate<T> condition)
    {
        if (condition is not null) GetEntities(condition).ForEach(action);
    }

    public T Foreach(Func<List<T>, T> getFunc) => getFunc(_entities);
}
