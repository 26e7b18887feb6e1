using System.IO;
using Mono.Cecil;

namespace Weaver;

/// <summary>
/// Works on what the compiler made:
/// <c>Weaver slots FILE.dll REFERENCES</c> adds override slots to the marked classes, in place.
/// <c>Weaver reference FILE.dll REFERENCES KNOWN</c> keeps the time of a reference assembly that says the same to its users.
/// </summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments.Length < 3 || !File.Exists(arguments[1]) || !File.Exists(arguments[2])) return Refuse();
        using var resolver = new References(arguments[2]);
        switch (arguments)
        {
            case ["slots", var file, _]: AddSlots(file, resolver); return 0;
            case ["reference", var file, _, var known]: SteadyReference.Keep(file, resolver, known); return 0;
            default: return Refuse();
        }
    }

    static int Refuse()
    {
        Console.Error.WriteLine("Weaver: error: say 'slots' or 'reference', then give a compiled assembly, a file that lists its references, one a line, and for 'reference' a file to remember in");
        return 1;
    }

    static void AddSlots(string file, References resolver)
    {
        string symbols = Path.ChangeExtension(file, ".pdb");
        bool hasSymbols = File.Exists(symbols);
        using ModuleDefinition module = ModuleDefinition.ReadModule(file, new ReaderParameters { ReadSymbols = hasSymbols, InMemory = true, AssemblyResolver = resolver });
        TypeDefinition[] marked = module.GetTypes().Where(SlotWeaver.IsMarked).ToArray();
        if (marked.Length == 0 || marked.Any(SlotWeaver.IsDone)) return;
        foreach (TypeDefinition type in marked) new SlotWeaver(type).Run();

        // Written beside and moved, so that a broken-off build leaves no half file. The symbols must keep their name.
        string folder = Path.Combine(Path.GetDirectoryName(file), "slots");
        Directory.CreateDirectory(folder);
        string made = Path.Combine(folder, Path.GetFileName(file));
        module.Write(made, new WriterParameters { WriteSymbols = hasSymbols });
        if (hasSymbols) File.Move(Path.ChangeExtension(made, ".pdb"), symbols, true);
        File.Move(made, file, true);
    }
}
