/*
 * Holds the name of the game in a field that can be written.
 */
namespace HarnqShuiGuanNew;

public static class Static
{
    public static string GameName = "HarnqShuiGuanNew";
}
