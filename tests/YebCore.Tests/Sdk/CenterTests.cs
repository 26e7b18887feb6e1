/*
 * Checks what the service centres share: one instance per centre type, a default service, and a
 * store of texts told by the services. The small classes here add nothing but the types needed to
 * tell services apart.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace YebCore.Tests.Sdk;

public class CenterTests
{
    class Center : BaseCenter<Center>;
    class Base : ISDK { public override void Clear() { } }
    class Other : Base;

    [Fact]
    public void One_service_is_the_default()
    {
        Center center = Center.Instance;
        Assert.Null(center.GetDefault());
        ISDK first = new Base(), second = new Other();
        center.AddSDK(first);
        center.AddSDK(second);
        // The first service added becomes the default and a later one does not replace it.
        Assert.Equal((true, false), (first.IsDefault, second.IsDefault));
        center.SetDefault(typeof(Other));
        // Both services derive from ISDK, but neither is exactly that type, so the default stays
        // as it was.
        center.SetDefault(typeof(ISDK));
        Assert.Equal((false, true, second), (first.IsDefault, second.IsDefault, center.GetDefault()));
        center.Destroy();
        Assert.Null(Center.Instance.GetDefault());
    }

    [Fact]
    public void The_text_null_takes_away_what_a_service_told()
    {
        var center = new Center();
        // Nothing is stored yet, so the word is kept as ordinary text; only the second merge finds
        // an entry to remove.
        center.MergeDiffInfo(new() { ["user"] = "null" });
        Assert.Equal("null", center.GetSDKInfo("user"));
        center.MergeDiffInfo(new() { ["user"] = "null" });
        Assert.Equal("", center.GetSDKInfo("user"));
    }

    [Fact]
    public void An_error_says_where_it_comes_from() => Assert.Equal(
        "[Domain: -5000 NativeCode: 3 Code: -5003 Description: no advert]",
        new Error { Domain = ErrorDomain.SDK, Code = ErrorHttpCode.SDKGameAdFailed, NativeCode = 3, Description = "no advert" }.ToString());
}
