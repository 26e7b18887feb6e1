using System.Text;

namespace Engine;

/// <summary>Reads ".shader" files and makes the shader known by its name.</summary>
sealed class ShaderReader : AssetReader
{
    public override string ending => ".shader";
    public override bool isRecord => false;

    public override EngineObject Read(AssetSource source)
    {
        Shader shader = ShaderText.Read(source.path, Encoding.UTF8.GetString(source.bytes));
        Shader.Register(shader);
        return shader;
    }
}
