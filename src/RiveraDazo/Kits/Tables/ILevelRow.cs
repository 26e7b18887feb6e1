/*
 * Gives LevelTable a row's key and a place to store its position.
 */
namespace RiveraDazo.Kits;

public interface ILevelRow
{
    /// <summary>
    /// Must differ between the rows of a table, as LevelTable adds it to a dictionary that throws
    /// on a duplicate.
    /// </summary>
    int Id { get; }
    int SelfIndex { get; set; }
}
