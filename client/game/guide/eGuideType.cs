namespace Tessaroon.Client;

/// <summary>The kind of a tutorial step.</summary>
public enum eGuideType : byte
{
    Freedom = 0,
    Dialog = 1,
    BlackTransitions = 2,
    MoveToGrid = 3,
    ButtonClick = 4,
    TransparentCover = 5,
    BlackBgTextDesc = 6,
    MoveToBuilding = 7,
    JumpChapter = 8,
    OpenChangeName = 9,
    BattleOperate = 10,
    HideBattle = 11,
    BlackBgTextGuideTarget = 12,
    StartBattle = 13,
}
