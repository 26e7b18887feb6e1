/// <summary>Marks an object as an organ: one whose contacts <see cref="ActionInfoList"/> reports.</summary>
[ScriptSlots]
public class OrganBaseComponent : Component
{
    public List<OrganComponentData> componentSet = new();

    /// <summary>Set by scripts: gets the clip events that name <see cref="NotifyLuaEvent"/>.</summary>
    public Action<ClipEvent> NotifyLuaEventHandler;

    /// <summary>For scripts to override.</summary>
    public override void Start() { }

    public void NotifyLuaEvent(ClipEvent animationEvent) => NotifyLuaEventHandler?.Invoke(animationEvent);
}
