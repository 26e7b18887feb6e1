/// <summary>Tells scripts what the object touches.</summary>
public partial class ActionInfoList
{
    /// <summary>
    /// The contact methods below fill either otherCollision or otherCollider and leave the other
    /// null. A handler must also expect a null targetOrgan.
    /// </summary>
    public delegate void MemberEventHandler(string eventName, GameObject member, GameObject target, OrganBaseComponent targetOrgan, Collision otherCollision, Collider otherCollider);

    /// <summary>
    /// When false, no contact is reported, whatever the other settings say.
    /// </summary>
    public bool isTriggerCollide = true;

    /// <summary>Only contacts with organs count.</summary>
    public bool isTriggerCollideByHasOrganBase;

    /// <summary>Organs whose first part is of one of these types do not count.</summary>
    public List<string> excludeTriggerOrganTypes;

    /// <summary>
    /// A handler added twice is called twice, and each removal takes one of the two away.
    /// </summary>
    public void RegisterMemberEventHandler(MemberEventHandler handler) => OnMemberEvent += handler;
    public void UnRegisterMemberEventHandler(MemberEventHandler handler) => OnMemberEvent -= handler;

    public void OnMemberCollisionEnter(GameObject runner, GameObject target, OrganBaseComponent targetOrgan, Collision otherCollision, Collider otherCollider) =>
        Guard.Each(OnMemberEvent, one => one("OnCollisionEnter", runner, target, targetOrgan, otherCollision, otherCollider), this);

    public void OnMemberCollisionExit(GameObject runner, GameObject target, OrganBaseComponent targetOrgan, Collision otherCollision, Collider otherCollider) =>
        Guard.Each(OnMemberEvent, one => one("OnCollisionExit", runner, target, targetOrgan, otherCollision, otherCollider), this);

    public void OnMemberTriggerEnter(GameObject runner, GameObject target, OrganBaseComponent targetOrgan, Collision otherCollision, Collider otherCollider) =>
        Guard.Each(OnMemberEvent, one => one("OnTriggerEnter", runner, target, targetOrgan, otherCollision, otherCollider), this);

    /// <summary>
    /// Names must match exactly, case included; without a list nothing is excluded.
    /// </summary>
    public bool IsNeedTrigerCollide(string componentType) => excludeTriggerOrganTypes is null || !excludeTriggerOrganTypes.Contains(componentType);

    /// <summary>
    /// True lets the contact count. A missing organ or one without parts passes, and only the first
    /// part is compared: an excluded type in second place does not stop the contact.
    /// </summary>
    public bool IsNeedTrigerComponent(OrganBaseComponent component) =>
        component == null || component.componentSet is not { Count: > 0 } set || IsNeedTrigerCollide(set[0].componentType);

    public override void OnCollisionEnter(Collision collision)
    {
        if (Counts(collision.gameObject, out OrganBaseComponent organ)) OnMemberCollisionEnter(gameObject, collision.gameObject, organ, collision, null);
    }

    public override void OnCollisionExit(Collision collision)
    {
        if (Counts(collision.gameObject, out OrganBaseComponent organ)) OnMemberCollisionExit(gameObject, collision.gameObject, organ, collision, null);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (Counts(other.gameObject, out OrganBaseComponent organ)) OnMemberTriggerEnter(gameObject, other.gameObject, organ, null, other);
    }

    /// <summary>
    /// Decides for all three kinds of contact, and finds the organ that the handlers are given.
    /// </summary>
    bool Counts(GameObject target, out OrganBaseComponent organ)
    {
        organ = null;
        if (!isTriggerCollide) return false;
        // Parents are searched too, so touching a child object counts as touching its organ.
        organ = target.GetComponentInParent<OrganBaseComponent>(true);
        // With no organ, the contact counts only while isTriggerCollideByHasOrganBase is false;
        // with one, the excluded types decide.
        return (organ != null || !isTriggerCollideByHasOrganBase) && IsNeedTrigerComponent(organ);
    }
}
