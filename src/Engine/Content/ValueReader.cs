/*
 * Converts content nodes to the types of stored fields. Fill goes through the named fields of an
 * object and calls Read for each; Read picks a conversion by type, and for a record calls Fill
 * again, so nesting is followed to any depth. Conversions report bad input by throwing, and Fill
 * turns a FormatException into a fault at the ContentReading, so one bad field does not stop the
 * next. Finish belongs after Fill: Read and MakeRecord call it at once for records, while
 * TreeReader delays it until its whole tree is filled.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Turns written values into those of stored fields.</summary>
sealed class ValueReader(ContentReading around)
{
    /// <summary>Fills the named fields of a component, a record or a data asset; the others keep the class's own values.</summary>
    public void Fill(object target, ContentNode node, params string[] notFields)
    {
        StoredType stored = StoredType.Of(target.GetType());
        foreach ((string name, ContentNode value) in node.items)
        {
            // Compares the name as written, so "type" can be skipped here while "this.type" still
            // reaches the field.
            if (notFields.Contains(name)) continue;
            // The try stands inside the loop: a field that fails keeps its present value, and the
            // others are still read.
            try
            {
                // Entries of a plain list have no name, which shows that a list stands where a
                // record belongs.
                if (name is null) throw node.Wrong("a record; write {field: value}");
                // A field may be called "type" too: "this.type" means it, and not the class.
                if (stored.Find(name.StartsWith("this.", StringComparison.Ordinal) ? name[5..] : name) is not { } field) throw new FormatException(value.where + ": " + WhyNoField(target.GetType(), name, stored));
                // The present value goes along so that a nested record can be changed in part
                // instead of starting anew.
                object read = Read(value, field.type, field.Get(target));
                field.Set(target, read);
                around.Filled(field, value, read);
            }
            catch (FormatException e) { around.Fault(e.Message); }
        }
    }

    static string WhyNoField(Type type, string name, StoredType stored)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // Only chooses the message: a field that exists but is not stored needs different advice
        // from a misspelt name.
        return type.GetField(name, Any) is not null
            ? type.FullName + "." + name + " is not stored: make it public or mark it [Stored], and of a kind that content can hold"
            : type.FullName + " has no field '" + name + "'" + Nearest.Hint(name, stored.fields.Select(f => f.name));
    }

    /// <summary>A record of the class that the node names as "type".</summary>
    public object MakeRecord(ContentNode node, Type wanted)
    {
        // The fault has been told by TypeOf, so null is passed on in silence.
        if (TypeOf(node, wanted) is not { } type) return null;
        object record = StoredType.Make(type);
        Fill(record, node, "type");
        Finish(record, node);
        return record;
    }

    /// <summary>The class that the node names as "type"; null after telling the fault.</summary>
    public Type TypeOf(ContentNode node, Type wanted)
    {
        ContentNode name = node["type"];
        if (!name.exists) { around.Fault(node.where + ": this needs a 'type', the full name of a class"); return null; }
        Type type = ContentTypes.Find(name.Text(), around.path);
        if (type is null)
            around.Fault(name.where + ": there is no class '" + name.text + "'" + Nearest.Hint(name.Text(), NamesOf(wanted, around.path)));
        else if (!wanted.IsAssignableFrom(type) || type.IsAbstract || type.ContainsGenericParameters)
        {
            // The class exists but cannot be used here: it is of another kind, abstract, or
            // generic with open parameters.
            around.Fault(name.where + ": " + type.FullName + " is no " + wanted.Name + " that content can make");
            type = null;
        }
        return type;
    }

    static IEnumerable<string> NamesOf(Type wanted, string path) => ContentTypes.AssembliesFor(path).SelectMany(a => a.GetTypes())
        .Where(t => wanted.IsAssignableFrom(t) && !t.IsAbstract).Select(t => t.Namespace == "Engine" ? t.Name : t.FullName);

    /// <summary>Empty values instead of null, and the hook that runs before <c>Awake</c>.</summary>
    public void Finish(object filled, ContentNode node)
    {
        // Before the hook, so that AfterFill sees the filled-in empty values.
        StoredType.Of(filled.GetType()).FillMissing(filled);
        if (filled is not IStoredHooks hooks) return;
        // The hook may throw any exception; each becomes a fault at this node, and loading goes
        // on.
        try { hooks.AfterFill(); }
        catch (Exception e) { around.Fault(node.where + ": " + filled.GetType().FullName + " refuses its fields: " + e.Message); }
    }

    /// <param name="node">What was written.</param>
    /// <param name="type">Of the field.</param>
    /// <param name="present">The class's own value; a record keeps those of its fields that are not named.</param>
    public object Read(ContentNode node, Type type, object present = null)
    {
        // The order of these tests matters. Bool and char count as primitive, so they must be
        // taken before Number, and the short forms and events before the general record at the
        // end. An empty reference gives null without a search.
        if (typeof(EngineObject).IsAssignableFrom(type)) return string.IsNullOrEmpty(node.text) && node.items.Count == 0 ? null : around.Find(node, type);
        if (type == typeof(string)) return node.items.Count == 0 ? node.Text() : throw node.Wrong("a text");
        if (type == typeof(bool)) return node.Bool();
        if (type == typeof(char)) return node.Text().Length == 1 ? node.text[0] : throw node.Wrong("a single character");
        if (type.IsEnum) return Enumeration(node, type);
        if (type.IsPrimitive) return Number(node, type);
        if (Structs.TryRead(node, type, out object value)) return value;
        if (typeof(BoundEvent).IsAssignableFrom(type) || IsBoundEventOf(type)) return Bound(node, type);
        if (type == typeof(Curve)) return Curve(node);
        if (type == typeof(Gradient)) return Gradient(node);
        if (StoredType.ElementOf(type) is { } element) return List(node, type, element);
        // For a class this is the very object in the field, changed in place. A struct is a boxed
        // copy, which takes effect only when Fill sets the returned value.
        object record = present ?? StoredType.Make(type);
        // Plain text at an exposed reference is its name, so this must precede the refusal of
        // text.
        if (record is IExposedReference exposed && node.text is { } name) return exposed.Named(name);
        if (node.text is { Length: > 0 }) throw node.Wrong("a record; write {field: value}");
        Fill(record, node);
        Finish(record, node);
        return record;
    }

    static object Number(ContentNode node, Type type)
    {
        if (type == typeof(float)) return node.Float();
        System.Globalization.CultureInfo plain = System.Globalization.CultureInfo.InvariantCulture;
        // Out of range is treated like unreadable: 300 for a byte overflows and gives the same
        // message as letters would.
        try { return Convert.ChangeType(node.Text("0"), type, plain); }
        catch (Exception e) when (e is FormatException or OverflowException) { throw node.Wrong(type == typeof(double) ? "a number; write it like 2.5" : "a whole number of the kind " + type.Name); }
    }

    static object Enumeration(ContentNode node, Type type)
    {
        // Several flags are written as a list.
        string text = node.items.Count > 0 ? string.Join(",", node.items.Select(i => i.value.text)) : node.Text();
        // Enum.TryParse also accepts numbers, even those without a member, so text that begins
        // with a digit is refused. The list [A, B] arrives as "A,B", which it combines into A | B.
        if (text.Length > 0 && !char.IsDigit(text[0]) && Enum.TryParse(type, text, out object value)) return value;
        throw new FormatException(node.where + ": " + type.Name + " has no '" + text + "'" + Nearest.Hint(text, Enum.GetNames(type)) + " There are: " + string.Join(", ", Enum.GetNames(type)));
    }

    object List(ContentNode node, Type type, Type element)
    {
        if (node.text is { Length: > 0 }) throw node.Wrong("a list; write [a, b]");
        var values = Array.CreateInstance(element, node.items.Count);
        // Elements get no present value, so records in a list start from a new object. An element
        // that throws refuses the whole list.
        for (int i = 0; i < values.Length; i++) values.SetValue(Read(node.items[i].value, element), i);
        if (type.IsArray) return values;
        // The number is the capacity; the list is still empty and is filled by Add.
        var list = (IList)Activator.CreateInstance(type, values.Length);
        foreach (object value in values) list.Add(value);
        return list;
    }

    static Curve Curve(ContentNode node)
    {
        var curve = new Curve();
        bool slopes = false;
        foreach ((_, ContentNode key) in node.items)
        {
            float[] v = key.Floats();
            if (v.Length is not (2 or 4)) throw key.Wrong("a key; write [time, value] or [time, value, slope before, slope after]");
            // One key with four numbers is enough to turn smoothing off for the whole curve.
            slopes |= v.Length == 4;
            curve.keys.Add(v.Length == 2 ? new Curve.Key(v[0], v[1]) : new Curve.Key(v[0], v[1], v[2], v[3]));
        }
        // Sorted before smoothing, so that the indices below mean the final order of the keys.
        curve.Sort();
        for (int i = 0; i < curve.length && !slopes; i++) curve.SmoothSlopes(i);
        return curve;
    }

    static Gradient Gradient(ContentNode node)
    {
        var colors = new List<Gradient.ColorKey>();
        var alphas = new List<Gradient.AlphaKey>();
        foreach ((_, ContentNode key) in node.items)
        {
            if (key.items.Count != 2) throw key.Wrong("a key; write [share, colour]");
            float time = key.items[0].value.Float();
            Color color = key.items[1].value.Color(Color.white);
            // Each key serves twice, for the colour and for its alpha at the same share.
            colors.Add(new(color, time));
            alphas.Add(new(color.a, time));
        }
        var gradient = new Gradient();
        gradient.SetKeys(colors, alphas);
        return gradient;
    }

    public static bool IsBoundEventOf(Type type)
    {
        // Climbs the base classes, so a class derived from a closed BoundEvent<> counts too.
        for (; type is not null; type = type.BaseType)
            if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(BoundEvent<>)) return true;
        return false;
    }

    object Bound(ContentNode node, Type type)
    {
        object bound = StoredType.Make(type);
        // Found by name through reflection, because the generic events are recognised separately
        // from BoundEvent; the calls are added to the new event's own list.
        var calls = (List<BoundCall>)type.GetField(nameof(BoundEvent.calls)).GetValue(bound);
        foreach ((_, ContentNode item) in node.items)
        {
            // An unknown key throws, and with it the whole event is refused, not just this call.
            foreach ((string key, ContentNode value) in item.items)
                if (key is not ("to" or "call" or "with" or "pass")) throw new FormatException(value.where + ": a bound call has no '" + key + "'; write {to: $id.Class, call: Method, with: 3}");
            calls.Add(Call(item));
        }
        return bound;
    }

    BoundCall Call(ContentNode node)
    {
        if (!node["to"].exists || !node["call"].exists) throw node.Wrong("a bound call; write {to: $id.Class, call: Method}");
        var call = new BoundCall { target = around.Find(node["to"], typeof(EngineObject)), method = node["call"].Text(), text = "" };
        ContentNode with = node["with"];
        // The first match decides the kind of argument. "pass" wins over "with", and quotes keep a
        // value as text: 3 is Int, "3" is Text. Whole numbers are tried before Float, which would
        // accept them too.
        if (node["pass"].exists) call.kind = BoundCall.Argument.Event;
        else if (!with.exists) call.kind = BoundCall.Argument.None;
        else if (with.reference is not null) (call.kind, call.reference) = (BoundCall.Argument.Reference, around.Find(with, typeof(EngineObject)));
        else if (!with.quoted && with.text is "true" or "false") (call.kind, call.number) = (BoundCall.Argument.Bool, with.text == "true" ? 1 : 0);
        else if (!with.quoted && int.TryParse(with.text, out int whole)) (call.kind, call.number) = (BoundCall.Argument.Int, whole);
        else if (!with.quoted && float.TryParse(with.text, out float real)) (call.kind, call.real) = (BoundCall.Argument.Float, real);
        else (call.kind, call.text) = (BoundCall.Argument.Text, with.Text());
        return call;
    }
}
