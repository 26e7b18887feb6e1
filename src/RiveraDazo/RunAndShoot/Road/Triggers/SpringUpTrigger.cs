namespace RunAndShootEnter;

/// <summary>Throws up who steps on it: the hero and chasing monsters.</summary>
public class SpringUpTrigger : Component
{
    /// <summary>From here on it is a big jump.</summary>
    const float Big = 30;

    /// <summary>Units a second, upwards and forwards.</summary>
    public float springUpSpeed = 30, SpringForwardSpeed = 25;

    /// <summary>Of his running speed, while he flies.</summary>
    public float playerSpeedPercent = 1;
    public Transform GoldStartTransform;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Player")
        {
            SceneControl.Instance.playerSpeedPercent = playerSpeedPercent;
            PlayerController.Instance.Jump(springUpSpeed, springUpSpeed < Big);
            if (springUpSpeed >= Big) SoundSys.Instance.PlaySoundByType(SoundType.BigJumpStart);
        }
        else if (other.gameObject.layer == Layer.MonsterAI && other.GetComponent<AbstractMonsterAI>().Exists(out AbstractMonsterAI monster)) monster.Jump(springUpSpeed);
    }

    /// <summary>Places for coins along a flight.</summary>
    /// <param name="fHeight">Of its highest point above its start.</param>
    /// <param name="CutDistance">The points share only the first <paramref name="CutDistanceValue"/> of the way.</param>
    public static List<Vector3> GetGoldPoints(Vector3 startPos, int iPointNum, float fDistance, float fHeight, bool CutDistance, float CutDistanceValue)
    {
        if (iPointNum < 2) return [startPos];
        var points = new List<Vector3>();
        float half = fDistance / 2, way = CutDistance ? CutDistanceValue : fDistance;
        // Kept: five more than asked, past the landing.
        for (int i = 0; i <= iPointNum + 4; i++)
        {
            float along = way * i / (iPointNum - 1), off = along - half;
            points.Add(startPos + new Vector3(0, fHeight - fHeight / (half * half) * off * off + 0.8f, along));
        }
        return points;
    }
}
