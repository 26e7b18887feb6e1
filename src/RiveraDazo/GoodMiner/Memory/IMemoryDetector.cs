namespace Quenmoor;

public interface IMemoryDetector
{
    /// <summary>Writes what is held to a file, for developers.</summary>
    void MemoryReport(string filePath);
}
