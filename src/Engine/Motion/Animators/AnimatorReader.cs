/*
 * Turns a parsed content tree into an AnimatorPlan in which parameters are referred to by hash and
 * states by their index in the layer. Read fills the parameters first, because state speeds and
 * conditions are looked up among them, and then builds the layers in file order. Layer creates its
 * states before any transition, so a transition may lead to a state that is written further down.
 * A state or parameter that a transition needs but cannot find ends the whole read with an
 * exception.
 */
namespace Engine;

/// <summary>
/// Reads ".animator" files: <c>parameters</c> (name: start value, or "trigger") and <c>layers</c> with their states.
/// Conditions read like "speed &gt; 0.1", "alive" or "!alive".
/// </summary>
sealed class AnimatorReader : AssetReader
{
    public override string ending => ".animator";

    public override EngineObject Read(AssetSource source)
    {
        var plan = new AnimatorPlan { name = System.IO.Path.GetFileNameWithoutExtension(source.path) };
        foreach ((string name, ContentNode value) in source.node["parameters"].items)
        {
            // The way the start value is written decides the kind: "1.0" is a Float, "1" an Int
            // and "true" a Bool. Whatever has no dot and is no known word falls through to Int.
            AnimatorPlan.Kind kind = value.text switch
            {
                "trigger" => AnimatorPlan.Kind.Trigger,
                "true" or "false" => AnimatorPlan.Kind.Bool,
                { } text when text.Contains('.') => AnimatorPlan.Kind.Float,
                _ => AnimatorPlan.Kind.Int,
            };
            float start = kind == AnimatorPlan.Kind.Trigger ? 0 : kind == AnimatorPlan.Kind.Bool ? (value.Bool() ? 1 : 0) : value.Float();
            plan.parameters.Add(new AnimatorPlan.Parameter { name = name, hash = Animator.Hash(name), kind = kind, start = start });
        }
        foreach ((_, ContentNode node) in source.node["layers"].items) plan.layers.Add(Layer(node, plan, source));
        return plan;
    }

    static AnimatorPlan.Layer Layer(ContentNode node, AnimatorPlan plan, AssetSource source)
    {
        var layer = new AnimatorPlan.Layer { name = node["name"].Text("Base Layer"), weight = node["weight"].Float(1) };
        var states = new List<(AnimatorPlan.State state, ContentNode node)>();
        foreach ((_, ContentNode item) in node["states"].items)
        {
            string name = item["name"].Text();
            var state = new AnimatorPlan.State { name = name, hash = Animator.Hash(name), fullHash = Animator.Hash(layer.name + "." + name), clip = source.Find<Clip>(item["clip"]) };
            ContentNode speed = item["speed"];
            // A speed that names a parameter is kept as that parameter's hash, and the fixed speed
            // stays 1; anything else is read as a number.
            if (plan.parameters.Exists(p => p.name == speed.text)) state.speedBy = Animator.Hash(speed.text);
            else state.speed = speed.Float(1);
            foreach ((_, ContentNode behaviour) in item["behaviours"].items) state.behaviours.Add(Behaviour(behaviour, source));
            layer.states.Add(state);
            states.Add((state, item));
        }
        foreach ((AnimatorPlan.State state, ContentNode item) in states)
            foreach ((_, ContentNode way) in item["to"].items) state.transitions.Add(Transition(way, layer, plan));
        foreach ((_, ContentNode way) in node["any"].items) layer.fromAny.Add(Transition(way, layer, plan));
        // Without a start the index stays 0, which is the first state listed.
        if (node["start"].exists) layer.start = StateNamed(node["start"], layer);
        return layer;
    }

    /// <summary>
    /// The match is exact, case included, and of two states with one name the first is taken.
    /// </summary>
    static int StateNamed(ContentNode name, AnimatorPlan.Layer layer) =>
        layer.states.FindIndex(s => s.name == name.text) is >= 0 and var found ? found : throw name.Wrong("a state of the layer '" + layer.name + "'");

    static AnimatorPlan.Transition Transition(ContentNode node, AnimatorPlan.Layer layer, AnimatorPlan plan)
    {
        var way = new AnimatorPlan.Transition { to = StateNamed(node["state"], layer), after = node["after"].Float(-1), fade = node["fade"].Float() };
        foreach ((_, ContentNode when) in node["when"].items) way.when.Add(Condition(when, plan));
        return way;
    }

    static AnimatorPlan.Condition Condition(ContentNode node, AnimatorPlan plan)
    {
        string text = node.Text().Trim(), switched = text.TrimStart('!');
        bool Has(string name) => plan.parameters.Exists(p => p.name == name);
        // Tried before splitting, so a switch may have spaces in its name. The value stays 0:
        // "alive" becomes the test '!' (not 0) and "!alive" the test '=' (equal to 0).
        if (Has(switched)) return new() { parameter = Animator.Hash(switched), test = text[0] == '!' ? '=' : '!' };
        // Names may have spaces of their own.
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The last two words are the test and the value, and all before them is the name: "move
        // speed > 0.1" gives "move speed", '>' and 0.1.
        string compared = string.Join(' ', words.SkipLast(2));
        if (!Has(compared)) throw node.Wrong("a condition on a parameter; write it like 'speed > 0.1', 'alive' or '!alive'");
        return new() { parameter = Animator.Hash(compared), test = words[^2][0], value = new ContentNode { text = words[^1], where = node.where }.Float() };
    }

    /// <summary>
    /// A source without makeRecord, a null result and an object of another type all end in the same
    /// exception.
    /// </summary>
    static StateBehaviour Behaviour(ContentNode node, AssetSource source) =>
        source.makeRecord?.Invoke(node, typeof(StateBehaviour)) as StateBehaviour ?? throw node.Wrong("a state behaviour class");
}
