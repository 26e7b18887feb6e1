using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>Tells those who count events how an update goes.</summary>
static class UpdateEvents
{
    public static void Tell(string what) => Tell(what, null, null);

    public static void Tell(string what, string detail, string value)
    {
        AnalysisCenter center = AnalysisCenter.Instance;
        if (detail is not null) center.SetOtherInfo(detail, value);
        center.SetOtherInfo(AnalysisConst.ParamCustom, what);
        center.OnCustomEvent(AnalysisType.Custom);
    }
}
