/*
 * Slides the whole field so that its lowest bubbles hang at a fitting height. MoveLevelUp leads
 * into the banner before play, while MoveLevelDown adjusts the field without touching the status.
 * Both run MoveUpDownCor, which gathers heights, works out the way and then moves the cells frame
 * by frame.
 */
using System.Collections;

namespace DadorevUvurazEnter;

partial class creatorBall
{
    /// <summary>How low the field may hang.</summary>
    const float Lowest = -1.3f;

    public void MoveLevelUp()
    {
        Log.Info("move up");
        StartTask(MoveUpDownCor(false));
    }

    public RunningTask MoveLevelDown() => StartTask(MoveUpDownCor(true));

    IEnumerator MoveUpDownCor(bool inGameCheck)
    {
        // Start begins this task before it has made the cells and bubbles; the wait lets it
        // finish.
        yield return Wait.Seconds(0.1f);
        if (!inGameCheck) status = GameState.WaitForPopup;
        levelMoving = true;
        mainscript.Instance.BlockGame(default);
        Transform top = mainscript.Instance.TopBorder;
        var heights = new List<float>();
        bool needsRow = false;
        foreach (Transform child in Meshes.transform)
        {
            float y = child.position.y;
            if (!inGameCheck)
            {
                if (y < Lowest) heights.Add(y);
                continue;
            }
            if (child.GetComponent<Ball>().Exists(out Ball ball) && (ball.Destroyed || ball.falling)) continue;
            if (y > Lowest && top.position.y > 5) heights.Add(y);
            else if (y < -0.3f)
            {
                heights.Add(y);
                needsRow = true;
            }
        }
        if (heights.Count > 0)
        {
            if (needsRow) AddMesh();
            // In play the lowest bubble ends at 0.2: from -2 the field rises 2.2, from 1 it sinks
            // 0.8.
            float way = (inGameCheck ? 1.5f : 2.5f) + Lowest - heights.Min();
            Vector3 start = cells.position, goal = start + Vector3.up * way;
            // Here speed is a duration that grows while the field moves, so the slide takes about
            // 1.5 seconds.
            float began = Clock.time, speed = 0.5f;
            // Down only until the top is in sight again.
            float lowest = start.y + 6 - top.position.y;
            bool isOver = inGameCheck && way <= 0 && lowest >= start.y || MathF.Abs(way) < 0.01f;
            while (!isOver)
            {
                yield return Wait.FrameEnd;
                speed += Clock.deltaTime / 1.5f;
                float share = Maths.Clamp01((Clock.time - began) / speed);
                Vector3 place = Vector3.Lerp(start, goal, share);
                isOver = share >= 1;
                if (inGameCheck && way < 0 && place.y <= lowest)
                {
                    place.y = lowest;
                    isOver = true;
                }
                cells.position = place;
            }
        }
        levelMoving = false;
        if (status == GameState.WaitForPopup) status = GameState.PrePlayBanner;
    }
}
