/*
 * Reports, at compile time, calls that begin work beside the main thread and functions that are
 * "async void". Initialize registers two routes: CheckCall looks at calls and constructors by the
 * name of their type and member, while lambdas, local functions and methods end in Check. Both
 * report under the same rule and fill its message with what was found and what to use instead. The
 * methods are static and share only the unchanging rule, as they may run at the same time.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Ostrel.Analyzer;

/// <summary>
/// An exception that escapes a thread, a timer or an "async void" ends the process, and one that escapes a task is never
/// seen. So all these begin in the engine's <c>Background</c> and <c>Guard</c>, which log it.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class BackgroundAnalyzer : DiagnosticAnalyzer
{
    const string Id = "ENGINE002";

    /// <summary>
    /// The message takes two parts, for example "'new Thread' leaves failures uncaught; use
    /// Background.Start".
    /// </summary>
    static readonly DiagnosticDescriptor rule = new(Id, "Work beside the main thread without a catch", "'{0}' leaves failures uncaught; {1}", "Engine", DiagnosticSeverity.Error, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterOperationAction(CheckCall, OperationKind.ObjectCreation, OperationKind.Invocation);
        // A symbol action for methods is not called for lambdas and local functions, so these are
        // caught as operations.
        context.RegisterOperationAction(CheckFunction, OperationKind.AnonymousFunction, OperationKind.LocalFunction);
        context.RegisterSymbolAction(c => Check((IMethodSymbol)c.Symbol, c.Symbol.Locations[0], c.ReportDiagnostic), SymbolKind.Method);
    }

    static void CheckCall(OperationAnalysisContext context)
    {
        // Only the two registered kinds arrive here, so whatever is not an invocation can be cast
        // to an object creation.
        IMethodSymbol called = context.Operation is IInvocationOperation call ? call.TargetMethod : ((IObjectCreationOperation)context.Operation).Constructor;
        // A creation may have no constructor, for instance in code that does not compile.
        if (called is null) return;
        (string how, string instead) = (called.ContainingType.ToDisplayString(), called.Name) switch
        {
            ("System.Threading.Thread", ".ctor") => ("new Thread", "use Background.Start"),
            ("System.Threading.Timer" or "System.Timers.Timer", ".ctor") => ("new Timer", "use Background.Every"),
            ("System.Threading.Tasks.Task", "Run") => ("Task.Run", "use Background.Run"),
            ("System.Threading.Tasks.TaskFactory", "StartNew") => ("StartNew", "use Background.Run"),
            ("System.Threading.ThreadPool", "QueueUserWorkItem" or "UnsafeQueueUserWorkItem") => (called.Name, "use Background.Run"),
            _ => default,
        };
        // The engine's own place for them.
        if (how is null || context.ContainingSymbol.ContainingType?.ToDisplayString() == "Engine.Background") return;
        // A call that matched no case left the default pair behind, with how as null, and has
        // returned already.
        context.ReportDiagnostic(Diagnostic.Create(rule, context.Operation.Syntax.GetLocation(), how, instead));
    }

    /// <summary>
    /// The first cast gives null for a local function, and the second then applies.
    /// </summary>
    static void CheckFunction(OperationAnalysisContext context) =>
        Check((context.Operation as IAnonymousFunctionOperation)?.Symbol ?? ((ILocalFunctionOperation)context.Operation).Symbol, context.Operation.Syntax.GetLocation(), context.ReportDiagnostic);

    /// <summary>
    /// The contexts of operations and symbols are different types, so the way to report is handed
    /// in. The exception for Engine.Background is made for calls only, not here.
    /// </summary>
    static void Check(IMethodSymbol method, Location place, System.Action<Diagnostic> report)
    {
        // For a lambda this depends on its target: an async one given as an Action returns void,
        // one given as a Func<Task> does not.
        if (method is { IsAsync: true, ReturnsVoid: true }) report(Diagnostic.Create(rule, place, "async void", "return a Task, and begin it with Guard.Run"));
    }
}
