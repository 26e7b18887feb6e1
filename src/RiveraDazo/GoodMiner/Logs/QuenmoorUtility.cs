/*
 * Lends the framework's log the static Format methods of TextFormat.
 */
namespace Quenmoor;

public static class QuenmoorUtility
{
    public sealed class String : TextFormat;
}
