/*
 * Takes a percentage of a value: 200 at 15 percent gives 30.
 */
namespace ZivaraRurizuMiniGame;

public static class Percent
{
    /// <summary>
    /// Dividing by 100f keeps the fraction until the cast cuts it off: 50 at 25 percent is 12.5 and
    /// gives 12.
    /// </summary>
    public static int GetHundredPercent(this int value, float percent) => (int)(value / 100f * percent);
    public static float GetHundredPercent(this float value, float percent) => value / 100 * percent;
    public static double GetHundredPercent(this double value, double percent) => value / 100 * percent;
    public static decimal GetHundredPercent(this decimal value, decimal percent) => value / 100 * percent;
}
