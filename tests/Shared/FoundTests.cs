using System.Threading;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Engine.Testing;

/// <summary>Gathers the tests of an assembly, which come from another thread.</summary>
sealed class FoundTests : LongLivedMarshalByRefObject, IMessageSink, ITestFrameworkDiscoveryOptions
{
    public readonly List<IXunitTestCase> tests = new();
    public readonly ManualResetEvent complete = new(false);

    public bool OnMessage(IMessageSinkMessage message)
    {
        if (message is ITestCaseDiscoveryMessage found) tests.Add((IXunitTestCase)found.TestCase);
        if (message is IDiscoveryCompleteMessage) complete.Set();
        return true;
    }

    // All options stay as the framework has them.
    public T GetValue<T>(string name) => default;
    public void SetValue<T>(string name, T value) { }
}
