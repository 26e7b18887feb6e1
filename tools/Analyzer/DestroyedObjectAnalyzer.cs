using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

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
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression, SyntaxKind.IsPatternExpression);
    }

    static void Check(SyntaxNodeAnalysisContext context)
    {
        (ExpressionSyntax asked, string how) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            BinaryExpressionSyntax coalesce => (coalesce.Left, "??"),
            AssignmentExpressionSyntax assignment => (assignment.Left, "??="),
            IsPatternExpressionSyntax { Pattern: ConstantPatternSyntax constant } test when IsNull(constant) => (test.Expression, "is null"),
            IsPatternExpressionSyntax { Pattern: UnaryPatternSyntax { Pattern: ConstantPatternSyntax constant } } test when IsNull(constant) => (test.Expression, "is not null"),
            _ => default,
        };
        if (asked is null) return;
        ITypeSymbol type = context.SemanticModel.GetTypeInfo(asked, context.CancellationToken).Type;
        if (IsEngineObject(type)) context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), how, type.Name));
    }

    static bool IsNull(ConstantPatternSyntax pattern) => pattern.Expression.IsKind(SyntaxKind.NullLiteralExpression);

    static bool IsEngineObject(ITypeSymbol type)
    {
        if (type is ITypeParameterSymbol parameter) return parameter.ConstraintTypes.Any(IsEngineObject);
        for (; type is not null; type = type.BaseType)
            if (type.Name == "EngineObject" && type.ContainingNamespace is { Name: "Engine", ContainingNamespace.IsGlobalNamespace: true }) return true;
        return false;
    }
}
