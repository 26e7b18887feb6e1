namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>A plain object that a <see cref="ComponentMgr"/> carries and calls each frame. It looks after its own switch.</summary>
public class BaseComponent(ComponentMgr owner) : IComponent
{
    protected readonly ComponentMgr owner = owner;
    protected bool enable = true;

    public ComponentMgr Owner => owner;
    public bool Enable { get => enable; set => enable = value; }

    public virtual void Update() { }

    /// <summary>It was added.</summary>
    public virtual void Start() { }

    /// <summary>It was taken away. (The name is fixed.)</summary>
    public virtual void Destory() { }
}
