using System.Text.RegularExpressions;

/// <summary>The older text with links, which are blue and not underlined. Its pictures are images below it, in their order.</summary>
[ScriptSlots]
public class LinkImageText : LinkText
{
    protected override string linkColor => "blue";

    public override void UpdateQuadImage()
    {
        m_OutputText = GetOutputText(text);
        m_ImagesPool.RemoveAll(image => image == null);
        if (m_ImagesPool.Count == 0) GetComponentsInChildren(true, m_ImagesPool);
        places.Clear();
        foreach (Match picture in s_ImageRegex.Matches(m_OutputText))
        {
            if (places.Count == m_ImagesPool.Count) m_ImagesPool.Add(MakeImage());
            Image image = m_ImagesPool[places.Count];
            image.rectangle.sizeDelta = SizeOf(picture);
            image.enabled = true;
            places.Add(picture.Index);
        }
        HideImage();
    }

    Image MakeImage()
    {
        var made = new GameObject("Image", typeof(Image)) { layer = gameObject.layer };
        made.transform.SetParent(transform, false);
        return made.GetComponent<Image>();
    }

    /// <summary>Switches off the images that the text has no place for.</summary>
    public void HideImage()
    {
        for (int i = places.Count; i < m_ImagesPool.Count; i++) m_ImagesPool[i].enabled = false;
    }
}
