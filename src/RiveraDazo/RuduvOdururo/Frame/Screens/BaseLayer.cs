/*
 * Marks the layers that UIManager's ShowLayer, HideLayer and GetLayer accept, adding nothing to
 * ShownLayer.
 */
namespace RuduvOdururoEnter;

public class BaseLayer : RiveraDazo.Kits.ShownLayer;
