namespace Packer;

/// <summary>
/// Makes content files when content is packed: drawn pictures, sounds, fonts of the system. Every class that derives from
/// this runs, and what it yields is packed like a file that somebody wrote.
/// </summary>
public abstract class Generator
{
    public abstract IEnumerable<GeneratedFile> Make();
}
