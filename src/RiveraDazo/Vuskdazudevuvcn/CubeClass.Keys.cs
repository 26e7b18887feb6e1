/*
 * Lets the keyboard edit the chosen block: delete it, lock it, give it a key or push it by one
 * cell. Update hands lock and key presses to TurnLock and AddKey, and a permitted move to Push.
 * Push changes the model at once while the object glides after it, and isMove shuts out further
 * keys until the glide ends.
 */
namespace vuskdazudevuvcn;

public partial class CubeClass
{
    static readonly (Key letter, Key arrow, int dir)[] moveKeys = [(Key.W, Key.Up, 1), (Key.S, Key.Down, -1), (Key.A, Key.Left, 2), (Key.D, Key.Right, -2)];

    public override void Update()
    {
        if (level.nowClick != this || isMove) return;
        if (Input.GetKeyDown(Key.Delete))
        {
            level.btl.ShowAllBlocks();
            endData?.DelCube(this);
            level.DeleteCube(this);
            return;
        }
        if (Input.GetKeyDown(Key.U)) TurnLock();
        if (Input.GetKeyDown(Key.K)) AddKey();
        // The first pressed key in the table's order ends the search, even if its move is refused,
        // so two keys never make a diagonal step.
        foreach ((Key letter, Key arrow, int dir) in moveKeys)
        {
            if (!Input.GetKeyDown(letter) && !Input.GetKeyDown(arrow)) continue;
            if (letter == Key.W) Log.Info("点击到了:" + TuoType);
            if (CanCubeMoveWASD(dir)) Push(dir);
            return;
        }
    }

    /// <summary>
    /// A new lock wants as many keys as there are now: with 2 keys SuoNum becomes 2, and a key
    /// added later does not raise it.
    /// </summary>
    void TurnLock()
    {
        if (TuoType == Locked)
        {
            (TuoType, SuoNum) = (Free, 0);
            // Destroyed in place of hidden, or the next lock would lie over this one and stay when that is opened.
            if (transform.Find("Suo(Clone)").Exists(out Transform mark)) DestroyNow(mark.gameObject);
        }
        else if (TuoType is 1 or 2) Log.Error("无法上锁不是自由拖拽类型,TuoType:" + TuoType);
        else if (level.yaoshiNum == 0) Log.Error("没有钥匙,不能锁定");
        else
        {
            (TuoType, SuoNum) = (Locked, level.yaoshiNum);
            Attach(suoObj, 180);
        }
    }

    void AddKey()
    {
        if (TuoType == Locked)
        {
            Log.Error("无法添加钥匙,这个是上锁的方块" + TuoType);
            return;
        }
        // A block has one key at most, and a lock must not want more keys than there are.
        if (SuoType == 1) return;
        level.yaoshiNum++;
        SuoType = 1;
        Attach(yaoshiObj, 0);
    }

    void Push(int dir)
    {
        level.btl.ShowAllBlocks();
        isMove = true;
        // Saved first, because CubeMovePos overwrites shujuPos and the step needs the place where
        // it began.
        Vector3 from = shujuPos;
        transform.TweenPosition(CubeMovePos(dir), 0.25f).OnEnd(() => isMove = false);
        level.MarkBlocks();
        level.AddStep(this, from, dir);
    }
}
