/*
 * Makes the bodies of the generated bubbles dynamic when a collider with the player's tag enters
 * the trigger, and static again when it leaves. The BubbleGenBubble must sit on the same object.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>A wall of bubbles: it gives way while the player is near.</summary>
public class DetectBubble : Component
{
    const string Player = "Rainbow";

    [NotStored] public BubbleGenBubble gen;

    public override void Awake() => gen = GetComponent<BubbleGenBubble>();
    public override void OnTriggerEnter2D(Collider2D other) => Switch(other, BodyKind.Dynamic);
    public override void OnTriggerExit2D(Collider2D other) => Switch(other, BodyKind.Static);

    void Switch(Collider2D other, BodyKind kind)
    {
        if (other.tag != Player) return;
        foreach (GameObject bubble in gen.instances) bubble.GetComponent<Body2D>().kind = kind;
    }
}
