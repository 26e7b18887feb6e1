using System.IO;
using System.Reflection;
using System.Threading;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Engine.Testing;

/// <summary>
/// Makes each test assembly a program that runs its own tests, which starts much faster than a general runner does:
/// <c>dotnet ASSEMBLY CLAIMS [TEXT]</c>. TEXT must stand in the full names of the tests, or be what a theory is about, such as a game. Several processes may share a run:
/// each test belongs to the first that comes to it and leaves a mark in the folder CLAIMS.
/// </summary>
static class TestRun
{
    /// <returns>1 when a test failed.</returns>
    public static int Main(string[] arguments)
    {
        string claims = arguments[0], text = arguments.ElementAtOrDefault(1) ?? "";
        TextWriter output = Console.Out;
        // What tests print is of no use to others.
        Console.SetOut(TextWriter.Null);
        var results = new TestResults(output);
        foreach (IXunitTestCase test in Find().Where(test => IsMeant(test, text)))
            if (IsFree(Path.Combine(claims, test.UniqueID)))
                test.RunAsync(results, results, [], new ExceptionAggregator(), new CancellationTokenSource()).GetAwaiter().GetResult();
        output.WriteLine(results.passed + " passed, " + results.failed + " failed");
        return results.failed == 0 ? 0 : 1;
    }

    static bool IsMeant(IXunitTestCase test, string text) =>
        (test.TestMethod.TestClass.Class.Name + "." + test.TestMethod.Method.Name).Contains(text, StringComparison.OrdinalIgnoreCase)
        || test.TestMethodArguments?.Any(argument => argument is string about && about.Equals(text, StringComparison.OrdinalIgnoreCase)) == true;

    static List<IXunitTestCase> Find()
    {
        var found = new FoundTests();
        using var framework = new XunitTestFramework(found);
        framework.GetDiscoverer(Reflector.Wrap(Assembly.GetExecutingAssembly())).Find(false, found, found);
        found.complete.WaitOne();
        return found.tests;
    }

    static bool IsFree(string claim)
    {
        // Asked first, since failures are slow.
        if (File.Exists(claim)) return false;
        try
        {
            new FileStream(claim, FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(claim)) { return false; }
    }
}
