namespace Engine;

/// <summary>One way over the mesh: the program's text and the states it is drawn with.</summary>
sealed class ShaderPass
{
    public string name = "";

    /// <summary>Null: the mesh is placed and nothing else.</summary>
    public string vertex;
    public string fragment = "";
    public PassStates states = PassStates.Opaque;

    /// <summary>Materials cannot change its states.</summary>
    public bool isFixed;

    /// <summary>Drawn into the sun's view alone, in place of the plain mesh: for shaders that place their points themselves.</summary>
    public bool isShadow;

    /// <summary>The programs made from it, by enabled keywords; only the OpenGL half reads and writes it.</summary>
    public object device;
}
