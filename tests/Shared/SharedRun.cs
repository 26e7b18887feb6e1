using System.IO;
using System.Reflection;
using System.Threading;
using System.Threading.Tasks;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Engine.Testing;

/// <summary>
/// Lets several processes share one run: each test belongs to the first that comes to it. <c>./test</c> starts one process
/// a core and names a folder for the claims; without it all tests run here.
/// </summary>
public sealed class SharedRun(IMessageSink messages) : XunitTestFramework(messages)
{
    static readonly string claims = Environment.GetEnvironmentVariable("OSTREL_TEST_CLAIMS");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) =>
        claims is null ? base.CreateExecutor(assembly) : new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    static bool IsFree(IXunitTestCase test)
    {
        try
        {
            new FileStream(Path.Combine(claims, test.UniqueID), FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(Path.Combine(claims, test.UniqueID))) { return false; }
    }

    sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink messages) : XunitTestFrameworkExecutor(assembly, sources, messages)
    {
        protected override void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink sink, ITestFrameworkExecutionOptions options) =>
            base.RunTestCases(tests.Select(test => new SharedTest(test)), sink, options);
    }

    /// <summary>Asks only when its turn has come, so that a slow process takes fewer.</summary>
    // These rules are for runners that send tests between parts of a process, which .NET no longer has.
#pragma warning disable xUnit3000, xUnit3001
    sealed class SharedTest(IXunitTestCase test) : IXunitTestCase
    {
        public Task<RunSummary> RunAsync(IMessageSink diagnostics, IMessageBus bus, object[] constructorArguments, ExceptionAggregator aggregator, CancellationTokenSource cancellation) =>
            IsFree(test) ? test.RunAsync(diagnostics, bus, constructorArguments, aggregator, cancellation) : Task.FromResult(new RunSummary());

        public Exception InitializationException => test.InitializationException;
        public IMethodInfo Method => test.Method;
        public int Timeout => test.Timeout;
        public string DisplayName => test.DisplayName;
        public string SkipReason => test.SkipReason;
        public ISourceInformation SourceInformation { get => test.SourceInformation; set => test.SourceInformation = value; }
        public ITestMethod TestMethod => test.TestMethod;
        public object[] TestMethodArguments => test.TestMethodArguments;
        public Dictionary<string, List<string>> Traits => test.Traits;
        public string UniqueID => test.UniqueID;
        public void Serialize(IXunitSerializationInfo info) => test.Serialize(info);
        public void Deserialize(IXunitSerializationInfo info) => test.Deserialize(info);
    }
}
