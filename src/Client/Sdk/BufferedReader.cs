namespace Ostrel.Sdk;

/// <summary>A command's output line by line.</summary>
[PhoneClass("java.io.BufferedReader")]
public sealed class BufferedReader
{
    readonly InputStreamReader reader;

    public BufferedReader(InputStreamReader reader) => this.reader = reader;

    /// <param name="size">Of the buffer. The output is in memory already.</param>
    public BufferedReader(InputStreamReader reader, int size) : this(reader) { }

    public string readLine() => reader.stream.ReadLine();

    // Callers close it twice.
    public void close() => reader.close();
}
