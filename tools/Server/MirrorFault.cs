namespace Server;

/// <summary>What a mirror does wrong with one answer.</summary>
public enum MirrorFault
{
    None,

    /// <summary>Status 503.</summary>
    Busy,

    /// <summary>Status 302, to the same address.</summary>
    Redirect,

    /// <summary>The connection ends somewhere within header or body.</summary>
    Cut,

    /// <summary>A header, and then nothing.</summary>
    Silent,

    /// <summary>The right length, but one byte is wrong.</summary>
    WrongByte,

    /// <summary>Another file than the one asked for, with status 200.</summary>
    WrongBody,

    /// <summary>The whole file, told as a part of one: status 206, though nobody asked for a part.</summary>
    Partial,
    Chunked,
    Zipped,

    /// <summary>More bytes than the header announces.</summary>
    Longer,

    /// <summary>A header with a length below 0.</summary>
    Negative,

    /// <summary>A length that no disk holds, and bytes until the client hangs up.</summary>
    Endless,
}
