namespace ZirovUdaravuriru;

/// <summary>One of the things to pick. Group and type together tell its kind.</summary>
public class Thing : Component
{
    public int groupIndex, typeIndex;
    public Material[] defaultMaterialArray = [], selectMaterialArray = [];

    /// <summary>Its picture on a card.</summary>
    public Sprite cardSprite;

    public bool IsLike(Thing other) => groupIndex == other.groupIndex && typeIndex == other.typeIndex;

    public void Selectable(bool select)
    {
        transform.TweenScale(select ? 1.1f : 1, 0.1f);
        GetComponentInChildren<MeshRenderer>().material = (select ? selectMaterialArray : defaultMaterialArray)[0];
    }
}
