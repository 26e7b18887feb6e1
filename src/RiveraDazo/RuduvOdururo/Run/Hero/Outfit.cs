namespace RuduvOdururoEnter;

/// <summary>How skins and guns are worn, on the road and at home.</summary>
static class Outfit
{
    /// <summary>The coat of each skin.</summary>
    static readonly int[] coats = [0, 1, 2, 0, 3, 0, 0, 0, 0, 0, 0];

    /// <param name="pieces">One for each skin. An unknown skin shows none and keeps the coat.</param>
    public static void Wear(int skin, Renderer body, Material[] materials, Renderer[] pieces)
    {
        for (int i = 0; i < pieces.Length; i++) pieces[i].enabled = i == skin;
        if (skin >= 0 && skin < coats.Length) body.sharedMaterial = materials[coats[skin]];
    }

    /// <summary>The guns of a holder's first child.</summary>
    public static void Collect(Transform holder, int layer, List<GameObject> into) => Take(holder.GetChild(0), layer, into);

    /// <summary>All models below an object.</summary>
    public static void Take(Transform parent, int layer, List<GameObject> into)
    {
        into.Clear();
        foreach (Transform gun in parent)
        {
            gun.gameObject.layer = layer;
            into.Add(gun.gameObject);
        }
    }

    /// <param name="gun">From 1.</param>
    public static void Hold(List<GameObject> guns, int gun)
    {
        for (int i = 0; i < guns.Count; i++) guns[i].SetActive(i == gun - 1);
    }
}
