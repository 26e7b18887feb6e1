public enum GPS_STATE
{
    NONE = 1,
    READY,
    LOCATING,
    SUC,
    FAIL,
    TIMEOUT,
    /// <summary>The player switched the service off. It is what every desktop answers.</summary>
    NOT_ENABLE_BY_USER,
}
