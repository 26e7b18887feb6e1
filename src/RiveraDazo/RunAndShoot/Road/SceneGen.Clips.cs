using System.Collections;

namespace RunAndShootEnter;

/// <summary>Shows roads that were built as a whole.</summary>
public partial class SceneGen
{
    public RoadClip curRoadClip;
    public float curTime;

    /// <summary>So deep an old road sinks, and a new one begins.</summary>
    public float roadRelativePos_Y = 50;

    /// <summary>Seconds.</summary>
    public float changeRoadTime = 1;

    /// <summary>That of a stage.</summary>
    public void GenerateRoadClip(int stageId, bool isSwitch)
    {
        StageInfo stage = stageConfig.GetInfo(stageId);
        GenerateRoadClip(roadListConfig.GetRoadClip(stage.roadName), isSwitch);
        _roadType = stage.roadType;
    }

    /// <param name="index">Among the stages of this type, from 1.</param>
    public void GenerateRoadClip(RoadType type, int index, bool isSwitch)
    {
        GameObject clip = roadListConfig.GetRoadClip(stageConfig.GetSpecialRoadInfo(type, index).roadName);
        _roadType = type;
        GenerateRoadClip(clip, isSwitch);
    }

    // Kept: isSwitch changes nothing.
    public void GenerateRoadClip(GameObject roadClip, bool isSwitch)
    {
        if (roadClip == null) return;
        Settle(roadClip, Vector3.zero);
        if (curRoadClip != null) Destroy(curRoadClip.gameObject);
        TakeOver(roadClip);
        roadRevivePos = curRoadClip.revivePos;
    }

    void Settle(GameObject clip, Vector3 place)
    {
        Transform t = clip.transform;
        t.SetParent(transform);
        (t.localPosition, t.localRotation, t.localScale) = (place, Rotation.identity, Vector3.one);
        clip.SetActive(true);
    }

    void TakeOver(GameObject clip)
    {
        curRoadClip = clip.GetComponent<RoadClip>();
        roadLength = curRoadClip.endPosTf.localPosition.z;
    }

    /// <summary>The old road sinks, the new one rises.</summary>
    public IEnumerator RoadClipAnimation(GameObject roadClip)
    {
        yield return null;
        if (curRoadClip != null)
        {
            Transform old = curRoadClip.transform;
            for (curTime = 0; old.localPosition.y > 1 - roadRelativePos_Y;)
            {
                Approach(old, new Vector3(0, -roadRelativePos_Y, 0));
                yield return null;
            }
            Destroy(curRoadClip.gameObject);
        }
        StartTask(RoadClipAnimation_Enter(roadClip));
    }

    // Kept: the places to come back to life stay those of the old road.
    public IEnumerator RoadClipAnimation_Enter(GameObject roadClip)
    {
        Settle(roadClip, new Vector3(0, -roadRelativePos_Y, 0));
        TakeOver(roadClip);
        yield return Wait.Seconds(0.3f);
        Transform rising = roadClip.transform;
        for (curTime = 0; rising.localPosition.y < -1;)
        {
            Approach(rising, Vector3.zero);
            yield return null;
        }
        rising.localPosition = Vector3.zero;
    }

    void Approach(Transform road, Vector3 to)
    {
        curTime += Clock.deltaTime;
        road.localPosition = Vector3.Lerp(road.localPosition, to, curTime / changeRoadTime);
    }
}
