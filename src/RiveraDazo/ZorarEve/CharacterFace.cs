namespace ZorarEve;

/// <summary>Faces of a fighter, one of which shows.</summary>
public class CharacterFace : Component
{
    internal const int Normal = 0, Hurt = 1;

    public List<GameObject> face = new();
    public int currentFace;

    public void ChangeFace(int index)
    {
        currentFace = index;
        for (int i = 0; i < face.Count; i++) face[i].SetActive(i == index);
    }
}
