/*
 * Answers two questions about a tip view's id: which layer the view lies on, and from which
 * template it is built. Both answers come from fixed patterns over the ids of TipsType and the
 * four declared here, with no state, so calls may come in any order. A new id needs an arm in
 * TemplateOf, or asking for its template throws; LayerOf has to name it only if it belongs on
 * TopLayer.
 */
namespace Tessaroon.Client;

/// <summary>The templates and layers of the tip manager's views.</summary>
internal static class TipViews
{
    /// <summary>
    /// These share the patterns below with the ids of TipsType, so their numbers must differ from
    /// all of those; a repeated number would not compile as a second arm of TemplateOf.
    /// </summary>
    public const int SystemDialog = 201, Backdrop = 202, Broadcast = 203, LevelUp = 204;

    /// <summary>
    /// An id that is not named falls to TipLayer, even an unknown one: 999 gets a layer here but
    /// throws in TemplateOf.
    /// </summary>
    public static LayerType LayerOf(int id) =>
        id is TipsType.Dialog or TipsType.WifiTips or TipsType.WaitTips or SystemDialog or Broadcast
            ? LayerType.TopLayer
            : LayerType.TipLayer;

    /// <summary>
    /// The paths are plain strings that nothing here checks, so a mistyped one goes to the caller
    /// unchanged.
    /// </summary>
    public static string TemplateOf(int id) => id switch
    {
        TipsType.ItemTips => "Tips/ItemTips",
        TipsType.ErrorTips => "Window_DriftMessage/Window_DriftMessage",
        TipsType.CommonTips => "Tips/CommonTips",
        TipsType.SkillBigTips => "Tips/SkillBigTips",
        TipsType.SkillSmallTips => "Tips/SkillTips",
        TipsType.MonsterSkillBigTips => "Tips/MonsterSkillBigTips",
        TipsType.ChatSetTips => "Tips/ChatSetTip",
        TipsType.ChatTips => "Tips/ChatTips",
        TipsType.ChatEmoji => "Tips/ChatEmoji",
        TipsType.AllianceTips => "Tips/AllianceTips",
        TipsType.AllianceChatSetTips => "Tips/AllianceChatSetTip",
        TipsType.SummonTips => "Tips/SummonTips",
        TipsType.MissionBoxTips => "Tips/MissionBoxTips",
        TipsType.DropProbabilityTips => "Tips/DropProbabilityTips",
        TipsType.TalentInfoTips => "Tips/TalentInfoTips",
        TipsType.TalentItemTips => "Tips/TalentItemTips",
        TipsType.HeadItemTips => "Tips/HeadItemTips",
        TipsType.QuestMenuTips => "Tips/QuestMenuTips",
        TipsType.AllianceWarMenuTips => "Tips/AllianceWarMenuTips",
        TipsType.FamilyTips => "Tips/FamilyTips",
        TipsType.RevertEnergyTips => "Window_DriftMessage/Window_DriftImageMessage",
        TipsType.UseItemTips => "Window_DriftMessage/Window_DriftItemMessage",
        TipsType.BottomAnchorTips => "Tips/BottomAnchorTips",
        TipsType.TrainRateNFTTips => "Tips/TrainRateNFTTips",
        TipsType.MFRateNFTTips => "Tips/MFRateNFTTips",
        TipsType.Dialog => "Window_Dialog/Window_Dialog",
        TipsType.WifiTips => "Window_Net/Window_WifiTip",
        TipsType.WaitTips => "Window_Net/Window_Wait",
        TipsType.BlessTips => "Tips/BTBlessTips",
        SystemDialog => "Window_SystemDialog/Window_SystemDialog",
        Backdrop => "Tips/TipsPostEvent",
        Broadcast => "Tips/LoginBroadcast",
        LevelUp => "Window_DriftMessage/LevelUp",
        _ => throw new ArgumentOutOfRangeException(nameof(id)),
    };
}
