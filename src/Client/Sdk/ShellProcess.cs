/*
 * Hands out a command's output as a reader; the added line break makes even empty output read as
 * one line, "" and not null.
 */
using System.IO;

namespace Ostrel.Sdk;

/// <summary>What a command printed.</summary>
[PhoneClass("java.lang.Process")]
public sealed class ShellProcess(string output)
{
    public StringReader getInputStream() => new(output + "\n");
}
