using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Says why a rope could not be dropped there.</summary>
public class PRTutPanel : Component
{
    const float Shown = 1, Fading = 0.3f, Opacity = 0.8f;

    /// <summary>Kept for the templates.</summary>
    public int currentIndex;
    public CanvasGroup currentCanvasGroup;

    /// <summary>A hint shows.</summary>
    [NotStored] public bool isProgress;

    public void DoCrossPlayer() => Show(1);
    public void DoOverlapRope() => Show(2);

    void Show(int hint)
    {
        // One that was hidden with the interface has not ended.
        if (isProgress && gameObject.activeInHierarchy) return;
        isProgress = true;
        gameObject.SetActive(true);
        currentCanvasGroup.alpha = Opacity;
        currentCanvasGroup.GetComponentInChildren<Label>(true).text = ReplaceStr(VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate("prtut" + hint));
        currentCanvasGroup.TweenAlpha(0, Fading).Delay(Shown).OnEnd(() =>
        {
            isProgress = false;
            gameObject.SetActive(false);
        });
    }

    /// <summary>What the table of texts cannot hold.</summary>
    public string ReplaceStr(string text) => text.Replace("##", "\r").Replace('~', ',');
}
