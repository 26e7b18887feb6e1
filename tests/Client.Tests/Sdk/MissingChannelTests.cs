namespace Ostrel.Sdk.Tests;

public class MissingChannelTests() : SdkTest("{}")
{
    [Fact]
    public void Without_a_channel_calls_work_and_answers_are_dropped()
    {
        Assert.Equal(32, sdk.GetUUID().Length);
        bool answered = false;
        sdk.Login((_, _, _, _, _) => answered = true, "guestLogin");
        host.StepSeconds(1);
        System.Threading.Thread.Sleep(100);
        host.Step(2);
        Assert.False(answered);
    }
}
