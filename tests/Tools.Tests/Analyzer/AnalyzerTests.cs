using System.Collections.Immutable;
using System.IO;
using System.Threading.Tasks;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Ostrel.Analyzer;

namespace Tools.Tests;

public class DestroyedObjectAnalyzerTests
{
    [Theory]
    [InlineData("o?.SetActive(true);", "?.")]
    [InlineData("var x = o ?? new GameObject();", "??")]
    [InlineData("o ??= new GameObject();", "??=")]
    [InlineData("bool x = c.transform is null;", "is null")]
    [InlineData("bool x = part is not null;", "is not null")]
    [InlineData("bool x = o == null || o != null || IsNone(part);", null)]
    [InlineData("bool x = text?.Length > 0 || text is null; text ??= text ?? \"\"; bool y = o is GameObject found;", null)]
    public async Task Only_engine_objects_may_not_be_asked_past_their_end(string line, string refused)
    {
        string code = "using Engine; using static Engine.Objects; class C { void M<T>(GameObject o, Component c, T part, string text) where T : Component { " + line + " } }";
        string runtime = Path.GetDirectoryName(typeof(object).Assembly.Location);
        string[] files = [typeof(object).Assembly.Location, Path.Combine(runtime, "System.Runtime.dll"), typeof(GameObject).Assembly.Location];
        CSharpCompilation compilation = CSharpCompilation.Create("test", [CSharpSyntaxTree.ParseText(code)],
            files.Select(f => MetadataReference.CreateFromFile(f)), new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        Assert.Empty(compilation.GetDiagnostics().Where(d => d.Severity == DiagnosticSeverity.Error));

        ImmutableArray<Diagnostic> found = await compilation.WithAnalyzers([new DestroyedObjectAnalyzer()]).GetAnalyzerDiagnosticsAsync();
        if (refused is null) Assert.Empty(found);
        else Assert.StartsWith("'" + refused + "' does not see", Assert.Single(found).GetMessage());
    }
}
