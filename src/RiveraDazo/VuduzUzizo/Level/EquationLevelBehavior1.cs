namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A balance. It is solved when there is no weight on either pan, whatever lies there.</summary>
public class EquationLevelBehavior1 : GlidingLevelBehavior
{
    static readonly string[] poses = ["LeftWin", "Balance", "LeftLose"];

    public List<int> ItemWeight;

    /// <summary>0: the left pan is lighter, 1: they are alike, 2: it is heavier.</summary>
    [NotStored] public int State;

    protected override void Jugde(int id)
    {
        SpriteRenderer pan = Targets.Find(pan => Lies(id, pan));
        if (pan != null) Glide(id, pan.transform, Check);
    }

    bool Lies(int id, SpriteRenderer pan) => Items[id].bounds.Intersects(pan.bounds);

    int Weight(SpriteRenderer pan)
    {
        int sum = 0;
        for (int i = 0; i < Items.Count; i++)
            if (Lies(i, pan)) sum += ItemWeight[i];
        return sum;
    }

    void Check()
    {
        int left = Weight(Targets[0]), right = Weight(Targets[1]);
        State = 1 + Math.Sign(left - right);
        for (int i = 0; i < poses.Length; i++) transform.Find(poses[i]).gameObject.SetActive(i == State);
        Transform pose = transform.Find(poses[State]), first = pose.Find("Pos1"), second = pose.Find("Pos2");
        for (int i = 0; i < Items.Count; i++)
        {
            if (Lies(i, Targets[0])) Items[i].transform.position = first.position;
            if (Lies(i, Targets[1])) Items[i].transform.position = second.position;
        }
        if (left == 0 && right == 0) Solve();
    }
}
