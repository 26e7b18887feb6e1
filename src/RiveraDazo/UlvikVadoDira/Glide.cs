/*
 * Places the owner at its goal at once, so its cell can be read from its position, while the child
 * picture waits and then slides after it. A new glide first stops the pending wait and tween of
 * the one before.
 */
using System.Collections;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Something moves at once, and its picture follows a little later.</summary>
sealed class Glide(Component owner)
{
    RunningTask co;
    Tween moveTween;

    /// <param name="picture">A child of the owner.</param>
    public void To(Transform picture, Vector2 place, float delay, float duration, Ease ease = Ease.QuadOut)
    {
        Vector3 seen = picture.position;
        owner.transform.position = place;
        if (!owner.gameObject.activeInHierarchy) return;
        // Moving the owner carried the picture along, so it is set back to where it was seen.
        picture.position = seen;
        Stop();
        co = owner.StartTask(Follow(picture, delay, duration, ease));
    }

    IEnumerator Follow(Transform picture, float delay, float duration, Ease ease)
    {
        yield return Wait.Seconds(delay);
        moveTween = picture.TweenPosition(owner.transform.position, duration).Ease(ease);
    }

    public void Stop()
    {
        co?.Stop();
        moveTween?.Stop();
    }
}
