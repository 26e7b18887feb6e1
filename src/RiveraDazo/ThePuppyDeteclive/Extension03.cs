/*
 * Turns a digit character or a number into a member of the enum asked for. The static pair picks
 * by position among the declared members and throws outside them, while the extensions on DogInfo
 * convert by value and let undeclared numbers through.
 */
using System.Globalization;

namespace ThePuppyDeteclive;

/// <summary>Turns digits and numbers into breeds and looks. A digit counts from 1.</summary>
public static class Extension03
{
    /// <summary>
    /// '1' gives position 0; '0' gives -1 and throws.
    /// </summary>
    public static T ParseTEnum<T>(char c) where T : struct, Enum => Member<T>(c - '1');
    public static T ParseTEnum<T>(int v) where T : struct, Enum => Member<T>(v);

    static T Member<T>(int value) where T : struct, Enum =>
        value >= 0 && value < Enum.GetValues<T>().Length ? Enum.GetValues<T>()[value]
        : throw new ArgumentException($"转换枚举类型{typeof(T).Name}时，传递入的转换值：{value}超出了枚举变量的范围！");

    /// <summary>Unchecked.</summary>
    public static T ParseTEnum<T>(this DogInfo info, char c) where T : struct, Enum => (T)Enum.ToObject(typeof(T), c - '1');

    /// <summary>
    /// Parsing digits does not check membership, so 9 comes back as an undeclared value.
    /// </summary>
    public static T ParseTEnum<T>(this DogInfo info, int i) where T : struct, Enum => Enum.Parse<T>(i.ToString(CultureInfo.InvariantCulture));
    public static T ParseTEnumWithReduce<T>(this DogInfo info, char c) where T : struct, Enum => info.ParseTEnum<T>(c - '1');
}
