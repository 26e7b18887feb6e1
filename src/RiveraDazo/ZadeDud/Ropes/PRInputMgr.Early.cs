namespace RiveraDazo.ZadeDud;

/// <summary>
/// While he swims no end leaves its peg. Those that are pulled all the same go with the finger, but hang where they hung until he rests: only then one
/// after another is taken off, and dropped where the finger is or has let go.
/// </summary>
public partial class PRInputMgr
{
    /// <summary>Half the width of what a finger can touch of a peg.</summary>
    const float Finger = 0.46f;

    sealed class Early(PRSingleNode peg)
    {
        public readonly PRSingleNode peg = peg;
        public readonly PRSingleHandle end = peg.linkedHandleList[0];

        /// <summary>Where the finger is, on the screen.</summary>
        public Vector2 point;
        public bool isLetGo;
    }

    /// <summary>In the order in which they were pulled. Only the last may still be in the hand.</summary>
    readonly List<Early> early = [];

    Early held => early.LastOrDefault(one => !one.isLetGo);

    /// <summary>Also one that is off.</summary>
    PRSingleNode PegBelow(Vector2 position)
    {
        Vector2 place = Cam.ScreenToWorldPoint(position);
        return PegAt(position).Exists(out PRSingleNode peg) ? peg : referee.nodeList.Find(one => one.gameObject.activeSelf && MathF.Abs(one.Pos.x - place.x) <= Finger && MathF.Abs(one.Pos.y - place.y) <= Finger);
    }

    void Carry(Early one, Vector2 position)
    {
        one.point = position;
        Pull(one.end, one.peg, position);
    }

    void LetGo(Early one)
    {
        one.isLetGo = true;
        if (!PegBelow(one.point).Exists(out PRSingleNode goal) || goal == one.peg) PutBack(other => other == one);
        else one.end.UpdateHandlePos(goal.Pos, one.peg.Pos);
    }

    void PutBack(Predicate<Early> which)
    {
        foreach (Early one in early.FindAll(which)) one.peg.Glide(one.end);
        early.RemoveAll(which);
    }

    public override void Update()
    {
        if (early.Count == 0) return;
        Early next = early[0];
        if (!CanDrag || referee.isEnterBoss) PutBack(_ => true);
        else if (next.peg.isOn)
        {
            early.RemoveAt(0);
            Take(next.peg);
            Follow(next.point);
            if (next.isLetGo) LetGo();
        }
    }
}
