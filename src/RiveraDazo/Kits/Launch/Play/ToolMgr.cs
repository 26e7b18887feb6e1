using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>Small tools that games on the launch kit share.</summary>
public partial class ToolMgr<TSelf, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TCopy : ILaunchCopy
{
    /// <summary>Seconds that something is hidden, and shown, while it flashes.</summary>
    const float FlashTime = 0.05f;

    public void Init() { }
    public void Clear() { }

    /// <summary>Moves a value on, fast when it is far away.</summary>
    /// <param name="minStep">Per second, in any case.</param>
    public float Dampen(float current, float target, float dampening, float elapsed, float minStep) =>
        Maths.MoveTowards(current, target, MathF.Abs(target - current) * DampenFactor(dampening, elapsed) + elapsed * minStep);

    public float DampenFactor(float dampening, float elapsed) => 1 - MathF.Exp(-dampening * elapsed);

    // 0.7f is a little less than 0.7 as a double, and the fraction is dropped.
    public long Lerp(long a, long b, float t) => t <= 0 ? a : t >= 1 ? b : (long)(a + (b - a) * (decimal)t);
    public int Lerp(int a, int b, float t) => (int)Lerp((long)a, b, t);

    /// <summary>Hides something once more often than the number says.</summary>
    public void FlashGo(GameObject go, int flashNum) => CoDelegator<TCopy>.Coroutine(Flash(go, flashNum));

    static IEnumerator Flash(GameObject go, int flashNum)
    {
        for (int i = 0; i <= 2 * flashNum + 1 && go != null; i++)
        {
            go.SetActive(i % 2 == 1);
            yield return Wait.Seconds(FlashTime);
        }
    }

    public void DelayCallBack(Action callBack, float delayTime) => CoDelegator<TCopy>.Coroutine(Delayed(callBack, delayTime));

    static IEnumerator Delayed(Action callBack, float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        callBack?.Invoke();
    }

    public void SetSprite(Image image, string spriteName, string atlasName, bool setNative)
    {
        image.sprite = Util<TCopy>.Load(spriteName, atlasName, "setsprite is null");
        if (setNative) image.SetNativeSize();
    }

    public void SetSprite(SpriteRenderer renderer, string spriteName, string atlasName) =>
        renderer.sprite = Util<TCopy>.Load(spriteName, atlasName, "setsprite is null");
}
