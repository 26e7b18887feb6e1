using System.Reflection;

/// <summary>Marks a field that is filled with an object found by name, or a component of it.</summary>
[ScriptSlots]
[AttributeUsage(AttributeTargets.Field)]
public class EmbbedUI : Attribute
{
    /// <summary>A path; without it the field's name tells it.</summary>
    public string key;

    public EmbbedUI() { }
    public EmbbedUI(string key) => this.key = key;

    /// <summary>"panel_title_Label" means "panel/title": the last part tells the kind.</summary>
    public static string EscapePath(string name)
    {
        int end = name.LastIndexOf('_');
        return end < 0 ? name : name.Replace('_', '/')[..end];
    }

    public static void MakeEmbbedUI(object c, GameObject parent)
    {
        if (parent == null) return;
        Transform[] all = null;
        foreach (FieldInfo field in c.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (field.GetCustomAttribute<EmbbedUI>() is not { } mark) continue;
            string path = string.IsNullOrEmpty(mark.key) ? EscapePath(field.Name) : mark.key;
            all ??= parent.GetComponentsInChildren<Transform>(true);
            Transform found = TrackTransform(all, path, static (path, t) => t.Find(path));
            if (found == null)
                Log.Warning(string.Format("object not found,from:{0} typeName:{1}, goName:{2},fielinfo:{3}", parent.name, field.FieldType.Name, path, field.Name));
            else field.SetValue(c, field.FieldType.Name == "GameObject" ? found.gameObject : found.GetComponent(field.FieldType));
        }
    }

    public static Transform TrackTransform(Transform[] box, string param, Func<string, Transform, Transform> predict)
    {
        foreach (Transform one in box)
        {
            Transform found = predict(param, one);
            if (found != null) return found;
        }
        return null;
    }
}
