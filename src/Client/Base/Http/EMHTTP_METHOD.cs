namespace Ostrel.Base;

/// <summary>The kinds of HTTP client. (The names are fixed: they stand in logs and tracking events.)</summary>
public enum EMHTTP_METHOD
{
    EMHTTP_METHOD_WWW,

    /// <summary>Works on threads of its own; the others are stepped by the task executor.</summary>
    EMHTTP_METHOD_HTTPWEB,
    EHHTTP_METHOD_VELDERWEB,

    /// <summary>As the one before, but bounded only by silence.</summary>
    EHHTTP_METHOD_VELDERWEB_TIMEOUT,

    /// <summary>The count, no kind.</summary>
    EMHTTP_MAX,
}
