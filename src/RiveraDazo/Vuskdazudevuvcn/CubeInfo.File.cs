/*
 * Writes the level on the bench to a JSON file and reads one back. SaveData refuses while a block
 * is astray, then gathers the block records and writes them with the grid, steps and exits.
 * Reading has two stages: Read parses and checks without changing the present level, and Take then
 * puts the result in place. Both directions need btl to be set, since the colours, blocks and
 * exits live there.
 */
using System.IO;
using System.Text;

namespace vuskdazudevuvcn;

public sealed partial class CubeInfo
{
    /// <summary>A level file, in the order of its fields.</summary>
    [Serializable]
    public class DataWrapper
    {
        /// <summary>
        /// Entry i of both lists belongs to step i, so Check refuses unequal lengths.
        /// </summary>
        public List<int> XingDongCube = new(), XingDongDir = new();
        public Serializable2DIntArray grid = new();
        public List<CubeData> cubeObjList = new();
        public List<DiKuaiData> DkDataList = new();

        /// <summary>Null when the file has none.</summary>
        public List<EndPosData> endPosData;
    }

    static string PathOf(int level) => Folders.data + "/RiveraDazo/vuskdazudevuvcn/Data/Level" + level + ".json";

    public void SaveData()
    {
        // Its cells would be read as floor, or as free.
        string astray = string.Join(", ", btl.cubeObjList.Where(block => !block.HasItsFloor()).Select(block => block.index));
        if (astray != "")
        {
            Log.Error("Not saved: block " + astray + " is off the floor or shares a tile.\nPush it back with the arrow keys, or delete it.");
            return;
        }
        // The records serve only while the text is made. Clearing first keeps those that LoadData
        // took in from being saved a second time.
        ClearData();
        foreach (CubeClass block in btl.cubeObjList) cubeDataList.Add(block.ToData());
        string path = PathOf(levelID);
        // The text is complete before the disk is touched, and only the writing below is guarded.
        string json = RecordJson.Write(new DataWrapper
        {
            XingDongCube = XingDongCube, XingDongDir = XingDongDir, grid = Serializable2DIntArray.FromMultiDimensionalArray(grid),
            cubeObjList = cubeDataList, DkDataList = DkDataList, endPosData = btl.endPosDataList,
        });
        ClearData();
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            SafeFile.Write(path, Encoding.UTF8.GetBytes(json));
            Log.Info("数据已保存到: " + path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error("The level is not saved: " + e.Message); }
    }

    /// <summary>
    /// Read finishes before Take starts, so an exception leaves the present data as it was. Tiles
    /// and blocks are not built here.
    /// </summary>
    public void LoadData(int levelID) => Take(Read(levelID));

    /// <exception cref="IOException">There is no such file, or it cannot be read.</exception>
    /// <exception cref="FormatException">It holds no level; the message says why.</exception>
    internal static DataWrapper Read(int level)
    {
        string text = File.ReadAllText(PathOf(level));
        Log.Error("jsonData:" + text);
        var file = new DataWrapper();
        RecordJson.Fill(text, file);
        Check(file);
        return file;
    }

    /// <summary>What is wrong must show before the board on the bench is gone.</summary>
    static void Check(DataWrapper file)
    {
        // Take visits each cell up to maxRow and maxCol, so a smaller grid would fail there, with
        // the old board already gone.
        if (file.grid.data.Count != maxRow || file.grid.data.Exists(row => row.col.Count != maxCol)) throw new FormatException("The level's grid is not " + maxRow + " x " + maxCol);
        if (file.XingDongCube.Count != file.XingDongDir.Count) throw new FormatException("The level has " + file.XingDongCube.Count + " steps, but " + file.XingDongDir.Count + " directions");
        int colors = instance.btl.caiZhiList.Count;
        // Type and rotation are tested first because they index cubeTypeInfo in the last test. A
        // block needs a real colour, as ReadCube uses it as an index: with 6 colours, 0 to 5 pass
        // and -1 does not.
        foreach (CubeData block in file.cubeObjList)
            if (block.type is < 0 or >= cubeSetting.Types || block.roteType is < 0 or > 3 || block.colorId < 0 || block.colorId >= colors
                || !instance.cubeTypeInfo[block.type, block.roteType].LiesOnBoard(block.posRow, block.posCol))
                throw new FormatException("Block " + block.index + " of the level has a wrong type, rotation, place or colour");
        // An exit may have a negative colour, which ReadExits shows as the plain wall. Its lists
        // need two entries, one for each axis. Wall sides and exit numbers are not tested here;
        // ReadExits skips those out of range.
        foreach (DiKuaiData exit in file.DkDataList)
            if (!IsOnBoard(exit.posRow, exit.posCol) || exit.colorIdList.Exists(color => color >= colors)
                || new[] { exit.endWallList, exit.colorIdList, exit.iceNumList, exit.endIndexList }.Any(list => list.Count != 2))
                throw new FormatException("The exit at " + exit.posRow + "_" + exit.posCol + " of the level has a wrong place, colour or list");
    }

    internal void Take(DataWrapper file)
    {
        grid = Serializable2DIntArray.ToMultiDimensionalArray(file.grid.data);
        (XingDongCube, XingDongDir, cubeDataList, DkDataList) = (file.XingDongCube, file.XingDongDir, file.cubeObjList, file.DkDataList);
        // The file holds no places for the steps, so each gets unknownPlace, which keeps this list
        // as long as the other two.
        XingDongPos.Clear();
        XingDongPos.AddRange(Enumerable.Repeat(unknownPlace, XingDongCube.Count));
        // Without exits in the file, the list on the bench stays.
        if (file.endPosData is not null) btl.endPosDataList = file.endPosData;
        // Splits the floor from what lies on it: a cell with 7 is covered by block 7, so grid
        // keeps 7 and gridBase gets 0. Values from Wall up describe the tile itself and stay in
        // both, which is why block numbers must remain below Wall.
        for (int row = 0; row < maxRow; row++)
            for (int col = 0; col < maxCol; col++) gridBase[row, col] = grid[row, col] < Wall ? 0 : grid[row, col];
        isCreatCube = true;
    }

    /// <summary>
    /// Puts in a new list instead of emptying the old one, so a DataWrapper that shares the old one
    /// keeps its blocks.
    /// </summary>
    public void ClearData() => cubeDataList = new();
}
