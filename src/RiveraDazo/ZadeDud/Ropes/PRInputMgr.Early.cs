namespace RiveraDazo.ZadeDud;

/// <summary>
/// While he swims no end leaves its peg. One that is pulled all the same goes with the finger, but hangs where it hung until he rests: only then it is
/// taken off, and dropped where the finger is or has let go.
/// </summary>
public partial class PRInputMgr
{
    /// <summary>Half the width of what a finger can touch of a peg.</summary>
    const float Finger = 0.46f;

    PRSingleHandle early;
    PRSingleNode earlyPeg;

    /// <summary>Where the finger is, on the screen.</summary>
    Vector2 earlyPoint;
    bool isLetGo;

    /// <summary>Also one that is off.</summary>
    PRSingleNode PegBelow(Vector2 position)
    {
        Vector2 place = Cam.ScreenToWorldPoint(position);
        return PegAt(position).Exists(out PRSingleNode peg) ? peg : referee.nodeList.Find(one => one.gameObject.activeSelf && MathF.Abs(one.Pos.x - place.x) <= Finger && MathF.Abs(one.Pos.y - place.y) <= Finger);
    }

    void Await(PRSingleNode peg, Vector2 position)
    {
        (early, earlyPeg, earlyPoint, isLetGo) = (peg.linkedHandleList[0], peg, position, false);
        Pull(early, peg, position);
    }

    void LetGoEarly()
    {
        isLetGo = true;
        if (!PegBelow(earlyPoint).Exists(out PRSingleNode goal) || goal == earlyPeg) PutBack();
        else early.UpdateHandlePos(goal.Pos, earlyPeg.Pos);
    }

    void PutBack()
    {
        if (early != null) earlyPeg.Glide(early);
        early = null;
    }

    public override void Update()
    {
        if (early == null) return;
        if (!CanDrag || referee.isEnterBoss) PutBack();
        else if (earlyPeg.isOn)
        {
            early = null;
            Take(earlyPeg);
            Follow(earlyPoint);
            if (isLetGo) LetGo();
        }
    }
}
