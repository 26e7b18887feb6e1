using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>A screen on which something is earned by watching an advert.</summary>
public abstract class AdvertPanel : BasePanel
{
    /// <param name="button">Cannot be pressed meanwhile.</param>
    /// <param name="seen">Gets null when the reward is earned. It calls <see cref="EndAdvert"/> in any case.</param>
    protected void PlayAdvert(string button, Action<Error> seen)
    {
        GetUIComponent<Button>(button).interactable = false;
        SetShown("Img_Ad_Load", true);
        UIManager.Instance.OpenSafeImmediately<AdMaskPanel>(UIDefine.AdMaskPanel, UILayer.mid, null);
        ADCenter.Instance.PlayRewardAD(ADNameConst.RewardAd, false, "", seen);
    }

    protected void EndAdvert(Error error)
    {
        SetShown("Img_Ad_Load", false);
        UIManager.Instance.Hide(UIDefine.AdMaskPanel);
        if (error is not null) UIManager.Instance.OpenSafeImmediately<AdFailPanel>(UIDefine.AdFailPanel, UILayer.top, null);
    }

    public override void OnDestroy() => ADCenter.Instance.ClearByTarget(this);
}
