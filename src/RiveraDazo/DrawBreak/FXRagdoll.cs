/*
 * Applies physics settings to all listed bodies and combines them into one switch, EnableRagdoll.
 * Each property stores its value and passes it through Each to the bodies listed at that moment,
 * so rigidbodies must be filled first, by the template or FindParts. Turning the switch on makes
 * the limbs fall, stops the animator and drops copies of the detachable objects; turning it off
 * shows the objects again, but leaves the copies where they are.
 */
namespace DrawBreak;

/// <summary>Switches a figure between its animation and falling limbs. Templates drive it.</summary>
public class FXRagdoll : Component
{
    public Animator animator;
    public List<Body> rigidbodies = new();

    /// <summary>Hats and the like, which fall off.</summary>
    public List<GameObject> detachableObjects = new();
    public Transform rigRoot;

    [Stored] bool isKinematic = true, isTrigger = true, enableRagdoll, continuous;
    [Stored] string layerName = "Default";

    public bool IsKinematic { get => isKinematic; set => Each(isKinematic = value, static (body, on) => body.isKinematic = on); }
    public bool IsTrigger { get => isTrigger; set => Each(isTrigger = value, static (body, on) => SetTrigger(body, on)); }
    public string LayerName { get => layerName; set => Each(layerName = value, static (body, layer) => body.gameObject.layer = Layers.Number(layer)); }

    /// <summary>Whether fast limbs stop at thin walls.</summary>
    public bool CollisionDetecionMode { get => continuous; set => Each(continuous = value, static (body, on) => body.continuous = on); }

    public bool EnableRagdoll
    {
        get => enableRagdoll;
        set
        {
            enableRagdoll = value;
            // Set through the properties, not the fields, so that the bodies change too: on gives
            // false for both.
            IsKinematic = IsTrigger = !value;
            if (animator != null) animator.enabled = !value;
            if (value) Detach();
            else foreach (GameObject one in detachableObjects) one.SetActive(true);
        }
    }

    void Each<T>(T value, Action<Body, T> set)
    {
        foreach (Body body in rigidbodies) set(body, value);
    }

    static void SetTrigger(Body body, bool on)
    {
        if (body.TryGetComponent(out Collider collider)) collider.isTrigger = on;
    }

    /// <summary>Kept: one that is gone already ends it.</summary>
    void Detach()
    {
        foreach (GameObject one in detachableObjects)
        {
            if (!one.activeSelf) return;
            // The copy falls while the original is only hidden, which lets it be shown again
            // later.
            GameObject copy = Copy(one, one.transform.position, one.transform.rotation);
            if (copy.TryGetComponent(out FXUtils effect)) DestroyNow(effect);
            if (copy.TryGetComponent(out Body body)) body.isKinematic = false;
            one.SetActive(false);
        }
    }

    public void FindParts()
    {
        // Searches anew whenever rigRoot is set, but keeps an animator that is already assigned.
        if (rigRoot != null) rigidbodies = [.. rigRoot.GetComponentsInChildren<Body>()];
        if (animator == null) animator = GetComponent<Animator>();
    }

    public void RemoveAll()
    {
        foreach (Body body in rigidbodies)
        {
            if (body.TryGetComponent(out Collider collider)) DestroyNow(collider);
            // Goes before the body, because a joint depends on the body beside it.
            if (body.TryGetComponent(out Joint joint)) DestroyNow(joint);
            DestroyNow(body);
        }
        rigidbodies.Clear();
    }
}
