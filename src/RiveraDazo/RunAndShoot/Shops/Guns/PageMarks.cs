namespace RunAndShootEnter;

/// <summary>A dot for each page.</summary>
static class PageMarks
{
    public static Image Make(GameObject template, Transform parent)
    {
        GameObject mark = Copy(template, parent);
        mark.transform.localScale = Vector3.one;
        mark.SetActive(true);
        return mark.GetComponent<Image>();
    }

    /// <param name="colors">Of another page, and of this one.</param>
    public static void Show(List<Image> marks, int page, Color[] colors)
    {
        for (int i = 0; i < marks.Count; i++) marks[i].color = colors[i == page ? 1 : 0];
    }
}
