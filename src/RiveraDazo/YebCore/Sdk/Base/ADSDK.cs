/*
 * Gives an advert service harmless defaults, so a subclass overrides just what its platform
 * offers. A load check left as it is makes ADCenter answer false, whereas ADCenter answers true
 * when it has no service at all.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

/// <summary>An advert service of the platform. By itself it has no adverts.</summary>
public class ADSDK : ISDK
{
    public override void Clear() { }
    public virtual bool IsRewardADLoaded(string adName) => false;
    public virtual void PlayRewardAD() { }
    public virtual bool IsInterstitialADLoaded(string adName) => false;
    public virtual void PlayInterstitialAD() { }
    public virtual bool IsBannerADLoaded(string adName) => false;
    public virtual void PlayBannerAD() { }
    public virtual void RemoveBannerAD() { }
    public virtual void OnCustomEvent(ADCenter.ECustomEvent eCustomEvent) { }
}
