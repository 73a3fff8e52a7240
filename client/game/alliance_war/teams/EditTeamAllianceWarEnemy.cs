namespace Tessaroon.Client;

/// <summary>The opponent of a war attack with the five heroes of the defence. It slides over the editor's lower half.</summary>
public sealed class EditTeamAllianceWarEnemy : Component
{
    [Child(".")] private readonly UTweenPosition enemyTweenPosition = null!;
    [Child("Team")] private readonly SceneObject teamGroup = null!;
    [Child("Name")] private readonly Text nameText = null!;
    [Child("Power")] private readonly Text powerText = null!;
    [Child("Points")] private readonly Text availableText = null!;
    [Child("Bonus")] private readonly Text bonusText = null!;
    [Child("Back")] private readonly GameButton backButton = null!;

    private readonly Dictionary<int, EditTeamAllianceWarItem> itemDict = [];

    private bool hasCome;

    /// <summary>It lies over the editor, or is on its way there.</summary>
    public bool IsIn => IsRunning && hasCome;

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    public void OnClickBack() => PlayTween(forward: false);

    /// <summary>Comes in, or goes.</summary>
    public void PlayTween(bool forward)
    {
        hasCome = forward;
        if (forward) enemyTweenPosition.PlayForward();
        else enemyTweenPosition.PlayBackward();
    }

    /// <summary>Fills the panel, which then waits beside the editor.</summary>
    public void Open(long playerId)
    {
        // If the editor was closed while the panel came in, it would go on coming in over the next one.
        enemyTweenPosition.Stop();
        hasCome = false;
        enemyTweenPosition.ResetPosition(isFrom: true);
        if (War.EnemyWarButtleInfo.GetWarMemberInfo(playerId) is not { } member)
        {
            Log.Error("敌人数据为空");
            return;
        }

        nameText.Value = member.Name;
        powerText.Value = $"{GameText.Of("ui_tips_title_TeamPower")}  {NumHelper.ToNumberString(member.TeamPower)}";
        availableText.Value = GameText.Of("alliance_war_player_score_001", (int)member.CurrentPoint);
        bonusText.Value = member.BonusPoint > 0 ? GameText.Of("alliance_war_player_score_002", (int)member.BonusPoint) : "";
        foreach (var position in TeamData.Positions)
        {
            if (!itemDict.TryGetValue(position, out var item)) itemDict[position] = item = EditTeamAllianceWarItem.CreateItem(teamGroup);
            item.SetData(member.WarHeroInfos.ElementAtOrDefault(position - 1));
        }
    }

    protected override void OnAwake() => backButton.Clicked += OnClickBack;
}
