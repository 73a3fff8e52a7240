/*
 * Numbers the tip views with constants, which lets TipViews use them as switch patterns to choose
 * a template and a layer. The values run from 1 to 25 and from 101 to 104, and TipViews adds 201
 * to 204, so a new id must stay clear of all of these.
 */
namespace Tessaroon.Client;

/// <summary>The ids under which the views of the <see cref="TipManager"/> are kept.</summary>
public static class TipsType
{
    public const int ItemTips = 1;
    public const int ErrorTips = 2;
    public const int CommonTips = 3;
    public const int SkillBigTips = 4;
    public const int SkillSmallTips = 5;
    public const int MonsterSkillBigTips = 6;
    public const int ChatSetTips = 7;
    public const int ChatTips = 8;
    public const int ChatEmoji = 9;
    public const int AllianceTips = 10;
    public const int AllianceChatSetTips = 11;
    public const int SummonTips = 12;
    public const int MissionBoxTips = 13;
    public const int DropProbabilityTips = 14;
    public const int TalentInfoTips = 15;
    public const int TalentItemTips = 16;
    public const int HeadItemTips = 17;
    public const int QuestMenuTips = 18;
    public const int AllianceWarMenuTips = 19;
    public const int FamilyTips = 20;
    public const int RevertEnergyTips = 21;
    public const int UseItemTips = 22;
    public const int BottomAnchorTips = 23;
    public const int TrainRateNFTTips = 24;
    public const int MFRateNFTTips = 25;
    /// <summary>
    /// Of the ids from 101 on, TipViews puts the first three on TopLayer, while BlessTips goes to
    /// TipLayer.
    /// </summary>
    public const int Dialog = 101;
    public const int WifiTips = 102;
    public const int WaitTips = 103;
    public const int BlessTips = 104;
}
