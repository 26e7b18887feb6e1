namespace ZizedOzoziru.UiKit;

/// <summary>An element with others in it, which code finds by name, as it does controllers and transitions.</summary>
public class UiGroup : UiObject
{
    /// <summary>Those directly below, the lowest first.</summary>
    public IReadOnlyList<UiObject> children { get; private set; } = [];
    public IReadOnlyList<UiController> controllers { get; private set; } = [];
    public IReadOnlyList<UiTransition> transitions { get; private set; } = [];

    public UiObject GetChild(string name) => children.FirstOrDefault(child => child.name == name);
    public UiController GetController(string name) => controllers.FirstOrDefault(controller => controller.name == name);
    public UiTransition GetTransition(string name) => transitions.FirstOrDefault(transition => transition.name == name);

    protected override void Construct()
    {
        children = [.. Enumerable.Range(0, rectangle.childCount).Select(i => UiClasses.Make(rectangle.GetChild(i).gameObject))];
        if (!Get<PackageItem>().Exists(out PackageItem item)) return;
        (controllers, transitions) = (item.controllers, item.transitions);
        foreach (UiController controller in controllers) controller.Take(gameObject);
        foreach (UiTransition transition in transitions) transition.Take(gameObject);
    }

    public override void Dispose()
    {
        // Each of them may have something to give back.
        foreach (UiObject child in children) child.Dispose();
        base.Dispose();
    }
}
