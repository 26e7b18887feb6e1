/*
 * Adds nothing to Path but a type of its own.
 */
namespace ZAZIzeves.MapScripts;

public class PathMap : Path;
