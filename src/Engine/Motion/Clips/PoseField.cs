/*
 * Turns the names in a track into delegates, so that the search by name happens once and later
 * reads and writes are plain calls. Find goes from child to component to member: axes of a
 * transform use OfTransform, other members go through OfMember to Reach, which compiles expression
 * trees. A result is either a number, with get and set, or an object reference, with setObject
 * alone. Pose keeps its running mix in value, weight and chosen.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>A number or object that tracks write, reached through the property or field of a component.</summary>
sealed class PoseField
{
    public readonly Func<float> get;
    public readonly Action<float> set;
    /// <summary>
    /// Null for numbers; Pose tests this one to tell the two kinds apart, so get and set may be
    /// null when it is set.
    /// </summary>
    public readonly Action<EngineObject> setObject;
    public readonly bool isAngle;

    /// <summary>The component, when it wants to know that it was written.</summary>
    public IClipTarget target;

    // What the clips of this frame ask for.
    public float value, weight;
    public EngineObject chosen;

    PoseField(Func<float> get, Action<float> set, Action<EngineObject> setObject, bool isAngle = false)
    {
        this.get = get;
        this.set = set;
        this.setObject = setObject;
        this.isAngle = isAngle;
    }

    /// <summary>Null when the child, the component or the field is not there: a clip may be made for richer figures.</summary>
    public static PoseField Find(Transform root, ClipTrack track)
    {
        Transform t = track.path.Length == 0 ? root : root.Find(track.path);
        if (t is null) return null;
        // The switch reads as 1 or 0 and turns on from 0.5, so a blend between off and on flips it
        // halfway.
        if (track.component == "GameObject") return new(() => t.gameObject.activeSelf ? 1 : 0, v => t.gameObject.SetActive(v >= 0.5f), null);
        if (track.component is "Transform" or "") return OfTransform(t, track.field) ?? OfMember(t, track.field);
        // Base classes are compared as well, so a track naming a base class finds a derived
        // component. The first component that matches decides, even when it lacks the member and
        // the result is null.
        foreach (Component part in t.gameObject.parts)
            for (Type type = part.GetType(); type != typeof(Component); type = type.BaseType)
                if (type.Name == track.component || type.FullName == track.component) return OfMember(part, track.field);
        return null;
    }

    static PoseField OfTransform(Transform t, string field)
    {
        // "at.x" has its dot second from the end and gives axis 0; names without such an ending
        // give -1 and are left to OfMember.
        int axis = field.Length > 2 && field[^2] == '.' ? "xyz".IndexOf(field[^1]) : -1;
        if (axis < 0) return null;
        return field[..^2] switch
        {
            // Content gives interface elements their anchored position under this name.
            "at" when t is Rectangle r => new(() => r.anchoredPosition3D[axis], v => { Vector3 p = r.anchoredPosition3D; p[axis] = v; r.anchoredPosition3D = p; }, null),
            "at" => new(() => t.localPosition[axis], v => { Vector3 p = t.localPosition; p[axis] = v; t.localPosition = p; }, null),
            "scale" => new(() => t.localScale[axis], v => { Vector3 p = t.localScale; p[axis] = v; t.localScale = p; }, null),
            "turn" => OfTurn(WrittenTurn.Of(t), axis),
            _ => null,
        };
    }

    /// <summary>
    /// The axes of one transform share one WrittenTurn, so writing x keeps the degrees last written
    /// for y and z. The flag makes Pose blend these values as angles.
    /// </summary>
    static PoseField OfTurn(WrittenTurn turn, int axis) => new(() => turn[axis], v => turn[axis] = v, null, true);

    static PoseField OfMember(Component part, string field)
    {
        PoseField found = Reach(part, field);
        if (found is not null) found.target = part as IClipTarget;
        return found;
    }

    static PoseField Reach(Component part, string field)
    {
        // "color.a": the member and, for vectors and colours, its part.
        string[] names = field.Split('.');
        Type owner = part.GetType();
        MemberInfo first = Member(owner, names[0]);
        if (first is null) return null;
        ConstantExpression target = Expression.Constant(part);
        Expression whole = Expression.MakeMemberAccess(target, first);
        // For object references only the first name counts. TypeAs stores null when the given
        // object is of another type, where a cast would throw.
        if (typeof(EngineObject).IsAssignableFrom(whole.Type))
        {
            ParameterExpression given = Expression.Parameter(typeof(EngineObject));
            return new(null, null, Expression.Lambda<Action<EngineObject>>(Expression.Assign(whole, Expression.TypeAs(given, whole.Type)), given).Compile());
        }
        // The part after the dot must resolve to a field, as a in "color.a"; a part that resolves
        // to a property gives null.
        Type type = names.Length > 1 ? Member(whole.Type, names[1]) is FieldInfo inner ? inner.FieldType : null : whole.Type;
        // Only numbers, switches and enums can pass through a float; a text or a whole vector is
        // refused.
        if (type is null || !(type.IsPrimitive || type.IsEnum)) return null;

        Expression Number(Expression e) => type == typeof(bool) ? Expression.Condition(e, Expression.Constant(1f), Expression.Constant(0f)) : Expression.Convert(e, typeof(float));
        ParameterExpression value = Expression.Parameter(typeof(float));
        // Switches turn on from 0.5; converting to a whole number cuts the fraction, so 2.7
        // becomes 2.
        Expression typed = type == typeof(bool) ? Expression.GreaterThanOrEqual(value, Expression.Constant(0.5f)) : Expression.Convert(value, type);
        Expression read = names.Length > 1 ? Expression.PropertyOrField(whole, names[1]) : whole, write;
        if (names.Length > 1)
        {
            // A property returns a copy of its struct, so the part is changed in a local copy and
            // the whole is assigned back, which also runs the setter.
            ParameterExpression copy = Expression.Variable(whole.Type);
            write = Expression.Block([copy], Expression.Assign(copy, whole), Expression.Assign(Expression.PropertyOrField(copy, names[1]), typed), Expression.Assign(whole, copy));
        }
        else write = Expression.Assign(whole, typed);
        return new(Expression.Lambda<Func<float>>(Number(read)).Compile(), Expression.Lambda<Action<float>>(write, value).Compile(), null);
    }

    /// <summary>A property comes first: its setter tells the component that something changed.</summary>
    static MemberInfo Member(Type type, string name)
    {
        const BindingFlags any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance;
        // A property lacking a getter or setter is passed over, and a field of that name is tried
        // next.
        if (type.GetProperty(name, any) is { CanRead: true, CanWrite: true } property) return property;
        if (type.GetField(name, any) is { } field) return field;
        return typeof(Component).IsAssignableFrom(type) ? StoredType.Of(type).Find(name)?.info : null;
    }
}
