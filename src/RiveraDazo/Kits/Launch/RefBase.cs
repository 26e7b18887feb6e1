using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>
/// A record of a table. It reads its cells by column in <see cref="LoadByLine"/>, and only there. A cell that can't be read
/// is told in the log and counts as the type's default; an empty one is the default too.
/// </summary>
public abstract class RefBase
{
    /// <summary>The row that is being read.</summary>
    protected static Dictionary<string, string> lineValue;

    protected int line;

    /// <summary>The column that holds the record's key.</summary>
    public virtual string GetFirstKeyName() => "refbase";

    public virtual void LoadByLine(Dictionary<string, string> _value, int _line) => (lineValue, line) = (_value, _line);

    public void ClearData() => lineValue = null;

    /// <returns>Null, told in the log, when the table has no such column.</returns>
    string Cell(string key)
    {
        if (lineValue.TryGetValue(key, out string text)) return text;
        Complain(key, "");
        return null;
    }

    void Complain(string key, string text) => Log.Error($"表\"{GetType().FullName}\"：第{line}行第{key}列数据填写错误: {text}");

    // Kept: a number that can't be read is 0 without a word.
    public int GetInt(string key) => int.TryParse(Cell(key), out int value) ? value : 0;
    public float GetFloat(string key) => float.TryParse(Cell(key), out float value) ? value : 0;
    public string GetString(string key) => Cell(key) ?? "";

    public bool GetBool(string key)
    {
        string text = Cell(key);
        if (string.IsNullOrEmpty(text)) return false;
        if (!bool.TryParse(text, out bool value)) Complain(key, text);
        return value;
    }

    public object GetEnum(string key, Type enumType)
    {
        string text = Cell(key);
        if (text != "" && Member(enumType, text) is { } member) return member;
        if (text != "") Log.Error($"字段名{key}:填写错误 {enumType.Name}枚举不存在{text}这个值, 将返回一个默认值");
        return Activator.CreateInstance(enumType);
    }

    /// <summary>A cell with values between semicolons.</summary>
    /// <returns>A list of the element type.</returns>
    public IList GetList(string key, Type elementType)
    {
        string text = Cell(key);
        return string.IsNullOrEmpty(text) ? ListOf(elementType) : Split(text, ';', elementType, () => Complain(key, text));
    }

    public static IList GetList(string text, char separator, Type elementType)
    {
        if (!string.IsNullOrEmpty(text)) return Split(text, separator, elementType, () => Log.Error("字符串转换失败,原字符串为" + text));
        Log.Error($"原字符串{text}：为空");
        return ListOf(elementType);
    }

    static IList ListOf(Type elementType) => (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(elementType));

    static IList Split(string text, char separator, Type elementType, Action complain)
    {
        IList list = ListOf(elementType);
        foreach (string piece in text.Split(separator))
        {
            object value = ParseValue(piece, elementType);
            if (value is null) complain();
            list.Add(value ?? Default(elementType));
        }
        return list;
    }

    static object Default(Type type) => type == typeof(string) ? "" : type.IsValueType ? Activator.CreateInstance(type) : null;

    /// <summary>By name, whatever the case; null when there is none.</summary>
    internal static object Member(Type enumType, string text) =>
        Enum.TryParse(enumType, text, true, out object found) && Enum.IsDefined(enumType, found) ? found : null;

    /// <returns>Null when the text can't be read, which is told in the log, and for types that no cell holds.</returns>
    public static object ParseValue(string value, Type type)
    {
        if (value == "") return Default(type);
        string text = value.Trim();
        try
        {
            if (type.IsEnum) return Member(type, text) ?? throw new FormatException("There is no such member");
            if (type == typeof(string)) return text;
            if (type == typeof(float)) return text == "" ? 0f : float.Parse(text);
            if (type == typeof(int)) return text == "" ? 0 : int.Parse(text);
            if (type == typeof(bool)) return bool.Parse(text);
            if (type == typeof(long)) return long.Parse(text);
        }
        catch (Exception e) when (e is FormatException or OverflowException) { Log.Error($"ParseValue type:{type.Name}, value:{text}, failed: {e.Message}"); }
        return null;
    }
}
