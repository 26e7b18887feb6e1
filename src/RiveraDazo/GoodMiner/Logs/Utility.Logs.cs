namespace Quenmoor;

/// <summary>
/// The toolbox of games on this framework. The client has a namespace of the same name, so elsewhere a file must name this class
/// below its own namespace.
/// </summary>
public static partial class Utility
{
    public sealed class String : TextFormat;

    public static class Exception
    {
        /// <summary>Logs what began it all: the innermost exception.</summary>
        public static void Print(System.Exception exception)
        {
            System.Exception first = exception.GetBaseException();
            Log.Error(first.Message + "\n" + first.StackTrace);
        }
    }
}
