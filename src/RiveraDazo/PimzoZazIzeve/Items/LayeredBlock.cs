namespace ZAZIzeves.Scripts.Items;

/// <summary>Layers over a block. Each hit takes one off; the last one is the block itself.</summary>
public class LayeredBlock : Component
{
    public GameObject[] objects = [];
    public int currentLayer;
    public bool AnyLayersExist => currentLayer > 0;

    /// <param name="n">More layers, or less.</param>
    /// <param name="callback">Once none is left.</param>
    public void ChangeLayer(int n, Action callback)
    {
        currentLayer += n;
        int shown = Math.Clamp(currentLayer, 0, objects.Length + 1) - 1;
        for (int i = 0; i < objects.Length; i++) objects[i].SetActive(i < shown);
        if (currentLayer == 0) callback?.Invoke();
    }

    public void SetColor(int color)
    {
        foreach (ColorComponent part in GetComponentsInChildren<ColorComponent>(inactiveToo: true)) part.SetColor(color);
    }

    /// <summary>How each layer looks, for the preview of a level.</summary>
    public TexPos[] GetTextures(int color) => objects.Select(layer => new TexPos
    {
        texture = (layer.TryGetComponent(out ColorComponent colored) ? colored.Sprites[color] : layer.GetComponent<SpriteRenderer>().sprite).texture,
        rotation = layer.transform.eulerAngles,
        scale = layer.transform.lossyScale,
    }).ToArray();
}
