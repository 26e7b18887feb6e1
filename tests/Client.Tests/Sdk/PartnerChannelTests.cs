namespace Ostrel.Sdk.Tests;

public class PartnerChannelTests() : SdkTest("""{"CHANNEL_ID": 77}""")
{
    [Fact]
    public void A_partner_channel_sets_no_region()
    {
        sdk.SetRegion(5);
        Assert.Empty(Calls("setRegion"));
    }
}
