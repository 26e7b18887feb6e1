using System.Collections;

namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    /// <summary>Draws blocks for the free tiles, and lets them in one after the other.</summary>
    public void CreatCube()
    {
        if (dikuaiList.Count == 0)
        {
            Log.Error("先创建地图");
            return;
        }
        reSetInfo(false);
        if (!isEndPosColor && !AddEndPos())
        {
            Log.Error("终点创建失败,看具体红色log");
            return;
        }
        level.isCreatCube = true;
        if (needKongdiNum == 0)
        {
            Log.Error("需要的空地为0");
            return;
        }
        List<createCube> active = level.CubeTypeList.Where(type => type.randomWeightBase != 0).ToList();
        if (active.Count == 0)
        {
            Log.Error("所有方块权重都为0");
            return;
        }
        if (nowKongdiNum - active.Sum(type => type.needDikuaiNum) < needKongdiNum)
        {
            Log.Error("有权重的方块相加需要占地地块大于最低空值地块");
            return;
        }
        DrawTypes(active);
        isCreateCube = true;
        Work(CreatCubeIEn());
    }

    void DrawTypes(List<createCube> active)
    {
        CubeTypeList.Clear();
        for (int free = nowKongdiNum; free > needKongdiNum; free -= CubeTypeList[^1].needDikuaiNum)
        {
            int sum = 0;
            List<createCube> fitting = active.Where(type => free - type.needDikuaiNum > needKongdiNum).ToList();
            foreach (createCube type in fitting)
            {
                type.randomWeightMinNum = sum;
                type.randomWeightMaxNum = sum += type.randomWeightBase;
            }
            if (fitting.Count == 0)
            {
                Log.Info("没有空余地方,生成结束");
                return;
            }
            int drawn = Chance.Range(0, sum);
            CubeTypeList.Add(fitting.Find(type => drawn < type.randomWeightMaxNum));
        }
    }

    public IEnumerator CreatCubeIEn()
    {
        foreach (createCube type in CubeTypeList)
        {
            if (level.cubeNum >= CubeInfo.Wall) yield break;
            CubeClass block = MakeBlock(type, level.cubeNum, Chance.Range(0, 4));
            if (CreatCubeMovePath(block, block.name)) yield return LetIn(block);
            else
            {
                DestroyNow(block.gameObject);
                yield return null;
            }
        }
    }

    CubeClass MakeBlock(createCube type, int index, int turns)
    {
        CubeClass block = Copy(type.cubeObj, GameObject.Find("Cubeparent").transform).GetComponent<CubeClass>();
        (block.cubeType, block.index, block.roteType, block.TuoType) = (type.cubeType, index, turns, type.TuoType);
        block.name = "Cube:" + index;
        block.transform.eulerAngles = new Vector3(0, turns * 90, 0);
        block.SetBaseInfo(true);
        return block;
    }

    /// <summary>Takes a block that lies at its exit into the level, and shows it walking in.</summary>
    /// <returns>That walk; null when it stays where it is.</returns>
    Tween LetIn(CubeClass block)
    {
        level.cubeNum++;
        cubeObjList.Add(block);
        block.MovePosPath();
        Log.Warning(block.name + ",colorId:" + block.ColorId);
        block.Paint(caiZhiList[block.ColorId]);
        came?.Invoke(block);
        return block.movePath.Count == 0 ? null : block.transform.TweenPath(block.movePath.ToArray(), StepSeconds, smooth: false).Ease(Ease.Linear);
    }
}
