namespace Tessaroon.Client;

/// <summary>What the two cells of the War tab share: the switch for taking part in wars, and a clock that runs by itself.</summary>
public abstract class WarStageCell : Component
{
    [Child("Part")] private readonly Toggle Toggle_ParticipateInWars = null!;
    [Child("Part")] private readonly GameButton GameButton_ParticipateInWars = null!;

    /// <summary>Null until the cell is filled.</summary>
    private AllianceWarInfo? m_AllianceWarInfo;

    protected AllianceWarInfo War => m_AllianceWarInfo!;

    protected string TimeLeft => TimeHelper.ToTimeText4((int)((War.EndTime - PlayerInfoModel.Instance.CurrentTimestampMiSecond) / 1000));

    private static AllianceModel Model => AllianceModel.Instance;

    public void SetData(AllianceWarInfo info)
    {
        m_AllianceWarInfo = info;
        Toggle_ParticipateInWars.SetSilently(info.JoinWar);
        UpdateView();
        SetEndTime();
    }

    protected static void EditDefenceTeam() => WindowManager.ShowWindow(
        WindowType.Window_EditTeamAllianceWar, new EditTeamParamAllianceWar { teamId = (int)TeamType.AllianceBattleDefTeam });

    protected abstract void UpdateView();

    protected abstract void SetEndTime();

    protected override void OnAwake()
    {
        Toggle_ParticipateInWars.FlipsOnTap = false;
        GameButton_ParticipateInWars.Clicked += OnParticipateInWars;
    }

    protected override void OnFrame()
    {
        if (m_AllianceWarInfo is not null && RunTimer.ClocksAreDue) SetEndTime();
    }

    /// <summary>The switch moves when the server has said so.</summary>
    private void OnParticipateInWars()
    {
        if (Model.WarCloseTip()) return;

        if (!War.JoinWar)
        {
            Model.CSSetJoinWar(true);

            // After a quick answer, a second tap would ask whether to leave again.
            Pointer.EndRun();
            return;
        }

        Window_RedTwiceNotarizeScript.Ask(
            GameText.Of("alliance_war_out_tips_title"), GameText.Of("alliance_war_out_tips_desc_001"),
            () => Model.CSSetJoinWar(false), "alliance_war_out_tips_btn", "UI_Window_TwiceNotarize_04");
    }
}
