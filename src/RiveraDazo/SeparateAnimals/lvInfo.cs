namespace SeparateAnimals;

/// <summary>One thing of a level file.</summary>
[Serializable]
public class lvInfo
{
    /// <summary>Of the template.</summary>
    public string mName = "";

    /// <summary>Below the level's object.</summary>
    public Vector3 mPosition;

    /// <summary>In degrees. Only obstacles are turned and scaled.</summary>
    public Vector3 mRotation;

    /// <summary>The scale. (The name is fixed: level files use it.)</summary>
    public Vector3 mSacle;

    public lvInfo() { }

    public lvInfo(string name, Vector3 position, Vector3 rotation, Vector3 scale) =>
        (mName, mPosition, mRotation, mSacle) = (name, formatV3(position.x, position.y, position.z), rotation, scale);

    /// <summary>To whole centimetres, towards zero.</summary>
    public static Vector3 formatV3(float x, float y, float z) => new(Short(x), Short(y), Short(z));
    public static Vector3 formatV2(float x, float y) => formatV3(x, y, 0);

    static float Short(float value) => (int)(value * 100) * 0.01f;
}
