using System.Reflection;
using Korvath;
using Ostrel.Common;

namespace Ostrel.Sdk.Tests;

public class KorvathSDKTests : SdkTest
{
    [Fact]
    public void The_first_use_sets_the_bridge_up_once()
    {
        Assert.Same(KorvathSDK.Instance, KorvathSDK.Instance);
        var properties = Json.ReadMap((string)Assert.Single(Calls("userSetOnce")).arguments[0]);
        Assert.Equal(["first_pid", "first_pid_name", "first_radid", "first_rsid"], properties.Keys);
        Assert.Equal(12L, properties["first_pid"]);
        Assert.Equal(sdk.GetRadid(), properties["first_radid"]);
        Assert.Equal([true], Assert.Single(Calls("setLogcat")).arguments);
    }

    /// <summary>Each operation with plain values: a name or argument list that the phone does not know is an error.</summary>
    [Fact]
    public void Every_operation_reaches_the_phone_as_it_expects()
    {
        KorvathSDK_Android bridge = sdk;
        string[] own = ["PluginInstCallStatic", "PluginLogInstCallStatic", "CallStatic", "GetPluginClassInstance", "RunOnUIThread", "Login", "SessionValid", "UMPRegisterCallback", "CallSDKonPauseonResume", "OnUserActivity"];
        foreach (MethodInfo method in typeof(KorvathSDK_Android).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Where(m => !own.Contains(m.Name)))
        {
            object[] values = method.GetParameters().Select(p => p.ParameterType == typeof(string) ? "x" : p.ParameterType == typeof(Action<string>) ? (Action<string>)(_ => { }) :
                p.ParameterType.IsValueType ? Activator.CreateInstance(p.ParameterType) : null).ToArray();
            int before = errors.Count;
            method.Invoke(bridge, values);
            errors.RemoveAll(e => e.Contains("Only http, https and mailto"));
            Assert.True(errors.Count == before, method.Name + ": " + errors.LastOrDefault());
        }
        Assert.DoesNotContain(Calls("trackEvent"), c => ((string)c.arguments[0]).Contains("CallStatic") || ((string)c.arguments[0]).EndsWith("_e"));
    }

    [Fact]
    public void Numbers_of_scripts_get_the_types_that_the_phone_wants()
    {
        sdk.CallStatic(Wrapper.TrimEnd('.'), "userAdd", ["", "J"], ["gems", 5.0]);
        Assert.Equal(["gems", 5L], Assert.Single(Calls("userAdd")).arguments);
        Assert.Same(sdk.GetPluginClassInstance(Phone.PlayerClass), sdk.GetPluginClassInstance(Phone.PlayerClass));

        sdk.CallStatic("", "x", [], []);
        Expect("CallStatic classPath is null, name:");
        sdk.CallStatic("no.such.Class", "x", [], []);
        Expect("The phone has no class 'no.such.Class'");
        Expect("CallStatic javaClass is null, name:no.such.Class");
        sdk.CallStatic(Wrapper.TrimEnd('.'), "setLogcat", ["?"], [true]);
        Expect("不支持的格式");
        sdk.CallStatic(Wrapper.TrimEnd('.'), "setLogcat", ["Z"], ["maybe"]);
        Expect("setLogcat exception:");
    }

    [Fact]
    public void A_failed_call_is_tracked_with_its_message_or_logged()
    {
        sdk.Login(null, "no\"Way");
        PhoneCall failure = Assert.Single(Calls("trackEvent"));
        Assert.Equal("PluginInstCallStatic", failure.arguments[0]);
        Assert.Contains("no\"Way", (string)Json.ReadMap((string)failure.arguments[1])["message"]);

        sdk.CallSDKonPauseonResume("onNothing");
        Expect("CallSDKonPauseonResume() error: The phone has no static method");
    }

    [Fact]
    public void A_region_is_kept()
    {
        sdk.SetRegion(5);
        Assert.Equal(5, sdk.GetLocalRegionID());
    }

    [Fact]
    public void Links_and_common_calls_of_the_phone_reach_the_scripts()
    {
        int links = 0, points = 0;
        sdk.RegisterOnUserActivity(() => links = DeepLink.GetDeepLink().Count);
        sdk.RegisterOnGooglePointData(() => points++);
        ((PhoneCallback)Calls("com.ostrel.GameActivity.RegisterDeepLink").Single().arguments[0]).Invoke("OnUserActivity", "game://gift");
        sdk.RequestGooglePoints("1", 2);
        Until(() => links == 1 && points == 1);
        Assert.Equal(["game://gift"], DeepLink.GetDeepLink());
    }

    [Fact]
    public void Answers_run_in_order_in_the_next_frame_and_a_failed_one_stops_nobody()
    {
        var ran = new List<int>();
        KorvathHelper.RunOnGameThread(() => ran.Add(0));
        _ = sdk;
        KorvathHelper.RunOnGameThread(() => throw new InvalidOperationException("broken"));
        KorvathHelper.RunOnGameThread(() => { ran.Add(1); KorvathHelper.RunOnGameThread(() => ran.Add(2)); });
        host.Step();
        Assert.Equal([1], ran);
        Assert.Contains("Failed to invoke callback: broken", warnings);
        host.Step();
        Assert.Equal([1, 2], ran);
    }
}
