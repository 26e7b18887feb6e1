using System.Collections;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>A jagged line between two places, for half a second.</summary>
public class Lightning : Component
{
    public Vector2[] posList = [];
    public LineRenderer line;
    public Vector2 pos1, pos2;
    public bool perlin = true;

    public void SetLight(Vector3 position1, Vector3 position2)
    {
        (pos1, pos2) = (position1, position2);
        line = GetComponent<LineRenderer>();
        StartTask(Draw());
        Destroy(gameObject, 0.5f);
    }

    IEnumerator Draw()
    {
        while (true)
        {
            posList = new Vector2[10];
            line.points.Clear();
            for (int i = 0; i < posList.Length; i++)
            {
                // Kept: the last point lies a tenth before the end.
                posList[i] = pos1 + (pos2 - pos1) * (i / 10f);
                if (perlin) posList[i].y += Chance.value * Chance.Range(-1f, 1f);
                line.points.Add(posList[i]);
            }
            yield return Wait.FrameEnd;
        }
    }
}
