/*
 * Runs one looping guide at a time on a single finger, or just shows the finger for other code to
 * move. Both guides go through Begin, which stops the old loop before it moves the finger, then
 * build quence and hand it to Run. Because quence is shared, either hide method stops whichever
 * guide is running.
 */
namespace MischievousDog;

/// <summary>The finger that shows a move, or stands where the player's own is.</summary>
public class DragFinger : Component
{
    const float Large = 1.5f;

    /// <summary>Has the finger's sprite.</summary>
    public GameObject finger;

    /// <summary>Around a place to tap.</summary>
    public GameObject circle;

    /// <summary>The guide that runs. (The name is fixed.)</summary>
    public Sequence quence;

    SpriteRenderer sprite => finger.GetComponent<SpriteRenderer>();

    public void ShowGuildFinger()
    {
        sprite.color = Color.white;
        gameObject.SetActive(true);
    }

    public void HideGuildFinger() => gameObject.SetActive(false);

    public void ShowGuidAnimation(Vector3 startPos, Vector3 endPos)
    {
        Begin(startPos);
        // A round takes 0.5 + 1 + 0.3 = 1.8 seconds, since the joined fade runs beside the
        // scaling.
        quence = Tweens.Sequence()
            .Append(finger.transform.TweenScale(1, 0.5f)).Join(sprite.TweenAlpha(1, 0.3f))
            .Append(transform.TweenPosition(endPos, 1))
            .Append(sprite.TweenAlpha(0, 0.3f));
        Run(() =>
        {
            transform.position = startPos;
            finger.transform.localScale = Vector3.one * 1.1f;
        });
    }

    public void HideGuideAnimation()
    {
        // No guide may have run yet, so quence can be null.
        quence?.Stop();
        gameObject.SetActive(false);
    }

    public void ShowGuildClickAnimation(Vector3 startPos)
    {
        Begin(startPos);
        // A drag guide fades the sprite to 0, and a tap guide after it would be invisible.
        sprite.color = Color.white;
        circle.SetActive(true);
        finger.transform.localScale = Vector3.one * Large;
        quence = Tweens.Sequence()
            .Append(finger.transform.TweenScale(2, 0.5f)).Join(circle.transform.TweenScale(0.8f, 0.5f))
            .Append(finger.transform.TweenScale(Large, 0.5f)).Join(circle.transform.TweenScale(1, 0.5f));
        Run(null);
    }

    void Begin(Vector3 at)
    {
        quence?.Stop();
        gameObject.SetActive(true);
        transform.position = at;
    }

    void Run(Action started) => quence.Loop(-1).OnStart(started).TiedTo(this);

    public void HideGuildClickAnimation()
    {
        quence?.Stop();
        // ShowGuildFinger does not set the size, so the finger would otherwise stay between 1.5
        // and 2.
        finger.transform.localScale = Vector3.one;
        circle.SetActive(false);
        gameObject.SetActive(false);
    }
}
