using System.Globalization;
using com.firebase.sdk;
using com.korvath.sdk;
using Ostrel.Script;

namespace Ostrel.Sdk.Tests;

public class OutsideServicesTests() : SdkTest("""{"CHANNEL_ID": 12, "TWO": 2, "ZERO": 0, "YES": "True", "NONE": null, "WORD": "x"}""")
{
    [Theory]
    [InlineData(4.99, "USD", "a:1,b:2,c", 4.99, "USD", "a=1 b=2")]
    [InlineData(-1, "USD", "a:1:x", 0, null, "a=1")]
    [InlineData(5, null, null, 0, null, null)]
    public void Attribution_events_carry_what_was_paid_and_a_map(double revenue, string currency, string dictionary, double sentRevenue, string sentCurrency, string sentMap)
    {
        AppsFlyerNew.Instance.SendEvent("buy", revenue, currency, dictionary);
        var sent = Assert.IsType<AppsflyerParams>(Calls("com.korvath.sdk.AdvertiseManager.track").Single().arguments[0]);
        Assert.Equal(("buy", sentRevenue, sentCurrency), (sent.eventName, sent.payRevenue, sent.payCurrency));
        Assert.Equal(sentMap, sent.@params is null ? null : string.Join(' ', sent.@params.values.Select(v => v.Key + "=" + v.Value)));
    }

    [Fact]
    public void Services_that_were_not_started_stay_silent()
    {
        Facebook.LogCustomEvent("a", "b");
        Firebase.LogEvent("a", "b");
        Assert.Equal("", Firebase.GetToken());
        Assert.Empty(Phone.calls);

        Firebase.Init();
        Firebase.LogPayEvent("a", "b", "USD", 4.99);
        Assert.Equal(["a", "b", "USD", 4.99], Calls("com.korvath.Firebase.FirebaseProxy.LogPayEvent").Single().arguments);
    }

    [Fact]
    public void A_revenue_has_a_decimal_point_in_every_country()
    {
        Facebook.Init();
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        Facebook.logCustomEventWithRechargeValue("pay", "USD", 4.99);
        Assert.Equal(["pay", "fb_currency:USD,_valueToSum:4.99"], Calls("com.korvath.Facebook.FacebookLogger.logCustomEvent").Single().arguments);
    }

    [Fact]
    public void Configuration_values_are_converted_or_the_default()
    {
        GameConfig config = GameConfig.Instance();
        Assert.Equal([true, false, true, false, true], new[] { "TWO", "ZERO", "YES", "NONE", "absent" }.Select(key => config.TryGetBool(key, true)));
        Assert.Throws<System.FormatException>(() => config.TryGetBool("WORD", true));
        Assert.Equal(["2", "True", "", "other"], new[] { "TWO", "YES", "NONE", "absent" }.Select(key => config.TryGetString(key, "other")));
    }

    [Fact]
    public void Handlers_of_scripts_hear_messages_and_attribution()
    {
        var heard = new List<string>();
        FirebaseLuaBridge.Start();
        FirebaseLuaBridge.RegisterMessageHandler((title, body, from, link, data) => heard.Add(title + body + from + link + data));
        FirebaseLuaBridge.OnMessageReceived("1", "2", "3", "4", "5");
        var callbacks = new GameObject().AddComponent<AppsFlyerTrackerCallbacks>();
        callbacks.onInAppBillingSuccess();
        callbacks.event_onInAppBillingSuccess += heard.Add;
        callbacks.onInAppBillingSuccess();
        Assert.Equal(["12345", ""], heard);
    }
}
