/*
 * Wraps a StringReader, open to the rest of the assembly, and disposes it on close.
 */
using System.IO;

namespace Ostrel.Sdk;

/// <summary>A command's output as characters.</summary>
[PhoneClass("java.io.InputStreamReader")]
public sealed class InputStreamReader(StringReader stream)
{
    internal readonly StringReader stream = stream;

    public void close() => stream.Dispose();
}
