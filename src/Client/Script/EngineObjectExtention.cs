using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>Small operations that scripts call as if they were methods of the engine's objects.</summary>
[ScriptSlots]
public static class EngineObjectExtention
{
    /// <summary>Runs an action once per interval at most.</summary>
    sealed class IntervalListener(Action action, float interval)
    {
        public void Run()
        {
            if (Clock.realtimeSinceStartup - lastInvoke.GetValueOrDefault(action, NeverRun) < interval) return;
            lastInvoke[action] = Clock.realtimeSinceStartup;
            action();
        }
    }

    // So early that the first click counts, even right after the start.
    const float NeverRun = -4;

    static readonly Dictionary<Action, IntervalListener> map = new();
    static readonly Dictionary<Action, float> lastInvoke = new();
    static Material grayMaterial;

    /// <summary>What <see cref="GetWorldCornersEx"/> fills unless it is asked for a new array.</summary>
    public static Vector3[] cache4Vector3Array = new Vector3[4];

    /// <summary>Also true for an object that was destroyed.</summary>
    public static bool IsNull(this EngineObject o) => o == null;

    /// <summary>Adds an action that runs once per interval at most, in real seconds. An action can be added once.</summary>
    public static void AddIntervalListener(this BoundEvent self, Action action, float interval)
    {
        var listener = new IntervalListener(action, interval);
        lastInvoke[action] = NeverRun;
        map.Add(action, listener);
        self.AddListener(listener.Run);
    }

    public static void RemoveIntervalListener(this BoundEvent self, Action action)
    {
        if (map.Remove(action, out IntervalListener listener))
        {
            self.RemoveListener(listener.Run);
            lastInvoke.Remove(action);
        }
        else GameObjectPool.PrintError("Remove listener that hasn't added");
    }

    public static Vector3[] GetWorldCornersEx(this Rectangle self, bool newbuff)
    {
        Vector3[] corners = newbuff ? new Vector3[4] : cache4Vector3Array;
        self.GetWorldCorners(corners);
        return corners;
    }

    // The three forms follow the scripts' idea of truth: any number is true, nothing is false.
    public static void SetActive(this EngineObject self, bool active)
    {
        if (self != null && self is Component component) SetActiveEx(component.gameObject, active);
    }

    public static void SetActive(this EngineObject self, int someVal) => SetActive(self, true);
    public static void SetActive(this EngineObject self) => SetActive(self, false);

    public static void SetActiveEx(this GameObject go, bool b)
    {
        if (go != null && go.activeSelf != b) go.SetActive(b);
    }

    public static Transform FindEx(this Transform go, string path)
    {
        if (go == null) return null;
        GameObjectPool.PrintLog("Find:" + go.name + "->" + path);
        return go.Find(path);
    }

    /// <summary>Anything but an event is left alone.</summary>
    public static void RemoveAllListeners(this object self)
    {
        if (self is BoundEvent plain) plain.RemoveAllListeners();
        // Events of buttons and sticks are kinds of their own.
        for (Type type = self?.GetType(); type is not null; type = type.BaseType)
            if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(BoundEvent<>)) type.GetMethod(nameof(BoundEvent.RemoveAllListeners)).Invoke(self, null);
    }

    public static void RemoveListenersEx(this BoundEvent go, Action action)
    {
        if (go is not null && action is not null) go.RemoveListener(action);
        else GameObjectPool.PrintError("RemoveListenersEx ERROR  go" + go + ",action:" + action);
    }

    /// <summary>Shows an image in shades of gray, or as it is.</summary>
    public static void SetGray(this Image self, bool val)
    {
        if (grayMaterial == null)
        {
            Shader shader = Ostrel.Render.ShaderCollectionWarmUp.Find("Unlit/Gray");
            if (shader == null) return;
            grayMaterial = new Material(shader);
        }
        self.material = val ? grayMaterial : null;
    }

    /// <summary>Kept: an outline is a shadow, too, so where it comes first it ends with the shadow's colour.</summary>
    public static void SetOutlineShadowColor(this Label self, Color outlineColor, Color shadowColor)
    {
        if (self.TryGetComponent(out Outline outline)) outline.color = outlineColor;
        if (self.TryGetComponent(out Shadow shadow)) shadow.color = shadowColor;
    }

    internal static void Forget()
    {
        map.Clear();
        lastInvoke.Clear();
        grayMaterial = null;
    }
}
