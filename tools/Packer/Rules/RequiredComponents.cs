namespace Packer;

/// <summary>What a component needs is written too, with the fields that somebody chose for it.</summary>
sealed class RequiredComponents : Rule
{
    public override void Component(Component component, ContentNode node, Action<string> fault)
    {
        foreach (Type needed in ClassInfo.Of(component.GetType()).requires)
            if (component.gameObject.GetComponent(needed) == null)
                fault(node.where + ": " + component.GetType().Name + " needs a " + needed.Name + " on the same object");
    }
}
