/*
 * Tells how Location stands: its Start gives Starting or Failed.
 */
namespace Engine;

/// <summary>
/// Stopped is zero, so an unset state reads as Stopped.
/// </summary>
public enum LocationState { Stopped, Starting, Running, Failed }
