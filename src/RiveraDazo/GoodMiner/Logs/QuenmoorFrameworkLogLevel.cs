/*
 * Tells the writer how serious a message is.
 */
namespace Quenmoor;

public enum QuenmoorFrameworkLogLevel : byte { Info = 0, Warning = 1, Error = 2 }
