/*
 * Compiles one line of code at a time in memory and runs one of the build's analyzers over it.
 * Both theories go through Check: a row gives the line and the text its message must begin with,
 * or null where the analyzer must stay silent. The first theory is about null questions put to
 * engine objects, the second about work started beside the main thread.
 */
using System.Collections.Immutable;
using System.IO;
using System.Threading.Tasks;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Ostrel.Analyzer;

namespace Tools.Tests;

/// <summary>What the build's own rules refuse in a line of code, by the beginning of their messages.</summary>
public class AnalyzerTests
{
    /// <summary>
    /// The same operators are refused on engine objects and allowed on strings, as the last row
    /// shows. A pattern counts as a null question if the type is certain anyway: a transform is
    /// surely a Component, so only null could make that test fail. Asking whether a Component is a
    /// Transform is a real question of type and may stay.
    /// </summary>
    [Theory]
    [InlineData("o?.SetActive(true);", "?.")]
    [InlineData("var x = o ?? new GameObject();", "??")]
    [InlineData("o ??= new GameObject();", "??=")]
    [InlineData("bool x = c.transform is null;", "is null")]
    [InlineData("bool x = part is not null;", "is null")]
    [InlineData("if (o is { } found) found.SetActive(true);", "is { } found")]
    [InlineData("bool x = (text, o) is (\"\", { activeSelf: true });", "is { activeSelf: true }")]
    [InlineData("bool x = c.transform is Component found;", "is Component found")]
    [InlineData("bool x = c.transform is Component;", "is Component")]
    [InlineData("string x = o switch { null => \"none\", _ => o.name };", "is null")]
    [InlineData("bool x = o == null || o != null || IsNone(part) || o.Exists(out GameObject found);", null)]
    [InlineData("bool x = text?.Length > 0 || text is null or { Length: 3 }; text ??= text ?? \"\"; bool y = c is Transform found && o is var same;", null)]
    public async Task Only_engine_objects_may_not_be_asked_past_their_end(string line, string refused) => await Check(new DestroyedObjectAnalyzer(), line, refused);

    /// <summary>
    /// A local function, a lambda and a method are covered separately. The row that begins with a
    /// closing brace ends the method M early, so that its function becomes a member of the class.
    /// </summary>
    [Theory]
    [InlineData("new Thread(() => { }).Start();", "new Thread")]
    [InlineData("using var x = new Timer(_ => { });", "new Timer")]
    [InlineData("Task.Run(() => { });", "Task.Run")]
    [InlineData("Task.Factory.StartNew(() => { });", "StartNew")]
    [InlineData("ThreadPool.QueueUserWorkItem(_ => { });", "QueueUserWorkItem")]
    [InlineData("async void F() => await Task.Yield();", "async void")]
    [InlineData("Action x = async () => await Task.Yield();", "async void")]
    [InlineData("} async void F() { await Task.Yield();", "async void")]
    [InlineData("Background.Run(async () => await Task.Yield()); Background.Start(\"\", () => { }); Guard.Run(async () => await Task.Yield());", null)]
    public async Task Work_beside_the_main_thread_begins_where_its_failures_are_logged(string line, string refused) => await Check(new BackgroundAnalyzer(), line, refused);

    static async Task Check(DiagnosticAnalyzer analyzer, string line, string refused)
    {
        // The line becomes the body of M, whose parameters give it an engine object, a component,
        // a generic part and a plain string to work with.
        string code = "using System; using System.Threading; using System.Threading.Tasks; using Engine; using static Engine.Objects;"
            + " class C { void M<T>(GameObject o, Component c, T part, string text) where T : Component { " + line + " } }";
        string runtime = Path.GetDirectoryName(typeof(object).Assembly.Location);
        string[] files = [typeof(object).Assembly.Location, Path.Combine(runtime, "System.Runtime.dll"), Path.Combine(runtime, "System.Threading.dll"), Path.Combine(runtime, "System.Threading.Thread.dll"), typeof(GameObject).Assembly.Location];
        CSharpCompilation compilation = CSharpCompilation.Create("test", [CSharpSyntaxTree.ParseText(code)],
            files.Select(f => MetadataReference.CreateFromFile(f)), new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        // The line has to compile first. Otherwise a typing mistake could leave the analyzer with
        // nothing to find, and a row that expects silence would pass for the wrong reason.
        Assert.Empty(compilation.GetDiagnostics().Where(d => d.Severity == DiagnosticSeverity.Error));

        ImmutableArray<Diagnostic> found = await compilation.WithAnalyzers([analyzer]).GetAnalyzerDiagnosticsAsync();
        // Exactly one finding is allowed. Its message has to start with the refused text in quotes
        // and a space, so '??' cannot pass for '??='.
        if (refused is null) Assert.Empty(found);
        else Assert.StartsWith("'" + refused + "' ", Assert.Single(found).GetMessage());
    }
}
