/*
 * Adds ways into the quest map and the world map, each of which hides the open windows before it
 * switches.
 */
namespace Tessaroon.Client;

public sealed partial class JumpManager
{
    public bool ChangeToScreenIsWorldMap =>
        ChangeToScreen is ScreenType.SELECT_GATE or ScreenType.SELECT_GATE_S2 or ScreenType.SELECT_GATE_S3;

    public void EnterQuestMineBattleScreen(bool isMask, bool isLevelInfo, int pageId, bool isEffect)
    {
        // Must stay first: when it answers true, no window has been hidden and no state changed.
        if (WarnsOfCurrent(ScreenType.SCREEN_QUEST)) return;
        WindowManager.HideAllWindow();
        // Makes OpensOnMine true for the plain map; the other case asks for the mine through its
        // state instead.
        if (!isLevelInfo) QuestMapModel.Instance.SetVureRevQuestPoint();
        var state = isLevelInfo ? QuestMapState.QuestMineBattle : QuestMapState.QuestMap;
        EnterQuestMap(new() { QuestMapState = state, IsEffect = isEffect, pageId = pageId }, isMask);
    }

    public void JumpMapChapter(params object[] datas)
    {
        WindowManager.HideAllWindow();
        JumpToMap(WorldMapSeason, datas);
    }
}
