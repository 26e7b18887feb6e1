using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

/// <summary>Takes the app's events. By itself it drops them.</summary>
public class AnalysisSDK : ISDK
{
    public override void Clear() { }
    public virtual void OnCustomEvent(AnalysisType analysisType) { }
}
