using System.Collections;

namespace vuskDaroRavuve.Scripts;

public partial class StepCtrl
{
    const float FromAbove = 5;

    /// <summary>So few stalks are hard to find and to hit.</summary>
    const int Last = 12;

    /// <summary>Where the grid of the field meets a piece of the crop area, each place a little beside it.</summary>
    IEnumerable<Vector3> Places()
    {
        Vector3 center = cropArea.position, scale = cropArea.localScale;
        Rotation rotation = cropArea.rotation;
        // The area is drawn as a plane, which measures ten metres.
        float width = 10 * scale.x, depth = 10 * scale.z;
        for (float z = -depth / 2; z < depth / 2; z += cropSpan)
            for (float x = -width / 2; x < width / 2; x += cropSpan)
                if (Physics.Raycast(center + rotation * new Vector3(x, FromAbove, z), Vector3.down, out RayHit hit, 2 * FromAbove, cropAreaLayerMask))
                    yield return hit.point + Chance.onUnitSphere * (cropSpan * 0.2f);
    }

    IEnumerator CreateCrops(Action completion)
    {
        foreach (Vector3 place in Places())
        {
            allCropCount++;
            CreateCrop(place.x, place.y, place.z);
        }
        yield return waitForUpdate;
        Log.Info("生成了" + allCropCount + " 植物！");
        completion?.Invoke();
    }

    public void CreateCrop(float x, float y, float z)
    {
        GameObject crop = GoPoolManager.Instance.Pop(cropTempletePoolName);
        crop.transform.SetParent(cropsParent);
        crop.layer = CropLayer;
        crop.SetActive(true);
        PoolTool.Reset(crop.transform);
        crop.transform.position = new Vector3(x, y, z);
    }

    /// <summary>A scarecrow lets new stalks grow around it, where none stand.</summary>
    IEnumerator CreateCropsInsideCircle(Transform crop, Action completion, float radius)
    {
        int count = 0;
        Vector3 middle = crop.position;
        // Only those nearby can stand in the way.
        List<Vector3> standing = [.. cropsParent.Select(c => c.position).Where(p => Vector3.Distance(p, middle) < radius + cropSpan)];
        foreach (Vector3 place in Places().Where(p => Vector3.Distance(p, middle) <= radius && !standing.Exists(s => Vector3.Distance(s, p) <= cropSpan)).ToList())
        {
            allCropCount++;
            count++;
            CreateCrop(place.x, place.y, place.z);
            Transform grown = cropsParent.GetChild(cropsParent.childCount - 1);
            grown.localScale = new Vector3(1, 0.1f, 1);
            grown.TweenScale(Vector3.one, 0.5f).Ease(Ease.BackOut);
        }
        yield return waitForUpdate;
        Log.Info("生成了" + count + " 植物！");
        completion?.Invoke();
    }

    /// <summary>What the player has cut here is worth, in crops.</summary>
    public int Worth(EffOffUpgradeData efficiency, LevelStepData row) => (int)(efficiency.Efficient * (row.Crop * (float)playerCropCount / allCropCount));

    /// <summary>Books a crop that a cutter has touched, and lets it fly into the machine.</summary>
    public void Harvest(Crop crop, Role role, Scissor scissor, CropType cropType)
    {
        // Two cutters may touch it in the same step.
        Transform stalk = crop.transform;
        if (!IsStanding(stalk)) return;
        stalk.gameObject.layer = DefaultLayer;
        // Below the cutter it would become part of the harvester's body.
        crop.myCollider.enabled = false;
        stalk.SetParent(scissor.transform);
        stalk.TweenScale(Vector3.zero, 0.4f);
        stalk.TweenLocalPosition(Vector3.zero, 0.4f).OnEnd(() => Destroy(stalk.gameObject));
        switch (cropType)
        {
            case CropType.SCARECROW: StartTask(CreateCropsInsideCircle(stalk, null, crop.Radius)); break;
            case CropType.BUFF: Apply(crop, role); break;
            case CropType.SunFlower: role.ToSpeedUp(); break;
        }
        bool isNormal = cropType == CropType.Normal, isPlayer = role == player;
        if (!isNormal) crop.Burst();
        if (!isNormal && isPlayer) playerHarvestSunFlowerCount++;
        role.Harvest();
        if (isNormal)
        {
            allHarvestCount++;
            if (isPlayer) playerCropCount++;
            else enemyCropCount++;
        }
        if (isPlayer)
        {
            CsMessageManager.sendMessage(GameEvent.PLAYER_CROP_CHANGED, Worth(effData, levelStepData));
            CsMessageManager.sendMessage(GameEvent.PLAYER_START_HARVEST);
        }
        if (isNormal && allCropCount - allHarvestCount == Last)
            foreach (Crop left in cropsParent.GetComponentsInChildren<Crop>()) left.StandOut();
        if (allHarvestCount < allCropCount || isEnded) return;
        Log.Info("allCropCount:" + allCropCount + ", playerCropCount:" + playerCropCount + ",enemyCropCount:" + enemyCropCount + ", sunFlowerCount:" + sunFlowerCount);
        GameEnd();
    }

    static void Apply(Crop crop, Role role)
    {
        if (crop.addTime != Crop.Off) CsMessageManager.sendMessage(GameEvent.CROP_ADD_TIME, crop.addTime);
        if (crop.effectTime == Crop.Off) return;
        if (crop.scaleEffect != Crop.Off) role.OnScaleUp(crop.scaleEffect, crop.effectTime);
        if (crop.speedUp > 0) role.OnSpeedUpBuff(crop.speedUp, crop.effectTime);
        if (crop.speedDown > 0) role.OnSpeedDownBuff(crop.speedDown, crop.effectTime);
    }
}
