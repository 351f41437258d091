using System.Collections;
using System.Linq.Expressions;

namespace LumoCommon.Core.Local;

/// <summary>
/// A predicate over rows as the text behind "where". Whatever doesn't touch the row is computed here and bound as a value.
/// </summary>
sealed class RowCondition
{
    static readonly Dictionary<ExpressionType, string> signs = new()
    {
        // "is" instead of "=": a missing value equals a missing value, as in the code of the predicate
        [ExpressionType.Equal] = "is",
        [ExpressionType.NotEqual] = "is not",
        [ExpressionType.LessThan] = "<",
        [ExpressionType.LessThanOrEqual] = "<=",
        [ExpressionType.GreaterThan] = ">",
        [ExpressionType.GreaterThanOrEqual] = ">=",
        [ExpressionType.AndAlso] = "and",
        [ExpressionType.OrElse] = "or",
    };

    public RowCondition(LambdaExpression predicate) => Text = Render(predicate.Body);

    public string Text { get; }
    public List<object?> Values { get; } = [];

    string Render(Expression part) => part switch
    {
        BinaryExpression pair when signs.TryGetValue(pair.NodeType, out var sign) => $"({Render(pair.Left)} {sign} {Render(pair.Right)})",
        UnaryExpression { NodeType: ExpressionType.Not, Operand: var operand } => $"(not {Render(operand)})",
        UnaryExpression { NodeType: ExpressionType.Convert, Operand: MemberExpression { Expression: ParameterExpression } column } =>
            Render(column),
        MemberExpression { Expression: ParameterExpression } column => $"\"{column.Member.Name}\"",
        MethodCallExpression { Method.Name: "Contains" } call when call.Type == typeof(bool) => RenderContains(call),
        // whatever the case of A to Z, and with % and _ for any letters
        MethodCallExpression { Method.Name: "StartsWith", Object: MemberExpression { Expression: ParameterExpression } column } call =>
            $"({Render(column)} like {Render(call.Arguments[0])} || '%')",
        _ => Bind(Compute(part)),
    };

    string RenderContains(MethodCallExpression call)
    {
        Expression[] parts = call.Object == null ? [.. call.Arguments] : [call.Object, .. call.Arguments];
        var list = parts[0];
        // the compiler prefers the Contains of spans, which only exist while code runs: take the array behind it
        if (list is MethodCallExpression { Method.Name: "op_Implicit", Arguments: [var array] }) list = array;
        if (list.Type == typeof(string)) throw Refuse(call);
        var item = Render(parts[1]);
        return $"{item} in ({string.Join(',', ((IEnumerable)Compute(list)!).Cast<object?>().Select(Bind))})";
    }

    string Bind(object? value)
    {
        Values.Add(value);
        return "?";
    }

    static object? Compute(Expression part)
    {
        try
        {
            return Expression.Lambda<Func<object?>>(Expression.Convert(part, typeof(object))).Compile(preferInterpretation: true)();
        }
        catch (InvalidOperationException)
        {
            throw Refuse(part); // it holds the row
        }
    }

    static NotSupportedException Refuse(Expression part) => new($"The database can't be asked for {part}: compare columns with values");
}
