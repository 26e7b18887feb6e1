namespace RunAndShootEnter;

/// <summary>Lets a dialog pop up, and shrink away when it closes.</summary>
public class DlgAction : Component
{
    /// <summary>What is sized; usually the dialog's panel.</summary>
    public Transform target;

    public void Show()
    {
        Tweens.Stop(target);
        target.localScale = Vector3.one * 0.2f;
        Tweens.Sequence().Append(target.TweenScale(1.2f, 0.2f)).Append(target.TweenScale(0.9f, 0.1f)).Append(target.TweenScale(1, 0.05f)).RealTime();
    }

    public void Hide(bool isGuide)
    {
        Tweens.Stop(target);
        target.localScale = Vector3.one;
        Tweens.Sequence().Append(target.TweenScale(1.2f, 0.1f)).Append(target.TweenScale(0, 0.1f)).Call(() => gameObject.SetActive(false)).RealTime();
    }
}
