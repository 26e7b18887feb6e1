using System.Globalization;
using System.IO;
using System.Text.RegularExpressions;
using RiveraDazo.Kits;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

/// <summary>What the app knows of its player, kept in a file of its own.</summary>
public abstract class ISerializableData : IData, IKeptData
{
    static readonly Regex version = new("\"_dataVersion\":([0-9]+)", RegexOptions.CultureInvariant);

    public int _dataVersion;
    string _filePath;

    /// <summary>Set it after each change: the frame then ends with a new file.</summary>
    public bool IsDataDirty { get; set; }

    public string filePath => _filePath ??= ResourceLoad.GetLocalDataPath() + "/" + GetType().Namespace + "/" + GetType().Name + "_" + GetFileMark() + ".local";

    /// <summary>Files of another version are not read, and the next one takes their place.</summary>
    public virtual int GetDataVersion() => 20210715;

    public abstract void Init();

    /// <summary>Part of the file's name.</summary>
    public virtual string GetFileMark() => "";

    public virtual void Serialize()
    {
        bool isSuccess = true;
        try
        {
            _dataVersion = GetDataVersion();
            ResourceLoad.SaveJson(this, filePath);
            IsDataDirty = false;
        }
        catch (Exception e)
        {
            Log.Error("Serialize fail:" + filePath + " exception:" + e.Message);
            isSuccess = false;
        }
        OnSerializeResult(isSuccess);
    }

    public virtual void OnSerializeResult(bool isSuccess) { }

    public virtual void Deserialize()
    {
        bool isSuccess = false;
        try
        {
            string text = File.Exists(filePath) ? File.ReadAllText(filePath) : "";
            if (version.Match(text) is { Success: true } found && int.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture) == GetDataVersion())
            {
                RecordJson.Fill(text, this);
                isSuccess = true;
            }
        }
        catch (Exception e) { Log.Error("Serialize fail:" + filePath + " exception: " + e.Message); }
        OnDeserializeResult(isSuccess);
    }

    /// <summary>The place to set the start values when nothing could be read.</summary>
    public virtual void OnDeserializeResult(bool isSuccess) { }
}
