namespace DadorevUvurazEnter;

/// <summary>A cheer for a large group; it goes by itself.</summary>
public class perfect : Component
{
    public override void OnEnable()
    {
        transform.localScale = Vector3.zero;
        Tweens.Sequence().Append(transform.TweenScale(1, 0.35f).Ease(Ease.BackOut)).Wait(0.8f).Append(transform.TweenScale(0, 0.25f)).OnEnd(() => gameObject.SetActive(false));
    }
}
