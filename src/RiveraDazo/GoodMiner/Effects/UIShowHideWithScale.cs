/*
 * Shrinks a window from 1.2 times its size to 1 on showing, and grows it back to 1.2 on closing,
 * at the default scale.
 */
namespace GoodMiner;

public class UIShowHideWithScale : UIShowHideBaseEffect
{
    public float scale = 1.2f;

    public override void OnEnable()
    {
        transform.localScale = Vector3.one * scale;
        Play(transform.TweenScale(1, durationIn));
    }

    public override void CloseWithEffect(Action action)
    {
        transform.localScale = Vector3.one;
        Play(transform.TweenScale(scale, durationOut), action);
    }
}
