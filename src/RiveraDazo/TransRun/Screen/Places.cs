using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Who was first, second, third and last, from left to right.</summary>
public class Places : Component
{
    const float Apart = 170, Delay = 0.12f;

    /// <summary>By racer; each has a label for his place.</summary>
    public Rectangle[] racers = [];

    public void Show(WorldManager world)
    {
        gameObject.SetActive(true);
        IEnumerable<EControlType> order = Enum.GetValues<EControlType>().OrderByDescending(type => type == world.First).ThenByDescending(type => world.RideOf(type).transform.position.z);
        foreach ((int place, EControlType type) in order.Index())
        {
            Rectangle racer = racers[(int)type];
            racer.anchoredPosition = new Vector2((place - 1.5f) * Apart, 0);
            racer.GetComponentInChildren<Label>().text = (place + 1).ToString();
            racer.localScale = Vector3.zero;
            racer.TweenScale(type == EControlType.Player ? 1.3f : 0.9f, 0.35f).Delay(place * Delay).Ease(Ease.BackOut);
        }
    }
}
