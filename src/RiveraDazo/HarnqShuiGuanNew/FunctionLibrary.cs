/*
 * Small helpers without state: a delayed action, the parsing of enum names and a test of the
 * pointer.
 */
using System.Collections;

namespace HarnqShuiGuanNew;

public static class FunctionLibrary
{
    public static IEnumerator WaitSecondToDo(Action action, float delaySeconds)
    {
        yield return Wait.Seconds(delaySeconds);
        action();
    }

    /// <summary>
    /// Upper and lower case count, and an unknown name throws an ArgumentException.
    /// </summary>
    public static T StringToEnum<T>(string text) where T : struct, Enum => Enum.Parse<T>(text);

    /// <summary>Whether the pointer is on something of the interface.</summary>
    public static bool IsPointerOverGameObject() => EventSystem.current != null && EventSystem.current.IsPointerOver();
}
