/*
 * Opens tips and menus by asking Tip for the view and handing the arguments to the script on it.
 * Tip makes the view on first use, activates it, notes the frame in openTips and brings up the
 * backdrop; without a template it returns null and nothing is shown. The Hide methods go through
 * CloseTip, which does nothing for a tip that is not open and hides the backdrop with the last
 * one.
 */
namespace Tessaroon.Client;

// The tips and menus whose views belong to a feature.
public sealed partial class TipManager
{
    /// <summary>
    /// No pivot is given, so a bubble chooses its side itself. Tips that are already open stay
    /// open, since Tip closes nothing.
    /// </summary>
    public void ShowSmallSkillTip(
        int skillSn, string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel,
        Vector2 point, bool showToMarketButton, HeroData? heroData) =>
        Tip<SkillTipsScript>(TipsType.SkillSmallTips)
            ?.SetTipContent(skillSn, skillName, confImpactIDs, skillLevel, point, showToMarketButton, heroData);

    public void ShowBigSkillTip(
        string skillName, IReadOnlyList<int> confImpactIDs, int skillLevel, Vector2 point, bool istask, HeroData? heroData) =>
        Tip<SkillBigTipsScript>(TipsType.SkillBigTips)?.InitSkillTipUI(skillName, confImpactIDs, skillLevel, point, istask, heroData);

    public void ShowTrainRateNFTTips(int buildingId, ConfTrainningFormula confTrainningFormula, Vector2 point) =>
        Tip<TrainRateNFTTipsScript>(TipsType.TrainRateNFTTips)?.InitSkillTipUI(buildingId, confTrainningFormula, point);

    public void ShowAllianceTip(string title, string desc, Vector2 point) =>
        Tip<AllianceTipsScript>(TipsType.AllianceTips)?.InitTip(title, desc, point);

    public void ShowChatSetTip(Vector2 point) => Tip<ChatSetTipScript>(TipsType.ChatSetTips)?.InitCommonTipUI(point);

    public void ShowAllianceChatSetTip(Vector2 point) =>
        Tip<AllianceChatSetTipScript>(TipsType.AllianceChatSetTips)?.InitCommonTipUI(point);

    public void ShowChatTip(Vector2 point, DZChatMessageInfo itemData) =>
        Tip<ChatTipScript>(TipsType.ChatTips)?.InitCommonTipUI(point, itemData);

    public void ShowChatEmoji(Vector2 point) => Tip<ChatEmoji>(TipsType.ChatEmoji)?.InitCommonTipUI(point);

    public void ShowTalentInfoTip(
        Vector2 point, ConfTalentGrid confTalentGrid, TalentTreeLogic talentTreeLogic, bool isActive,
        bool mutexIsActive, bool preIsActive) =>
        Tip<TalentInfoTipsScript>(TipsType.TalentInfoTips)
            ?.OnOpen(point, confTalentGrid, talentTreeLogic, isActive, mutexIsActive, preIsActive);

    public void ShowTalentItemTip(Vector2 point) => Tip<TalentItemTipsScript>(TipsType.TalentItemTips)?.OnOpen(point);

    public void HeadItemTips(int sn, Vector2 point) => Tip<HeadItemTipsScript>(TipsType.HeadItemTips)?.InitTipUI(sn, point);

    public void ShowAllianceWarMenuTips(Vector2 point, Action? first, Action? second, Action? third) =>
        Tip<AllianceWarMenuTipScript>(TipsType.AllianceWarMenuTips)?.InitUI(point, first, second, third);

    public void HideChatSetTip() => CloseTip(TipsType.ChatSetTips);

    public void HideAllianceChatSetTip() => CloseTip(TipsType.AllianceChatSetTips);

    public void HideChatTip() => CloseTip(TipsType.ChatTips);

    /// <summary>
    /// A press on one of the menu's own controls does not close it, because OnPressed spares the
    /// view that holds the control; this call does.
    /// </summary>
    public void HideAllianceWarTips() => CloseTip(TipsType.AllianceWarMenuTips);

    /// <summary>
    /// CloseTip calls OnClose on the script before it hides the view, also when a press closes the
    /// tip.
    /// </summary>
    public void HideTalentInfoTip() => CloseTip(TipsType.TalentInfoTips);
}
