namespace RiveraDazo.zodavudizezu;

/// <summary>Drives a flat body forward until a door holds it. When the door is gone it moves on.</summary>
public class SingleMove : Component
{
    public Body2D rigidbody;
    public bool isMove;
    public float speed = 1;

    /// <summary>What holds it now.</summary>
    public Collider2D door;

    /// <summary>Kept for the templates that set it.</summary>
    public Vector2 customGravity = new(0, 9.81f);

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
        if (isMove && door == null) rigidbody.velocity = (Vector2)transform.forward * speed;
        if (ignoreTrigger || door == null || door.gameObject.activeInHierarchy) return;
        door = null;
        isMove = true;
    }

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (ignoreTrigger) return;
        if (door == null && other.gameObject.layer == s_triggerLayer) door = other;
        if (door != null) rigidbody.velocity = other.transform.position - transform.position;
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (other == door) door = null;
    }

    public override void OnEnable() => Forget();
    public override void OnDisable() => Forget();

    void Forget()
    {
        if (!ignoreTrigger) door = null;
    }
}
