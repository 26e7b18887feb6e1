using System.IO;
using Mono.Cecil;

namespace Weaver;

/// <summary>Adds override slots to the marked classes of a compiled assembly, in place: <c>Weaver FILE.dll REFERENCES</c></summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is not [{ } file, { } references] || !File.Exists(file) || !File.Exists(references))
        {
            Console.Error.WriteLine("Weaver: error: give a compiled assembly and a file that lists its references, one a line");
            return 1;
        }
        string symbols = Path.ChangeExtension(file, ".pdb");
        bool hasSymbols = File.Exists(symbols);
        using var resolver = new References(references);
        using ModuleDefinition module = ModuleDefinition.ReadModule(file, new ReaderParameters { ReadSymbols = hasSymbols, InMemory = true, AssemblyResolver = resolver });
        TypeDefinition[] marked = module.GetTypes().Where(SlotWeaver.IsMarked).ToArray();
        if (marked.Length == 0 || marked.Any(SlotWeaver.IsDone)) return 0;
        foreach (TypeDefinition type in marked) new SlotWeaver(type).Run();

        // Written beside and moved, so that a broken-off build leaves no half file. The symbols must keep their name.
        string folder = Path.Combine(Path.GetDirectoryName(file), "slots");
        Directory.CreateDirectory(folder);
        string made = Path.Combine(folder, Path.GetFileName(file));
        module.Write(made, new WriterParameters { WriteSymbols = hasSymbols });
        if (hasSymbols) File.Move(Path.ChangeExtension(made, ".pdb"), symbols, true);
        File.Move(made, file, true);
        return 0;
    }
}
