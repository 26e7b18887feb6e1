namespace MischievousDog;

/// <summary>Pops each time it is shown.</summary>
public class BanTextEffect : Component
{
    public override void OnEnable() => Tweens.Sequence().Append(transform.TweenScale(1.1f, 0.2f)).Append(transform.TweenScale(1, 0.2f)).TiedTo(this);
}
