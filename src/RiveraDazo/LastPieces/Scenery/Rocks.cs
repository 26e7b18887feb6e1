namespace LastPiecesEnter;

/// <summary>Shows the rock of the level, and none of the others.</summary>
public class Rocks : Component
{
    public override void OnEnable()
    {
        string wanted = LastPiecesEnter.Instance.levelGO.GetComponent<TowerRock>().rock;
        foreach (Transform one in transform) one.gameObject.SetActive(one.name == wanted);
    }
}
