/*
 * Compiles the C# examples of the Markdown pages under docs, with one test case for each page.
 * Root finds the repository, Pages lists the files, and Examples_compile cuts out the fenced
 * blocks and passes each one to Errors. Faults are gathered over the whole page before the
 * assertion, so one run tells them all.
 */
using System.IO;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Docs.Tests;

/// <summary>Every C# example of the documentation compiles against the assemblies as they are now.</summary>
public class ExampleTests
{
    const string Usings = "using System; using System.Collections; using System.Collections.Generic; using System.Linq; using Engine; using static Engine.Objects; using RiveraDazo.Kits; using vusk; using Sample;\n";

    /// <summary>
    /// Climbs from the test's output folder until a folder holds Ostrel.slnx. Above the topmost
    /// folder the name becomes null and Path.Combine throws, so the search cannot run forever.
    /// </summary>
    static string Root()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Ostrel.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder;
    }

    public static IEnumerable<object[]> Pages() =>
        Directory.GetFiles(Path.Combine(Root(), "docs"), "*.md", SearchOption.AllDirectories).Select(f => new object[] { Path.GetRelativePath(Root(), f) });

    [Theory, MemberData(nameof(Pages))]
    public void Examples_compile(string page)
    {
        string text = File.ReadAllText(Path.Combine(Root(), page));
        // The runtime keeps here the list of assemblies it was started with, so examples are
        // checked against the very assemblies this test runs on.
        MetadataReference[] references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")).Split(Path.PathSeparator)
            .Select(f => (MetadataReference)MetadataReference.CreateFromFile(f)).ToArray();
        var faults = new List<string>();
        foreach (Match example in Regex.Matches(text, "^```csharp\n(.*?)^```", RegexOptions.Singleline | RegexOptions.Multiline))
        {
            int line = text[..example.Index].Count(c => c == '\n') + 1;
            if (Errors(example.Groups[1].Value, references) is { Count: > 0 } errors) faults.Add(page + ":" + line + ": " + string.Join("; ", errors));
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>An example is a file of types, some members of a class, or the body of a method: the first form that compiles counts.</summary>
    static List<string> Errors(string code, MetadataReference[] references)
    {
        List<string> best = null;
        foreach (string whole in new[]
        {
            Usings + code,
            Usings + "class Example : Component {\n" + code + "\n}",
            Usings + "class Example : Component { void Body() {\n" + code + "\n} }",
        })
        {
            // Built as a library, so an example needs no Main.
            var options = new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, allowUnsafe: true);
            List<string> errors = CSharpCompilation.Create("example", [CSharpSyntaxTree.ParseText(whole)], references, options)
                .GetDiagnostics().Where(d => d.Severity == DiagnosticSeverity.Error).Select(d => d.GetMessage()).ToList();
            if (errors.Count == 0) return errors;
            // If no form compiles, the one with the fewest errors is told, as the likeliest meant;
            // on a tie the earlier form stays.
            if (best is null || errors.Count < best.Count) best = errors;
        }
        return best;
    }
}
