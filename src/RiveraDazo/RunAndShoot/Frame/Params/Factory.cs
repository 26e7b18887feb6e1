/*
 * Picks the wrapper at compile time from the overload that fits the argument, so callers need not
 * name the Param classes.
 */
namespace RunAndShootEnter.Params;

/// <summary>Wraps a value by its static type.</summary>
public static class Factory
{
    public static Params Create(int value) => new Param_int(value);
    public static Params Create(bool value) => new Param_bool(value);
    public static Params Create(string value) => new Param_string(value);
    public static Params Create(Vector3 value) => new Param_Vector3(value);
    /// <summary>
    /// A string held in an object variable lands here, and its GetString then throws.
    /// </summary>
    public static Params Create(object value) => new Param_object(value);
    public static Params Create(Action value) => new Param_del(value);
    public static Params Create(Sprite value) => new Param_Sprite(value);
}
