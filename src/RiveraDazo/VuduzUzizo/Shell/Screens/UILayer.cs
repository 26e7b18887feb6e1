/*
 * Names the canvas layers that UIManager.GetLayer turns into transforms.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;

public enum UILayer { bot, mid, top }
