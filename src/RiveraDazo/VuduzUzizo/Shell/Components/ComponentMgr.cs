namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Carries plain components, one of each type, and the values that they share.</summary>
public class ComponentMgr : Component
{
    Dictionary<Type, BaseComponent> components;
    List<AData> datas;

    public ComponentMgr() => Init();

    public void Init() => (components, datas) = (new(), new());

    /// <exception cref="ArgumentException">There is one of this type already.</exception>
    public void AddComponent<T>(T component) where T : BaseComponent
    {
        component.Start();
        components.Add(typeof(T), component);
    }

    public T GetComponentInCM<T>() where T : BaseComponent => (T)components.GetValueOrDefault(typeof(T));

    public bool RemoveComponent<T>(T component) where T : BaseComponent
    {
        component.Destory();
        return components.Remove(typeof(T));
    }

    public void SetActive<T>(bool enable)
    {
        foreach (BaseComponent component in components.Values)
            if (component is T) component.Enable = enable;
    }

    public AData AddData(AData data)
    {
        datas.Add(data);
        return data;
    }

    public bool RemoveData(AData data) => datas.Remove(data);
    public T GetData<T>() where T : AData => datas.OfType<T>().FirstOrDefault();

    public override void Update()
    {
        // One that ends may take itself away, or its object.
        foreach (BaseComponent component in components.Values.ToArray()) component.Update();
    }
}
