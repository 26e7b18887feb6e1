namespace RiveraDazo.RizevOzirirER;

/// <summary>Pushes a body forward until a door holds it. When the door is switched off it moves on.</summary>
public class SingleMove : Component
{
    public Body rigidbody;
    public bool isMove;
    public float speed = 1;

    /// <summary>What holds it now.</summary>
    public Collider door;

    int s_triggerLayer;

    /// <summary>Enemies pass all doors.</summary>
    bool ignoreTrigger;

    public override void Awake()
    {
        s_triggerLayer = LayerMask.NameToLayer("L15");
        ignoreTrigger = tag == "Enemy";
    }

    public override void FixedUpdate()
    {
        if (isMove) rigidbody.AddForce(transform.forward * speed * 10);
        // Kept: a destroyed door never lets go; scripts switch doors off.
        if (ignoreTrigger || door == null || door.gameObject.activeInHierarchy) return;
        door = null;
        isMove = true;
    }

    public override void OnTriggerStay(Collider other)
    {
        if (ignoreTrigger) return;
        if (door == null && other.gameObject.layer == s_triggerLayer) door = other;
        if (door == null) return;
        isMove = false;
        rigidbody.velocity = other.transform.position - transform.position;
    }

    public override void OnEnable() => Forget();
    public override void OnDisable() => Forget();

    void Forget()
    {
        if (!ignoreTrigger) door = null;
    }
}
