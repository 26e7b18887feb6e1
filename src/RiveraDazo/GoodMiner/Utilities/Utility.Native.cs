namespace Quenmoor;

public static partial class Utility
{
    public static class Native
    {
        /// <summary>Kept: no store is asked for a comment.</summary>
        public static void GotoComment(string appId) { }
    }
}
