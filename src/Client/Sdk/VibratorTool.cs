/*
 * Turns a length in milliseconds into seconds for Haptics, 250 into 0.25, and ignores zero and
 * negative lengths.
 */
namespace Ostrel.Sdk;

/// <summary>Lets the phone vibrate.</summary>
[PhoneClass("com.ostrel.VibratorTool")]
public sealed class VibratorTool
{
    public void setVibrator(GameActivity activity, long milliseconds)
    {
        if (milliseconds > 0) Haptics.Vibrate(milliseconds / 1000f);
    }
}
