/*
 * Takes the messages of a test run through either of two interfaces, which share one handler,
 * counts passes and failures and writes each failure out at once.
 */
using System.IO;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Engine.Testing;

/// <summary>Counts results, and tells at once what failed.</summary>
sealed class TestResults(TextWriter output) : LongLivedMarshalByRefObject, IMessageSink, IMessageBus
{
    public int passed { get; private set; }
    public int failed { get; private set; }

    public bool OnMessage(IMessageSinkMessage message) => QueueMessage(message);

    public bool QueueMessage(IMessageSinkMessage message)
    {
        if (message is ITestPassed) passed++;
        // Returning true lets the run go on, after a failure too. A failure outside a single test
        // has no display name, so none is printed.
        if (message is not IFailureInformation failure) return true;
        failed++;
        output.WriteLine("Failed: " + (message as ITestMessage)?.Test.DisplayName);
        for (int i = 0; i < failure.Messages.Length; i++) output.WriteLine("  " + failure.ExceptionTypes[i] + ": " + failure.Messages[i] + "\n" + failure.StackTraces[i]);
        output.Flush();
        return true;
    }

    public void Dispose() { }
}
