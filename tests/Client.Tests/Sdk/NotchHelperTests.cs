using com.notch;

namespace Ostrel.Sdk.Tests;

public class NotchHelperTests : SdkTest
{
    /// <summary>Plays a phone of one make, with a notch.</summary>
    [PhoneClass("android.util.FtFeature")]
    public static class NotchedPhone
    {
        public static bool isFeatureSupport(int feature) => feature == 0x20;
    }

    [Fact]
    public void A_desktop_has_no_notch_and_is_asked_once()
    {
        Assert.Equal(Screen.safeArea, NotchHelper.GetSafeArea());
        int asked = Phone.calls.Length;
        NotchHelper.GetSafeArea();
        Assert.Equal(asked + 1, Phone.calls.Length);
        Assert.Equal((Screen.height, Screen.width, 0), (NotchHelper.GetDisplayHeight(), NotchHelper.GetScreenWidth(), NotchHelper.GetKeyboardHeight()));
        Assert.Equal([Screen.width, Screen.height], NotchHelper.getNotchSize_huawei());
        Assert.False(NotchHelper.IsFoldable());
        Assert.Equal("", Utility.Rom.getName());
        Assert.False(Utility.Rom.isMiui());
    }

    [Fact]
    public void A_notch_keeps_a_margin_free_on_its_side()
    {
        Phone.Register(typeof(NotchedPhone));
        Assert.Equal(Screen.safeArea, NotchHelper.GetSafeArea());
        Assert.True(NotchHelper.hasNotch);
        Assert.NotEmpty(Calls("android.view.Window.setFlags"));
        Screen.SetResolution(1920, 1080);
        Assert.Equal(new Rect(80, 0, 1840, 1080), NotchHelper.GetSafeArea());
        NotchHelper.OFFSET = 100;
        Assert.Equal(new Rect(100, 0, 1820, 1080), NotchHelper.GetSafeArea());
    }

    [Fact]
    public void The_make_is_known_by_its_system_facts()
    {
        Settings.Use("ro.vivo.os.version", "12");
        Settings.Use("ro.smartisan.version", "3");
        Assert.True(Utility.Rom.isVivo());
        Assert.Equal(("VIVO", "12"), (Utility.Rom.getName(), Utility.Rom.getVersion()));
    }

    [Theory]
    [InlineData("Android OS 9 / API-28 (PPR1/2)", 28)]
    [InlineData("Android OS 4 / API-", 0)]
    [InlineData("Linux API-28", 0)]
    public void The_interface_level_stands_in_the_system_text(string system, int level) => Assert.Equal(level, NotchHelper.LevelIn(system));
}
