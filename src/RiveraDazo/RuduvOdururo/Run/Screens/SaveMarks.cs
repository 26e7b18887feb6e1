namespace RuduvOdururoEnter;

/// <summary>Marks on the bar of the way where the road's save points lie.</summary>
public class SaveMarks : Component
{
    /// <summary>None for the first one, at the start.</summary>
    public List<Rectangle> marks = new();

    public override void OnEnable()
    {
        RoadPool road = RoadPool._instance;
        float width = ((Rectangle)transform).rect.width;
        for (int i = 0; i < marks.Count; i++) marks[i].anchoredPosition = new Vector2((road.reliveList[i + 1].position.x / road.End.position.x - 0.5f) * width, 0);
    }
}
