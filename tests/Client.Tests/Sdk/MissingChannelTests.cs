namespace Ostrel.Sdk.Tests;

public class MissingChannelTests() : SdkTest("{}")
{
    class Next() : PhoneCallback("com.sample.Next")
    {
        public volatile bool came;
        public void run() => came = true;
    }

    [Fact]
    public void Without_a_channel_calls_work_and_answers_are_dropped()
    {
        Assert.Equal(32, sdk.GetUUID().Length);
        bool answered = false;
        sdk.Login((_, _, _, _, _) => answered = true, "guestLogin");
        host.StepSeconds(1);
        // Answers come in their order: after this one nothing is left that could still be told.
        var next = new Next();
        Phone.Answer(next, "run");
        Until(() => next.came, "the phone's next answer");
        host.Step(2);
        Assert.False(answered);
    }
}
