namespace RiveraDazo.TinyFish;

/// <summary>Light in moving water: one picture after another, ten a second.</summary>
public class Ef_WaterWave : Component
{
    public Texture[] textures = [];
    Material _material;

    /// <summary>Of the next picture.</summary>
    int index;

    public override void Start()
    {
        _material = GetComponent<MeshRenderer>().material;
        ChangeTexture();
        CallLater(nameof(ChangeTexture), 0.1f, every: 0.1f);
    }

    public void ChangeTexture()
    {
        _material.mainTexture = textures[index];
        index = (index + 1) % textures.Length;
    }
}
