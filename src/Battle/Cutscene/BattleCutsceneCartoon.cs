using System.Collections;
using Ostrel.Common;
using Ostrel.UI;

namespace Ostrel.Battle;

/// <summary>Pictures, one after the other.</summary>
[ScriptSlots]
public class BattleCutsceneCartoon : BattleCutscene
{
    /// <summary>Seconds that a picture stays when nobody asks for the next.</summary>
    public float waitTime = 8;
    public float fadeInTime = 0.5f;

    /// <summary>After the last picture.</summary>
    public float fadeOutTime = 0.5f;
    public float startAlpha = 0.3f;
    public float endAlpha = 0.1f;

    /// <summary>The group on its object carries the fades.</summary>
    public RawImage image;

    /// <summary>Chinese first, then English.</summary>
    public SpriteSwitcher nextImage;

    /// <summary>As many pictures in each language; only those that both have are shown.</summary>
    public Texture[] zh_texs = [], en_texs = [];
    [NotStored] public int curIndex;
    [NotStored] public bool signaled;
    [NotStored] public CanvasGroup cg;
    [NotStored] public bool isPlaying;

    static bool IsChinese => GameSchemeProxy.Lang.GetUseLang() == "zh";

    public override bool IsPlaying() => isPlaying;

    public override void Play() { if (!isPlaying) StartTask(PlayWork()); }

    public override void Stop()
    {
        StopTasks();
        isPlaying = false;
    }

    public IEnumerator PlayWork()
    {
        isPlaying = true;
        cg = image == null ? null : image.GetComponent<CanvasGroup>();
        if (nextImage != null) nextImage.Switch(IsChinese ? 0 : 1);
        foreach (Texture _ in zh_texs)
        {
            if (cg != null)
            {
                cg.alpha = startAlpha;
                cg.TweenAlpha(1, fadeInTime);
            }
            yield return ShowImage();
            if (cg == null || curIndex < zh_texs.Length) continue;
            cg.TweenAlpha(endAlpha, fadeOutTime);
            yield return Wait.Seconds(fadeOutTime);
        }
        isPlaying = false;
    }

    public IEnumerator ShowImage()
    {
        if (curIndex >= zh_texs.Length || curIndex >= en_texs.Length || image == null)
        {
            curIndex++;
            yield break;
        }
        image.texture = (IsChinese ? zh_texs : en_texs)[curIndex];
        for (float elapsed = 0; elapsed < waitTime; elapsed += Clock.deltaTime)
        {
            if (CheckInput(true)) yield break;
            yield return null;
        }
        curIndex++;
    }

    /// <summary>Whether the next picture is wanted.</summary>
    public bool CheckInput(bool reset)
    {
        bool was = signaled;
        signaled &= !reset;
        return was;
    }

    /// <summary>For the template's control.</summary>
    public void ShowNext()
    {
        curIndex++;
        if (curIndex < zh_texs.Length)
        {
            signaled = true;
            return;
        }
        if (cg != null) cg.TweenAlpha(endAlpha, fadeOutTime);
        CallLater(nameof(Stop), fadeOutTime);
    }
}
