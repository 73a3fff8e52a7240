/*
 * Opens tips by their TipsType and hands the arguments to the script on the tip. Every Show method
 * goes through Tip or Show, and when that gives null the call quietly does nothing. A Hide method
 * knows only the type, so it must name the same one as the Show method it belongs to.
 */
namespace Tessaroon.Client;

public sealed partial class TipManager
{
    /// <summary>
    /// ItemTipsScript also serves ShowFamilyTip, under another type and through another init
    /// method, so a change to that script touches both.
    /// </summary>
    public void ShowFakeItemTip(
        ConfNewDropGroups itemData, Vector2 point, int itemsn = 0, bool istask = false, PageTipType type = PageTipType.Common) =>
        Tip<ItemTipsScript>(TipsType.ItemTips)?.InitFakeItemTipUI(itemData, point, itemsn, istask, type);

    /// <inheritdoc cref="ShowBigCommonTip"/>
    public void ShowFamilyTip(string? title, string? info, Vector2 point) =>
        Tip<ItemTipsScript>(TipsType.FamilyTips)?.InitCommonTipUI(title, info, point);

    /// <summary>
    /// The pivot is Middle unless the caller gives one; the mission box and bless tips leave no
    /// such choice open and demand it.
    /// </summary>
    public void ShowDropProbabilityTip(string? title, string? info1, string? info2, Vector2 point, float Pivot = Middle) =>
        Tip<DropProbabilityTipsScript>(TipsType.DropProbabilityTips, Pivot)?.InitTipUI(title, info1, info2, point);

    public void ShowMissionBoxTip(string title, Vector2 point, Action? callBack, float Pivot, int diamond) =>
        Tip<MissionBoxTipsScript>(TipsType.MissionBoxTips, Pivot)?.InitCommonTipUI(title, point, callBack, diamond);

    public void ShowMonsterBigSkillTip(
        string monsterName, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, int monsterAtk) =>
        Tip<MonsterSkillBigTipsScript>(TipsType.MonsterSkillBigTips)
            ?.InitSkillTipUI(monsterName, skillName, confImpactIDs, skillLevel, point, monsterAtk);

    public void ShowMFRateNFTTips(Vector2 point) => Tip<MFRateNFTTipsScript>(TipsType.MFRateNFTTips)?.SetText(point);

    public void ShowQuestMenuTips(Vector2 point, Action? first, Action? second) =>
        Tip<QuestMenuTipScript>(TipsType.QuestMenuTips)?.InitUI(point, first, second);

    public void ShowBTBlessTip(string title, Vector2 point, float Pivot) =>
        Tip<BTBlessTipsScript>(TipsType.BlessTips, Pivot)?.InitBTBlessTipUI(title, point, false);

    public void HideChatEmoji() => CloseTip(TipsType.ChatEmoji);

    public void HideQuestMenuTips() => CloseTip(TipsType.QuestMenuTips);

    public void HideHeadItemTips() => CloseTip(TipsType.HeadItemTips);

    public void HideTalentItemTip() => CloseTip(TipsType.TalentItemTips);

    public void HideBTBlessTip() => CloseTip(TipsType.BlessTips);

    /// <summary>
    /// Takes a height in place of a point, and fetches the window from what Show returns. Each call
    /// adds one more floating item.
    /// </summary>
    public void ShowUseItemTip(string iconName, string numText, float tipHeight = 0) =>
        Show(TipsType.UseItemTips)?.Get<Window_DriftItemMessageScript>()?.OnOpen(iconName, numText, tipHeight);

    public void HideMissonBosTip() => CloseTip(TipsType.MissionBoxTips);
}
