/*
 * Keys by which UIData finds templates and UIManager keeps their copies.
 */
namespace HarnqShuiGuanNew;

public enum UIType { UIMain, UIStart, UIChooseLevel, UIFailed, UIHeadBar, UIInscription, UIBlood }
