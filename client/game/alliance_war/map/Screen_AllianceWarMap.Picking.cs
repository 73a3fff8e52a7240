namespace Tessaroon.Client;

// The camp that is picked, and what the large button does with it.
public sealed partial class Screen_AllianceWarMap
{
    private static bool IsWarOn => War is { WarStage: AllianceWarStage.BattleBegan, IsEndTime: false };

    private AllianceWarMemberItemScript? CellOf(long memberId) => enemies.Of(memberId) ?? own.Of(memberId);

    private void Pick(AllianceWarMemberItemScript cell)
    {
        SetScreenMove(false);
        SetTimeout(() => SetScreenMove(!isFlying), PickGuardSeconds);
        Pick(cell, play: true);
    }

    private void Pick(AllianceWarMemberItemScript cell, bool play)
    {
        Choose(cell);
        LookPlayItem(cell, play);
    }

    private void Choose(AllianceWarMemberItemScript? cell)
    {
        m_TargetMemberItem?.SetToggleState(WarTeamItemState.None);
        m_TargetMemberItem = cell;
        m_TargetMemberId = cell?.WarMemberInfo.Id ?? 0;
        cell?.SetToggleState(WarTeamItemState.Select);
        ShowTarget();
    }

    private void LetGo() => Choose(null);

    /// <summary>After a new seating. Whoever has moved is followed, and whoever has left is let go.</summary>
    private void PickAgain()
    {
        if (m_TargetMemberId == 0) return;
        var before = m_TargetMemberItem;
        var now = CellOf(m_TargetMemberId);
        Choose(now);
        if (isFlying || now == before) return;
        if (now is null) StepBack(before!.Seat);
        else LookPlayItem(now, play: true);
    }

    private void ShowTarget()
    {
        team.Show(m_TargetMemberItem?.WarMemberInfo, War.WarStage switch
        {
            AllianceWarStage.BattleBefore => "alliance_war_hint_before",
            AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd => "alliance_war_hint_pick",
            _ => "alliance_war_hint_after",
        });
        GameButton_Info.SceneObject.Active = m_TargetMemberItem is not null;
        SetGameButtonState();
    }

    /// <summary>Its meaning follows the stage: the defence team, then an opponent to find or to attack.</summary>
    private void SetGameButtonState()
    {
        var isBefore = War.WarStage == AllianceWarStage.BattleBefore;
        Text_Find.Value = GameText.Of(
            isBefore && !War.Spectator ? "alliance_war_btn_edit_def_team"
            : m_TargetMemberItem is { IsOpenToAttack: true } ? "raids_ready_fight_panel_btn_002"
            : "alliance_war_btn_find_opponent");
        GameButton_Find.SetButtonEnable(!War.Spectator && (isBefore || IsWarOn));
    }

    private void OnFindClick()
    {
        if (War.WarStage == AllianceWarStage.BattleBefore) EditTeam(TeamType.AllianceBattleDefTeam, isNew: false);
        else if (m_TargetMemberItem is { IsOpenToAttack: true } target) target.OnAttackClick();
        else FindOpponent();
    }

    private void FindOpponent()
    {
        // The same button attacks whom it has found.
        Pointer.EndRun();
        var open = enemies.Taken.Where(cell => cell.IsOpenToAttack).ToArray();
        if (open.Length > 0) Pick(open[Random.Shared.Next(open.Length)]);
        else TipManager.Instance.ShowErrorTip("alliance_war_all_asleep");
    }

    private static void EditTeam(TeamType team, bool isNew)
    {
        if (Model.WarCloseTip()) return;
        WindowManager.ShowWindow(WindowType.Window_EditTeamAllianceWar, new EditTeamParamAllianceWar { teamId = (int)team, clearTeam = isNew });
    }
}
