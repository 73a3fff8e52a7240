namespace Tessaroon.Client;

/// <summary>The opponent of a war attack with the five heroes of the defence. It slides over the editor's lower half.</summary>
public sealed class EditTeamAllianceWarEnemy : Component
{
    private readonly Dictionary<int, EditTeamAllianceWarItem> itemDict = [];

    public SceneObject teamGroup { get; set; } = null!;
    public Text nameText { get; set; } = null!;
    public Text powerText { get; set; } = null!;
    public Text availableText { get; set; } = null!;
    public Text bonusText { get; set; } = null!;
    public GameButton backButton { get; set; } = null!;
    public UTweenPosition enemyTweenPosition { get; set; } = null!;

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    public void OnClickBack() => PlayTween(forward: false);

    /// <summary>Comes in, or goes.</summary>
    public void PlayTween(bool forward)
    {
        if (forward) enemyTweenPosition.PlayForward();
        else enemyTweenPosition.PlayBackward();
    }

    /// <summary>Fills the panel, which then waits beside the editor.</summary>
    public void Open(long playerId)
    {
        enemyTweenPosition.ResetPosition(isFrom: true);
        if (War.EnemyWarButtleInfo.GetWarMemberInfo(playerId) is not { } member)
        {
            Log.Error("敌人数据为空");
            return;
        }

        nameText.Value = member.Name;
        powerText.Value = $"{CommonUtil.TextOf("ui_tips_title_TeamPower")}  {NumHelper.ToNumberString(member.TeamPower)}";
        availableText.Value = CommonUtil.TextOf("alliance_war_player_score_001", (int)member.CurrentPoint);
        bonusText.Value = member.BonusPoint > 0 ? CommonUtil.TextOf("alliance_war_player_score_002", (int)member.BonusPoint) : "";
        foreach (var position in TeamData.Positions)
        {
            if (!itemDict.TryGetValue(position, out var item)) itemDict[position] = item = EditTeamAllianceWarItem.CreateItem(teamGroup);
            item.SetData(member.WarHeroInfos.ElementAtOrDefault(position - 1));
        }
    }

    protected override void OnAwake() => backButton.Clicked += OnClickBack;
}
