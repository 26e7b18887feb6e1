namespace DrawBreak;

/// <summary>A straight piece of a stroke. It begins at its own place and goes up.</summary>
public class CarItem : Component
{
    public Transform top, mid, bot;

    /// <summary>What it touches with, and what finds its neighbours, which reaches a little farther.</summary>
    public CapsuleCollider collider, trigger;
    public float triggerRadiusAdd, triggerLengthAdd;

    [Stored] float radius = 0.07f, length;

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            top.localScale = bot.localScale = Vector3.one * value;
            mid.localScale = new Vector3(value, mid.localScale.y, value);
            collider.radius = value;
            trigger.radius = value + triggerRadiusAdd;
            SetHeights();
        }
    }

    public float Length
    {
        get => length;
        set
        {
            length = value;
            mid.localScale = new Vector3(mid.localScale.x, value, mid.localScale.z);
            top.localPosition = new Vector3(0, value, 0);
            collider.center = trigger.center = new Vector3(0, value / 2, 0);
            SetHeights();
        }
    }

    void SetHeights()
    {
        collider.height = length + 2 * radius;
        trigger.height = length + 2 * radius + triggerLengthAdd;
    }

    /// <summary>Templates give the two numbers only.</summary>
    public override void Awake() => (Radius, Length) = (radius, length);
}
