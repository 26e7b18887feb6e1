using Ostrel.Common;

namespace Ostrel.Sdk.Tests;

/// <summary>What scripts hear when a player goes on, cancels, or the service fails.</summary>
public class ServiceAnswerTests : SdkTest
{
    string heard;
    bool onMain;

    void Hear(params object[] values) => (heard, onMain) = (string.Join("|", values), MainThread.isCurrent);

    [Theory]
    [InlineData("success", "0|")]
    [InlineData("cancel", "1|The player cancelled||")]
    [InlineData("error", "2|The login failed||")]
    public void Login(string wish, string wanted)
    {
        Settings.Use("sdk_login", wish);
        sdk.Login((code, message, token, id, info) => Hear(code, message, id, info), "guestLogin");
        Until(() => heard is not null);
        Assert.True(onMain);
        Assert.StartsWith(wanted, heard);
        if (wish != "success") return;

        string id = heard.Split('|')[2];
        Assert.Equal(sdk.GetCurrentUser(), heard.Split('|')[3]);
        sdk.UserBind(3, (success, code, message, user) => Hear(success, code, message, user));
        Until(() => heard.StartsWith("True|0||"));
        Assert.Equal("{\"user\":" + id + ",\"partner_id\":3}", heard["True|0||".Length..]);
        Assert.Equal(2, Calls("userBind")[0].arguments[0]);
    }

    [Theory]
    [InlineData("success", "True|0|order 7")]
    [InlineData("cancel", "False|1|The player cancelled")]
    [InlineData("error", "False|2|Nothing can be paid on this device")]
    public void Payment(string wish, string wanted)
    {
        Settings.Use("sdk_pay", wish);
        sdk.PayOrder(1, "9", "4.99", "gems.small", "order 7", "sign", true, 8, (success, code, text) => Hear(success, code, text), "5", "60 gems");
        Until(() => heard is not null);
        Assert.Equal(wanted, heard);
        Assert.Equal(["5", "USD", "", "60 gems"], Calls("pay")[0].arguments[6..10]);

        heard = null;
        sdk.AWPay(1, "9", "4.99", "gems.small", "order 7", "sign", true, 8, (success, code, text) => Hear(success, code, text), "5", "EUR", "https://a", "more", "60 gems");
        Until(() => heard is not null);
        Assert.Equal(wanted, heard);
    }

    [Theory]
    [InlineData("success", "True|0|")]
    [InlineData("cancel", "False|2|")]
    [InlineData("error", "False|1|Nothing can be shared from this device")]
    public void Sharing(string wish, string wanted)
    {
        Settings.Use("sdk_share", wish);
        sdk.ShareFacebook("https://example.org", (success, code, text) => Hear(success, code, text));
        Until(() => heard is not null);
        Assert.Equal(wanted, heard);
    }

    [Theory]
    [InlineData("success", true)]
    [InlineData("cancel", true)]
    [InlineData("error", false)]
    public void Review(string wish, bool completes)
    {
        Settings.Use("sdk_review", wish);
        var steps = new List<string>();
        sdk.SetReviewListener(() => steps.Add("ready"), () => steps.Add("done"));
        sdk.ReviewInit();
        Until(() => steps.Count == 1);
        sdk.ReviewStart();
        if (completes) Until(() => steps.Count == 2);
        else Assert.Contains("The store could not be asked for a review", warnings);
    }

    [Fact]
    public void Products_and_consent_come_on_the_main_thread()
    {
        sdk.SetProductIds("""["gems.one","gems.two"]""", text => Hear(text));
        Until(() => heard is not null);
        Assert.Equal("gems.two", ((Dictionary<string, object>)((List<object>)Json.Read(heard))[1])["productId"]);
        Assert.Equal(["gems.one", "gems.two"], sdk.GetProductIds());

        heard = null;
        sdk.QueryGoogleProductInfoById("gems.none", (success, code, text) => Hear(success, code, text));
        Until(() => heard is not null);
        Assert.Equal("False|1|", heard);
        Assert.True(onMain);

        (heard, onMain) = (null, false);
        sdk.UMPRegisterCallback(_ => { }, (a, b, eea, ads, data) => Hear(a, b, eea, ads, data), () => { });
        Until(() => heard is not null);
        Assert.Equal("0|0|0|0|0", heard);
        Assert.True(onMain);
        sdk.UMPRegisterCallback(_ => { }, null, () => { });
        Expect("UMPRegisterCallback 回调参数为空!!!");
    }

    [Fact]
    public void The_panel_asks_one_question_after_the_other()
    {
        Settings.Use("sdk_share", "ask");
        foreach (string url in new[] { "one", "two" }) sdk.ShareFacebook(url, (success, code, text) => Hear(success, code));
        host.Step(2);
        var answers = FindObject<AnswerPanel>().GetComponentsInChildren<Button>();
        answers[1].onClick.Invoke();
        Until(() => heard is not null);
        Assert.Equal("False|2", heard);
        heard = null;
        answers[0].onClick.Invoke();
        Until(() => heard is not null);
        Assert.Equal("True|0", heard);
        Assert.Empty(FindObject<AnswerPanel>().GetComponentsInChildren<Button>());
    }
}
