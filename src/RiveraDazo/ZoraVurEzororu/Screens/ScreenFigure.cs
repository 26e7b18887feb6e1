namespace ZoraVurEzororu;

/// <summary>Soldiers and barracks that stand on a screen, to be looked at.</summary>
static class ScreenFigure
{
    const int Screens = 5;

    /// <param name="raise">Its pictures come so far before others.</param>
    public static GameObject Make(string template, Transform parent, int raise)
    {
        GameObject figure = Copy(ZoraVurEzororuEnter.allPrefabs.GetPrefab(template), Vector3.zero, Rotation.identity, parent);
        foreach (Transform part in figure.GetComponentsInChildren<Transform>(true)) part.gameObject.layer = Screens;
        foreach (SpriteRenderer picture in figure.GetComponentsInChildren<SpriteRenderer>(true)) picture.sortingOrder += raise;
        if (figure.TryGetComponent(out CharacterBase unit)) unit.enabled = false;
        return figure;
    }

    /// <summary>Its place among the screen's own measures, a moment later.</summary>
    public static void Settle(GameObject figure, Vector3 place, float scale, float turn) => Tweens.Later(0.1f, () =>
    {
        figure.transform.localPosition = place;
        figure.transform.localScale = Vector3.one * scale;
        figure.transform.localEulerAngles = new Vector3(0, turn, 0);
    }).TiedTo(figure);
}
