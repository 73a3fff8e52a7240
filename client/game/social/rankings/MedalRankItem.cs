namespace Tessaroon.Client;

/// <summary>A player's row in a ranking; a tap shows their profile. Its template is "Window_Rank/MedalRankItem".</summary>
public sealed class MedalRankItem : RankingRow
{
    private const int ShortName = 14, LongName = 20;
    private const float NameAboveAlliance = 24;

    [Child(".")] private readonly GameButton button = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("MedalLv")] private readonly Image mMedalLvImg = null!;
    [Child("Names/Text_Name")] private readonly Text mPlayerNameText = null!;
    [Child("Names/Text_Alliance")] private readonly Text mAllianceNameText = null!;
    [Child("Medals/Text_Medals")] private readonly Text mMedalText = null!;
    [Child("Medals/Text_Medals")] private readonly MedalNumAutoSize medalSize = null!;

    public long id { get; private set; }

    public void SetItemData(DHumanRankingInfo itemData, int index)
    {
        id = itemData.id;
        ShowPlace(itemData.ranking);
        ShowOwner(id == PlayerModel.Instance.ID, mPlayerNameText, mAllianceNameText, mMedalText);
        head.Show(itemData.icon, itemData.avatarInfo, itemData.level);
        ShowNames(itemData.name ?? "", itemData.leagueName ?? "");
        mMedalText.Value = NumHelper.ToNumberString(itemData.score);
        medalSize.ReSize();
        CommonUtil.SetPlayerMedalImg(mMedalLvImg, CommonUtil.CalculateMedalLv(itemData.score));
    }

    protected override void OnAwake() =>
        button.Clicked += () => WindowManager.ShowWindow(WindowType.WINDOW_PLAYERINFO, new Window_RaidPlayerInfo.Param(id));

    private void ShowNames(string name, string alliance)
    {
        mPlayerNameText.Value = ChatWords.Name(name);
        mPlayerNameText.FontSize = name.Length switch { <= ShortName => 50, <= LongName => 40, _ => 30 };
        mAllianceNameText.Value = ChatWords.Name(alliance);
        mAllianceNameText.FontSize = alliance.Length switch { <= ShortName => 40, <= LongName => 35, _ => 30 };
        var line = mPlayerNameText.Transform;
        line.AnchoredPosition = line.AnchoredPosition with { Y = alliance.Length == 0 ? 0 : NameAboveAlliance };
    }
}
