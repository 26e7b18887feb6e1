/*
 * Holds no data; only its type and the Serializable mark count.
 */
namespace ZizedOzoziru.QoppGame;

[Serializable]
public class StartAIData;
