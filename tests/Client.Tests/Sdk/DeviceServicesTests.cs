/*
 * Checks the device helpers of the SDK: frame counter, screenshots, location and on-screen
 * keyboard. The host's clock starts at a fixed local afternoon and moves only by the steps a test
 * makes, which makes frame counts, file names and timeouts predictable.
 */
using System.IO;
using CaptureImage;
using Utility;
using VirtualKeyboardArea;

namespace Ostrel.Sdk.Tests;

public class DeviceServicesTests() : SdkTest(startDate: afternoon)
{
    /// <summary>
    /// The time is set as 14:05 local and converted to UTC, so file names show hour 14 in whichever
    /// time zone the test runs.
    /// </summary>
    static readonly DateTime afternoon = new DateTime(2026, 5, 4, 14, 5, 0, DateTimeKind.Local).ToUniversalTime();

    [Fact]
    public void The_frame_rate_counts_half_seconds()
    {
        var counter = new GameObject().AddComponent<FPSCounter>();
        host.Step(32);
        // The frame in which a period begins counts for the first one.
        Assert.Equal(64u, counter.currentFps);
        counter.Clean();
        host.Step(60, 1 / 40.0);
        // Had Clean kept the earlier 64, the maximum would differ from the current rate. At 40
        // frames a second each period counts 21 frames, giving 42.
        Assert.Equal(counter.GetMaxFps(), counter.currentFps);
        Assert.Equal(counter.GetTotalFps(), counter.GetFpsCount() * 42);
    }

    [Fact]
    public void Two_pictures_in_a_second_are_two_files()
    {
        CaptureScreenshotMgr manager = CaptureScreenshotMgr.Instance;
        manager.CaptureScreenshot();
        // The clock has not moved since the first picture, so both want the same name and the
        // second gets the ending -2.
        manager.CaptureScreenshot();
        host.Step(3);
        string[] files = Directory.GetFiles(manager.ScreenshotPath());
        Assert.Equal(2, files.Length);
        Assert.All(files, file => Assert.Equal((Screen.width, Screen.height), (Picture.FromFile(File.ReadAllBytes(file)).width, Picture.FromFile(File.ReadAllBytes(file)).height)));
        // A clock of twelve hours would take this for the morning.
        Assert.All(files, file => Assert.Matches(@"/2026050414\d+(-2)?\.png$", file));
        // The media scanner must be told of both files, one path per call; sorting makes the order
        // of the calls irrelevant.
        Assert.Equal(files.Order(), Calls("android.media.MediaScannerConnection.scanFile").Select(c => ((string[])c.arguments[1])[0]).Order());
    }

    [Theory]
    [InlineData(false, LocationState.Stopped, GPS_STATE.NOT_ENABLE_BY_USER)]
    [InlineData(true, LocationState.Starting, GPS_STATE.TIMEOUT)]
    [InlineData(true, LocationState.Failed, GPS_STATE.FAIL)]
    [InlineData(true, LocationState.Running, GPS_STATE.SUC)]
    public void The_place_is_asked_for_once(bool enabled, LocationState becomes, GPS_STATE ends)
    {
        Location.isEnabledByUser = enabled;
        var place = new GameObject().AddComponent<GPS>();
        place.StartGPS();
        host.StepSeconds(0.5);
        (Location.state, Location.last) = (becomes, new Vector2(48, 11));
        host.StepSeconds(5);
        Assert.Equal(ends, place.m_state);
        Assert.True(place.IsFinished());
        // Coordinates are handed out on success only, although the position is filled in for the
        // other cases too.
        Assert.Equal(place.IsSuc() ? new Vector2(48, 11) : default, place.GetLatLng());
    }

    [Fact]
    public void No_keyboard_covers_a_desktops_picture()
    {
        Assert.Equal(0, VirtualKeyboard.GetHeight(out KeyboardInfo info));
        Assert.Equal((Screen.height, KeyboardError.NoDecor), (info.visibleDisplayHeight, info.error));
        Assert.Equal(-Screen.height / 2, VirtualKeyboard.GetHeight(out info, false, "b", 2));
        Assert.Equal(KeyboardError.OK, info.error);
    }
}
