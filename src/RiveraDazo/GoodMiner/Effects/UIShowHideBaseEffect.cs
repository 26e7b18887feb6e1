namespace GoodMiner;

/// <summary>How a window comes and goes. It waits with its end for the slowest of its effects.</summary>
public class UIShowHideBaseEffect : BaseMonoBehaviour
{
    /// <summary>Seconds.</summary>
    public float durationIn = 0.5f, durationOut = 0.3f;

    protected Tween twn;

    /// <summary>Kept: this one does nothing and never calls back; a window with no other effect stays.</summary>
    public virtual void CloseWithEffect(Action action) { }

    /// <summary>One animation at a time; it ends with the component.</summary>
    protected void Play(Tween tween, Action ended = null)
    {
        twn?.Stop();
        twn = tween;
        if (ended is not null) twn.OnEnd(ended);
        SetTweenAutoDestory(twn);
    }

    /// <summary>Plays all of them out; the slowest calls back.</summary>
    internal static void Close(UIShowHideBaseEffect[] effects, Action ended)
    {
        if (effects is null or [])
        {
            ended();
            return;
        }
        UIShowHideBaseEffect slowest = effects.MaxBy(effect => effect.durationOut);
        foreach (UIShowHideBaseEffect effect in effects) effect.CloseWithEffect(effect == slowest ? ended : null);
    }
}
