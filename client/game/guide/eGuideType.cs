namespace Tessaroon.Client;

/// <summary>The kind of a tutorial step.</summary>
public enum eGuideType : byte
{
    Freedom = GuideSteps.Freedom,
    Dialog = GuideSteps.Dialog,
    BlackTransitions = GuideSteps.GoHome,
    MoveToGrid = GuideSteps.GoToPlot,
    ButtonClick = GuideSteps.Tap,
    TransparentCover = GuideSteps.Cover,
    BlackBgTextDesc = GuideSteps.Words,
    MoveToBuilding = GuideSteps.GoToBuilding,
    JumpChapter = GuideSteps.GoToChapter,
    OpenChangeName = GuideSteps.ChooseName,
    BattleOperate = GuideSteps.Swap,
    HideBattle = GuideSteps.EndFight,
    BlackBgTextGuideTarget = GuideSteps.LookAt,
    StartBattle = GuideSteps.BeginFight,
}
