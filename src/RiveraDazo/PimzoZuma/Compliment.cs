/*
 * Puts the sprite of a type on the renderer and triggers the animator, dropping requests that come
 * while it is not idle.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Praise over the field, one at a time.</summary>
public class Compliment : Component
{
    public enum Type { Threehit, Fourhit, GoodJob, Great, Welldone, Excellent, Awesome }

    public Animator anim;
    public SpriteRenderer sRenderer;

    /// <summary>By type.</summary>
    public Sprite[] sprites = [];

    public bool IsAvailable2Show() => anim.GetCurrentState().IsName("Idle");

    public void DoTask(Type type)
    {
        if (!IsAvailable2Show()) return;
        // The enum's number is the index, so sprites must follow the order of Type: Great is
        // sprites[3].
        sRenderer.sprite = sprites[(int)type];
        anim.SetTrigger("show");
    }
}
