/*
 * Numbers the text encodings from 0; the end value is their count.
 */
namespace basetools;

public enum EN_STRING_ENCODING { enStringEncoding_gbk, enStringEncoding_utf8, enStringEncoding_max }
