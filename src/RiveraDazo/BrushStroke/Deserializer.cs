/*
 * Files each map sheet of a set under its id; ids must be unique.
 */
namespace BrushStrokeEnter;

public static class Deserializer
{
    public static void Deserialize(SerializableSet set) { foreach (MapSheet sheet in set.Maps) MapSheet.GetDictionary().Add(sheet.Id, sheet); }
}
