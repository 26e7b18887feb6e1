namespace basetools.DataCenterLite;

/// <summary>The base types of table fields. The end value also marks a structure.</summary>
public enum EN_DATATYPE_ID
{
    en_DATATYPE_MIN = 0,
    en_DATATYPE_INT8 = 0, en_DATATYPE_INT16, en_DATATYPE_INT32, en_DATATYPE_INT64,
    en_DATATYPE_UINT8, en_DATATYPE_UINT16, en_DATATYPE_UINT32, en_DATATYPE_UINT64,
    en_DATATYPE_FLOAT, en_DATATYPE_DOUBLE, en_DATATYPE_DATA, en_DATATYPE_STRING,
    en_DATATYPE_MAX,
}
