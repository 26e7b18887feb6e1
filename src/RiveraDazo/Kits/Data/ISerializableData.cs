using System.Globalization;
using System.Text.RegularExpressions;

namespace RiveraDazo.Kits;

/// <summary>
/// Data that the client keeps for a game, as JSON with # in place of double quotes. So its texts cannot hold a #.
/// </summary>
public abstract class ISerializableData : IKeptData
{
    static readonly Regex version = new("\"_dataVersion\":([0-9]+)", RegexOptions.CultureInvariant);

    public int _dataVersion;

    /// <summary>Set it after each change of a kept value.</summary>
    public bool IsDataDirty { get; set; }

    /// <summary>The game's entry: what it has from the client, and where it takes what is to be kept.</summary>
    protected abstract string received { get; }
    protected abstract void Send(string text);

    public virtual int GetDataVersion() => 20210716;
    public abstract void Init();
    public virtual string GetFileMark() => "";

    public virtual void Serialize()
    {
        try
        {
            _dataVersion = GetDataVersion();
            Send(RecordJson.Write(this).Replace('"', '#'));
            IsDataDirty = false;
        }
        catch (Exception e)
        {
            Log.Warning(GetType().Name + " could not be kept: " + e.Message);
            OnSerializeResult(false);
            return;
        }
        OnSerializeResult(true);
    }

    public virtual void OnSerializeResult(bool isSuccess) { }

    /// <summary>Takes over what the client has, when it was written by this version.</summary>
    public virtual void Deserialize()
    {
        bool isSuccess = false;
        try
        {
            string text = (received ?? "").Replace('#', '"');
            // Kept: no error, whatever was read.
            Log.Info("读取数据: " + text);
            if (version.Match(text) is { Success: true } found && int.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture) == GetDataVersion())
            {
                RecordJson.Fill(text, this);
                isSuccess = true;
            }
        }
        catch (Exception e) { Log.Warning(GetType().Name + " could not be read: " + e.Message); }
        Log.Info("isParseSuccess:" + isSuccess);
        OnDeserializeResult(isSuccess);
    }

    /// <summary>The place to set the start values when nothing could be read.</summary>
    public virtual void OnDeserializeResult(bool isSuccess) { }
}
