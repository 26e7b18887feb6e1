/*
 * Nests the language names, so that callers write Enums.LanguageType; Chinese is 0 and thereby the
 * default.
 */
namespace BrickRunnerEnter;

public static class Enums
{
    public enum LanguageType { Chinese, English }
}
