namespace basetools.DataCenterLite;

/// <summary>Takes the records and index entries of a data file; it knows their structures.</summary>
public interface IDataObjectCreator
{
    bool OnCreateDataObject(int iFileID, IDataChunk pDataChunk, int iObjNums);
    bool OnCreateIndexObject(int iFileID, int iIndexID, IDataChunk pDataChunk, int iObjNums);
    string GetLastError();
}
