/*
 * Shape of a handler that takes an integer key and one untyped value.
 */
namespace vusk.MiniGameBase;

public delegate void OnEvent(int key, object param);
