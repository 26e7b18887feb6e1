/*
 * Turns lines of text into sections, each a dictionary of keys and values that all stay strings.
 * Load reads the lines from the package folder and leaves the rest to BuildDic, which works on any
 * lines without a file. Blank lines are skipped, and a section or key that comes twice throws, as
 * Add does not overwrite.
 */
using System.IO;

namespace NumberDuelEnter;

/// <summary>Reads texts with a section in brackets, "[enemy]", and lines such as "speed > 3" below it.</summary>
public static class AIConfigurationReader
{
    /// <param name="aiConfigFile">Its name among the files that the client was installed with.</param>
    public static Dictionary<string, Dictionary<string, string>> Load(string aiConfigFile)
    {
        string[] lines;
        try
        {
            lines = File.ReadAllLines(Path.Combine(Folders.package, aiConfigFile));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new IOException("AI配置文件读取异常", e);
        }
        // Outside the try: a FormatException reaches the caller as it is, not as a failure to
        // read.
        return BuildDic(lines);
    }

    public static Dictionary<string, Dictionary<string, string>> BuildDic(IEnumerable<string> lines)
    {
        var sections = new Dictionary<string, Dictionary<string, string>>();
        Dictionary<string, string> section = null;
        foreach (string line in lines.Select(l => l.Trim()).Where(l => l.Length > 0))
        {
            if (line[0] == '[')
            {
                // What follows the closing bracket is dropped: "[enemy] x" opens "enemy".
                sections.Add(line[1..].Split(']')[0], section = new());
                continue;
            }
            string[] parts = line.Split('>');
            if (section is null || parts.Length < 2) throw new FormatException("'" + line + "' should stand below a section and look like: speed > 3");
            section.Add(parts[0].Trim(), parts[1].Trim());
        }
        return sections;
    }
}
