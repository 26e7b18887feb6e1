namespace Engine;

/// <summary>States, the ways between them and their clips: what an <see cref="Animator"/> plays. Shared by all who use it.</summary>
public sealed class AnimatorPlan : EngineObject
{
    public enum Kind { Float, Int, Bool, Trigger }

    public sealed class Parameter
    {
        public string name;
        public int hash;
        public Kind kind;
        public float start;
    }

    public sealed class Condition
    {
        public int parameter;
        public char test;
        public float value;
    }

    public sealed class Transition
    {
        public int to;
        public List<Condition> when = new();

        /// <summary>Passes of the state after which it may start; below 0 at any time.</summary>
        public float after = -1;

        /// <summary>Seconds.</summary>
        public float fade;
    }

    public sealed class State
    {
        public string name;
        public int hash, fullHash;
        public Clip clip;
        public float speed = 1;

        /// <summary>A parameter that multiplies the speed, or 0.</summary>
        public int speedBy;
        public List<StateBehaviour> behaviours = new();
        public List<Transition> transitions = new();
    }

    public sealed class Layer
    {
        public string name;
        public float weight = 1;
        public int start;
        public List<State> states = new();
        public List<Transition> fromAny = new();
    }

    public List<Parameter> parameters = new();
    public List<Layer> layers = new();
}
