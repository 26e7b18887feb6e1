using System.Collections;

namespace BallSmash;

/// <summary>Stacks the layers, each turned a little further than the one above, and puts the plate below them.</summary>
public class RoadBuilder : Component
{
    /// <summary>Layers to be seen at first. Each break shows one more.</summary>
    const int Visible = 40;

    /// <summary>Takes the place of the level's shape.</summary>
    public GameObject m_prefBrick;

    public GameObject m_prefFinish;

    /// <summary>The pole in the middle.</summary>
    public Transform m_objCylinder;

    /// <summary>Above all layers and the plate.</summary>
    public Transform m_objCore;

    public int m_selectLevel = -1;

    /// <summary>Metres from one layer to the next.</summary>
    public float m_offset = 0.28f;

    /// <summary>Radians from one layer to the next.</summary>
    public float m_rotateStep = 2;

    [NotStored] public List<int> m_mask = [.. new int[10]];
    [NotStored] public GameObject m_currShape;

    /// <summary>Where the layer built last lies.</summary>
    [NotStored] public Vector3 tempDown;

    RunningTask building;

    /// <returns>How many layers there will be; they come one a frame.</returns>
    public int Build(int seed, Skin skin, GameObject shape)
    {
        m_currShape = shape;
        Clear();
        List<List<int>> masks = BallSmashLevelEnter.Ins.GetBrickList();
        if (building is not null) StopTask(building);
        building = StartTask(BuildLayers(masks, seed, skin));
        return masks.Count;
    }

    IEnumerator BuildLayers(List<List<int>> masks, int seed, Skin skin)
    {
        for (int i = 0; i < masks.Count; i++)
        {
            tempDown = BuildSector(i, masks.Count, seed, masks[i], skin.colObj1, skin.colObj2, skin.colWall);
            if (i == masks.Count - 1) Complete(masks.Count, skin);
            yield return null;
        }
    }

    void Complete(int count, Skin skin)
    {
        CreateFinish(tempDown + Vector3.down * m_offset, Color.Lerp(Color.white, skin.colBall, 0.4f));
        float length = m_offset * (count + 4) / 2;
        m_objCylinder.localScale = new Vector3(1, length, 1);
        m_objCylinder.localPosition = new Vector3(0, 3 * m_offset - length, 0);
    }

    public Vector3 BuildSector(int index, int count, int seed, List<int> mask, Color c1, Color c2, Color wall)
    {
        m_mask = mask;
        Figure layer = CreateFigure(Vector3.down * (m_offset * index), m_rotateStep * index);
        layer.SetMask(Color.Lerp(c1, c2, index / MathF.Max(count - 1, 1)), wall, mask);
        layer.transform.localScale = Vector3.one * GetScale(index, count, seed);
        layer.gameObject.SetActive(index < Visible);
        return layer.transform.localPosition;
    }

    /// <param name="position">Below the core.</param>
    /// <param name="angle">Radians.</param>
    public Figure CreateFigure(Vector3 position, float angle)
    {
        GameObject layer = Copy(m_prefBrick != null ? m_prefBrick : m_currShape, m_objCore);
        layer.transform.SetLocalPose(position, Rotation.AngleAxis(angle * 180 / MathF.PI, Vector3.up));
        return layer.GetComponent<Figure>();
    }

    /// <summary>The layers are wider and narrower along a wave, from 0.9 to 1.1.</summary>
    public float GetScale(int index, int count, int seed)
    {
        Chance.State kept = Chance.state;
        Chance.Seed(seed);
        float waves = Chance.Range(0f, 10f), from = Chance.Range(0f, MathF.PI);
        Chance.state = kept;
        return 1 - 0.1f * MathF.Sin(from + MathF.PI * waves * index / count);
    }

    public void CreateFinish(Vector3 position, Color color)
    {
        GameObject plate = Copy(m_prefFinish, m_objCore);
        plate.transform.localPosition = position;
        if (plate.TryGetComponent(out FinishLine finish)) finish.SetColor(color);
    }

    /// <summary>Shows the next layer.</summary>
    public void UpdateVisible()
    {
        foreach (Transform child in m_objCore)
            if (!child.gameObject.activeSelf)
            {
                child.gameObject.SetActive(true);
                return;
            }
    }

    public void HideUnvisible()
    {
        for (int i = 30; i < m_objCore.childCount; i++) m_objCore.GetChild(i).gameObject.SetActive(false);
    }

    /// <returns>The place of the highest layer that is whole; a broken one has no segments left.</returns>
    public Vector3 TopFigurePos()
    {
        foreach (Transform child in m_objCore)
            if (child.gameObject.activeSelf && child.childCount > 0) return child.position;
        return Vector3.zero;
    }

    public void Clear()
    {
        foreach (Transform child in m_objCore) Destroy(child.gameObject);
    }
}
