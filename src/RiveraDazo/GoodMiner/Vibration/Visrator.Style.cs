/*
 * Names the styles that SoundVibrator takes, with fixed numbers that do not depend on their order.
 */
namespace Quenmoor;

public partial class Visrator
{
    public enum Style { Default = 0, Style1519 = 1, Style1520 = 2, Style1521 = 3 }
}
