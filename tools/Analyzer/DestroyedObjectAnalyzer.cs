/*
 * Finds null tests that bypass the overloaded == of engine objects and reports them as errors. The
 * operators ?., ?? and ??= are checked on the syntax tree, patterns and "is" with a type on the
 * operation tree. A type test is refused only if it can fail for nothing but null, which IsAlways
 * decides from the conversion between the two types. Whatever the route, IsEngineObject has the
 * last word, so the same tests on other types pass.
 */
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Ostrel.Analyzer;

/// <summary>
/// A destroyed engine object equals null with <c>==</c> only. The other ways to ask for null see the reference that is still
/// there, so they are refused on engine objects.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjectAnalyzer : DiagnosticAnalyzer
{
    const string Id = "ENGINE001";

    static readonly DiagnosticDescriptor rule = new(Id, "Looks past destroyed engine objects",
        "'{0}' does not see that this {1} was destroyed; compare it with == null or != null", "Engine", DiagnosticSeverity.Error, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        // These three kinds match the three cases in CheckOperator; a new kind needs a case there
        // as well.
        context.RegisterSyntaxNodeAction(CheckOperator, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression, SyntaxKind.CoalesceAssignmentExpression);
        context.RegisterOperationAction(CheckPattern, OperationKind.ConstantPattern, OperationKind.RecursivePattern, OperationKind.DeclarationPattern, OperationKind.TypePattern);
        context.RegisterOperationAction(CheckType, OperationKind.IsType);
    }

    static void CheckOperator(SyntaxNodeAnalysisContext context)
    {
        (ExpressionSyntax asked, string how) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            BinaryExpressionSyntax coalesce => (coalesce.Left, "??"),
            AssignmentExpressionSyntax assignment => (assignment.Left, "??="),
            _ => default,
        };
        // The type is null for an operand without one, such as a bare null. IsEngineObject answers
        // false to that, so type.Name is not reached.
        ITypeSymbol type = context.SemanticModel.GetTypeInfo(asked, context.CancellationToken).Type;
        if (IsEngineObject(type)) context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), how, type.Name));
    }

    static void CheckPattern(OperationAnalysisContext context)
    {
        var pattern = (IPatternOperation)context.Operation;
        // Three outcomes: a constant asks for null if it is null itself, also inside "is not
        // null". "is var x" accepts null and so asks nothing. The rest, such as "is { }" or "is
        // Camera c", asks for null only if the input is of that type anyway; on a Component, "is
        // Camera c" is a real type test and stays allowed.
        bool asksForNull = pattern switch
        {
            IConstantPatternOperation constant => constant.Value.ConstantValue is { HasValue: true, Value: null },
            IDeclarationPatternOperation { MatchesNull: true } => false,
            _ => IsAlways(pattern.InputType, pattern.NarrowedType, context.Compilation),
        };
        if (asksForNull) Report(context, pattern.InputType, "is " + pattern.Syntax);
    }

    static void CheckType(OperationAnalysisContext context)
    {
        var test = (IIsTypeOperation)context.Operation;
        // "x is Camera" without a variable is an operation of its own and not a pattern, but
        // follows the same rule. Conversions defined by users do not count, since "is" does not
        // run them.
        if (IsAlways(test.ValueOperand.Type, test.TypeOperand, context.Compilation)) Report(context, test.ValueOperand.Type, "is " + test.TypeOperand.Name);
    }

    /// <summary>Whether every object of a type is one of another, so that a test for that only asks for null.</summary>
    static bool IsAlways(ITypeSymbol type, ITypeSymbol other, Compilation compilation) =>
        type is not null && compilation.ClassifyConversion(type, other) is { IsImplicit: true, IsUserDefined: false };

    static void Report(OperationAnalysisContext context, ITypeSymbol type, string how)
    {
        // The filter sits here so that the callers need only decide whether null is asked for.
        if (IsEngineObject(type)) context.ReportDiagnostic(Diagnostic.Create(rule, context.Operation.Syntax.GetLocation(), how, type.Name));
    }

    static bool IsEngineObject(ITypeSymbol type)
    {
        // A type parameter has no base type to climb, so its constraints are asked; the recursion
        // also covers a constraint that is itself a type parameter.
        if (type is ITypeParameterSymbol parameter) return parameter.ConstraintTypes.Any(IsEngineObject);
        // Climbs from the type itself to its bases, so both EngineObject and its descendants
        // match. The namespace must be a top-level Engine, which keeps out classes of the same
        // name elsewhere.
        for (; type is not null; type = type.BaseType)
            if (type.Name == "EngineObject" && type.ContainingNamespace is { Name: "Engine", ContainingNamespace.IsGlobalNamespace: true }) return true;
        return false;
    }
}
