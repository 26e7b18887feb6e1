using System.Collections;

namespace RirizidOriduv;

/// <summary>A round opening in the dark that grows at the start and closes at the end.</summary>
public class SceneFadeInOut : Component
{
    const string Radius = "_Radius";

    /// <summary>Beyond the corners of the picture.</summary>
    const float Open = 1.5f;

    public Material ma;

    /// <summary>Of the radius, in a second.</summary>
    public float ChangeSpeed = 3;
    public float waitTime = 0.5f;
    float count;
    Action act_CallBack;

    public override void Start() => StartFadeScene(null, true);

    public void StartFadeScene(Action action, bool isStart)
    {
        act_CallBack = action;
        StartTask(Fade(isStart));
    }

    void Show(float radius) => ma.SetFloat(Radius, count = radius);

    IEnumerator Fade(bool isStart)
    {
        if (ma == null) yield return null;
        if (isStart)
        {
            Show(0);
            yield return Wait.Seconds(waitTime);
            while (count <= Open)
            {
                Show(count + ChangeSpeed * Clock.deltaTime);
                yield return null;
            }
            yield break;
        }
        Show(Open);
        while (count >= 0)
        {
            Show(count - ChangeSpeed * Clock.deltaTime);
            yield return null;
        }
        act_CallBack?.Invoke();
    }

    public override void OnRenderImage(RenderTarget source, RenderTarget destination) => Drawing.Blit(source, destination, ma);
}
